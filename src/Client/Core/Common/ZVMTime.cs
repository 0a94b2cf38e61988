namespace Veltrane.Client;

/// <summary>When days, weeks and months renew, in UTC: at 04:00 of the service's home time zone.</summary>
public static class ZVMTime
{
    const int HoursPerDay = 24;
    const int DaysPerWeek = 7;

    /// <summary>UTC, so weeks east of Greenwich renew on Monday morning.</summary>
    const DayOfWeek WEEKLY_RESET_DAY = DayOfWeek.Sunday;

    public enum TimePeriod
    {
        Day,
        Week,
        Month,
    }

    /// <summary>Service time minus UTC, in whole hours.</summary>
    public static int INTERVAL_FROM_UTC => (int)ZVCSynchronizedTime.ServiceTimeOffet.TotalHours;

    /// <summary>The UTC hour at which a new service day begins.</summary>
    public static int RESET_TIME_BASE_UTC
    {
        get
        {
            var hour = TimeReset.ResetHour - INTERVAL_FROM_UTC;
            return hour < 0 ? hour + HoursPerDay : hour;
        }
    }

    /// <summary>The first renewal after the moment; one at the moment itself is over.</summary>
    public static DateTime GetNextResetTime(DateTime baseTimeUTC, TimePeriod timePeriod) =>
        GetNextResetTime(baseTimeUTC, timePeriod, RESET_TIME_BASE_UTC);

    public static DateTime GetNextResetTime(DateTime baseTimeUTC, TimePeriod timePeriod, int resetHour)
    {
        var today = new DateTime(baseTimeUTC.Year, baseTimeUTC.Month, baseTimeUTC.Day, resetHour, 0, 0);
        switch (timePeriod)
        {
            case TimePeriod.Week:
                var resetDay = today.AddDays((WEEKLY_RESET_DAY + DaysPerWeek - today.DayOfWeek) % DaysPerWeek);
                return baseTimeUTC < resetDay ? resetDay : resetDay.AddDays(DaysPerWeek);
            case TimePeriod.Month:
                var lastDay = LastDayOfMonth(today);
                return baseTimeUTC < lastDay ? lastDay : LastDayOfMonth(today.AddDays(1 - today.Day).AddMonths(1));
            default:
                return baseTimeUTC < today ? today : today.AddDays(1);
        }
    }

    public static DateTime GetNextResetTime(DateTime baseTimeUTC, ZVM_MISSION_RESET_INTERVAL resetInterval) =>
        GetNextResetTime(
            baseTimeUTC,
            resetInterval switch
            {
                ZVM_MISSION_RESET_INTERVAL.MONTHLY => TimePeriod.Month,
                ZVM_MISSION_RESET_INTERVAL.WEEKLY => TimePeriod.Week,
                _ => TimePeriod.Day,
            }
        );

    /// <summary>The last renewal, one at the moment itself included.</summary>
    public static DateTime GetResetTime(DateTime baseTimeUTC, TimePeriod timePeriod)
    {
        var next = GetNextResetTime(baseTimeUTC, timePeriod);
        return timePeriod switch
        {
            TimePeriod.Week => next.AddDays(-DaysPerWeek),
            TimePeriod.Month => next.AddDays(-next.Day),
            _ => next.AddDays(-1),
        };
    }

    public static long ToUnixTime(DateTime datetime) => (long)(datetime - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>Both ends belong to the period; one without bounds always runs.</summary>
    public static bool IsEventTime(DateTime currentTime, DateTime StartTime, DateTime finishTime) =>
        (StartTime == DateTime.MinValue && (finishTime == DateTime.MinValue || finishTime == DateTime.MaxValue))
        || (StartTime <= currentTime && currentTime <= finishTime);

    /// <summary>Open bounds stay as they are.</summary>
    public static DateTime LocalToUTC(DateTime serviceTime, int fAddHour = 0) => Shift(serviceTime, fAddHour - INTERVAL_FROM_UTC);

    /// <inheritdoc cref="LocalToUTC"/>
    public static DateTime UTCtoLocal(DateTime utcTime, int fAddHour = 0) => Shift(utcTime, fAddHour + INTERVAL_FROM_UTC);

    static DateTime Shift(DateTime time, int hours) => time == DateTime.MinValue || time == DateTime.MaxValue ? time : time.AddHours(hours);

    static DateTime LastDayOfMonth(DateTime time) => time.AddDays(DateTime.DaysInMonth(time.Year, time.Month) - time.Day);
}
