/*
 * Answers questions about seasons, scores and tiers for a game type, hiding that the league keeps
 * its seasons in a table apart from those of ranked and strategy matches. TierOfScore and TierOfId
 * make that split and return the common PvpTier, from which the icon, number and name methods
 * read. For the other modes SeasonOf picks the season, whose rank group then leads to the tier.
 * Lookups that find nothing mostly end in null, and the display methods turn that into LTI_NONE, 0
 * or an empty text.
 */
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>What the screens ask about seasons and tiers, by game type. The tables are those of <see cref="ZVMPVPManager"/>.</summary>
public static partial class ZVCPVPManager
{
    public static ZVMPvpRankSeasonTemplet? GetPvpRankSeasonTemplet(int seasonID) => ZVMPVPManager.GetPvpRankSeasonTemplet(seasonID);

    public static ZVMPvpRankSeasonTemplet? GetPvpAsyncSeasonTemplet(int seasonID) => ZVMPVPManager.GetPvpAsyncSeasonTemplet(seasonID);

    /// <summary>0 between seasons, and for a game type that has none.</summary>
    public static int FindPvPSeasonID(ZVM_GAME_TYPE gameType, DateTime nowUTC) =>
        gameType switch
        {
            NGT_PVP_RANK => ZVCUtil.FindPVPSeasonIDForRank(nowUTC),
            NGT_PVP_LEAGUE => ZVMLeaguePvpRankSeasonTemplet.Find(ZVCSynchronizedTime.ToServerServiceTime(nowUTC))?.SeasonId ?? 0,
            _ => IsAsync(gameType) ? ZVCUtil.FindPVPSeasonIDForAsync(nowUTC) : 0,
        };

    /// <summary>The player's standing in the mode; null where there is none.</summary>
    public static PvpState? GetState(ZVMUserData? user, ZVM_GAME_TYPE gameType) =>
        gameType switch
        {
            NGT_PVP_RANK => user?.m_PvpData,
            NGT_PVP_LEAGUE => user?.m_LeagueData,
            _ => IsAsync(gameType) ? user?.m_AsyncData : null,
        };

    /// <summary>
    /// The ranked and strategy variants differ in the game type they pass, which selects the season
    /// table; the cap on the tier applies to both.
    /// </summary>
    public static ZVMPvpRankTemplet? GetPvpRankTempletByTier(int seasonID, int leagueTier) =>
        GetRankTempletByTier(NGT_PVP_RANK, seasonID, leagueTier);

    public static ZVMPvpRankTemplet? GetAsyncPvpRankTempletByTier(int seasonID, int leagueTier) =>
        GetRankTempletByTier(NGT_ASYNC_PVP, seasonID, leagueTier);

    /// <summary>A tier above the highest counts as the highest: an earlier season may have had more.</summary>
    public static ZVMPvpRankTemplet? GetRankTempletByTier(ZVM_GAME_TYPE gameType, int seasonID, int leagueTier)
    {
        // The league ends here with null, as SeasonOf knows no season for it. Use TierOfId where
        // the type may be the league.
        if (SeasonOf(gameType, seasonID) is not { } season || !ZVMPVPManager.dicPvpRankTemplet.TryGetValue(season.RankGroup, out var tiers))
        {
            return null;
        }

        // The tier goes through GetFinalTier first and is then capped: if that leaves 12 and the
        // group's highest is 10, tier 10 is returned. A number missing below the highest is not
        // replaced by a neighbour; it is logged and gives null.
        if (!tiers.TryGetValue(Math.Min(GetFinalTier(leagueTier), tiers.Keys.Max()), out var tier))
        {
            Log.Warn($"[PvpRankTemplet] templet not found. seasonId:{seasonID} tierId:{leagueTier}");
        }

        return tier;
    }

    /// <summary>
    /// Goes straight to the group's table, without the cap that GetRankTempletByTier applies.
    /// </summary>
    public static ZVMPvpRankTemplet? GetRankTempletByRankGroupTier(int rankGroup, int leagueTier) =>
        ZVMPVPManager.GetByTier(rankGroup, leagueTier);

    public static ZVMPvpRankTemplet? GetPvpRankTempletByScore(int seasonID, int leagueScore) =>
        ZVMPVPManager.GetPvpRankTempletByScore(seasonID, leagueScore);

    public static ZVMPvpRankTemplet? GetAsyncPvpRankTempletByScore(int seasonID, int leagueScore) =>
        ZVMPVPManager.GetAsyncPvpRankTempletByScore(seasonID, leagueScore);

    /// <summary>
    /// An unknown season is looked up as rank group 0, so the result is whatever GetByScore has for
    /// that group.
    /// </summary>
    public static ZVMPvpRankTemplet? GetRankTempletByScore(ZVM_GAME_TYPE gameType, int seasonID, int leagueScore) =>
        GetRankTempletByRankGroupScore(SeasonOf(gameType, seasonID)?.RankGroup ?? 0, leagueScore);

    public static ZVMPvpRankTemplet? GetRankTempletByRankGroupScore(int rankGroup, int leagueScore) =>
        ZVMPVPManager.GetByScore(rankGroup, leagueScore);

    public static LEAGUE_TIER_ICON GetTierIconByScore(ZVM_GAME_TYPE gameType, int seasonID, int score) =>
        TierOfScore(gameType, seasonID, score)?.LeagueTierIcon ?? LEAGUE_TIER_ICON.LTI_NONE;

    public static int GetTierNumberByScore(ZVM_GAME_TYPE gameType, int seasonID, int score) =>
        TierOfScore(gameType, seasonID, score)?.LeagueTierIconNumber ?? 0;

    public static LEAGUE_TIER_ICON GetTierIconByTier(ZVM_GAME_TYPE gameType, int seasonID, int leagueTier) =>
        TierOfId(gameType, seasonID, leagueTier)?.LeagueTierIcon ?? LEAGUE_TIER_ICON.LTI_NONE;

    public static int GetTierNumberByTier(ZVM_GAME_TYPE gameType, int seasonID, int leagueTier) =>
        TierOfId(gameType, seasonID, leagueTier)?.LeagueTierIconNumber ?? 0;

    /// <summary>
    /// Revenge matches are shown without a league name, even where a tier could be found.
    /// </summary>
    public static string GetLeagueNameByTier(ZVM_GAME_TYPE gameType, int seasonID, int leagueTier) =>
        gameType == NGT_PVP_STRATEGY_REVENGE ? "" : TierOfId(gameType, seasonID, leagueTier)?.GetLeagueName() ?? "";

    public static int GetFinalTier(int tier) => ZVMPVPManager.GetFinalTier(tier);

    /// <summary>What is left of a score when a new season begins.</summary>
    public static int GetResetScore(int seasonID, int orgScore, ZVM_GAME_TYPE gameType) =>
        gameType == NGT_PVP_LEAGUE ? GetLeagueResetScore(orgScore) : SeasonOf(gameType, seasonID)?.GetResetScore(orgScore) ?? orgScore;

    /// <summary>
    /// A ceiling, not a fixed value: with a reset score of 1000, 1500 falls to 1000 and 800 stays
    /// 800.
    /// </summary>
    public static int GetLeagueResetScore(int orgScore) => Math.Min(ZVMPvpCommonConst.Instance.LEAGUE_PVP_RESET_SCORE, orgScore);

    public static bool UseBan(ZVM_GAME_TYPE gameType) => gameType == NGT_PVP_LEAGUE;

    /// <summary>The league measures a score by its running season, whichever is asked for.</summary>
    public static PvpTier? TierOfScore(ZVM_GAME_TYPE gameType, int seasonID, int score) =>
        gameType == NGT_PVP_LEAGUE
            ? ZVMLeaguePvpRankSeasonTemplet.Find(ServiceTime.Recent)?.RankGroup?.GetByScore(score)
            : GetRankTempletByScore(gameType, seasonID, score);

    /// <summary>
    /// Unlike TierOfScore, this uses the season asked for in the league as well, so a tier from an
    /// earlier season is read from that season's own group.
    /// </summary>
    public static PvpTier? TierOfId(ZVM_GAME_TYPE gameType, int seasonID, int leagueTier) =>
        gameType == NGT_PVP_LEAGUE
            ? ZVMLeaguePvpRankSeasonTemplet.Find(seasonID)?.RankGroup?.GetByTier(leagueTier)
            : GetRankTempletByTier(gameType, seasonID, leagueTier);

    static bool IsAsync(ZVM_GAME_TYPE gameType) => ZVMPVPManager.IsAsync(gameType);

    /// <summary>
    /// Null for the league and for modes without seasons. Callers that serve the league have to
    /// branch before coming here.
    /// </summary>
    static ZVMPvpRankSeasonTemplet? SeasonOf(ZVM_GAME_TYPE gameType, int seasonID) =>
        gameType == NGT_PVP_RANK ? GetPvpRankSeasonTemplet(seasonID)
        : IsAsync(gameType) ? GetPvpAsyncSeasonTemplet(seasonID)
        : null;
}
