namespace Veltrane.LocalServer;

/// <summary>What one player has written about a unit.</summary>
sealed class Review
{
    public long Uid { get; set; }
    public long AuthorUid { get; set; }
    public string Nickname { get; set; } = "";
    public int Level { get; set; }
    public string Content { get; set; } = "";
    public DateTime Written { get; set; }
    public HashSet<long> LikedBy { get; set; } = [];

    public ZVMUnitReviewCommentData SeenBy(Player reader) =>
        new()
        {
            commentUID = Uid,
            userUID = AuthorUid,
            nickName = Nickname,
            level = Level,
            content = Content,
            votedCount = LikedBy.Count,
            isVoted = LikedBy.Contains(reader.Uid),
            regDate = Written.Ticks,
        };
}
