using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

/// <summary>Whoever has earned or bought something and is away when it is paid finds it in his mail, once.</summary>
public sealed class LeftoverTests : IDisposable
{
    const string Veteran = "veteran";
    const int NightPass = 2005;

    /// <summary>The Saturday before the Monday on which the hunt, the raids, the guilds' and the arena's season end together.</summary>
    static readonly DateTime lastWeekend = new(2027, 1, 2, 3, 0, 0, DateTimeKind.Utc);

    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>However late one comes: what the hunt would have paid on the one day on which it is collected.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(15)]
    [InlineData(400)]
    public async Task The_hunt_pays_whoever_comes_late_as_much_as_others(int days)
    {
        string inTime;
        using (var server = await StartSeason())
        {
            await server.Tell("veteran: nightmares");
            await MoveTo(server, static season => season.FierceRewardPeriodStart.AddHours(1));
            Assert.Empty(await Visit(server));
            var client = await server.Join(Veteran, "");
            var rank = await client.Ask<ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_ACK>(new ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_REQ());
            var steps = await client.Ask<ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_ACK>(
                new ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_ALL_REQ()
            );
            Assert.NotEmpty(rank.rewardData!.miscItemDataList);
            inTime = Sum(
                rank.rewardData.miscItemDataList.Concat(steps.rewardData!.miscItemDataList)
                    .Select(static one => (one.ItemID, one.TotalCount))
            );
            client.Dispose();
            await server.UntilGone(Veteran);
            await server.Tell("clock 86400");
            Assert.DoesNotContain("SI_PF_FIERCE", await Visit(server));
        }

        Directory.Delete(folder, recursive: true);
        using (var server = await StartSeason())
        {
            await server.Tell("veteran: nightmares");
            await MoveTo(server, season => season.FierceRewardPeriodStart.AddDays(days).AddHours(1));
            Assert.Equal(inTime, (await Visit(server))["SI_PF_FIERCE"]);
            // Nothing comes again.
            await server.Tell("clock 86400");
            Assert.DoesNotContain("SI_PF_FIERCE", await Visit(server));
        }
    }

    /// <summary>Everything that begins anew, with what its own screen would have paid.</summary>
    [Fact]
    public async Task Other_seasons_and_events_send_what_was_not_fetched()
    {
        using var server = await StartSeason();
        await Earn(server);
        Dictionary<string, string> promised = new()
        {
            ["SI_DP_RAID"] = "101x30",
            ["SI_EVENT_MOTH_SEASON_TITLE"] = "1x55000 2x200 101x150 1001x3 1018x10",
            ["SI_EVENT_WINDOW_BINGO_TITLE"] = "1x3000",
            ["SI_UNLOCK_GUILD_DUNGEON_TITLE"] = "1x300000 23x50 101x50",
        };
        await server.Tell($"clock {60 * 86400}");
        var letters = await Visit(server);
        Assert.Equal(promised, promised.Keys.ToDictionary(static matter => matter, matter => letters.GetValueOrDefault(matter, "")));
        Assert.Contains("SI_LOBBY_SUB_BTNS_EVENT_PASS", letters);
        // The last season's reward waits in the arena. A season later nobody can claim it there.
        Assert.DoesNotContain("SI_PF_GAUNTLET_LOBBY_RANK", letters);
        await server.Tell($"clock {95 * 86400}");
        Assert.Equal(["SI_PF_GAUNTLET_LOBBY_ASYNC", "SI_PF_GAUNTLET_LOBBY_RANK"], (await Visit(server)).Keys.Order());
        await server.Tell($"clock {95 * 86400}");
        Assert.Empty(await Visit(server));
        Assert.Empty(server.Errors);
    }

    /// <summary>However late one comes, and though a battle has ended meanwhile, which counts for the present month.</summary>
    [Theory]
    [InlineData(31)]
    [InlineData(400)]
    public async Task Missions_that_are_over_pay_once_what_nobody_has_claimed(int days)
    {
        using var server = await StartSeason();
        using (var client = await server.Join(Veteran, ""))
        {
            await Do(ZVM_MISSION_COND.UNIT_CONTRACT, 30);
            // One is claimed in time.
            await Do(ZVM_MISSION_COND.DUNGEON_CLEAR, 30);
            var claim = new ZVMPacket_MISSION_COMPLETE_REQ { missionID = 16002 };
            Assert.Equal(NEC_OK, (await client.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(claim)).errorCode);
        }

        await server.UntilGone(Veteran);
        await server.Tell($"clock {days * 86400}");
        // The dates are renewed for everybody.
        (await server.Join()).Dispose();
        Assert.Equal(1, await Do(ZVM_MISSION_COND.UNIT_CONTRACT, 1));
        await Visit(server);
        await server.Tell($"clock {31 * 86400}");
        await Visit(server);
        string[] matters =
        [
            "SI_EVENT_LANTERN_WALK_TITLE",
            "SI_EVENT_EVENING_EDITION_TITLE",
            "SI_MISSION_TAB_OVERTIME",
            "SI_MISSION_TAB_FIRST_WEEK",
        ];
        var letters = await server.With(Veteran, static player => player.Record.Posts.ToLookup(static post => post.title));
        Assert.Equal(
            ["101x100", "601x80", "1001x5", "1001x5"],
            matters.Select(matter =>
                Sum(letters[matter].SelectMany(static post => post.items).Select(static one => (one.ID, (long)one.Count)))
            )
        );
        Assert.Empty(server.Errors);

        // Ten light one of the month's lanterns.
        Task<long> Do(ZVM_MISSION_COND deed, int times) =>
            server.With(
                Veteran,
                player =>
                {
                    player.Report(deed, times);
                    return player.User.m_MissionData.GetMissionDataByMissionId(16003)!.times;
                }
            );
    }

    [Fact]
    public async Task A_raid_that_is_collected_after_its_season_still_counts_for_it()
    {
        using var server = await StartSeason();
        await server.With(Veteran, static player => player.State<RaidStanding>().Season.monthlyPoint = 599);
        await server.Tell($"clock {3 * 86400}");
        Assert.Equal("101x30", (await Visit(server))["SI_DP_RAID"]);
        using (var client = await server.Join(Veteran, ""))
        {
            await client.Ask<ZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK>(new ZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ());
        }

        await server.UntilGone(Veteran);
        await server.Tell("clock 86400");
        Assert.Equal("101x60", (await Visit(server))["SI_DP_RAID"]);
    }

    [Fact]
    public async Task The_night_pass_pays_each_of_its_days_once()
    {
        using var server = await StartSeason();
        using (var client = await server.Join(Veteran, ""))
        {
            Assert.Equal(NEC_OK, await Buy(client));
        }

        int[] nights = [await Nights(0), await Nights(10), await Nights(1), await Nights(40), await Nights(1)];
        Assert.Equal([0, 10, 1, 18, 0], nights);
        // Bought again, it owes nothing for the time between.
        using (var client = await server.Join(Veteran, ""))
        {
            Assert.Equal(NEC_OK, await Buy(client));
            // As it was kept at first: with a date from before the pause.
            await server.With(Veteran, static player => player.User.m_ShopData.subscriptions![NightPass].lastUpdateDate = lastWeekend);
        }

        nights = [await Nights(400), await Nights(30)];
        Assert.Equal([29, 0], nights);

        async Task<int> Nights(int days)
        {
            await server.UntilGone(Veteran);
            var before = await Letters();
            await server.Tell($"clock {days * 86400}");
            using var client = await server.Join(Veteran, "");
            return await Letters() - before;
        }

        Task<int> Letters() =>
            server.With(Veteran, static player => player.Record.Posts.Count(static post => post.contents == "SI_SHOP_DAILY_MAIL_DESC"));
    }

    /// <summary>One start of the game with a wrong clock, and the next visits only in another week and another season.</summary>
    [Theory]
    [InlineData(-7)]
    [InlineData(-400)]
    [InlineData(400)]
    public async Task A_wrong_clock_takes_no_reward_away_and_pays_none_twice(int days)
    {
        using (var server = await StartSeason())
        {
            await Earn(server);
        }

        List<string> letters = [];
        foreach (var day in new[] { days, 9, 60 })
        {
            using var server = await Fighter.StartServer(folder, lastWeekend.AddDays(day));
            letters.AddRange((await Visit(server)).Select(static one => $"{one.Key} {one.Value}"));
            Assert.Empty(server.Errors);
            // To be collected from the guild's session.
            Assert.Equal(
                day == days && days < 0 ? 0 : 500,
                await server.With(Veteran, static player => player.State<CoopStanding>().Due.Sum(static due => due.Points))
            );
        }

        Assert.Single(letters, "SI_DP_RAID 101x30");
        Assert.Single(letters, "SI_UNLOCK_GUILD_DUNGEON_TITLE 1x300000 23x50 101x50");
    }

    async Task<RunningServer> StartSeason()
    {
        var server = await Fighter.StartServer(folder, lastWeekend);
        await server.Tell("sample veteran");
        return server;
    }

    static Task<int> Earn(RunningServer server) =>
        server.With(
            Veteran,
            static player =>
            {
                var guild = player.State<CoopStanding>();
                guild.Renew(CoopDate.At(ServiceTime.Now)!.Value, ServiceTime.Now);
                (guild.Points, guild.Tries, guild.Fights.BossTries, guild.Fights.BossPoints) = (9000, 13, 1, 500);
                player.State<PassRecords>().Runs.Values.ToList().ForEach(static run => run.Record.HasCorePass = true);
                // High enough to fall when another season begins.
                player.User.m_PvpData.Score = 3000;
                return 0;
            }
        );

    static async Task MoveTo(RunningServer server, Func<ZVMFierceTemplet, DateTime> date)
    {
        var seconds = await server.Do(_ =>
            (date(ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now)!) - ServiceTime.Now).TotalSeconds
        );
        await server.Tell($"clock {(int)seconds}");
    }

    /// <returns>What has come for seasons and events that are over, by their names.</returns>
    static async Task<Dictionary<string, string>> Visit(RunningServer server)
    {
        var known = await server.With(Veteran, static player => player.Record.LastUid);
        (await server.Join(Veteran, "")).Dispose();
        // Or the next day would begin with this visit.
        await server.UntilGone(Veteran);
        return await server.With(
            Veteran,
            player =>
                player
                    .Record.Posts.Where(post => post.postIndex > known && post.contents == "SI_MAIL_LEFTOVER_DESC")
                    .GroupBy(static post => post.title!)
                    .ToDictionary(
                        static letters => letters.Key,
                        static letters =>
                            Sum(letters.SelectMany(static post => post.items).Select(static item => (item.ID, (long)item.Count)))
                    )
        );
    }

    static string Sum(IEnumerable<(int Id, long Count)> things) =>
        string.Join(
            ' ',
            things
                .GroupBy(static one => one.Id)
                .OrderBy(static same => same.Key)
                .Select(static same => $"{same.Key}x{same.Sum(static one => one.Count)}")
        );

    static async Task<ZVM_ERROR_CODE> Buy(TestClient client) =>
        (
            await client.Ask<ZVMPacket_SHOP_FIX_SHOP_BUY_ACK>(
                new ZVMPacket_SHOP_FIX_SHOP_BUY_REQ { productID = NightPass, productCount = 1 }
            )
        ).errorCode;
}
