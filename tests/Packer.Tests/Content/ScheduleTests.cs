using System.Globalization;
using Veltrane.Client;
using Veltrane.Model.Tests;

namespace Veltrane.Packer.Tests;

public sealed class ScheduleTests(LoadedTables tables) : IClassFixture<LoadedTables>, IDisposable
{
    static readonly TimeSpan Offset = TimeSpan.FromHours(9);

    readonly IServiceClock clock = ServiceTime.Clock;

    public void Dispose() => ServiceTime.Clock = clock;

    [Theory]
    [InlineData("2026-12-31 23:59")]
    [InlineData("2027-03-01 02:00")]
    [InlineData("2028-02-29 12:00")]
    [InlineData("2030-07-01 04:00")]
    [InlineData("2031-12-28 20:00")]
    [InlineData("2033-05-17 09:00")]
    public void Every_mode_has_a_sound_season_on_any_day(string serviceTime)
    {
        var now = DateTime.Parse(serviceTime, CultureInfo.InvariantCulture);
        var utc = now - Offset;
        ServiceTime.Clock = new StoppedClock(utc, Offset);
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
        Assert.DoesNotContain(modes, static mode => !mode.Runs);
        Assert.Empty(tables.Errors);
    }
}
