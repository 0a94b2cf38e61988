namespace Veltrane.LocalServer;

/// <summary>The boards that somebody has looked at, by unit id.</summary>
sealed class ReviewBoards
{
    public Dictionary<int, ReviewBoard> ByUnit { get; set; } = [];
}
