/*
 * Checks how daily, weekly and monthly resets are found, all at 04:00, and how service time is
 * derived from the clock. The first two tests pass the current time in and need no shared state.
 * The last one replaces the static ServiceTime.Clock with a StoppedClock and has to put the old
 * one back.
 */
using System.Globalization;

namespace Veltrane.Model.Tests;

public class ResetTimeTests
{
    // 2023-05-01 is a Monday.
    [Theory]
    [InlineData("2023-05-02 04:00", "2023-05-02 04:00", "2023-05-01 04:00", "2023-05-01 04:00")]
    [InlineData("2023-05-02 03:59:59.9999999", "2023-05-01 04:00", "2023-05-01 04:00", "2023-05-01 04:00")]
    [InlineData("2023-05-01 03:59", "2023-04-30 04:00", "2023-04-24 04:00", "2023-04-01 04:00")]
    [InlineData("2023-05-01 04:00", "2023-05-01 04:00", "2023-05-01 04:00", "2023-05-01 04:00")]
    [InlineData("2023-05-07 23:00", "2023-05-07 04:00", "2023-05-01 04:00", "2023-05-01 04:00")]
    [InlineData("2023-03-01 03:59", "2023-02-28 04:00", "2023-02-27 04:00", "2023-02-01 04:00")]
    public void Everything_renews_at_four(string now, string day, string monday, string month)
    {
        // A moment before 04:00 still belongs to the previous day, and so perhaps to the previous
        // week or month: Monday 1 May 03:59 gives Sunday 30 April, Monday 24 April and 1 April,
        // each at 04:00.
        var current = At(now);
        Assert.Equal(At(day), DailyReset.CalcLastReset(current));
        Assert.Equal(At(day).Date, DailyReset.GetDateExpression(current));
        Assert.Equal(At(monday), WeeklyReset.CalcLastReset(current, DayOfWeek.Monday));
        Assert.Equal(At(monday), WeeklyReset.CalcLastReset(current, DayOfWeek.Monday, TimeReset.ResetHourSpan));
        Assert.Equal(At(month), MonthlyReset.CalcLastReset(current));
        // A time stamp exactly on the last reset is already out of date; one tick later it is
        // current.
        Assert.True(DailyReset.IsOutOfDate(current, At(day)));
        Assert.False(DailyReset.IsOutOfDate(current, At(day).AddTicks(1)));
    }

    [Fact]
    public void The_weekly_rule_with_a_time_of_day_finds_the_last_such_instant()
    {
        for (var weekday = DayOfWeek.Sunday; weekday <= DayOfWeek.Saturday; weekday++)
        {
            // Eight days of hours cover a full week and its wrap for each weekday, including the
            // hour of the reset itself, where the distance is zero.
            for (var hour = 0; hour < 24 * 8; hour++)
            {
                var current = At("2023-05-01").AddHours(hour);
                var last = WeeklyReset.CalcLastReset(current, weekday, TimeSpan.FromHours(9));
                Assert.Equal((weekday, 9), (last.DayOfWeek, last.Hour));
                Assert.InRange(current - last, TimeSpan.Zero, TimeSpan.FromDays(7) - TimeSpan.FromTicks(1));
            }
        }
    }

    [Fact]
    public void Service_time_follows_the_server_and_its_zone()
    {
        var before = ServiceTime.Clock;
        ServiceTime.Clock = new StoppedClock(At("2023-05-01 20:00"), TimeSpan.FromHours(9));
        try
        {
            // 20:00 UTC plus nine hours is 05:00 on the next day, an hour past that day's reset.
            // The next reset, 04:00 local a day later, is 19:00 UTC, and the last one was at 19:00
            // UTC an hour ago.
            Assert.Equal(At("2023-05-02 05:00"), ServiceTime.Now);
            Assert.Equal(At("2023-05-02 19:00"), TimeReset.CalcNextResetUtc(TimeResetType.Day));
            Assert.True(TimeReset.IsOutOfDateUtc(At("2023-05-01 19:00"), TimeResetType.Day));
            // MinValue passes through unchanged, since taking nine hours off it would leave the
            // range of DateTime.
            Assert.Equal(DateTime.MinValue, ServiceTime.ToUtcTime(DateTime.MinValue));
            Assert.Throws<ArgumentException>(() => TimeReset.CalcLastReset((TimeResetType)3));
        }
        finally
        {
            ServiceTime.Clock = before;
        }
    }

    static DateTime At(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
