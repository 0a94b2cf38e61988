/*
 * Answers a score vote with the unit's score data, including average, vote count and own score.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_SCORE_VOTE_ACK)]
public sealed partial class ZVMPacket_UNIT_REVIEW_SCORE_VOTE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int unitID;
    public ZVMUnitReviewScoreData unitReviewScoreData = new();
}
