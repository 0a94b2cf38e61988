/*
 * Withdraws the player's own pending request to join this guild.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CANCEL_JOIN_REQ)]
public sealed partial class ZVMPacket_GUILD_CANCEL_JOIN_REQ : ISerializable
{
    public long guildUid;
}
