namespace Veltrane.Model;

public static class DailyReset
{
    public static DateTime CalcLastReset(DateTime current)
    {
        var reset = current.Date + TimeReset.ResetHourSpan;
        return current < reset ? reset.AddDays(-1) : reset;
    }

    public static DateTime CalcNextReset(DateTime current) => CalcLastReset(current).AddDays(1);

    public static bool IsOutOfDate(DateTime current, DateTime dateTime) => dateTime <= CalcLastReset(current);

    public static DateTime CalcNextMidnight(DateTime current) => current.Date.AddDays(1);

    /// <summary>The calendar day that a moment counts for: before 04:00 still the day before.</summary>
    public static DateTime GetDateExpression(DateTime current) => CalcLastReset(current).Date;
}
