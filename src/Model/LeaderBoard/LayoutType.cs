namespace Veltrane.Model;

/// <summary>How a leaderboard shows its ranking.</summary>
public enum LayoutType
{
    NONE,
    NORMAL,
    TOP_3_ONLY,
    TOP_3_AND_RANKING,
}
