namespace Veltrane.Model;

/// <summary>The game service's wall-clock time, in which tables state their dates and everything renews.</summary>
public static class ServiceTime
{
    /// <summary>Stands for an open end.</summary>
    public static readonly DateTime Forever = new(9000, 1, 1);

    public static IServiceClock Clock { get; set; } = new DeviceClock();

    public static DateTime Now => Clock.ServerUtcNow + Clock.ServiceTimeOffset;

    public static DateTime Recent => Now;

    /// <summary>The device's UTC time, not the server's.</summary>
    public static DateTime UtcNow => Clock.UtcNow;

    public static DateTime FromUtcTime(DateTime utcTime) => Shift(utcTime, Clock.ServiceTimeOffset.Ticks);

    public static DateTime ToUtcTime(DateTime serviceTime) => Shift(serviceTime, -Clock.ServiceTimeOffset.Ticks);

    // The smallest and the largest date stand for open bounds and would leave the calendar.
    static DateTime Shift(DateTime time, long ticks) =>
        new(Math.Clamp(time.Ticks + ticks, DateTime.MinValue.Ticks, DateTime.MaxValue.Ticks), time.Kind);
}
