/*
 * Gives a review tag's vote count and whether the user voted.
 */
namespace ClientPacket.Community;

public sealed partial class ZVMUnitReviewTagData : ISerializable
{
    public short tagType;
    public int votedCount;
    public bool isVoted;
}
