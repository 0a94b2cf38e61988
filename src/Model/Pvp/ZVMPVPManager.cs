/*
 * Answers which tier a score or tier number stands for, and whether a player may fight or collect
 * at a given moment. Tier lookups go from season id to season templet, then by its RankGroup into
 * the shared tier tables. The checks return NEC_OK or the first reason for refusal, and most end
 * in CheckWeek, which compares the moment with the two WeekCalc dates. ReloadWeekCalcDate sets
 * those dates; before it has run, no hour counts as closed.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>Seasons and tiers of PvP, and when a player may fight or collect. All times are UTC.</summary>
public static partial class ZVMPVPManager
{
    /// <summary>The week's results are counted from here on: nobody fights or collects.</summary>
    public static DateTime WeekCalcStartDateUtc { get; set; }

    /// <summary>
    /// Has to be set together with the start, which ReloadWeekCalcDate derives from it. With a
    /// reset hour of 4, for example, the start lies 22 - 4 - 24 = -6 hours from here.
    /// </summary>
    public static DateTime WeekCalcEndDateUtc { get; set; }

    public static DateTime ScoreBaseTime { get; set; } = new(2080, 1, 1);

    /// <summary>A player without a standing has tier 0.</summary>
    public static int GetFinalTier(int tier) => tier == 0 ? 1 : tier;

    /// <summary>
    /// Both ends are exclusive, so the exact start and end moments are still open.
    /// </summary>
    public static bool IsWeekBeingCounted(DateTime now) => WeekCalcStartDateUtc < now && now < WeekCalcEndDateUtc;

    public static ZVMPvpRankSeasonTemplet? GetPvpRankSeasonTemplet(int seasonID) => dicPvpRankSeasonTemplet.GetValueOrDefault(seasonID);

    public static ZVMPvpRankSeasonTemplet? GetPvpAsyncSeasonTemplet(int seasonID) => dicAsyncPvpSeasonTemplet.GetValueOrDefault(seasonID);

    public static ZVMPvpRankTemplet? GetPvpRankTempletByTier(int seasonID, int leagueTier) =>
        GetPvpRankSeasonTemplet(seasonID) is { } season ? GetByTier(season.RankGroup, leagueTier) : null;

    public static ZVMPvpRankTemplet? GetAsyncPvpRankTempletByTier(int seasonID, int leagueTier) =>
        GetPvpAsyncSeasonTemplet(seasonID) is { } season ? GetByTier(season.RankGroup, leagueTier) : null;

    /// <summary>
    /// An unknown season becomes group 0, for which GetByScore returns null.
    /// </summary>
    public static ZVMPvpRankTemplet? GetPvpRankTempletByScore(int seasonID, int leagueScore) =>
        GetByScore(GetPvpRankSeasonTemplet(seasonID)?.RankGroup ?? 0, leagueScore);

    public static ZVMPvpRankTemplet? GetAsyncPvpRankTempletByScore(int seasonID, int leagueScore) =>
        GetByScore(GetPvpAsyncSeasonTemplet(seasonID)?.RankGroup ?? 0, leagueScore);

    public static ZVMPvpRankTemplet? GetByTier(int rankGroup, int leagueTier) =>
        dicPvpRankTemplet.GetValueOrDefault(rankGroup)?.GetValueOrDefault(GetFinalTier(leagueTier));

    /// <summary>
    /// A tier is found by position, so the group's list must ascend without gaps and hold at least
    /// one entry, and the unit must not be 0. With a unit of 100 and five tiers, score 250 gives
    /// index 2, and score 900 gives 9, capped to 4.
    /// </summary>
    public static ZVMPvpRankTemplet? GetByScore(int rankGroup, int leagueScore) =>
        rankGroup != 0 && leagueScore >= 0 && listPvpRankTemplet.TryGetValue(rankGroup, out var steps)
            ? steps[Math.Min(leagueScore / ZVMPvpCommonConst.Instance.SCORE_MIN_INTERVAL_UNIT, steps.Count - 1)]
            : null;

    /// <summary>
    /// A standing from an earlier week of the same season must be collected first. Without a
    /// standing, or with one from another season, only the season and week decide.
    /// </summary>
    public static ZVM_ERROR_CODE CanPlayPVPRankGame(ZVMUserData userData, int seasonID, int weekID, DateTime now) =>
        userData.m_PvpData is { SeasonID: not 0, WeekID: not 0 } state && state.SeasonID == seasonID && state.WeekID != weekID
            ? NEC_FAIL_HAVE_NOT_BEEN_REWARDED
            : CanPlayIn(GetPvpRankSeasonTemplet(seasonID), now);

    /// <summary>Whether the season runs. The league asks for no more: it goes on while a week's results are counted.</summary>
    public static ZVM_ERROR_CODE CheckSeason(PvpSeason? season, DateTime now) =>
        season is null ? NEC_FAIL_INVALID_PVP_SEASON_DATA
        : season.EndDateUTC < now ? NEC_FAIL_END_SEASON
        : NEC_OK;

    /// <summary>
    /// The season's refusal takes precedence over the week's.
    /// </summary>
    public static ZVM_ERROR_CODE CanPlayIn(PvpSeason? season, DateTime now) =>
        CheckSeason(season, now) is not NEC_OK and var closed ? closed : CheckWeek(now);

    /// <summary>
    /// The zero checks come first, since an empty standing would otherwise be reported as a wrong
    /// season.
    /// </summary>
    public static ZVM_ERROR_CODE CanRewardWeek(PvpState pvpData, int seasonID, int weekID, DateTime today) =>
        pvpData.SeasonID == 0 ? NEC_FAIL_PVP_SEASON_ID_0
        : pvpData.WeekID == 0 ? NEC_FAIL_PVP_WEEK_ID_0
        : pvpData.SeasonID != seasonID ? NEC_FAIL_INVALID_PVP_SEASON_DATA
        : pvpData.WeekID == weekID ? NEC_FAIL_ALREADY_REWARD_WEEK_DATA
        : CheckWeek(today);

    /// <summary>A season's reward can be had only during the season that follows it.</summary>
    public static ZVM_ERROR_CODE CanRewardSeason(PvpState pvpData, int seasonID, DateTime today) =>
        pvpData.SeasonID == 0 || pvpData.SeasonID + 1 != seasonID ? NEC_FAIL_INVALID_PVP_SEASON_DATA : CheckWeek(today);

    static ZVM_ERROR_CODE CheckWeek(DateTime now) => IsWeekBeingCounted(now) ? NEC_FAIL_END_WEEK : NEC_OK;
}
