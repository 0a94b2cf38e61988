/*
 * Carries one review comment with its author, text and votes; isVoted is the viewer's own vote
 * state.
 */
namespace ClientPacket.Community;

public sealed partial class ZVMUnitReviewCommentData : ISerializable
{
    public long commentUID;
    public long userUID;
    public string? nickName;
    public int level;
    public string? content;
    public int votedCount;
    public bool isVoted;
    /// <summary>
    /// A raw long, unlike the DateTime used for dates elsewhere.
    /// </summary>
    public long regDate;
}
