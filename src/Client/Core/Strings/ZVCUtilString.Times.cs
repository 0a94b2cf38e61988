/*
 * Writes spans and moments as text for the screens: countdowns, clock readings, times past, resets
 * and dates. Countdowns to a moment take what is left from the synchronized clock, choose units by
 * the span's totals, and fill the string table's texts with its numbers. Forms made only of digits
 * go through Clock, which keeps them the same in every language. No result is kept, so a running
 * countdown must be asked for again to move on.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <remarks>Countdowns run by the server's clock. Moments are in UTC.</remarks>
public static partial class ZVCUtilString
{
    const string Urgent = "gold";
    const string Calm = "text";

    /// <summary>
    /// Indexed by the number of DayOfWeek, where Sunday is 0, so the order must stay.
    /// </summary>
    static readonly string[] DayKeys =
    [
        "SI_DP_DAY_STRING_SUNDAY",
        "SI_DP_DAY_STRING_MONDAY",
        "SI_DP_DAY_STRING_TUESDAY",
        "SI_DP_DAY_STRING_WEDNESDAY",
        "SI_DP_DAY_STRING_THURSDAY",
        "SI_DP_DAY_STRING_FRIDAY",
        "SI_DP_DAY_STRING_SATURDAY",
    ];

    /// <summary>The largest units of what is left, so many of them. None is skipped to reach a smaller one.</summary>
    public static string GetRemainTimeString(TimeSpan timeSpan, int maxWordCount, bool bShowSecond = true)
    {
        if (timeSpan <= TimeSpan.Zero)
        {
            return GET_STRING_QUIT;
        }

        const string key = "SI_DP_REMAIN_TIME_STRING_";
        var words = new List<string>();
        // The total decides whether a unit is written, the component gives its number. With two
        // words, 1 day and 5 minutes gives 1 day and 0 hours, because the total of 24 hours is at
        // least 1. The calls must run from the largest unit down, as the word limit stops the
        // later ones.
        Add("DAYS", timeSpan.TotalDays, timeSpan.Days);
        Add("HOURS", timeSpan.TotalHours, timeSpan.Hours);
        Add("MINUTES", timeSpan.TotalMinutes, timeSpan.Minutes);
        // A total of 0 keeps seconds out. What is left below the smallest allowed unit adds no
        // word, so 40 seconds without seconds gives an empty string.
        Add("SECONDS", bShowSecond ? timeSpan.TotalSeconds : 0, timeSpan.Seconds);
        return string.Join(' ', words);

        void Add(string unit, double total, int number)
        {
            if (words.Count < maxWordCount && total >= 1)
            {
                words.Add(ZVCStringTable.GetString(key + unit, number));
            }
        }
    }

    public static string GetRemainTimeString(DateTime endTime, int maxWordCount) =>
        GetRemainTimeString(ZVCSynchronizedTime.GetTimeLeft(endTime), maxWordCount);

    /// <summary>The time left, in one or two units.</summary>
    public static string GetRemainTimeStringEx(DateTime endTime)
    {
        var left = ZVCSynchronizedTime.GetTimeLeft(endTime);
        return left > TimeSpan.Zero ? ShortCountdown(left) : ZVCStringTable.GetString("SI_DP_REMAIN_TIME_STRING_EX_END");
    }

    /// <summary>Never says that the time is over.</summary>
    public static string GetRemainTimeStringExWithoutEnd(DateTime endTime) => ShortCountdown(ZVCSynchronizedTime.GetTimeLeft(endTime));

    public static string GetRemainTimeStringOneParam(DateTime endTime)
    {
        var left = ZVCSynchronizedTime.GetTimeLeft(endTime);
        // Only whole days or hours are written: 1 day and 5 hours gives 1 day. Below an hour the
        // other method reads the clock again and chooses minutes, seconds or the end.
        return left.TotalDays >= 1 ? ZVCStringTable.GetString("SI_DP_REMAIN_TIME_STRING_EX_DAYS", left.Days)
            : left.TotalHours >= 1 ? ZVCStringTable.GetString("SI_DP_REMAIN_TIME_STRING_EX_HOURS", left.Hours)
            : GetRemainTimeStringEx(endTime);
    }

    /// <summary>Without seconds, less than a minute counts as one.</summary>
    public static string GetTimeString(DateTime endTime, bool bSeconds = true)
    {
        var left = ZVCSynchronizedTime.GetTimeLeft(endTime);
        // The order matters: the first three cases catch what GetRemainTimeString would write as
        // its own end text or as nothing. The last needs no bSeconds, since with one word a minute
        // or more never gets as far as seconds.
        return left <= TimeSpan.Zero ? " - "
            : !bSeconds && left.TotalMinutes < 1 ? ZVCStringTable.GetString("SI_DP_REMAIN_TIME_STRING_MINUTES", 1)
            : left.TotalSeconds < 1 ? ZVCStringTable.GetString("SI_DP_REMAIN_TIME_STRING_SECONDS", 0)
            : GetRemainTimeString(left, maxWordCount: 1);
    }

    /// <summary>"26:03:04": days count as hours.</summary>
    public static string GetTimeSpanString(TimeSpan timeSpan) =>
        Clock($"{timeSpan.Hours + (timeSpan.Days * 24):00}:{timeSpan.Minutes:00}:{timeSpan.Seconds:00}");

    /// <summary>"123:04": hours count as minutes, days do not.</summary>
    public static string GetTimeSpanStringMS(TimeSpan timeSpan) =>
        Clock($"{timeSpan.Minutes + (timeSpan.Hours * 60):00}:{timeSpan.Seconds:00}");

    /// <summary>
    /// Whole days are taken off before the clock part, which would otherwise count them as hours
    /// again: 26:03:04 becomes the text for 1 day, then "02:03:04".
    /// </summary>
    public static string GetTimeSpanStringDay(TimeSpan timeSpan) =>
        timeSpan.Days < 1
            ? GetTimeSpanString(timeSpan)
            : $"{ZVCStringTable.GetString("SI_DP_TIME_DAY_ONE_PARAM", timeSpan.Days)} {GetTimeSpanString(timeSpan - TimeSpan.FromDays(timeSpan.Days))}";

    /// <summary>
    /// The format's hours leave whole days out, so 90000 seconds, or 25 hours, is written
    /// "01:00:00". GetTimeSpanString would write "25:00:00".
    /// </summary>
    public static string GetTimeStringFromSeconds(int second) => Clock($"{TimeSpan.FromSeconds(second):hh\\:mm\\:ss}");

    public static string GetTimeStringFromMinutes(int minutes) => GetTimeStringFromSeconds(minutes * 60);

    /// <summary>How long ago, in the largest unit.</summary>
    public static string GetLastTimeString(DateTime lastTime)
    {
        // Totals are cut, not rounded: 47 hours is 1 day ago. A moment ahead of the server's clock
        // gives a negative span and ends in the last case.
        var past = ZVCSynchronizedTime.GetServerUTCTime() - lastTime;
        // Whoever has never signed in was last seen in the year 1.
        return lastTime.Year == 1 ? "-"
            : past.TotalDays >= 1 ? ZVCStringTable.GetString("SI_DP_TIME_DAY_AGO_ONE_PARAM", (int)past.TotalDays)
            : past.TotalHours >= 1 ? ZVCStringTable.GetString("SI_DP_TIME_HOUR_AGO_ONE_PARAM", (int)past.TotalHours)
            : past.TotalMinutes >= 1 ? ZVCStringTable.GetString("SI_DP_TIME_MINUTE_AGO_ONE_PARAM", (int)past.TotalMinutes)
            : past.TotalSeconds >= 1 ? ZVCStringTable.GetString("SI_DP_TIME_SECOND_AGO_ONE_PARAM", (int)past.TotalSeconds)
            : GET_STRING_TIME_A_SECOND_AGO;
    }

    /// <summary>The next reset, in gold when little time is left: red would tell of harm.</summary>
    public static string GetResetTimeString(DateTime baseTimeUTC, ZVMTime.TimePeriod timePeriod, int maxWordCount)
    {
        var next = ZVMTime.GetNextResetTime(baseTimeUTC, timePeriod);
        var left = ZVCSynchronizedTime.GetTimeLeft(next);
        // A weekly reset turns gold in its last day, a daily one in its last 6 hours; other
        // periods stay calm. With 20 hours left, only the weekly one is gold.
        var isUrgent =
            (timePeriod == ZVMTime.TimePeriod.Week && left.TotalDays < 1) || (timePeriod == ZVMTime.TimePeriod.Day && left.TotalHours < 6);
        var time = $"<color={(isUrgent ? Urgent : Calm)}>{GetRemainTimeString(left, maxWordCount)}</color>";
        return ZVCStringTable.GetString("SI_DP_SHOP_CHAIN_NEXT_RESET_ONE_PARAM", time);
    }

    /// <summary>How every date is written, in all languages.</summary>
    public static string GetDateString(DateTime time) => Clock($"{time:yyyy-MM-dd}");

    /// <summary>The same for what was lately: its day, and its time.</summary>
    public static string GetRecentString(DateTime time) => Clock($"{time:MM-dd HH:mm}");

    /// <param name="IntervalFromUTC">Hours that the service's clock is ahead.</param>
    public static string GetTimeIntervalString(
        DateTime startTimeLocal,
        DateTime endTimeLocal,
        int IntervalFromUTC,
        bool bDateOnly = false
    ) =>
        bDateOnly
            ? $"{GetDateString(startTimeLocal)} ~ {GetDateString(endTimeLocal)}"
            : Clock($"{startTimeLocal:yyyy-MM-dd} ~ {endTimeLocal:yyyy-MM-dd HH:mm} (UTC{IntervalFromUTC:+#;-#;''})");

    /// <summary>
    /// A number outside the seven days finds no key and gives an empty string.
    /// </summary>
    public static string GetDayString(DayOfWeek dayOfWeek) =>
        DayKeys.ElementAtOrDefault((int)dayOfWeek) is { } key ? ZVCStringTable.GetString(key) : "";

    static string ShortCountdown(TimeSpan left)
    {
        const string key = "SI_DP_REMAIN_TIME_STRING_EX_";
        // The largest unit that has been reached picks the text, and the next one down goes with
        // it for days and hours: 26 hours 30 minutes gives 1 and 2, without the minutes. Less than
        // a second matches no total, nor does a span already over, so both read as ending soon.
        return left.TotalDays >= 1 ? ZVCStringTable.GetString(key + "DAYS_AND_HOURS", left.Days, left.Hours)
            : left.TotalHours >= 1 ? ZVCStringTable.GetString(key + "HOURS_AND_MINUTES", left.Hours, left.Minutes)
            : left.TotalMinutes >= 1 ? ZVCStringTable.GetString(key + "MINUTES", left.Minutes)
            : left.TotalSeconds >= 1 ? ZVCStringTable.GetString(key + "SECONDS", left.Seconds)
            : ZVCStringTable.GetString(key + "END_SOON");
    }

    /// <summary>
    /// Taking a FormattableString delays the formatting until the culture is given here; a plain
    /// string would already be written in the player's. That matters for dates, as a Thai culture
    /// counts years by the Buddhist calendar and would write 2024 as 2567, and for the ":" in
    /// times, which a culture may replace.
    /// </summary>
    static string Clock(FormattableString time) => time.ToString(CultureInfo.InvariantCulture);
}
