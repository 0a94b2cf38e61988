/*
 * Returns a unit's review page in one reply: best comments, ordinary comments, the user's own
 * comment and the score.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_ACK)]
public sealed partial class ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int unitID;
    public List<ZVMUnitReviewCommentData> bestUnitReviewCommentDataList = [];
    public List<ZVMUnitReviewCommentData> unitReviewCommentDataList = [];
    /// <summary>
    /// Starts as an empty object, so non-null does not prove the user has commented.
    /// </summary>
    public ZVMUnitReviewCommentData myUnitReviewCommentData = new();
    public ZVMUnitReviewScoreData unitReviewScoreData = new();
}
