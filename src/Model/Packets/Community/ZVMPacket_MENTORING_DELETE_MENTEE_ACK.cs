/*
 * Answers a mentee removal with an error code and the mentee's uid.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_DELETE_MENTEE_ACK)]
public sealed partial class ZVMPacket_MENTORING_DELETE_MENTEE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long menteeUid;
}
