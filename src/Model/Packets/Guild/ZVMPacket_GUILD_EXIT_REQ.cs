/*
 * Asks to leave the guild with the given id.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_EXIT_REQ)]
public sealed partial class ZVMPacket_GUILD_EXIT_REQ : ISerializable
{
    public long guildUid;
}
