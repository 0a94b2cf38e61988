namespace Veltrane.Model;

// Weeks count from 1 within their season and begin on Monday. The night before is kept free for counting the results.
public static partial class ZVMPVPManager
{
    public const int WEEK_CALC_START_HOUR = 22;
    public const int WEEK_CALC_END_HOUR = TimeReset.ResetHour;
    const int HoursPerDay = 24;
    const int DaysPerWeek = 7;

    public static int GetWeekID(PvpSeason season, DateTime utc) => (int)((utc - season.StartDateUTC).TotalDays / DaysPerWeek) + 1;

    /// <summary>The closed hours are those at the end of the moment's week from now on.</summary>
    public static void ReloadWeekCalcDate(DateTime utc)
    {
        WeekCalcEndDateUtc = ServiceTime.ToUtcTime(WeeklyReset.CalcNextReset(ServiceTime.FromUtcTime(utc), DayOfWeek.Monday));
        WeekCalcStartDateUtc = WeekCalcEndDateUtc.AddHours(WEEK_CALC_START_HOUR - WEEK_CALC_END_HOUR - HoursPerDay);
    }

    /// <summary>False for the last week, which pays the season's reward in place of its own.</summary>
    public static bool IsRewardWeek(PvpSeason? season, DateTime weekCalcStartDate) =>
        season is not null && season.EndDateUTC != weekCalcStartDate;
}
