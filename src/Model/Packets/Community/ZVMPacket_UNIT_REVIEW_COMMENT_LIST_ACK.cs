/*
 * Returns review comments without a unit id, so the receiver must know which unit it asked about.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_COMMENT_LIST_ACK)]
public sealed partial class ZVMPacket_UNIT_REVIEW_COMMENT_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMUnitReviewCommentData> unitReviewCommentDataList = [];
}
