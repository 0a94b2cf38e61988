/*
 * Plays warfare maps on the local server, partly through the packets a client would send and
 * partly straight on the turn logic. The packet tests join as a Fighter, and the first-map test
 * merges the sync data of accepted answers into its own copy of the run, so what it asserts is the
 * state a client would hold. The direct tests work inside server.With on the server's own player:
 * Begin builds a run with its turn logic, and Settle, FinishTurn and NextOrder drive it. A battle
 * on the map is either really fought, through Load, Start and PlayToEnd, or simply declared won or
 * lost by Settle.
 */
using System.Reflection;
using ClientPacket.Warfare;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class WarfareTests
{
    const int FirstMap = 7001;
    const int ThreeBattles = 2002;

    /// <summary>Each battle is decided by a coin. Squads that play by themselves must bring every map to its end, won or lost.</summary>
    [Fact]
    public async Task No_map_stands_still()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        // Seeds 0 to 9 are played one after another on the same player, which is why Play has to
        // give the decks back after each run. Grouping by map lets the assertions look at the ten
        // results of a map together.
        var courses = await server.With(
            "veteran",
            static player =>
                ZVMWarfareTemplet
                    .Values.SelectMany(map => Enumerable.Range(0, 10).Select(seed => (map.m_WarfareStrID, Won: Play(player, map, seed))))
                    .ToLookup(static one => one.m_WarfareStrID, static one => one.Won)
        );
        Assert.Equal(8, courses.Count);
        // Losing with some seeds is allowed, but a map that is lost with all ten of them fails.
        Assert.All(courses, static map => Assert.Contains(true, map), throwIfEmpty: true);
        Assert.Empty(server.Errors);
    }

    [Fact]
    public async Task A_new_company_wins_the_first_map_with_its_only_ship()
    {
        using var server = await Fighter.StartServer();
        (await Fighter.Join(server)).Dispose();
        // The record is written between two joins, so the second join starts from a player who
        // already has this dungeon cleared.
        await server.With(
            "mara",
            static player => player.User.m_dicZVMDungeonClearData[1105] = new() { dungeonId = 1105, missionResult1 = true }
        );
        using var mara = await Fighter.Join(server);
        var (energy, quartz) = (mara.User.GetZeroduze(), mara.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_QUARTZ));

        // A single squad is sent: deck 0 on tile 0. It is the flagship because Start gives that
        // role to the first in the list.
        var started = await mara.Ask<ZVMPacket_WARFARE_GAME_START_ACK>(Start(FirstMap, (0, 0)));
        var run = started.warfareGameData;
        Assert.Equal(NEC_OK, started.errorCode);
        mara.User.m_InventoryData.UpdateItemInfo(started.costItemDataList);
        Assert.True(mara.User.GetZeroduze() < energy);
        // A second start is refused while a run is going on. Only its error code is looked at, so
        // the local run stays the one of the first answer.
        Assert.Equal(
            NEC_FAIL_WARFARE_GAME_IS_NOT_STOP,
            (await mara.Ask<ZVMPacket_WARFARE_GAME_START_ACK>(Start(FirstMap, (0, 0)))).errorCode
        );

        // Round the warehouse, by the service tile, to the toll keeper.
        Assert.Equal(NEC_FAIL_WARFARE_GAME_MOVE_INVALID_TILE_INDEX, await Move(0, 2));
        // The refused move left the squad on tile 0, so the walk sets out from there. Between two
        // steps Wait has to finish the turn and bring the next one.
        Assert.Equal(NEC_OK, await Move(0, 5));
        await Wait();
        Assert.Equal(NEC_OK, await Move(5, 11));
        await Wait();
        Assert.Equal(NEC_OK, await Move(11, 12));
        await Wait();
        Assert.Equal(NEC_OK, await Move(12, 13));
        await Wait();
        // The last step meets the enemy, so the run goes to NWGS_INGAME_PLAY_TRY_READY and there
        // is no turn to finish. One more order is merged before battleMonsterUid is read, and the
        // unit it points at names the dungeon to load.
        Assert.Equal(NEC_OK, await Move(13, 14));
        Assert.Equal(NWGS_INGAME_PLAY_TRY_READY, run.warfareGameState);
        await Next();
        var enemy = run.GetUnitData(run.battleMonsterUid)!;
        Assert.Equal(NEC_OK, await mara.Load(enemy.dungeonID, stage: ZVMWarfareTemplet.Find(FirstMap)!.StageTemplet!.Key));
        await mara.Start(isAuto: true);
        var end = await mara.PlayToEnd();
        // The end of the battle brings warfare sync data of its own. Merging it takes the run only
        // as far as NWGS_RESULT; the clear data comes with one further order, which also stops the
        // run.
        run.UpdateData(end.warfareSyncData);
        Assert.Equal((true, NWGS_RESULT, true), (end.win, run.warfareGameState, run.isWinTeamA));

        var result = await Next();
        var clear = result.warfareClearData!;
        Assert.Equal((NWGS_STOP, true, false), (run.warfareGameState, clear.m_mission_result_1, clear.m_mission_result_2));
        // The rewards are booked on the client's copy of the player, and leaving one out would let
        // that copy fall behind the server's. Deep copies are handed over so that the player's
        // data shares no objects with the packet.
        mara.User.SetWarfareClearDataOnlyTrue(clear.DeepCopy());
        mara.User.UpdateStagePlayData(clear.m_StagePlayData);
        mara.User.GetReward(clear.m_RewardDataList!.DeepCopy());
        mara.User.UpdateEpisodeCompleteData(result.episodeCompleteData);
        Assert.Equal(quartz + 60, mara.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_QUARTZ));
        await mara.AssertRecordIsTheServers();
        // The counter is read from the server's player: one battle fought moves the mission to 1.
        Assert.Equal(
            1,
            await server.With("mara", static player => player.User.m_MissionData.GetMissionDataByMissionId(ThreeBattles)!.times)
        );

        // Asks for a move and returns the error code. Only an accepted move has its sync data
        // merged into the run; a refused one passes null instead.
        async Task<ZVM_ERROR_CODE> Move(int from, int to)
        {
            var moved = await mara.Ask<ZVMPacket_WARFARE_GAME_MOVE_ACK>(
                new ZVMPacket_WARFARE_GAME_MOVE_REQ { tileIndexFrom = (byte)from, tileIndexTo = (byte)to }
            );
            run.UpdateData(moved.errorCode == NEC_OK ? moved.warfareSyncData : null);
            return moved.errorCode;
        }

        // Finishes team A's turn and asks for a single order, after which it must be team A's turn
        // again. That holds only while one order is enough to get past the enemies, so it does not
        // suit a map where they move.
        async Task Wait()
        {
            run.UpdateData(
                (await mara.Ask<ZVMPacket_WARFARE_GAME_TURN_FINISH_ACK>(new ZVMPacket_WARFARE_GAME_TURN_FINISH_REQ())).warfareSyncData
            );
            Assert.False(run.isTurnA);
            await Next();
            Assert.True(run.isTurnA, "enemies that hold their tiles are passed over");
        }

        // Asks for one order, requires it to succeed and merges it before returning. The packet
        // itself is returned because the last order also carries the clear data and the episode
        // data.
        async Task<ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK> Next()
        {
            var next = await mara.Ask<ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK>(new ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ());
            Assert.Equal(NEC_OK, next.errorCode);
            run.UpdateData(next.warfareSyncData);
            return next;
        }
    }

    /// <summary>
    /// One request object is altered from step to step, so each assertion builds on the state the
    /// earlier ones left behind.
    /// </summary>
    [Fact]
    public async Task A_lender_rests_and_a_run_expires()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var veteran = await Fighter.Join(server, "veteran", "");
        var map = ZVMWarfareTemplet.Find("ZVM_WARFARE_CANAL_DISTRICT")!;
        var friend = (await veteran.Ask<ZVMPacket_WARFARE_FRIEND_LIST_ACK>(new ZVMPacket_WARFARE_FRIEND_LIST_REQ())).friends[0];
        // Deck 1 stands on tile 6, and the friend's squad is put there as well, which is the
        // duplicate the first start is refused for.
        var request = Start(map.m_WarfareID, (0, 0), (1, 6));
        (request.friendCode, request.friendTileIndex) = (friend.commonProfile.friendCode, 6);
        Assert.Equal(NEC_FAIL_WARFARE_GAME_CANNOT_START_BY_DUPLICATE_TILE_INDEX, await Ask(request));
        // A null entry is answered with an error code. Once it is removed, only the flagship on
        // tile 0 and the friend on tile 6 are left, and the start succeeds.
        request.unitPositionList[1] = null!;
        Assert.Equal(NEC_FAIL_WARFARE_GAME_INVALID_START_GAME_DATA, await Ask(request));
        request.unitPositionList.RemoveAt(1);
        Assert.Equal(NEC_OK, await Ask(request));
        // Giving up ends the run but not the lender's rest, so the same friend is refused straight
        // afterwards.
        Assert.Equal(NEC_OK, (await veteran.Ask<ZVMPacket_WARFARE_GAME_GIVE_UP_ACK>(new ZVMPacket_WARFARE_GAME_GIVE_UP_REQ())).errorCode);
        Assert.Equal(NEC_FAIL_WARFARE_FRIEND_ON_COOLDOWN, await Ask(request));

        // With friend code 0 the start asks for no lender and is accepted despite the cooldown.
        // This run is then left alone until it expires.
        request.friendCode = 0;
        Assert.Equal(NEC_OK, await Ask(request));
        // The step is long enough for two things: the open run expires, and the lender may be
        // asked again. The notice is looked for in Told after one more exchange, since it is not
        // the answer to a request.
        await server.Tell("step 43201");
        await veteran.Ask<ZVMPacket_CONNECT_CHECK_ACK>(new ZVMPacket_CONNECT_CHECK_REQ());
        Assert.Equal(map.StageTemplet!.Key, Assert.Single(veteran.Told.OfType<ZVMPacket_WARFARE_EXPIRED_NOT>()).stageId);
        request.friendCode = friend.commonProfile.friendCode;
        Assert.Equal(NEC_OK, await Ask(request));
        Assert.Empty(server.Errors);

        async Task<ZVM_ERROR_CODE> Ask(ISerializable start) => (await veteran.Ask<ZVMPacket_WARFARE_GAME_START_ACK>(start)).errorCode;
    }

    [Fact]
    public async Task Whoever_takes_a_fallen_leaders_place_has_to_fall_too()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        await server.With(
            "veteran",
            static player =>
            {
                var (run, turns) = Begin(player, ZVMWarfareTemplet.Find("ZVM_WARFARE_WRECK_SANDS")!);
                var leader = run.warfareTeamDataB.flagShipWarfareUnitUID;
                // With the other enemies at zero hp, only the leader still stands, so its fall
                // would end the run if nobody took its place.
                foreach (var other in run.Enemies.Where(enemy => enemy.warfareGameUnitUID != leader))
                {
                    other.hp = 0;
                }

                Beat();
                Assert.Equal(NWGS_PLAYING, run.warfareGameState);
                // The successor comes with the order after the finished turn and carries the
                // fallen leader's uid. That is why Beat can be called again unchanged and hits the
                // new unit.
                turns.FinishTurn();
                var arrival = Assert.Single(turns.NextOrder().newUnits);
                Assert.Equal((leader, true), (arrival.warfareGameUnitUID, arrival.hp > 0));
                Beat();
                Assert.Equal((NWGS_RESULT, true), (run.warfareGameState, run.isWinTeamA));
                return true;

                // Puts the run by hand into a battle between unit 1 and the leader and settles it
                // as won, without an order leading up to it.
                void Beat()
                {
                    (run.battleAllyUid, run.battleMonsterUid, run.warfareGameState) = (1, leader, NWGS_INGAME_PLAYING);
                    turns.Settle(isWon: true, hp: 50);
                }
            }
        );
    }

    /// <summary>
    /// Builds a start request from pairs of deck and tile; the first pair becomes the flagship. For
    /// example, (0, 0), (1, 6) puts flagship deck 0 on tile 0 and deck 1 on tile 6.
    /// </summary>
    static ZVMPacket_WARFARE_GAME_START_REQ Start(int map, params (int Deck, int Tile)[] squads) =>
        new()
        {
            warfareTempletID = map,
            unitPositionList =
            [
                .. squads.Select(
                    static (squad, place) =>
                        new ZVMPacket_WARFARE_GAME_START_REQ.UnitPosition
                        {
                            isFlagShip = place == 0,
                            deckIndex = (byte)squad.Deck,
                            tileIndex = (short)squad.Tile,
                        }
                ),
            ],
        };

    /// <summary>
    /// Sends deck n to dive point n, for as many squads as both the templet's team count and the
    /// map's dive points allow: three teams on a map with two dive points give decks 0 and 1. No
    /// packet is involved, so the caller drives the returned turns itself.
    /// </summary>
    static (WarfareGameData Run, WarfareRun Turns) Begin(Player player, ZVMWarfareTemplet rules)
    {
        ZVMWarfareTemplet.ValidateAllServerOnly();
        var map = rules.MapTemplet!;
        var request = Start(
            rules.m_WarfareID,
            [
                .. Enumerable
                    .Range(0, Math.Min(rules.m_UserTeamCount, map.GetDivePointTileCount()))
                    .Select(n => (n, map.GetDivePointTileIndex(n))),
            ]
        );
        var run = WarfareSetup.Make(player.User, rules, request, supporter: null);
        // The ship style is looked up by unit uid whenever the turn logic asks for it, and buying
        // supplies does nothing here.
        var turns = new WarfareRun(
            run,
            rules,
            map,
            unit => ZVCWarfareManager.GetShipStyleTypeByGUUID(player.User, run, unit.warfareGameUnitUID),
            buySupplies: static () => { }
        );
        return (run, turns);
    }

    /// <returns>Whether it was won.</returns>
    static bool Play(Player player, ZVMWarfareTemplet rules, int seed)
    {
        // The outcomes are drawn from this seed alone, and the failure messages name map and seed
        // so that a bad course can be played again.
        var random = new Random(seed);
        var (run, turns) = Begin(player, rules);
        for (var answers = 0; run.warfareGameState != NWGS_RESULT; answers++)
        {
            var before = (run.warfareGameState, run.isTurnA, run.turnCount);
            // A waiting battle is settled by lot: Next(4) > 0 holds for 1, 2 and 3 of the four
            // numbers, so three in four are won, with hp from 1 to 4999. In other states the next
            // order is asked for.
            var answer =
                run.warfareGameState == NWGS_INGAME_PLAY_TRY ? turns.Settle(random.Next(4) > 0, random.Next(1, 5000)) : turns.NextOrder();
            Assert.True(answers < 600, $"{rules.m_WarfareStrID} goes on for ever with seed {seed}");
            // An answer counts as progress if a unit moved or if the state, the side to move or
            // the turn count changed. The limit of 600 answers above catches courses that do
            // change but never end.
            Assert.True(
                answer.movedUnits.Count > 0 || before != (run.warfareGameState, run.isTurnA, run.turnCount),
                $"{rules.m_WarfareStrID} stands still with seed {seed}"
            );
        }

        // Takes the decks out of the warfare state, so that the next seed can send them out on the
        // same player.
        player.User.m_ArmyData.ResetDeckStateOf(ZVM_DECK_STATE.DECK_STATE_WARFARE);
        return run.isWinTeamA;
    }
}
