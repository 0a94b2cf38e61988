namespace Veltrane.Client;

/// <summary>The comments of a board in one order, as far as they have been loaded.</summary>
sealed class ReviewPages(IEnumerable<ZVMUnitReviewCommentData> pinned)
{
    const int COMMENT_COUNT_PER_PAGE = 10;

    /// <summary>The player's own and the best come first. Nobody is listed twice.</summary>
    public List<ZVMUnitReviewCommentData> Comments { get; } = [.. pinned.DistinctBy(static comment => comment.userUID)];

    public int LoadedPages { get; private set; }

    public bool IsComplete { get; private set; }

    public void Add(List<ZVMUnitReviewCommentData> page)
    {
        LoadedPages++;
        IsComplete = page.Count < COMMENT_COUNT_PER_PAGE;
        Comments.AddRange(page.FindAll(comment => !Comments.Exists(listed => listed.userUID == comment.userUID)));
    }
}
