using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class PreparedDeckTests
{
    const int LongWayHome = 13001;
    const int CheapSquadOnly = 13101;
    const int ThreeBattles = 2002;

    [Fact]
    public async Task Run_of_phases_is_paid_once_outlasts_a_join_and_rewards_at_its_end()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        await server.With("veteran", static player => player.User.PhaseClears[LongWayHome].missionResult1 = false);
        await server.With("veteran", static player => player.State<KillTally>().Of(1).killCount = 0);
        using var before = await Fighter.Join(server, "veteran", "");
        var (energy, cost) = (before.User.GetZeroduze(), ZVMStageTemplet.Find(LongWayHome)!.m_StageReqItemCount);
        var first = await Fight(before, (await Start(before)).state);
        Assert.True(first is { win: true, phaseClearData: null, phaseModeState.phaseIndex: 1 });
        Assert.Equal(energy - cost, before.User.GetZeroduze());

        await server.With("veteran", static player => player.State<PhaseRun>().Totals[1] = 1000);
        using var after = await Fighter.Join(server, "veteran", "");
        var last = await Fight(after, first.phaseModeState!);
        Assert.True(last is { win: true, phaseModeState: null, phaseClearData.rewardData.userExp: > 0, stagePlayData.playCount: 1 });
        Assert.True(last.totalPlayTime > first.totalPlayTime);
        Assert.True(last.phaseClearData is { missionResult1: true, missionResult2: false }, "the medals are those of this run");
        Assert.True(
            await server.With("veteran", static player => player.User.PhaseClears[LongWayHome].missionResult2),
            "the other is kept"
        );
        Assert.Equal(energy - cost, after.User.GetZeroduze());
        Assert.NotEqual(NEC_OK, await after.Load(first.phaseModeState!.dungeonId, stage: LongWayHome));

        // The statistics at the end are those of both battles.
        long kills = last.gameRecord!.unitRecords.Values.Where(static unit => unit.teamType is ZVM_TEAM_TYPE.NTT_B1 or ZVM_TEAM_TYPE.NTT_B2)
            .Sum(static unit => unit.recordDieCount);
        Assert.True(kills > 0);
        Assert.Equal([kills, kills], [last.killCountDelta, last.stagePlayData!.bestKillCount]);
        Assert.True(last.killCountData!.killCount >= kills, "the event goes on counting from what it has");
        var battles = await server.With(
            "veteran",
            static player => player.User.m_MissionData.GetMissionDataByMissionId(ThreeBattles)!.times
        );
        Assert.Equal(2, battles);
    }

    [Fact]
    public async Task Run_needs_an_open_stage_a_deck_that_can_fight_and_its_battles_in_order()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        Assert.Equal(NEC_FAIL_LOCKED_EPISODE, (await Start(mara)).errorCode);
        Assert.Equal(NEC_FAIL_INVALID_STAGE_ID, (await Start(mara, stage: CheapSquadOnly)).errorCode);

        await server.Tell("sample veteran");
        using var veteran = await Fighter.Join(server, "veteran", "");
        Assert.Equal(NEC_FAIL_DECK_DATA_INVALID, (await Start(veteran, deck: 19)).errorCode);
        Assert.Equal(NEC_OK, (await Start(veteran)).errorCode);
        var second = ZVMStageTemplet.Find(LongWayHome)!.PhaseTemplet!.GetPhase(1)!.Dungeon!.m_DungeonID;
        Assert.NotEqual(NEC_OK, await veteran.Load(second, stage: LongWayHome));
    }

    [Fact]
    public async Task Event_deck_is_held_to_its_conditions_and_a_refusal_costs_nothing()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var veteran = await Fighter.Join(server, "veteran", "");
        var (army, templet) = (veteran.User.m_ArmyData, ZVMStageTemplet.Find(CheapSquadOnly)!.DungeonTempletBase!);
        var (dungeon, places) = (templet.m_DungeonID, templet.EventDeckTemplet!.m_lstUnitSlot.Count(static slot => slot.IsOpen));
        var byCost = army
            .m_dicMyUnit.Values.DistinctBy(static unit => unit.m_UnitID)
            .OrderBy(static unit => ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID)!.GetRespawnCost(false, null))
            .Select(static unit => unit.m_UnitUID)
            .ToArray();
        var (cheap, allButOne, ship) = (byCost[..places], byCost[1..places], army.m_dicMyShip.Keys.First());
        ZVMEventDeckData[] refusals =
        [
            Deck(ship, byCost[^places..]),
            Deck(ship, [.. allButOne, allButOne[0]]),
            Deck(ship, [.. allButOne, -5]),
            Deck(ship, allButOne),
            Deck(0, cheap),
        ];
        foreach (var refused in refusals)
        {
            Assert.NotEqual(NEC_OK, await veteran.Load(dungeon, own: refused));
        }

        using var again = await Fighter.Join(server, "veteran", "");
        Assert.Equal(veteran.User.GetZeroduze(), again.User.GetZeroduze());
        Assert.Equal(NEC_OK, await again.Load(dungeon, own: Deck(ship, cheap)));

        static ZVMEventDeckData Deck(long ship, long[] units) => new(units.Index().ToDictionary(), ship, 0, 0);
    }

    [Fact]
    public async Task Busy_squad_and_full_inventory_are_refused_at_no_cost()
    {
        using var server = await Fighter.StartServer();
        using var mara = await Fighter.Join(server);
        var deck = await server.With("mara", static player => player.User.m_ArmyData.GetDeckData(new(ZVM_DECK_TYPE.NDT_DAILY, 0))!);
        deck.m_DeckState = ZVM_DECK_STATE.DECK_STATE_WARFARE;
        Assert.Equal(NEC_FAIL_DECK_INVALID_GAME_TYPE, await mara.Load());
        deck.m_DeckState = ZVM_DECK_STATE.DECK_STATE_NORMAL;

        await server.With("mara", static player => player.User.m_InventoryData.m_MaxItemEqipCount = 0);
        Assert.Equal(NEC_FAIL_EQUIP_ITEM_FULL, await mara.Load());
        Assert.Equal(mara.User.GetZeroduze(), await server.With("mara", static player => player.User.GetZeroduze()));
    }

    static Task<ZVMPacket_PHASE_START_ACK> Start(Fighter player, int stage = LongWayHome, int deck = 0) =>
        player.Ask<ZVMPacket_PHASE_START_ACK>(
            new ZVMPacket_PHASE_START_REQ { stageId = stage, deckIndex = new(ZVM_DECK_TYPE.NDT_DAILY, deck) }
        );

    static async Task<ZVMPacket_GAME_END_NOT> Fight(Fighter player, PhaseModeState run)
    {
        Assert.Equal(NEC_OK, await player.Load(run.dungeonId, stage: run.stageId));
        var step = ZVMStageTemplet.Find(run.stageId)!.PhaseTemplet!.GetPhase(run.phaseIndex)!;
        var time = (await player.Start(isAuto: true)).m_fRemainGameTime;
        Assert.True(time == step.PhaseTimeSec || step.Dungeon!.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_WAVE);
        return await player.PlayToEnd();
    }
}
