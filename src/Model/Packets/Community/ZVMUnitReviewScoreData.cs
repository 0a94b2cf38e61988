/*
 * Combines a unit's average score and vote count with the user's own score.
 */
namespace ClientPacket.Community;

public sealed partial class ZVMUnitReviewScoreData : ISerializable
{
    public float avgScore;
    public int votedCount;
    public byte myScore;
}
