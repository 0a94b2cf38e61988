using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public sealed class RaidTests
{
    const int SharedRaid = 8001;
    const int SoloRaid = 8005;

    [Fact]
    public async Task A_raid_is_fought_for_what_its_support_costs_and_pays_once()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        var uid = await Lay(server, SharedRaid);
        var (stage, energy) = (ZVMRaidTemplet.Find(SharedRaid)!, player.User.GetZeroduze());

        Assert.Equal(NEC_FAIL_RAID_INVALID_RAID_BUFF, await Attack(player, uid, 1, 1));
        Assert.Equal(NEC_FAIL_RAID_INVALID_RAID_BUFF, await Attack(player, uid, 5));
        Assert.Equal(NEC_FAIL_RAID_NOT_EXIST, await Attack(player, uid + 7));
        Assert.Equal(NEC_FAIL_RAID_NOT_ENDED, (await Collect(player, uid)).errorCode);
        using (var stranger = await Fighter.Join(server))
        {
            Assert.Equal(NEC_FAIL_RAID_NOT_EXIST, await Attack(stranger, uid));
        }

        Assert.Equal(NEC_OK, await Attack(player, uid, 2, 4));
        var support = ZVMRaidBuffTemplet.Find(2, 1)!.RaidBuffCost + ZVMRaidBuffTemplet.Find(4, 1)!.RaidBuffCost;
        Assert.Equal(energy - stage.StageReqItemCount - support, player.User.GetZeroduze());
        Assert.Equal(["BUFF_RAID_HEALTH_1"], player.Game!.m_lstTeamABuffStrIDListForRaid);
        await server.Tell("decide veteran true");
        var end = await player.PlayToEnd();
        Assert.Equal((0f, end.raidBossResultData!.maxHp), (end.raidBossResultData.curHP, end.raidBossResultData.damage));

        Assert.Equal(NEC_FAIL_RAID_HAS_BEEN_DEFEATED, await Attack(player, uid));
        Assert.Equal(stage.RewardRaidPoint_Victory, (await Collect(player, uid)).rewardRaidPoint);
        Assert.Equal(NEC_FAIL_RAID_NOT_EXIST, (await Collect(player, uid)).errorCode);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task Each_step_of_the_season_pays_once()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        await server.With("veteran", static player => player.State<RaidStanding>().Season.monthlyPoint = 2000);

        Assert.Equal(30, await Take(200));
        Assert.Equal(60, await Take(600));
        Assert.Equal(90, await Take(1500));

        async Task<long> Take(int points) =>
            (
                await player.Ask<ZVMPacket_RAID_POINT_REWARD_ACK>(new ZVMPacket_RAID_POINT_REWARD_REQ { raidPointReward = points })
            ).rewardData!.miscItemDataList.Sum(static one => one.TotalCount);
    }

    [Fact]
    public async Task Helpers_come_while_nobody_looks_and_may_fell_the_boss_in_the_middle_of_a_fight()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        var uid = await Lay(server, SharedRaid);
        var call = new ZVMPacket_RAID_SET_COOP_REQ { raidUID = uid };
        Assert.Empty((await player.Ask<ZVMPacket_RAID_SET_COOP_ACK>(call)).raidJoinDataList);
        await server.Tell("clock 18000");
        var raid = await Detail(player, uid);
        Assert.InRange(raid.raidJoinDataList.Count, 3, 6);
        Assert.Equal(raid.maxHP - raid.raidJoinDataList.Sum(static one => one.damage), raid.curHP, tolerance: 1f);

        Assert.Equal(NEC_OK, await Attack(player, uid));
        await server.Do(server => server.State<RaidBoss>(uid).Health = 0);
        await player.Ask<ZVMPacket_GAME_END_NOT>(new ZVMPacket_GAME_GIVEUP_REQ());
        raid = await Detail(player, uid);
        Assert.Equal((0f, 1), (raid.curHP, (int)raid.raidJoinDataList.Find(one => one.userUID == player.User.m_UserUID)!.tryCount));
        Assert.Equal(NEC_OK, (await Collect(player, uid)).errorCode);
    }

    /// <summary>One that got away pays less, and a solo raid is over with its last try.</summary>
    [Theory]
    [InlineData(SharedRaid, 0, "clock 90000")]
    [InlineData(SoloRaid, 3, "clock 1")]
    public async Task A_raid_that_is_not_won_can_be_collected_too(int stage, int tries, string pass)
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var player = await Fighter.Join(server, "veteran", "");
        var uid = await Lay(server, stage);
        for (var i = 0; i < tries; i++)
        {
            Assert.Equal(NEC_OK, await Attack(player, uid));
            await player.Ask<ZVMPacket_GAME_END_NOT>(new ZVMPacket_GAME_GIVEUP_REQ());
        }

        await server.Tell(pass);
        Assert.Equal(tries == 0 ? NEC_FAIL_RAID_EXPIRED : NEC_FAIL_RAID_EXCEEDED_TRY_COUNT, await Attack(player, uid));
        Assert.Equal(ZVMRaidTemplet.Find(stage)!.RewardRaidPoint_Fail, (await Collect(player, uid)).rewardRaidPoint);
    }

    [Fact]
    public async Task Raids_that_are_over_are_kept_for_whoever_is_still_to_collect()
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        long own;
        using (var server = await Fighter.StartServer(folder))
        {
            await server.Tell("sample veteran");
            using var player = await Fighter.Join(server, "veteran", "");
            own = await Lay(server, SharedRaid);
            await player.Ask<ZVMPacket_RAID_COOP_LIST_ACK>(new ZVMPacket_RAID_COOP_LIST_REQ());
            await server.Tell("clock 90000");
        }

        Assert.Equal(6, CountFiles());
        using (var server = await Fighter.StartServer(folder))
        {
            Assert.Equal(2, CountFiles());
            using var player = await Fighter.Join(server, "veteran", "");
            Assert.Equal(NEC_OK, (await Collect(player, own)).errorCode);
            Assert.NotEmpty((await player.Ask<ZVMPacket_RAID_COOP_LIST_ACK>(new ZVMPacket_RAID_COOP_LIST_REQ())).coopRaidDataList);
            Assert.Empty(server.Errors);
        }

        Directory.Delete(folder, recursive: true);

        int CountFiles() => Directory.GetFiles(Path.Combine(folder, "world", nameof(RaidBoss))).Length;
    }

    static async Task<long> Lay(RunningServer server, int stage)
    {
        await server.Tell($"veteran: raid {stage}");
        return await server.With(
            "veteran",
            static player => player.User.m_WorldmapData.worldMapCityDataMap.Values.Max(static city => city.worldMapEventGroup.eventUid)
        );
    }

    static Task<ZVM_ERROR_CODE> Attack(Fighter player, long uid, params int[] support) =>
        player.Load(new ZVMPacket_RAID_GAME_LOAD_REQ { raidUID = uid, buffList = [.. support] });

    static async Task<ZVMRaidDetailData> Detail(Fighter player, long uid) =>
        (await player.Ask<ZVMPacket_RAID_DETAIL_INFO_ACK>(new ZVMPacket_RAID_DETAIL_INFO_REQ { raidUID = uid })).raidDetailData;

    static Task<ZVMPacket_RAID_RESULT_ACCEPT_ACK> Collect(Fighter player, long uid) =>
        player.Ask<ZVMPacket_RAID_RESULT_ACCEPT_ACK>(new ZVMPacket_RAID_RESULT_ACCEPT_REQ { raidUID = uid });
}
