using System.Reflection;

namespace Veltrane.LocalServer.Tests;

public class DungeonTests
{
    const int Prologue = 1004;
    const int LastDungeon = 1110;
    const int SpendEternium = 2003;
    const ZVM_ERROR_CODE Ok = ZVM_ERROR_CODE.NEC_OK;

    [Fact]
    public async Task Victories_pay_what_the_client_adds_and_first_rewards_only_once()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        var (stage, energy) = (Stage(Fighter.FirstDungeon), mara.User.GetZeroduze());
        var first = await mara.Fight();
        var clear = first.dungeonClearData!;
        Assert.True(first.win && clear.missionResult1 && clear.missionResult2);
        Assert.Equal(stage.GetFirstRewardData().RewardQuantity, clear.rewardData!.miscItemDataList[0].TotalCount);
        Assert.Equal(stage.MissionReward.Count, Assert.Single(clear.missionReward!.miscItemDataList).TotalCount);
        Assert.Equal(ZVMMain.DECK_UNIT_COUNT, clear.rewardData.unitExpDataList.Count);
        Assert.Equal(3, first.episodeCompleteData!.m_EpisodeCompleteCount);
        // The own ship is there from the beginning to the end, and each of the three waves counts in whole seconds.
        Assert.Equal(first.totalPlayTime, first.gameRecord!.GetPlayTime(1), tolerance: 3);

        var again = await mara.Fight(times: 2);
        Assert.Null(again.dungeonClearData!.missionReward);
        Assert.DoesNotContain(again.dungeonClearData.rewardData!.miscItemDataList, static item => item.ItemID == ZVMMain.IMI_QUARTZ);
        Assert.Equal(2 * clear.rewardData.userExp, again.dungeonClearData.rewardData.userExp);

        var skip = new ZVMPacket_DUNGEON_SKIP_REQ
        {
            dungeonId = clear.dungeonId,
            skip = 3,
            unitUids = [.. first.updatedUnits.Select(static unit => unit.unitUid)],
        };
        var skipped = await mara.Ask<ZVMPacket_DUNGEON_SKIP_ACK>(skip);
        mara.User.m_InventoryData.UpdateItemInfo(skipped.costItems);
        skipped.rewardDatas.ForEach(set => mara.Apply(isWon: true, set.dungeonClearData, set.episodeCompleteData));
        mara.Apply(skipped.updatedUnits);
        mara.User.UpdateStagePlayData(skipped.stagePlayData);
        // Six victories, each as good as the first.
        Assert.Equal(ZVMMain.DECK_UNIT_COUNT, skipped.updatedUnits.Count);
        Assert.All(skipped.updatedUnits, unit => Assert.Equal(6 * first.updatedUnits[0].loyalty, unit.loyalty), throwIfEmpty: true);
        Assert.Equal((6L, energy - (6 * stage.m_StageReqItemCount)), (skipped.stagePlayData.totalPlayCount, mara.User.GetZeroduze()));

        // Fought with people who are lent. Left to itself it is lost.
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, await mara.Load(Prologue));
        Assert.NotEmpty(mara.Game!.m_ZVMGameTeamDataA.m_listUnitData);
        await mara.Start(isAuto: true);
        await mara.PlayToEnd();
        await mara.AssertRecordIsTheServers();
    }

    [Fact]
    public async Task Defeat_gives_the_entry_back_and_giving_up_does_not()
    {
        using var server = await Fighter.StartServer();
        (await Fighter.Join(server)).Dispose();
        await server.With(
            "mara",
            static player => player.User.m_dicZVMDungeonClearData[LastDungeon - 1] = new() { dungeonId = LastDungeon - 1 }
        );
        using var mara = await Fighter.Join(server);
        var energy = mara.User.GetZeroduze();
        Assert.False((await mara.Fight(LastDungeon)).win);
        Assert.Equal((energy, false), (mara.User.GetZeroduze(), mara.User.CheckDungeonClear(LastDungeon)));
        Assert.Equal(0, await Spent());

        await mara.Load();
        await mara.Ask<ZVMPacket_GAME_END_NOT>(new ZVMPacket_GAME_GIVEUP_REQ());
        long price = Stage(Fighter.FirstDungeon).m_StageReqItemCount;
        Assert.Equal((energy - price, price), (mara.User.GetZeroduze(), await Spent()));
        await mara.AssertRecordIsTheServers();

        Task<long> Spent() =>
            server.With("mara", static player => player.User.m_MissionData.GetMissionDataByMissionId(SpendEternium)?.times ?? 0);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Battle_that_the_server_loses_costs_and_pays_nothing(bool byRestart)
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        (long, long) before;
        using (var server = await Fighter.StartServer(folder))
        {
            using var mara = await Fighter.Join(server);
            before = (mara.User.GetZeroduze(), mara.User.GetCredit());
            await mara.Load();
            await mara.Start(isAuto: true);
            await mara.Wait(10);
            if (!byRestart)
            {
                var obstacle = Directory.CreateDirectory(Path.Combine(folder, $"players/{mara.User.m_UserUID}.json.next"));
                await server.Tell("speed 100");
                var end = await mara.Ask<ZVMPacket_GAME_END_NOT>(new ZVMPacket_CONNECT_CHECK_REQ());
                Assert.True(end is { win: false, giveup: true, dungeonClearData: null });
                obstacle.Delete();
            }
        }

        using (var server = await Fighter.StartServer(folder))
        {
            (await Fighter.Join(server)).Dispose();
            using var back = await Fighter.Join(server);
            Assert.Equal((before, null), ((back.User.GetZeroduze(), back.User.GetCredit()), back.Game));
        }

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Entry_is_refused_as_the_client_would_refuse_it()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_DUNGEON_ID, await mara.Load(dungeon: 5));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_LOCKED_EPISODE, await mara.Load(LastDungeon));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID, await mara.Load(deck: 9));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_REWARD_MULTIPLY_NOT_AVAILABLE, await mara.Load(times: 2));
        var skip = new ZVMPacket_DUNGEON_SKIP_REQ { dungeonId = Fighter.FirstDungeon };
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INVALID_SKIP_CONDITION, (await mara.Ask<ZVMPacket_DUNGEON_SKIP_ACK>(skip)).errorCode);

        typeof(ZVMStageTemplet)
            .GetField("m_EnterLimit", BindingFlags.Instance | BindingFlags.NonPublic)!
            .SetValue(Stage(Fighter.FirstDungeon), 1);
        await mara.Fight();
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_OVER_STAGE_LIMIT, await mara.Load());
        await server.Tell("clock 86400");
        Assert.Equal(Ok, await mara.Load());

        await server.With("mara", static player => player.Pay(ZVMMain.IMI_ZERODUZE, player.User.GetZeroduze()));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ZERODUZE, await mara.Load());
        // The running battle may need the last entry.
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_INVALID_STATE, (await mara.Ask<ZVMPacket_DUNGEON_SKIP_ACK>(skip)).errorCode);
        await mara.Start();
    }

    static ZVMStageTemplet Stage(int dungeonId) => ZVMDungeonManager.GetDungeonTempletBase(dungeonId)!.StageTemplet!;
}
