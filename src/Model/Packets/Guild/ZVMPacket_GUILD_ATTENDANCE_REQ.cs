/*
 * Asks to mark the sender's attendance in the given guild.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_ATTENDANCE_REQ)]
public sealed partial class ZVMPacket_GUILD_ATTENDANCE_REQ : ISerializable
{
    public long guildUid;
}
