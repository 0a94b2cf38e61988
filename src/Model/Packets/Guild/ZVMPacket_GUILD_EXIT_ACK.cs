/*
 * Answers leaving a guild; joinDisableTime concerns the limit on joining again.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_EXIT_ACK)]
public sealed partial class ZVMPacket_GUILD_EXIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public DateTime joinDisableTime;
}
