/*
 * Leaderboard tabs numbered from BT_NONE at -1, so BT_ACHIEVE is 0 and Count is 8.
 */
namespace Veltrane.Model;

public enum LeaderBoardType
{
    BT_NONE = -1,
    BT_ACHIEVE,
    BT_COLLECTION,
    BT_PVP_RANK,
    BT_PVP_LEAGUE_TOP,
    BT_SHADOW,
    BT_FIERCE,
    BT_GUILD,
    BT_TIMEATTACK,
    Count,
}
