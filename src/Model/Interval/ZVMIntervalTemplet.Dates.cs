namespace Veltrane.Model;

public sealed partial class ZVMIntervalTemplet
{
    public bool IsValidTime(DateTime serviceTime)
    {
        if (!IsValid)
        {
            return true;
        }

        return IsRepeatDate
            ? RepeatStartDate <= serviceTime.Day && serviceTime.Day < RepeatEndDate
            : serviceTime.IsBetween(StartDate, EndDate);
    }

    /// <summary>Whole days.</summary>
    public int GetDays() => IsRepeatDate ? RepeatEndDate - RepeatStartDate : (EndDate - StartDate).Days;

    /// <summary>For a repeated period, its day in the current month at the current time of day.</summary>
    public DateTime CalcStartDate(DateTime current) => IsRepeatDate ? OnDay(current, RepeatStartDate) : StartDate;

    public DateTime CalcEndDate(DateTime current) => IsRepeatDate ? OnDay(current, RepeatEndDate) : EndDate;

    /// <summary>For a repeated period, the midnight of its day in the current month.</summary>
    public DateTime GetStartDate() => CalcStartDate(ServiceTime.Recent.Date);

    public DateTime GetEndDate() => CalcEndDate(ServiceTime.Recent.Date);

    public DateTime GetStartDateUtc() => ToUtc(GetStartDate());

    public DateTime GetEndDateUtc() => ToUtc(GetEndDate());

    // A day that the month lacks is its last; 0 stands for a missing one.
    static DateTime OnDay(DateTime current, int day) =>
        current.AddDays(Math.Clamp(day, 1, DateTime.DaysInMonth(current.Year, current.Month)) - current.Day);

    // The smallest and the largest date stand for open ends.
    static DateTime ToUtc(DateTime date) => date == DateTime.MinValue || date == DateTime.MaxValue ? date : ServiceTime.ToUtcTime(date);
}
