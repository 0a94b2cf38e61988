namespace Veltrane.LocalServer;

/// <summary>A player's own side of the review boards.</summary>
sealed class ReviewHabits
{
    public HashSet<long> Blocked { get; set; } = [];

    /// <summary>When the player last scored each unit.</summary>
    public Dictionary<int, DateTime> Scored { get; set; } = [];
}
