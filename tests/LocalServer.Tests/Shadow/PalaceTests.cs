using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class PalaceTests
{
    const int Belfry = 1001;
    const int Key = 19;
    const int Lives = 3;

    static readonly List<int> battles = [3101, 3102, 3103, 3104];

    [Fact]
    public async Task Palace_is_fought_in_order_pays_at_its_end_and_keeps_the_fastest_way()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var veteran = await Fighter.Join(server, "veteran", "");
        Assert.Equal(NED_FAIL_SHADOW_PALACE_DOING, (await Start(veteran)).errorCode);
        Assert.Equal(NED_FAIL_SHADOW_PALACE_DUNGEON_NOT_MATCHED, await Load(veteran, battles[3]));

        // The sample stands before the third battle, with two lives.
        var lost = await Fight(server, veteran, battles[2], isWon: false);
        Assert.True(lost is { life: 1, dungeonData: null, rewardData: null } && lost.currentDungeonId == battles[2]);
        Assert.Equal(battles[3], (await Fight(server, veteran, battles[2], isWon: true)).currentDungeonId);
        var end = await Fight(server, veteran, battles[3], isWon: true);
        Assert.True(end is { rewardData.miscItemDataList.Count: > 0, newRecord: true, life: 1 });
        var record = await server.With("veteran", static player => player.User.m_ShadowPalace);
        Assert.Equal(0, record.currentPalaceId);
        Assert.All(
            record.palaceDataList[0].dungeonDataList,
            static battle => Assert.Equal(battle.recentTime, battle.bestTime),
            throwIfEmpty: true
        );
        Assert.NotEqual(NEC_OK, await Load(veteran, battles[3]));
    }

    [Fact]
    public async Task Third_defeat_ends_an_attempt_a_refused_start_takes_no_key_and_two_keys_pay_twice()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample hoarder");
        using var hoarder = await Fighter.Join(server, "hoarder", "");
        await server.With("hoarder", static player => player.User.m_InventoryData.m_MaxItemEqipCount += 100);
        await server.With("hoarder", static player => player.User.m_ArmyData.m_MaxUnitCount += 100);
        var keys = hoarder.User.m_InventoryData.GetCountMiscItem(Key);
        Assert.Equal(NED_FAIL_SHADOW_PALACE_MULTIPLY_CLEAR_DUNGEON, (await Start(hoarder, times: 99)).errorCode);
        Assert.Equal(keys - 2, (await Start(hoarder, times: 2)).costItemDataList[0].TotalCount);
        for (var life = Lives - 1; life >= 0; life--)
        {
            Assert.Equal(life, (await Fight(server, hoarder, battles[0], isWon: false, "hoarder")).life);
        }

        Assert.NotEqual(NEC_OK, await Load(hoarder, battles[0]));
        Assert.Equal(NEC_OK, (await Start(hoarder, times: 2)).errorCode);
        ZVMShadowGameResult? end = null;
        foreach (var battle in battles)
        {
            end = await Fight(server, hoarder, battle, isWon: true, "hoarder");
        }

        Assert.Equal(
            ZVMShadowPalaceTemplet.Find(Belfry)!.COMPLETE_REWARDS.ToDictionary(static one => one.ID, static one => one.Count * 2L),
            end!.rewardData!.miscItemDataList.ToDictionary(static one => one.ItemID, static one => one.TotalCount)
        );
    }

    static Task<ZVMPacket_SHADOW_PALACE_START_ACK> Start(Fighter player, int times = 1) =>
        player.Ask<ZVMPacket_SHADOW_PALACE_START_ACK>(new ZVMPacket_SHADOW_PALACE_START_REQ { palaceId = Belfry, rewardMultiply = times });

    static Task<ZVM_ERROR_CODE> Load(Fighter player, int dungeon)
    {
        var army = player.User.m_ArmyData;
        var crew = army
            .m_dicMyUnit.Values.Where(static unit => ZVMUnitManager.GetUnitTempletBase(unit)!.m_RearmGrade == 0)
            .DistinctBy(static unit => unit.m_UnitID)
            .Take(8);
        var squad = new ZVMEventDeckData(
            crew.Select(static unit => unit.m_UnitUID).Index().ToDictionary(),
            army.m_dicMyShip.Keys.First(),
            0,
            0
        );
        return player.Load(dungeon, own: squad, palace: Belfry);
    }

    static async Task<ZVMShadowGameResult> Fight(RunningServer server, Fighter player, int dungeon, bool isWon, string account = "veteran")
    {
        Assert.Equal(NEC_OK, await Load(player, dungeon));
        await server.Tell($"decide {account} {isWon}");
        return (await player.Await<ZVMPacket_GAME_END_NOT>()).shadowGameResult!;
    }
}
