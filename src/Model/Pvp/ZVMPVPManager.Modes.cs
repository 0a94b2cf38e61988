using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Model;

// The seasons of ranked matches, of those against absent players, and of the league, by the type of the battle.
public static partial class ZVMPVPManager
{
    public static bool IsAsync(ZVM_GAME_TYPE gameType) =>
        gameType is NGT_ASYNC_PVP or NGT_PVP_STRATEGY or NGT_PVP_STRATEGY_REVENGE or NGT_PVP_STRATEGY_NPC;

    /// <summary>Null for a type that has no seasons.</summary>
    public static PvpSeason? GetSeason(ZVM_GAME_TYPE gameType, int seasonID) =>
        gameType switch
        {
            NGT_PVP_RANK => GetPvpRankSeasonTemplet(seasonID),
            NGT_PVP_LEAGUE => ZVMLeaguePvpRankSeasonTemplet.Find(seasonID),
            _ => IsAsync(gameType) ? GetPvpAsyncSeasonTemplet(seasonID) : null,
        };

    /// <summary>The season whose ranking is open at that time.</summary>
    public static PvpSeason? FindSeason(ZVM_GAME_TYPE gameType, DateTime utc) =>
        SeasonsOf(gameType).FirstOrDefault(season => season.CheckSeasonForRank(utc));

    static IEnumerable<PvpSeason> SeasonsOf(ZVM_GAME_TYPE gameType) =>
        gameType switch
        {
            NGT_PVP_RANK => dicPvpRankSeasonTemplet.Values,
            NGT_PVP_LEAGUE => ZVMLeaguePvpRankSeasonTemplet.Values,
            _ => IsAsync(gameType) ? dicAsyncPvpSeasonTemplet.Values : [],
        };
}
