namespace Veltrane.Model;

/// <summary>Only in normal tiers does the opponent's score decide what a win is worth.</summary>
public enum LEAGUE_TYPE
{
    LEAGUE_TYPE_NONE,
    LEAGUE_TYPE_START,
    LEAGUE_TYPE_NEWBIE,
    LEAGUE_TYPE_NORMAL,
}
