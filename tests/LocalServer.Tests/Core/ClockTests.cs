using System.Text.Json.Nodes;
using ClientPacket.Contract;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class ClockTests : IDisposable
{
    const string Account = "veteran";
    const int FreeCrate = 3001;
    const int ClockingIn = 2001;
    const int Practice = ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE;

    /// <summary>UTC. In the middle of a week, of a month and of a hunt.</summary>
    static readonly DateTime today = new(2027, 1, 13, 3, 0, 0, DateTimeKind.Utc);

    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>One look after the other, in hours.</summary>
    [Theory]
    [InlineData(new[] { 0, 100, 5000 }, new[] { 0, 100, 5000 })]
    // Back by two hours, and by an empty battery, until it is put right.
    [InlineData(new[] { 0, -2, -1, 7 }, new[] { 0, 0, 1, 7 })]
    [InlineData(new[] { 24, -480_000, -479_999, 26, 50 }, new[] { 24, 24, 25, 26, 50 })]
    // Put right by hand: first the year, and then a little short of where it was.
    [InlineData(new[] { 24, -480_000, -8000, 23, 26 }, new[] { 24, 24, 24, 24, 26 })]
    // Ahead for an evening: a day is a day from there, until the machine's has caught up.
    [InlineData(new[] { 0, 72, 1, 25, 70, 150 }, new[] { 0, 72, 72, 96, 141, 150 })]
    [InlineData(new[] { 0, 87_600, 1, 25, -24 }, new[] { 0, 87_600, 87_600, 87_624, 87_624 })]
    // In another century nothing would be open any more.
    [InlineData(new[] { 0, 900_000, 900_001, 2 }, new[] { 0, 0, 1, 2 })]
    public async Task It_never_goes_back(int[] machine, int[] told)
    {
        using (var server = new RunningServer(now: today))
        {
            Assert.Equal(told, await server.Do(server => machine.Select(hours => Look(server, hours)).ToArray()));
        }

        // With a start for each look it is the same.
        foreach (var (hours, expected) in machine.Zip(told))
        {
            using var server = new RunningServer(folder, now: today.AddHours(hours));
            Assert.Equal(expected, await server.Do(server => Look(server, hours)));
        }

        static int Look(GameServer server, int hours)
        {
            server.Clock.Machine = () => today.AddHours(hours);
            return (int)(server.Clock.UtcNow - today).TotalHours;
        }
    }

    [Fact]
    public async Task With_an_empty_battery_at_the_very_first_start_there_is_a_season()
    {
        using var server = new RunningServer(now: DateTime.UnixEpoch);
        Assert.NotNull(await server.Do(static _ => Standings.Season(ZVM_GAME_TYPE.NGT_PVP_RANK)));
    }

    [Fact]
    public async Task After_a_power_cut_that_empties_the_battery_nothing_saved_lies_ahead()
    {
        DateTime saved;
        using (var server = new RunningServer(now: today))
        {
            using var client = await server.Join();
            await server.Tell("step 7200");
            saved = await server.With("mara", static player => player.User.m_ZVMUserDateData.m_LastLogOutTime = ServiceTime.UtcNow);
            foreach (var file in Directory.EnumerateFiles(server.StateFolder, "*.json", SearchOption.AllDirectories))
            {
                var copy = Path.Combine(folder, Path.GetRelativePath(server.StateFolder, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(file, copy);
            }
        }

        using var next = new RunningServer(folder, now: today.AddYears(-7));
        Assert.Equal(saved, await next.Do(static _ => ServiceTime.UtcNow));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(20_000)]
    public async Task An_evening_with_the_clock_back_is_like_any_other(int days)
    {
        await Visit(today, isNewDay: true);
        var before = await Visit(today.AddHours(1), isNewDay: false);
        Assert.NotEmpty(before.Ending);
        Assert.Equivalent(before, await Visit(today.AddDays(-days).AddHours(2), isNewDay: false), strict: true);
        Assert.Equivalent(before, await Visit(today.AddHours(3), isNewDay: false), strict: true);
        await Visit(today.AddDays(1), isNewDay: true);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(4000)]
    public async Task An_evening_with_the_clock_ahead_is_an_absence_and_brings_nothing_twice(int days)
    {
        var before = await Visit(today, isNewDay: true);
        var ahead = await Visit(today.AddDays(days), isNewDay: true);
        Assert.Empty(before.Ending.Intersect(ahead.Ending));
        Assert.Equivalent(ahead, await Visit(today.AddHours(1), isNewDay: false), strict: true);
        foreach (var day in new[] { 1, 2, 3 })
        {
            await Visit(today.AddDays(day).AddHours(1), isNewDay: true);
        }
    }

    [Fact]
    public async Task A_players_file_from_a_server_that_was_further_brings_its_time_along()
    {
        await Visit(today.AddDays(400), isNewDay: true);
        File.Delete(Path.Combine(folder, "world", "ClockSetting.json"));
        await Visit(today, isNewDay: false);
        await Visit(today.AddDays(1), isNewDay: true);
    }

    [Fact]
    public async Task A_damaged_date_in_a_players_file_leads_to_no_other_century()
    {
        await Visit(today, isNewDay: true);
        using (var server = new RunningServer(folder, now: today))
        {
            await server.With(
                Account,
                static player => player.User.m_MissionData.GetAllMissions().First().last_update_date = DateTime.MaxValue.Ticks
            );
        }

        using var next = new RunningServer(folder, now: today.AddHours(1));
        Assert.Equal(today.AddHours(1), await next.Do(static _ => ServiceTime.UtcNow));
    }

    [Fact]
    public async Task Dates_ahead_that_were_saved_while_time_could_go_back_keep_nothing_shut()
    {
        await Visit(today, isNewDay: true);
        var file = Directory.EnumerateFiles(Path.Combine(folder, "players")).Single();
        var record = JsonNode.Parse(File.ReadAllText(file))!;
        var states = record["States"]!;
        states["BossDay"] = new JsonObject { ["Next"] = today.AddDays(100) };
        states["Practice"] = new JsonObject { ["FilledOn"] = today.AddDays(100) };
        states["CardBox"]!["LastCall"] = (long)states["CardBox"]!["LastCall"]! + 400;
        File.WriteAllText(file, record.ToJsonString());

        using var server = new RunningServer(folder, now: today.AddDays(1));
        using var client = await server.Join(Account, "");
        await server.With(Account, static player => player.Pay(Practice, player.User.m_InventoryData.GetCountMiscItem(Practice)));
        var filled = await client.Ask<ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK>(
            new ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ { itemId = Practice }
        );
        Assert.True(filled.itemData?.TotalCount > 0);
        var reward = await client.Ask<ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_ACK>(new ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_REQ());
        Assert.Equal(NEC_OK, reward.errorCode);

        var cards = await Cards();
        await server.Tell("step 25000");
        Assert.Equal(cards + 1, await Cards());

        async Task<int> Cards() => (await client.Ask<ZVMPacket_OFFICE_POST_LIST_ACK>(new ZVMPacket_OFFICE_POST_LIST_REQ())).postList.Count;
    }

    /// <summary>With all that a day allows once. On the same day everything is refused.</summary>
    /// <returns>What the player has, and the letters that will run out within three days.</returns>
    async Task<(Dictionary<int, long> Goods, List<long> Ending)> Visit(DateTime machine, bool isNewDay)
    {
        using var server = new RunningServer(folder, now: machine);
        if (await server.Do(static server => server.Players.Find(Account) is null))
        {
            await server.Tell("sample veteran");
            await server.Tell("enrol veteran NightTram");
        }

        using var client = await server.Join(Account, "");
        Assert.All(await DoWhatADayAllows(client), one => Assert.Equal(isNewDay, one == NEC_OK));
        Assert.Empty(server.Errors);
        return await server.With(
            Account,
            static player =>
                (
                    player.User.m_InventoryData.MiscItems.Values.ToDictionary(static item => item.ItemID, static item => item.TotalCount),
                    player
                        .Record.Posts.FindAll(static post => post.expirationDate < ServiceTime.UtcNow.AddDays(3))
                        .ConvertAll(static post => post.postIndex)
                )
        );
    }

    static async Task<ZVM_ERROR_CODE[]> DoWhatADayAllows(TestClient client) =>
        [
            (await client.Ask<ZVMPacket_MISSION_COMPLETE_ACK>(new ZVMPacket_MISSION_COMPLETE_REQ { missionID = ClockingIn })).errorCode,
            (
                await client.Ask<ZVMPacket_CONTRACT_ACK>(
                    new ZVMPacket_CONTRACT_REQ
                    {
                        contractId = 101,
                        count = 1,
                        costType = ContractCostType.FreeChance,
                    }
                )
            ).errorCode,
            (
                await client.Ask<ZVMPacket_SHOP_FIX_SHOP_BUY_ACK>(
                    new ZVMPacket_SHOP_FIX_SHOP_BUY_REQ { productID = FreeCrate, productCount = 1 }
                )
            ).errorCode,
            (await client.Ask<ZVMPacket_OFFICE_POST_BROADCAST_ACK>(new ZVMPacket_OFFICE_POST_BROADCAST_REQ())).errorCode,
            (
                await client.Ask<ZVMPacket_GUILD_ATTENDANCE_ACK>(new ZVMPacket_GUILD_ATTENDANCE_REQ { guildUid = client.Guild!.guildUid })
            ).errorCode,
        ];
}
