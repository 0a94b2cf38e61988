namespace Veltrane.LocalServer.Tests;

public sealed class StateFolderTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task What_an_evening_with_the_clock_ahead_has_noted_does_not_wait_for_that_date()
    {
        var (ahead, never) = (TimeSpan.FromDays(1500), new DateTime(2099, 1, 1));
        using (var server = new RunningServer(folder))
        {
            using var client = await server.Join();
            await server.With(
                "mara",
                player =>
                {
                    var (user, then) = (player.User, DateTime.UtcNow + ahead);
                    player.Record.LastDay += ahead;
                    user.m_AttendanceData.LastUpdateDate = then;
                    user.m_MissionData.GetAllMissions().First().last_update_date = then.Ticks;
                    user.m_ShopData.subscriptions = new() { [1] = new() { endDate = then + TimeSpan.FromDays(20) } };
                    user.m_ShopData.histories[1] = new() { shopId = 1, nextResetDate = (then + TimeSpan.FromHours(5)).Ticks };
                    return user.m_ShopData.histories[2] = new() { shopId = 2, nextResetDate = never.Ticks };
                }
            );
        }

        // A clock that has stopped before the game was made moves nothing.
        using (var state = new StateFolder(folder))
        {
            MomentsAhead.MoveBack(state, new DateTime(2000, 1, 1));
        }

        foreach (var file in Directory.EnumerateFiles(folder, "*.json", SearchOption.AllDirectories))
        {
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow + ahead);
        }

        using var restarted = new RunningServer(folder);
        var (lastDay, checkIn, mission, reset, stays, paidUntil) = await restarted.With(
            "mara",
            static player =>
                (
                    player.Record.LastDay,
                    player.User.m_AttendanceData.LastUpdateDate,
                    new DateTime(player.User.m_MissionData.GetAllMissions().Max(static record => record.last_update_date)),
                    new DateTime(player.User.m_ShopData.histories[1].nextResetDate),
                    new DateTime(player.User.m_ShopData.histories[2].nextResetDate),
                    player.User.m_ShopData.subscriptions![1].endDate
                )
        );
        Assert.All(
            [lastDay, checkIn, mission],
            then => Assert.InRange(DateTime.UtcNow - then, TimeSpan.FromHours(-9), TimeSpan.FromDays(2))
        );
        Assert.InRange(reset - DateTime.UtcNow, TimeSpan.FromDays(-1), TimeSpan.FromDays(1));
        Assert.Equal(never, stays);
        // Nobody can tell whether it was paid for before.
        Assert.InRange(paidUntil, DateTime.UtcNow + ahead, DateTime.MaxValue);
    }
}
