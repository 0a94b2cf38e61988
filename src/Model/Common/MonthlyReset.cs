namespace Veltrane.Model;

public static class MonthlyReset
{
    public static DateTime CalcLastReset(DateTime current)
    {
        var reset = FirstOfMonth(current) + TimeReset.ResetHourSpan;
        return current < reset ? reset.AddMonths(-1) : reset;
    }

    public static DateTime CalcNextReset(DateTime current) => CalcLastReset(current).AddMonths(1);

    public static bool IsOutOfDate(DateTime current, DateTime dateTime) => dateTime <= CalcLastReset(current);

    public static DateTime CalcNextMidnight(DateTime current) => FirstOfMonth(current).AddMonths(1);

    static DateTime FirstOfMonth(DateTime current) => new(current.Year, current.Month, 1);
}
