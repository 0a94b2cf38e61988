/*
 * Checks the game's clock and its daily, weekly and monthly resets. The clock is static: OnRecv
 * tells it the server's time and the service's offset from UTC, and later questions are answered
 * from that. The constructor sets it ten minutes ahead of the device with an offset of nine hours,
 * which the expected values rely on, and Dispose returns it to the plain UTC time.
 */
using System.Globalization;
using static Veltrane.Client.ZVMTime.TimePeriod;

namespace Veltrane.Client.Tests;

public sealed class TimeTests : IDisposable
{
    public TimeTests() => ZVCSynchronizedTime.OnRecv(DateTime.UtcNow.AddMinutes(10), TimeSpan.FromHours(9));

    public void Dispose() => ZVCSynchronizedTime.OnRecv(DateTime.UtcNow, TimeSpan.Zero);

    /// <summary>
    /// Four in the morning at nine hours ahead is 19:00 UTC on the day before. So a week turns on
    /// Sunday 10 March at 19:00 UTC, already Monday for the service, and a month on its last day,
    /// 29 February in 2024. A time exactly on the reset belongs to the new period.
    /// </summary>
    [Theory]
    [InlineData("2024-03-05 18:59", Day, "2024-03-05 19:00", "2024-03-04 19:00")]
    [InlineData("2024-03-05 19:00", Day, "2024-03-06 19:00", "2024-03-05 19:00")]
    [InlineData("2024-03-06 10:00", Week, "2024-03-10 19:00", "2024-03-03 19:00")]
    [InlineData("2024-03-10 20:00", Week, "2024-03-17 19:00", "2024-03-10 19:00")]
    [InlineData("2024-02-10 00:00", Month, "2024-02-29 19:00", "2024-01-31 19:00")]
    [InlineData("2024-02-29 19:00", Month, "2024-03-31 19:00", "2024-02-29 19:00")]
    public void Days_weeks_and_months_renew_at_four_in_the_morning_of_the_service(
        string now,
        ZVMTime.TimePeriod period,
        string next,
        string last
    )
    {
        Assert.Equal(Time(next), ZVMTime.GetNextResetTime(Time(now), period));
        Assert.Equal(Time(last), ZVMTime.GetResetTime(Time(now), period));
    }

    /// <summary>
    /// The hour is 4 minus the offset, wrapped into 0 to 23: 4 - 9 = -5 gives 19. Half hours are
    /// cut off: 4 - 5.5 = -1.5 counts as -1 and gives 23, and 4 + 3.5 = 7.5 gives 7.
    /// </summary>
    [Theory]
    [InlineData(9, 19)]
    [InlineData(4, 0)]
    [InlineData(0, 4)]
    [InlineData(-5, 9)]
    [InlineData(5.5, 23)]
    [InlineData(-3.5, 7)]
    public void The_reset_hour_in_UTC_follows_the_service(double offset, int hour)
    {
        ZVCSynchronizedTime.OnRecv(DateTime.UtcNow, TimeSpan.FromHours(offset));
        Assert.Equal(hour, ZVMTime.RESET_TIME_BASE_UTC);
    }

    [Fact]
    public void The_servers_clock_counts_and_open_ends_stay_open()
    {
        // Compared to one decimal of a minute, as the clock runs on between the two readings.
        Assert.Equal(10, (ZVCSynchronizedTime.GetServerUTCTime() - DateTime.UtcNow).TotalMinutes, 1);
        Assert.Equal(9, (ZVCSynchronizedTime.ServiceTime - ZVCSynchronizedTime.GetServerUTCTime()).TotalHours, 3);
        // The server is ten minutes ahead, so an end eleven minutes from the device's now is still
        // to come, and one nine minutes away has passed.
        Assert.False(ZVCSynchronizedTime.IsFinished(DateTime.UtcNow.AddMinutes(11)));
        Assert.True(ZVCSynchronizedTime.IsFinished(DateTime.UtcNow.AddMinutes(9)));
        Assert.Equal(DateTime.MaxValue, ZVCSynchronizedTime.GetIntervalEndUtc(""));
        Assert.True(ZVCSynchronizedTime.IsEventTime(DateTime.MinValue, DateTime.MaxValue));
        Assert.False(ZVCSynchronizedTime.IsEventTime("NO_SUCH_INTERVAL"));
    }

    [Theory]
    [InlineData(-400)]
    [InlineData(400)]
    public void When_the_devices_clock_jumps_time_goes_on(int days)
    {
        var before = ZVCSynchronizedTime.DeviceClock;
        ZVCSynchronizedTime.DeviceClock = () => DateTime.UtcNow.AddDays(days);
        // No time has passed by the game's own count, so the jump of 400 days must be taken for a
        // changed clock and not for elapsed time.
        ZVCSynchronizedTime.Update(0);
        Assert.Equal(10, (ZVCSynchronizedTime.GetServerUTCTime() - DateTime.UtcNow).TotalMinutes, 1);
        // The delegate is static, so it is handed back for the tests that follow.
        ZVCSynchronizedTime.DeviceClock = before;
    }

    /// <summary>
    /// Parsed without regard to the machine's culture; the texts carry no zone and are meant as
    /// UTC.
    /// </summary>
    static DateTime Time(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
