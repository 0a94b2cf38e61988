/*
 * Selects how much of a leaderboard is meant.
 */
namespace ClientPacket.LeaderBoard;

/// <summary>
/// ALL is 0 and therefore the default; TOP10 is 1.
/// </summary>
public enum LeaderBoardRangeType
{
    ALL,
    TOP10,
}
