/*
 * Checks when an interval is open, for fixed periods, for days repeated each month and for the two
 * special intervals, and how its dates are read for a service region. Most tests build an interval
 * from plain data through Period or Repeat; the region test goes through Lua text, Load and
 * Validate. Region tags, the interval container and the script source are static, so Dispose
 * resets them.
 */
namespace Veltrane.Model.Tests;

public sealed class IntervalTests : IDisposable
{
    readonly LogLines log = new();

    public void Dispose()
    {
        ZVMContentsVersionManager.Drop();
        ZVMTempletContainer<ZVMIntervalTemplet>.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    [Fact]
    public void A_period_begins_at_its_start_and_is_over_at_its_end()
    {
        var week = Period(new(2024, 5, 1), new(2024, 5, 8));
        // The start belongs to the period and the end does not: day 7 is the 8th of May, the end
        // itself, and is closed.
        Assert.Equal(
            [false, true, true, false],
            new[] { -1, 0, 6, 7 }.Select(days => week.IsValidTime(new DateTime(2024, 5, 1).AddDays(days)))
        );
        // Parts of a day are dropped, so a day and a half counts as 1.
        Assert.Equal((7, 1), (week.GetDays(), Period(new(2024, 5, 1), new(2024, 5, 2, 12, 0, 0)).GetDays()));
    }

    [Fact]
    public void A_repeated_period_is_open_on_its_days_of_every_month()
    {
        var repeat = Repeat(10, 15);
        // The end day is excluded here too: 10 and 14 are open, 15 is closed.
        Assert.Equal([false, true, true, false], new[] { 9, 10, 14, 15 }.Select(day => repeat.IsValidTime(new(2031, 2, day))));
        // Only the day is replaced; month and time of day come from the date passed in.
        Assert.Equal(new(2024, 3, 10, 13, 45, 0), repeat.CalcStartDate(new(2024, 3, 25, 13, 45, 0)));
        // Day 31 is cut back to the last day of the month, the 29th in the leap year 2024.
        Assert.Equal(new(2024, 2, 29), Repeat(1, 31).CalcEndDate(new(2024, 2, 5)));
    }

    [Fact]
    public void No_interval_is_always_open_and_the_unusable_one_never()
    {
        Assert.True(ZVMIntervalTemplet.Invalid.IsValidTime(DateTime.MinValue));
        Assert.False(ZVMIntervalTemplet.Unuseable.IsValidTime(DateTime.MinValue));
        Assert.Equal(DateTime.MinValue, ZVMIntervalTemplet.Invalid.GetStartDateUtc());
    }

    /// <summary>
    /// An end equal to the start is one error, and so is 29, a day that February may lack; 28
    /// passes. An end of 0 is reported twice.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 2)]
    [InlineData(5, 5, 1)]
    [InlineData(5, 29, 1)]
    [InlineData(5, 28, 0)]
    public void Impossible_repeats_are_reported(int start, int end, int errors)
    {
        Repeat(start, end).Validate();
        Assert.Equal(errors, log.Errors.Count);
    }

    [Fact]
    public void Dates_are_those_of_the_service_region()
    {
        // The tag has to be set before Load, which then reads the columns ending in _JPN. SUMMER
        // has just the plain columns, so its dates stay unusable and Validate reports it.
        ZVMContentsVersionManager.AddTag("JPN");
        ZVMLua.Source = new ScriptTexts
        {
            ["A"] = """
                T = {
                    { m_DateID = 1, m_DateStrID = "SPRING", m_DateStart_JPN = "2024-05-01", m_DateEnd_JPN = "2024-05-08 04:00" },
                    { m_DateID = 2, m_DateStrID = "SUMMER", m_DateStart = "2024-05-01", m_DateEnd = "2024-05-08" },
                }
                """,
        };
        ZVMTempletContainer<ZVMIntervalTemplet>.Load("AB_SCRIPT", "A", "T", ZVMIntervalTemplet.LoadFromLUA, interval => interval.StrKey);
        Assert.Equal(new(2024, 5, 8, 4, 0, 0), ZVMIntervalTemplet.Find("SPRING")?.EndDate);
        ZVMTempletContainer<ZVMIntervalTemplet>.Validate();
        Assert.StartsWith("[IntervalTemplet:SUMMER] 날짜 데이터가 올바르지 않음.", Assert.Single(log.Errors));
    }

    static ZVMIntervalTemplet Period(DateTime start, DateTime end) => new ZVMIntervalData { startDate = start, endDate = end };

    /// <summary>
    /// Leaves the start and end dates at their defaults, so the days of the month alone decide.
    /// </summary>
    static ZVMIntervalTemplet Repeat(int start, int end) => new ZVMIntervalData { repeatStartDate = start, repeatEndDate = end };
}
