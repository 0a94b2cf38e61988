using System.Globalization;

namespace Veltrane.Model.Tests;

public sealed class ScriptCalendarTests
{
    [Theory]
    [InlineData("2031-01-01 03:59", "Day(0)", "2030-12-31")]
    [InlineData("2031-01-01 03:59", "Month(1)", "2031-01-01")]
    [InlineData("2031-01-01 04:00", "Month(-1)", "2030-12-01")]
    [InlineData("2026-12-27 23:00", "Week(0)", "2026-12-21")]
    [InlineData("2026-12-28 04:00", "Week(1)", "2027-01-04")]
    public void Tables_count_from_the_running_service_day(string now, string call, string day)
    {
        var before = ServiceTime.Clock;
        ServiceTime.Clock = new StoppedClock(DateTime.Parse(now, CultureInfo.InvariantCulture), TimeSpan.Zero);
        using var lua = new ZVMLua();
        ServiceTime.Clock = before;
        lua.DoString($"Date = {call}");
        Assert.Equal($"{day} 04:00:00", lua.GetString("Date"));
    }
}
