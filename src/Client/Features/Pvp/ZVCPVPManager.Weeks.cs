/*
 * Keeps the current week number of the ranked, strategy and league modes, so that screens can ask
 * often without working it out each time. Every mode has its own slot holding the number and the
 * time until which it is trusted; a getter reloads the slot once that time has passed. Init
 * empties the slots and loads ranked and strategy, while the league's is loaded when first asked
 * for. Whenever a reload finds a different week, the counting dates shared through ZVMPVPManager
 * are reloaded too.
 */
namespace Veltrane.Client;

// Weeks count from 1 within their season. The last hours of each are kept free for counting its results. All times are UTC.
public static partial class ZVCPVPManager
{
    public const int WEEK_CALC_START_HOUR = ZVMPVPManager.WEEK_CALC_START_HOUR;
    public const int WEEK_CALC_END_HOUR = ZVMPVPManager.WEEK_CALC_END_HOUR;
    const int HoursPerDay = 24;

    static Week rankWeek;
    static Week asyncWeek;
    static Week leagueWeek;

    public static DateTime WeekCalcStartDateUtc => ZVMPVPManager.WeekCalcStartDateUtc;

    public static DateTime WeekCalcEndDateUtc => ZVMPVPManager.WeekCalcEndDateUtc;

    /// <summary>
    /// The closing hour moved by the UTC offset. Adding 24 before the remainder keeps it within 0
    /// to 23: a closing hour of 4 with an offset of 9 gives (4 - 9 + 24) % 24 = 19.
    /// </summary>
    public static int WEEK_CALC_END_TIME => (WEEK_CALC_END_HOUR - ZVMTime.INTERVAL_FROM_UTC + HoursPerDay) % HoursPerDay;

    /// <summary>Called at sign-in.</summary>
    public static void Init(DateTime date)
    {
        (rankWeek, asyncWeek, leagueWeek) = (default, default, default);
        // The seasons are found by the server's clock, while the week within them is worked out
        // for the date passed in.
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        ReloadWeekIDForRank(date, ZVCUtil.FindPVPSeasonIDForRank(now));
        ReloadWeekIDForAsync(date, ZVCUtil.FindPVPSeasonIDForAsync(now));
    }

    /// <summary>
    /// The season ID matters when a reload is due; until then the stored week is returned whichever
    /// season is named. Call ReloadWeekIDForRank to force a new look.
    /// </summary>
    public static int GetWeekIDForRank(DateTime today, int seasonID)
    {
        if (rankWeek.NextLook < today)
        {
            ReloadWeekIDForRank(today, seasonID);
        }

        // After a reload that failed on an unknown season this is still the earlier number, or 0
        // if none was ever loaded.
        return rankWeek.ID;
    }

    public static int GetWeekIDForAsync(DateTime today, int seasonID)
    {
        if (asyncWeek.NextLook < today)
        {
            ReloadWeekIDForAsync(today, seasonID);
        }

        return asyncWeek.ID;
    }

    public static int GetWeekIDForLeague(DateTime today, int seasonID)
    {
        if (leagueWeek.NextLook < today)
        {
            ReloadWeekIDForLeague(today, seasonID);
        }

        return leagueWeek.ID;
    }

    /// <summary>
    /// Any type other than league and ranked is answered from the strategy slot.
    /// </summary>
    public static int GetWeekID(ZVM_GAME_TYPE gameType, DateTime today, int seasonID) =>
        gameType switch
        {
            ZVM_GAME_TYPE.NGT_PVP_LEAGUE => GetWeekIDForLeague(today, seasonID),
            ZVM_GAME_TYPE.NGT_PVP_RANK => GetWeekIDForRank(today, seasonID),
            _ => GetWeekIDForAsync(today, seasonID),
        };

    public static void ReloadWeekIDForRank(DateTime today, int seasonID) =>
        Reload(ref rankWeek, today, GetPvpRankSeasonTemplet(seasonID), $"Invalid SeasonID seasonID : {seasonID}");

    public static void ReloadWeekIDForAsync(DateTime today, int seasonID) =>
        Reload(ref asyncWeek, today, GetPvpAsyncSeasonTemplet(seasonID), $"Invalid SeasonID seasonID : {seasonID}");

    public static void ReloadWeekIDForLeague(DateTime today, int seasonID) =>
        Reload(ref leagueWeek, today, ZVMLeaguePvpRankSeasonTemplet.Find(seasonID), $"Invalid League SeasonID seasonID : {seasonID}");

    public static void ReloadWeekCalcDate(DateTime today) => ZVMPVPManager.ReloadWeekCalcDate(today);

    /// <summary>False for the last week, which pays the season's reward in place of its own.</summary>
    public static bool IsRewardWeek(ZVMPvpRankSeasonTemplet? seasonTemplet, DateTime weekCalcStartDate) =>
        ZVMPVPManager.IsRewardWeek(seasonTemplet, weekCalcStartDate);

    public static bool IsRewardWeek(int seasonID, DateTime weekCalcStartDate) =>
        IsRewardWeek(GetPvpRankSeasonTemplet(seasonID), weekCalcStartDate);

    static void Reload(ref Week week, DateTime today, PvpSeason? season, string unknown)
    {
        // The slot stays as it was, its time included, so a getter that found it stale tries
        // again, and logs again, on its next call.
        if (season is null)
        {
            Log.Error(unknown);
            return;
        }

        var id = ZVMPVPManager.GetWeekID(season, today);
        // An emptied slot has ID 0 and weeks count from 1, so the first load after Init also
        // brings in the counting dates.
        if (id != week.ID)
        {
            ReloadWeekCalcDate(today);
        }

        // Stored even when the number is unchanged, to put off the next look until the coming
        // daily reset.
        week = new(id, ZVMTime.GetNextResetTime(today, ZVMTime.TimePeriod.Day, WEEK_CALC_END_TIME));
    }

    /// <summary>
    /// The default value has the earliest possible time in NextLook, so an empty slot counts as
    /// stale for any real date.
    /// </summary>
    readonly record struct Week(int ID, DateTime NextLook);
}
