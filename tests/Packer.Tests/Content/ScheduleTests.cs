/*
 * Stops the service clock at chosen dates, renews the intervals of the tables and checks that
 * seasons and passes fit those dates. Each test sets the clock first, since the renewal and the
 * lookups after it depend on the time. The clock, the loaded tables and the script texts are
 * shared with other tests, so the clock is put back after each case and the changed script within
 * its test.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Veltrane.Client;
using Veltrane.Model.Tests;

namespace Veltrane.Packer.Tests;

public sealed class ScheduleTests(LoadedTables tables) : IClassFixture<LoadedTables>, IDisposable
{
    const string Intervals = "LUA_INTERVAL_TEMPLET_V2";
    static readonly TimeSpan Offset = TimeSpan.FromHours(9);

    /// <summary>
    /// Read when xUnit creates the instance for a test case, before the case sets its own clock,
    /// and put back by Dispose.
    /// </summary>
    readonly IServiceClock clock = ServiceTime.Clock;

    static IEnumerable<ZVMEventPassTemplet> Passes => ZVMTempletContainer<ZVMEventPassTemplet>.Values;

    /// <summary>
    /// Single throws when no pass covers the moment or when two do, so a gap or an overlap between
    /// passes fails the test.
    /// </summary>
    static ZVMEventPassTemplet RunningPass => Passes.Single(static pass => pass.IntervalTemplet.IsValidTime(ServiceTime.Now));

    public void Dispose() => ServiceTime.Clock = clock;

    [Theory]
    [InlineData("2026-12-31 23:59")]
    [InlineData("2027-03-01 02:00")]
    [InlineData("2028-02-29 12:00")]
    [InlineData("2030-07-01 04:00")]
    [InlineData("2031-12-28 20:00")]
    [InlineData("2033-05-17 09:00")]
    [InlineData("2035-01-01 09:00")]
    [InlineData("2062-12-30 12:00")]
    [InlineData("2098-12-31 12:00")]
    public void Every_mode_has_a_sound_season_on_any_day(string serviceTime)
    {
        var now = SetClock(serviceTime);
        // The three PVP lookups take UTC and the others service time: 02:00 on 1 March is still
        // 17:00 on 28 February for the former.
        var utc = now - Offset;
        // The list belongs to the fixture, which the cases share. Errors from an earlier date must
        // not count for this one.
        tables.Errors.Clear();

        GameTables.RenewIntervals();
        GameTables.Validate();

        (string Mode, bool Runs)[] modes =
        [
            ("ranked", ZVCUtil.FindPVPSeasonIDForRank(utc) > 0),
            ("async", ZVCUtil.FindPVPSeasonIDForAsync(utc) > 0),
            ("league", ZVCUtil.FindPVPSeasonIDForLeague(utc) > 0),
            ("boss", ZVMFierceTemplet.GetCurrentFierceTemplet(now)?.IsSeasonOut(now) == false),
            ("trim", ZVMTrimIntervalTemplet.Find(now) is not null),
            ("raid", ZVMRaidSeasonTemplet.Values.Any(season => season.IntervalTemplet.IsValidTime(now))),
            ("guild", GuildDungeonTempletManager.GetCurrentSeasonTemplet(now)?.GetCurrentSession(now).EndDate > now.AddDays(-3)),
            ("mentoring", ZVMMentoringTemplet.GetMentoringTemplet(now) is not null),
        ];
        // A lookup without a season gives null, and comparing null with a date or with false
        // yields false, so the mode counts as not running. A guild session counts until three days
        // after its end.
        Assert.DoesNotContain(modes, static mode => !mode.Runs);
        Assert.Empty(tables.Errors);

        // Players' records name their seasons by number.
        Assert.Equal(
            [new(2026, 10, 5), new(2026, 10, 7), new(2026, 12, 7), new(2026, 12, 21), new(2026, 12, 21)],
            new[]
            {
                ZVMPVPManager.dicPvpRankSeasonTemplet[8].Interval!.StartDate,
                GuildSeasonTemplet.Find(108)!.SeasonStartDate,
                ZVMRaidSeasonTemplet.Find(26)!.IntervalTemplet.StartDate,
                ZVMFierceTemplet.Find(52)!.FierceGameStart,
                ZVMTrimIntervalTemplet.Find(52)!.IntervalTemplet.StartDate,
            }.Select(static start => start.Date)
        );
    }

    [Fact]
    public void A_new_season_pass_waits_for_its_first_month()
    {
        SetClock("2031-01-20 12:00");
        GameTables.RenewIntervals();
        var (running, end) = (RunningPass, RunningPass.EventPassEndDate);
        var (scripts, table) = (
            (ScriptTexts)ZVMLua.Source,
            File.ReadAllText(
                Path.Combine(ContentFolder.FindRepository(AppContext.BaseDirectory), "content/tables/ab_script", $"{Intervals}.lua")
            )
        );

        // Adds a month to the list of passes, as an editor would, while the January pass is still
        // running.
        scripts[Intervals] = Regex.Replace(table, @"(local PASSES = \{.*) \}", @"$1, ""2031-02"" }");
        GameTables.RenewIntervals();
        // Put back before the asserts, so that a failing one leaves no altered script to later
        // tests.
        scripts[Intervals] = table;

        Assert.Equal((running, end), (RunningPass, RunningPass.EventPassEndDate));
        Assert.Equal(new(2031, 2, 1, 4, 0, 0), ZVMIntervalTemplet.Find("INTERVAL_PASS_4")?.StartDate);
    }

    [Fact]
    public void No_week_of_a_season_pass_asks_for_more_days_than_it_has()
    {
        // A month is told apart by its first weekday and its length. 28 years hold each pairing of
        // seven weekdays and four lengths, leap years included, so 28 months stand for 336.
        var months = Enumerable
            .Range(0, 28 * 12)
            .Select(static month => new DateTime(2027, 1, 1, 12, 0, 0).AddMonths(month))
            .DistinctBy(static month => (month.DayOfWeek, Length(month)));
        foreach (var month in months)
        {
            SetClock($"{month:s}");
            GameTables.RenewIntervals();
            var pass = RunningPass;
            // Counts how many days of the month fall into each week of the pass; the first and
            // last week can be short.
            var weeks = Enumerable.Range(0, Length(month)).CountBy(day => pass.GetWeekSinceEventStart(month.AddDays(day)));
            foreach (var (week, days) in weeks)
            {
                var asked = ZVMEventPassMissionGroupTemplet
                    .GetMissionGroupList(EventPassMissionType.Weekly, pass.WeeklyMissionGroupId, week)!
                    .SelectMany(static row => row.MissionIds)
                    .Select(static id => ZVMMissionManager.GetMissionTemplet(id)!)
                    .Where(static mission => mission.m_MissionCond.mission_cond == ZVM_MISSION_COND.LOGIN_DAYS);
                // A week of two days that asks for logins on three could not be completed.
                Assert.All(asked, mission => Assert.True(mission.m_Times <= days, $"{month:yyyy-MM}, week {week}: {days} days"));
            }
        }

        static int Length(DateTime month) => DateTime.DaysInMonth(month.Year, month.Month);
    }

    /// <summary>
    /// Takes service time and stops the clock at the matching UTC: 04:00 on 1 July becomes 19:00 on
    /// 30 June, with the offset of nine hours.
    /// </summary>
    static DateTime SetClock(string serviceTime)
    {
        var now = DateTime.Parse(serviceTime, CultureInfo.InvariantCulture);
        ServiceTime.Clock = new StoppedClock(now - Offset, Offset);
        return now;
    }
}
