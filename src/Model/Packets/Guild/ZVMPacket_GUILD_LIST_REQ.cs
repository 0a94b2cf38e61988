/*
 * Asks for guilds the player applied to or was invited by.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_LIST_REQ)]
public sealed partial class ZVMPacket_GUILD_LIST_REQ : ISerializable
{
    public GuildListType guildListType;
}
