namespace Veltrane.LocalServer;

/// <summary>All that players have said about one unit.</summary>
sealed class ReviewBoard
{
    public long LastUid { get; set; }

    /// <summary>Oldest first.</summary>
    public List<Review> Reviews { get; set; } = [];

    /// <summary>By player.</summary>
    public Dictionary<long, int> Scores { get; set; } = [];

    /// <summary>Who has voted for each tag.</summary>
    public Dictionary<short, HashSet<long>> Tags { get; set; } = [];

    public Review? By(Player author) => Reviews.Find(review => review.AuthorUid == author.Uid);

    public Review Add(Review review)
    {
        review.Uid = ++LastUid;
        Reviews.Add(review);
        return review;
    }

    public IEnumerable<Review> Ordered(bool byLikes) =>
        Reviews.OrderByDescending(review => byLikes ? review.LikedBy.Count : 0).ThenByDescending(static review => review.Uid);

    public ZVMUnitReviewScoreData ScoreSeenBy(Player reader) =>
        new()
        {
            avgScore = Scores.Count == 0 ? 0 : (float)Scores.Values.Average(),
            votedCount = Scores.Count,
            myScore = (byte)Scores.GetValueOrDefault(reader.Uid),
        };

    public ZVMUnitReviewTagData TagSeenBy(Player reader, short tag) =>
        new()
        {
            tagType = tag,
            votedCount = Tags[tag].Count,
            isVoted = Tags[tag].Contains(reader.Uid),
        };
}
