/*
 * Judges countdowns, start and finish moments and event periods by the synchronized server clock,
 * or by a UTC time that the caller passes in. Tick and name overloads turn their argument into a
 * date or an interval and hand it on. Plain dates are compared in UTC, whereas an interval is
 * asked in service time, so the offset is added first. Names are looked up through one helper that
 * logs a miss; an empty name means that no interval was set, which is not an error.
 */
namespace Veltrane.Client;

// Countdowns, and whether something runs now.
public static partial class ZVCSynchronizedTime
{
    /// <summary>Zero once the moment has come.</summary>
    public static TimeSpan GetTimeLeft(DateTime finishTime)
    {
        // The subtraction ignores DateTime.Kind, so a local time passed here would shift the
        // countdown by its zone without any exception.
        var left = finishTime - GetServerUTCTime();
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    public static TimeSpan GetTimeLeft(long finishTick) => GetTimeLeft(new DateTime(finishTick));

    public static string GetTimeLeftString(DateTime finishTime) => GetTimeSpanString(GetTimeLeft(finishTime));

    public static string GetTimeLeftString(long finishTick) => GetTimeLeftString(new DateTime(finishTick));

    public static string GetTimeSpanString(TimeSpan timeSpan)
    {
        // Hours is only the part below a full day, so the days must be put in front: 26 hours and
        // 5 seconds give one day and "02:00:05". Fractions of a second are dropped, so the last
        // 0.9 seconds already read "00:00:00".
        var time = $"{timeSpan.Hours:00}:{timeSpan.Minutes:00}:{timeSpan.Seconds:00}";
        return timeSpan.Days < 1 ? time : $"{ZVCStringTable.GetString("SI_DP_TIME_DAY_ONE_PARAM", timeSpan.Days)} {time}";
    }

    /// <summary>
    /// Strict: at the very tick of the finish nothing is finished yet, although GetTimeLeft is
    /// already zero. IsStarted is just as strict at its own moment.
    /// </summary>
    public static bool IsFinished(DateTime finishTimeUTC) => finishTimeUTC < GetServerUTCTime();

    public static bool IsFinished(long finishTickUTC) => IsFinished(new DateTime(finishTickUTC));

    public static bool IsStarted(DateTime startTimeUTC) => startTimeUTC < GetServerUTCTime();

    public static bool IsStarted(long startTickUTC) => IsStarted(new DateTime(startTickUTC));

    /// <summary>Whether the time lies in an earlier service day.</summary>
    public static bool IsBeforeLastServerRefresh(DateTime Time) => Time < ZVMTime.GetResetTime(GetServerUTCTime(), ZVMTime.TimePeriod.Day);

    public static bool IsEventTime(DateTime StartTimeUTC, DateTime finishTimeUTC) =>
        IsEventTime(GetServerUTCTime(), StartTimeUTC, finishTimeUTC);

    public static bool IsEventTime(DateTime currentTime, DateTime StartTimeUTC, DateTime finishTimeUTC) =>
        ZVMTime.IsEventTime(currentTime, StartTimeUTC, finishTimeUTC);

    /// <summary>What has no interval always runs.</summary>
    public static bool IsEventTime(ZVMIntervalTemplet? interval) => interval is null || interval.IsValidTime(ServiceTime);

    public static bool IsEventTime(DateTime utcCurrent, ZVMIntervalTemplet? interval) =>
        interval is null || interval.IsValidTime(ToServerServiceTime(utcCurrent));

    public static bool IsEventTime(string? intervalStrID) => IsEventTime(GetServerUTCTime(), intervalStrID);

    /// <summary>
    /// No name counts as always running, but a name that is not found counts as not running. The
    /// overloads with dates keep to this too: they use their dates only for an empty name, never
    /// for an unknown one.
    /// </summary>
    public static bool IsEventTime(DateTime utcNow, string? intervalStrID) =>
        string.IsNullOrEmpty(intervalStrID)
        || (FindInterval(intervalStrID, "intervalTemplet") is { } interval && IsEventTime(utcNow, interval));

    /// <summary>The interval decides; the dates only where there is none.</summary>
    public static bool IsEventTime(ZVMIntervalTemplet? interval, DateTime startUtc, DateTime finishUtc) =>
        IsEventTime(GetServerUTCTime(), interval, startUtc, finishUtc);

    /// <inheritdoc cref="IsEventTime(ZVMIntervalTemplet?, DateTime, DateTime)"/>
    public static bool IsEventTime(DateTime utcCurrent, ZVMIntervalTemplet? interval, DateTime startUtc, DateTime finishUtc) =>
        interval is null ? IsEventTime(utcCurrent, startUtc, finishUtc) : IsEventTime(utcCurrent, interval);

    /// <inheritdoc cref="IsEventTime(ZVMIntervalTemplet?, DateTime, DateTime)"/>
    public static bool IsEventTime(string? intervalStrID, DateTime startUtc, DateTime finishUtc) =>
        IsEventTime(GetServerUTCTime(), intervalStrID, startUtc, finishUtc);

    /// <inheritdoc cref="IsEventTime(ZVMIntervalTemplet?, DateTime, DateTime)"/>
    public static bool IsEventTime(DateTime utcCurrent, string? intervalStrID, DateTime startUtc, DateTime finishUtc) =>
        string.IsNullOrEmpty(intervalStrID) ? IsEventTime(utcCurrent, startUtc, finishUtc) : IsEventTime(utcCurrent, intervalStrID);

    public static DateTime GetIntervalUtc(ZVMIntervalTemplet intervalTemplet, bool bStart) =>
        bStart ? intervalTemplet.GetStartDateUtc() : intervalTemplet.GetEndDateUtc();

    public static DateTime GetIntervalStartUtc(ZVMIntervalTemplet intervalTemplet) => GetIntervalUtc(intervalTemplet, true);

    public static DateTime GetIntervalEndUtc(ZVMIntervalTemplet intervalTemplet) => GetIntervalUtc(intervalTemplet, false);

    /// <summary>The table's own date where it names no interval.</summary>
    public static DateTime GetIntervalUtc(string? intervalID, DateTime templetServiceTime, bool bStart)
    {
        if (string.IsNullOrEmpty(intervalID))
        {
            return ZVMTime.LocalToUTC(templetServiceTime);
        }

        // An unknown name yields the earliest date for the end as well as for the start, so
        // IsFinished holds for it and GetTimeLeft gives zero.
        return FindInterval(intervalID, "IntervalTemplet") is { } interval ? GetIntervalUtc(interval, bStart) : DateTime.MinValue;
    }

    public static DateTime GetIntervalStartUtc(string? intervalID) => GetIntervalUtc(intervalID, DateTime.MinValue, true);

    public static DateTime GetIntervalEndUtc(string? intervalID) => GetIntervalUtc(intervalID, DateTime.MaxValue, false);

    /// <summary>
    /// The kind only words the log entry. Each miss is logged anew, so asking every frame for an
    /// unknown name fills the log.
    /// </summary>
    static ZVMIntervalTemplet? FindInterval(string intervalID, string kind)
    {
        var found = ZVMIntervalTemplet.Find(intervalID);
        if (found is null)
        {
            Log.Error($"{kind} {intervalID} not found!");
        }

        return found;
    }
}
