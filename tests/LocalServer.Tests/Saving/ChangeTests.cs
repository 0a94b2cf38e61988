namespace Veltrane.LocalServer.Tests;

public sealed class ChangeTests : IDisposable
{
    const int Credit = ZVMMain.IMI_CREDIT;

    readonly string folder = Directory.CreateTempSubdirectory("veltrane").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    public enum Ending
    {
        Saved,
        Refused,
        DiskFails,
    }

    [Theory]
    [InlineData(Ending.Saved, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(Ending.Refused, ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_CREDIT)]
    [InlineData(Ending.DiskFails, ZVM_ERROR_CODE.NEC_DB_FAIL_USER_DATA)]
    public async Task Change_over_two_players_and_a_store_is_whole_or_nothing(Ending ending, ZVM_ERROR_CODE expected)
    {
        var given = ending == Ending.Saved ? 70 : 0;
        using (var server = new RunningServer(folder))
        {
            await server.Do(static server => new Gifts(server));
            using var giver = await server.Join("mara");
            using var taker = await server.Join("nils");
            if (ending == Ending.DiskFails)
            {
                Directory.CreateDirectory(Path.Combine(folder, "world/GiftCount.json.next"));
            }

            taker.HearsMail = true;
            var request = new ZVMPacket_PIRREK_USE_COUPON_REQ { couponCode = ending == Ending.Refused ? "9000000" : "70" };
            Assert.Equal(expected, (await giver.Ask<ZVMPacket_PIRREK_USE_COUPON_ACK>(request)).errorCode);
            taker.Send(new ZVMPacket_CONNECT_CHECK_REQ());
            Assert.Equal(ending == Ending.Saved, await taker.Next() is ZVMPacket_POST_ARRIVE_NOT);
            Assert.Equal((60_000L - given, 60_000L + given, given, given), await server.Do(Books));
        }

        using var restarted = new RunningServer(folder);
        Assert.Equal((60_000L - given, 60_000L + given, given, given), await restarted.Do(Books));
    }

    [Fact]
    public async Task What_travels_beside_the_record_outlives_refusals_and_restarts()
    {
        var noon = new DateTime(2030, 1, 2, 12, 0, 0);
        using (var server = new RunningServer(folder))
        {
            using var client = await server.Join();
            await server.With(
                "mara",
                player =>
                {
                    var user = player.User;
                    user.UpdateStagePlayData(new() { stageId = 5, bestKillCount = 9 });
                    user.OfficeData.AddInteriorData(new ZVMInteriorData { itemId = 3, count = 2 });
                    user.TrimData.trimClearList = [new()];
                    // With all of them, none would be on its way.
                    player.Pay(ZVMMain.IMI_ASYNC_PVP_TICKET, 1);
                    user.SetUpdateDate(new() { itemData = new(ZVMMain.IMI_ASYNC_PVP_TICKET, 0, 0), lastUpdateDate = noon });
                    user.LastPvpPointChargeTimeUTC = noon;
                    return user.m_RankOpen = true;
                }
            );
            await client.Ask<ZVMPacket_LOCK_UNIT_ACK>(new ZVMPacket_LOCK_UNIT_REQ { unitUID = -1 });
            await Assert.ThrowsAsync<RefusedException>(() => server.With("mara", static player => player.Pay(Credit, -1)));
        }

        using var restarted = new RunningServer(folder);
        using var again = restarted.Connect();
        var join = await again.Join((await again.Login()).accessToken);
        var user = ZVMUserData.FromJoin(join);
        Assert.Equal((true, 9, noon), (user.m_RankOpen, user.GetStageKillCountBest(5), user.LastPvpPointChargeTimeUTC));
        Assert.Equal(2, join.officeState!.interiors.Single(static one => one.itemId == 3).count);
        Assert.Single(user.TrimData.trimClearList!);
        Assert.Equal(noon, await restarted.With("mara", static player => player.User.lastAsyncTicketUpdateDate));
    }

    [Fact]
    public async Task State_of_one_among_many_has_a_file_of_its_own()
    {
        using (var server = new RunningServer(folder))
        {
            await server.Do(static server => server.State<GiftCount>(3, 7).Credits = 5);
        }

        Assert.Equal(["3-7.json"], Directory.GetFiles(Path.Combine(folder, "world/GiftCount")).Select(Path.GetFileName));
        using var restarted = new RunningServer(folder);
        Assert.Equal(
            (5, 0),
            await restarted.Do(static server => (server.State<GiftCount>(3, 7).Credits, server.State<GiftCount>(3, 8).Credits))
        );
    }

    [Fact]
    public async Task Features_hear_of_each_day_once_and_the_clock_stays_ahead()
    {
        using (var server = new RunningServer(folder))
        {
            await server.Do(static server => new Gifts(server));
            using var client = await server.Join();
            await server.Tell("clock 259200");
            Assert.IsType<ZVMPacket_SERVER_TIME_ACK>(await client.Next());
        }

        using var restarted = new RunningServer(folder);
        await restarted.Do(static server => new Gifts(server));
        using var again = restarted.Connect();
        var join = await again.Join((await again.Login()).accessToken);
        Assert.Equal([1, 2], join.unlockedStageIds.TakeLast(2));
        Assert.True(join.utcTime > DateTime.UtcNow.AddDays(2));
    }

    [Theory]
    [InlineData(true, "new")]
    [InlineData(false, "old")]
    public void Files_written_together_stay_together_when_the_server_is_killed(bool wasCommitted, string expected)
    {
        File.WriteAllText(Path.Combine(folder, "a"), expected);
        File.WriteAllText(Path.Combine(folder, "b"), "old");
        File.WriteAllText(Path.Combine(folder, "b.next"), "new");
        if (wasCommitted)
        {
            File.WriteAllText(Path.Combine(folder, "journal"), "a\nb");
        }

        using var state = new StateFolder(folder);
        Assert.Equal((expected, expected), (File.ReadAllText(state.PathOf("a")), File.ReadAllText(state.PathOf("b"))));
    }

    static (long, long, int, int) Books(GameServer server) =>
        (
            server.Players.Find("mara")!.User.GetCredit(),
            server.Players.Find("nils")!.User.GetCredit(),
            server.Players.Find("mara")!.State<GiftCount>().Credits,
            server.State<GiftCount>().Credits
        );

    sealed class GiftCount
    {
        public int Credits { get; set; }

        public int Made { get; set; }

        public int Days { get; set; }
    }

    /// <summary>Uses all that a feature can, and pays last.</summary>
    sealed class Gifts : Feature
    {
        public Gifts(GameServer server)
            : base(server) => Change<ZVMPacket_PIRREK_USE_COUPON_REQ>(Give);

        public override void OnNewPlayer(Player player) => player.State<GiftCount>().Made++;

        public override void OnNewDay(Player player, DateTime lastDay) => player.State<GiftCount>().Days++;

        public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) =>
            reply.unlockedStageIds.AddRange([player.State<GiftCount>().Made, player.State<GiftCount>().Days]);

        public override void OnDeed(Player player, Deed deed) =>
            player.State<GiftCount>().Credits += deed is { Kind: ZVM_MISSION_COND.USE_RESOURCE, Subject: Credit } ? (int)deed.Times : 0;

        ZVMPacket_PIRREK_USE_COUPON_ACK Give(Player player, ZVMPacket_PIRREK_USE_COUPON_REQ request)
        {
            var count = int.Parse(request.couponCode!, System.Globalization.CultureInfo.InvariantCulture);
            var other = Server.Players.Find("nils")!;
            other.Grant(ZVM_REWARD_TYPE.RT_MISC, Credit, count);
            other.Send(new ZVMPacket_POST_ARRIVE_NOT());
            Server.State<GiftCount>().Credits += count;
            player.Pay(Credit, count);
            return new();
        }
    }
}
