namespace Veltrane.Model;

public static class WeeklyReset
{
    const int DaysPerWeek = 7;

    public static DateTime CalcLastReset(DateTime current, DayOfWeek dayOfWeek)
    {
        var today = current.Date + TimeReset.ResetHourSpan;
        var reset = today.AddDays((dayOfWeek + DaysPerWeek - today.DayOfWeek) % DaysPerWeek);
        return current < reset ? reset.AddDays(-DaysPerWeek) : reset;
    }

    public static DateTime CalcNextReset(DateTime current, DayOfWeek dayOfWeek) => CalcLastReset(current, dayOfWeek).AddDays(DaysPerWeek);

    public static bool IsOutOfDate(DateTime current, DateTime dateTime, DayOfWeek dayOfWeek) =>
        dateTime <= CalcLastReset(current, dayOfWeek);

    public static DateTime CalcLastReset(DateTime current, DayOfWeek dayOfWeek, TimeSpan resetHourSpan)
    {
        var reset = (current.Date + resetHourSpan).AddDays(dayOfWeek - current.DayOfWeek);
        return current < reset ? reset.AddDays(-DaysPerWeek) : reset;
    }

    public static DateTime CalcNextReset(DateTime current, DayOfWeek dayOfWeek, TimeSpan resetHourSpan) =>
        CalcLastReset(current, dayOfWeek, resetHourSpan).AddDays(DaysPerWeek);
}
