/*
 * Answers a comment deletion with only an error code, not the unit.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_COMMENT_DELETE_ACK)]
public sealed partial class ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
