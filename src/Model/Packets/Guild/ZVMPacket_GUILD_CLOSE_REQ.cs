/*
 * Asks to close the guild; the answer brings the closing time.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CLOSE_REQ)]
public sealed partial class ZVMPacket_GUILD_CLOSE_REQ : ISerializable
{
    public long guildUid;
}
