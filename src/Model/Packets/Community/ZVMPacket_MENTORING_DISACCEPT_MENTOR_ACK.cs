/*
 * Answers the refusal of a mentor's invitation with an error code and mentor uid.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_DISACCEPT_MENTOR_ACK)]
public sealed partial class ZVMPacket_MENTORING_DISACCEPT_MENTOR_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long mentorUid;
}
