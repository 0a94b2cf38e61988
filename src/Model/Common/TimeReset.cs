namespace Veltrane.Model;

/// <summary>Renewals by the service clock: every day at 04:00, the week on Monday, the month on its first day.</summary>
public static class TimeReset
{
    public const int ResetHour = 4;

    public static readonly TimeSpan ResetHourSpan = TimeSpan.FromHours(ResetHour);

    /// <summary>In service time.</summary>
    public static DateTime CalcLastReset(TimeResetType resetType) =>
        resetType switch
        {
            TimeResetType.Day => DailyReset.CalcLastReset(ServiceTime.Recent),
            TimeResetType.Week => WeeklyReset.CalcLastReset(ServiceTime.Recent, DayOfWeek.Monday),
            TimeResetType.Month => MonthlyReset.CalcLastReset(ServiceTime.Recent),
            _ => throw Invalid(resetType),
        };

    public static DateTime CalcNextResetUtc(TimeResetType resetType) =>
        ServiceTime.ToUtcTime(
            resetType switch
            {
                TimeResetType.Day => DailyReset.CalcNextReset(ServiceTime.Recent),
                TimeResetType.Week => WeeklyReset.CalcNextReset(ServiceTime.Recent, DayOfWeek.Monday),
                TimeResetType.Month => MonthlyReset.CalcNextReset(ServiceTime.Recent),
                _ => throw Invalid(resetType),
            }
        );

    public static bool IsOutOfDateUtc(DateTime utcTime, TimeResetType resetType) =>
        utcTime <= ServiceTime.ToUtcTime(CalcLastReset(resetType));

    static ArgumentException Invalid(TimeResetType resetType) => new($"[TimeUtil] invalid resetType:{resetType}");
}
