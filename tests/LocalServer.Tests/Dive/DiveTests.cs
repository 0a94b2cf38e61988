/*
 * Tests dives in two ways: by running DiveRun directly inside the server, and by sending requests
 * as a joined client. Play takes whole dives to their end and applies each result to a separate
 * copy, as a client would. The request tests set up the sample account first, since Arrange and
 * BeforeBattle work on the live dive of the player named veteran. Both change the server's data
 * without a reply, so the client's own copy doesn't follow. A battle then runs through Load,
 * Start, a decide command and PlayToEnd.
 */
using ClientPacket.Game;
using ClientPacket.Mode;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMDivePlayerState;

namespace Veltrane.LocalServer.Tests;

public class DiveTests
{
    /// <summary>
    /// For the sample account this is the stage open to play: stage 1 is already cleared and stage
    /// 3 still locked. Battle names it in each load request.
    /// </summary>
    const int SecondDepth = 2;

    /// <summary>Coins decide the battles. Every dive ends, and a client that only hears the answers has the same record of it all the time.</summary>
    [Fact]
    public async Task Client_and_server_keep_the_same_floor_to_the_end_of_every_dive()
    {
        using var server = await Fighter.StartServer();
        // Plays each stage 20 times, once as a jump and 19 times without. The number called seed
        // only picks the jump; it doesn't seed the random generator.
        var ends = await server.Do(static _ =>
            ZVMDiveTemplet
                .Values.SelectMany(static stage =>
                    Enumerable.Range(0, 20).Select(seed => (stage.StageID, End: Play(stage, isJump: seed == 0)))
                )
                .ToLookup(static one => one.StageID, static one => one.End)
        );
        // The number of distinct stages in the templates, which has to follow when stages are
        // added or removed.
        Assert.Equal(7, ends.Count);
        // Single dives may end in annihilation, but out of 20 at least one must clear the stage.
        Assert.All(ends, static depth => Assert.Contains(Clear, depth), throwIfEmpty: true);
        Assert.Empty(server.Errors);
    }

    /// <summary>The ship had half of its 10,000 health, and one of two supplies. A storm takes a part of what is left.</summary>
    [Theory]
    [InlineData(ZVM_DIVE_EVENT_TYPE.NDET_REPAIR, 8000, 1)]
    [InlineData(ZVM_DIVE_EVENT_TYPE.NDET_SUPPLY, 5000, 2)]
    [InlineData(ZVM_DIVE_EVENT_TYPE.NDET_BEACON_STORM, 4250, 1)]
    public async Task Sectors_do_to_the_squads_what_they_promise(ZVM_DIVE_EVENT_TYPE sector, float health, int supply)
    {
        using var server = await Fighter.StartServer();
        Assert.Equal(
            (health, supply),
            await server.Do(_ =>
            {
                // A squad begins with two supplies. The lines below bring it to 5,000 health and
                // one supply before it enters the sector.
                var dive = DiveRun.Begin(ZVMDiveTemplet.Find(SecondDepth)!, [new ZVMDiveSquad(0, 10_000)], isJump: false);
                var squad = dive.Player!.GetSquad(0)!;
                squad.CurHp = 5000;
                squad.ChangeSupply(-1);
                // Turns the first slot of the first column into the sector under test, which
                // Move(0) then enters.
                dive.Floor!.SlotSets[0].Slots[0].UpdateEvent(sector, 0);
                new DiveRun(dive).Move(0);
                // Fetched again so that the check reads the squad the dive now holds. Repair adds
                // 3,000 to reach 8,000, supply goes from 1 to 2, and the storm takes 750, which is
                // 15% of the 5,000 left.
                squad = dive.Player.GetSquad(0)!;
                return (squad.CurHp, squad.Supply);
            })
        );
    }

    [Fact]
    public async Task Only_what_the_client_would_allow_is_allowed()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        // The sample account has a dive under way, so a reset is refused, and it must be given up
        // before a new start.
        Assert.Equal(NEC_FAIL_DIVE_ALREADY_STARTED, (await client.Ask<ZVMPacket_DIVE_RESET_ACK>(new ZVMPacket_DIVE_RESET_REQ())).errorCode);
        await client.Ask<ZVMPacket_DIVE_GIVE_UP_ACK>(new ZVMPacket_DIVE_GIVE_UP_REQ());
        // The accepted start comes last, because the rest of the test needs its dive. Stage 2
        // wants two different decks: [0] is too few, [0, 0] names one twice, and 256 doesn't fit
        // in a byte, where it would wrap to 0.
        foreach (
            var (stage, decks, jumps, refusal) in new (int, List<int>, bool, ZVM_ERROR_CODE)[]
            {
                (1, [0], false, NEC_FAIL_DIVE_ALREADY_CLEARED),
                (SecondDepth, [0], false, NEC_FAIL_DIVE_NOT_ENOUGH_SQUAD_COUNT),
                (SecondDepth, [0, 0], false, NEC_FAIL_DIVE_INVALID_DECK_INDEX),
                (SecondDepth, [0, 256], false, NEC_FAIL_DIVE_INVALID_DECK_INDEX),
                (SecondDepth, [0, 1], true, NEC_FAIL_DIVE_NOT_CLEARED),
                (3, [0, 1], false, NEC_FAIL_DIVE_LOCKED_STAGE),
                (101, [0], false, NEC_FAIL_WORLDMAP_INVALID_CITY_ID),
                (SecondDepth, [0, 1], false, NEC_OK),
            }
        )
        {
            Assert.Equal(refusal, (await Start(client, stage, decks, jumps)).errorCode);
        }

        Assert.Equal(NEC_FAIL_DIVE_CANNOT_MOVE_FORWARD, await Move(client, 3));
        Assert.Equal(NEC_FAIL_DIVE_CANNOT_SELECT_ARTIFACT, await Take(client, 1));
        // Forces an offer of artifacts 1, 2 and 3, so that 4 is refused and 2 is accepted.
        await Arrange(
            server,
            static (squads, _) => (squads.PlayerBase.State, squads.PlayerBase.ReservedArtifacts) = (SelectArtifact, [1, 2, 3])
        );
        Assert.Equal(NEC_FAIL_DIVE_INVALID_ARTIFACT_ID, await Take(client, 4));
        Assert.Equal(NEC_OK, await Take(client, 2));

        var dungeon = await BeforeBattle(server);
        // With squad 1 dead and squad 0 fit, the three loads below each fail for their own reason:
        // a wrong dungeon, a dead squad, and a deck that isn't in the dive.
        await Arrange(server, static (squads, _) => squads.GetSquad(1)!.Kill());
        Assert.Equal(NEC_FAIL_DIVE_INVALID_DUNGEON_ID, await client.Load(Battle(dungeon + 1, 0)));
        Assert.Equal(NEC_FAIL_DIVE_CHANGE_SQUAD_HP_SQUAD_DEAD, await client.Load(Battle(dungeon, 1)));
        Assert.Equal(NEC_FAIL_DIVE_CANNOT_FOUND_SQUAD, await client.Load(Battle(dungeon, 2)));
        // Takes both supplies of squad 0, which may then no longer fight although it is alive.
        await Arrange(server, static (squads, _) => squads.GetSquad(0)!.ChangeSupply(-2));
        Assert.Equal(NEC_FAIL_DIVE_INVALID_DECK_INDEX, await client.Load(Battle(dungeon, 0)));
    }

    [Fact]
    public async Task A_ship_takes_its_damage_from_battle_to_battle_and_artifacts_lie_over_them()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        await client.Ask<ZVMPacket_DIVE_GIVE_UP_ACK>(new ZVMPacket_DIVE_GIVE_UP_REQ());
        await Start(client, SecondDepth, [0, 1]);
        var dungeon = await BeforeBattle(server);
        // Artifact 1 is held twice, to see how repeated artifacts carry over into a battle.
        await Arrange(server, static (squads, _) => (squads.GetSquad(0)!.CurHp, squads.PlayerBase.Artifacts) = (1000, [1, 1, 15]));

        Assert.Equal(NEC_OK, await client.Load(Battle(dungeon, 0)));
        // The ship enters with the 1,000 health left to it, and condition 401 stands at 2 for the
        // artifacts [1, 1, 15].
        Assert.Equal((1000, 2), (client.Game!.m_ZVMGameTeamDataA.m_fInitHP, client.Game.m_BattleConditionIDs[401]));
        Assert.Equal(
            NEC_FAIL_DIVE_CANNOT_GIVE_UP,
            (await client.Ask<ZVMPacket_DIVE_GIVE_UP_ACK>(new ZVMPacket_DIVE_GIVE_UP_REQ())).errorCode
        );
        await client.Start(isAuto: true);
        // Settles the battle as a win, so the outcome doesn't hang on the fight itself.
        await server.Tell("decide veteran true");
        var end = await client.PlayToEnd();
        Assert.NotNull(end.dungeonClearData);
        var squad = Assert.Single(end.diveSyncData!.UpdatedSquads);
        // Deck 0 has spent one of its two supplies, and -1 says that no deck is reserved for a
        // battle any more.
        Assert.Equal((0, 1, -1), (squad.DeckIndex, squad.Supply, end.diveSyncData.UpdatedPlayer!.ReservedDeckIndex));
        // The damage stays: the ship may have lost health, but it gets none back above the 1,000
        // it came with.
        Assert.InRange(squad.CurHp, 1, 1000);
    }

    /// <summary>The battle itself goes on; the run that it belonged to does not come back.</summary>
    [Fact]
    public async Task A_run_may_expire_while_its_battle_is_fought()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var client = await Fighter.Join(server, "veteran", "");
        var dungeon = await BeforeBattle(server);
        // The sample's own dive is used here, so the deck is asked for rather than assumed.
        var deck = await server.With("veteran", static player => player.User.m_DiveGameData!.Player!.GetSquadForBattleByAuto()!.DeckIndex);
        Assert.Equal(NEC_OK, await client.Load(Battle(dungeon, (byte)deck)));
        await client.Start(isAuto: true);
        // 90,000 seconds are 25 hours. They pass after the battle has started and before it is
        // decided, so the run expires in between.
        await server.Tell("clock 90000");
        await server.Tell("decide veteran true");
        var end = await client.PlayToEnd();
        Assert.Contains(client.Told, static one => one is ZVMPacket_DIVE_EXPIRE_NOT { stageID: SecondDepth });
        // The win is still reported, but there is no dive left to bring up to date.
        Assert.Equal((true, false), (end.dungeonClearData is not null, end.diveSyncData is not null));
    }

    [Fact]
    public async Task A_battle_that_the_server_has_lost_can_be_fought_anew()
    {
        // Both servers use this folder, so the second starts from what the first has stored. The
        // first is disposed before the second starts.
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        using (var server = await Fighter.StartServer(folder))
        {
            await server.Tell("sample veteran");
            await BeforeBattle(server);
            // Leaves the dive marked as in battle with deck 4 although no battle is loaded, as
            // after a stop in the middle of one.
            await Arrange(
                server,
                static (squads, _) => (squads.PlayerBase.State, squads.PlayerBase.ReservedDeckIndex) = (ZVMDivePlayerState.Battle, 4)
            );
        }

        using (var server = await Fighter.StartServer(folder))
        {
            using var client = await Fighter.Join(server, "veteran", "");
            var at = client.User.m_DiveGameData!.Player!.PlayerBase;
            // After the restart the sector waits for a battle again and the reserved deck is
            // released.
            Assert.Equal((BattleReady, -1), (at.State, at.ReservedDeckIndex));
        }

        Directory.Delete(folder, recursive: true);
    }

    static ZVMDivePlayerState Play(ZVMDiveTemplet stage, bool isJump)
    {
        var dive = DiveRun.Begin(stage, Enumerable.Range(0, stage.SquadCount).Select(static deck => new ZVMDiveSquad(deck, 100)), isJump);
        // The copy is made before the first step, so from then on it learns of changes through the
        // results alone.
        var (heard, run, squads) = (dive.DeepCopy(), new DiveRun(dive), dive.Player!);
        // The limit of 200 steps keeps a dive that doesn't end from hanging the test.
        for (var step = 0; step < 200 && run.State is not (Clear or Annihilation); step++)
        {
            Step();
            // Compared after each step, so a difference is caught at the step that caused it.
            Assert.Equal(dive.ToBytes(), heard.ToBytes());
        }

        return run.State;

        void Step()
        {
            switch (run.State)
            {
                case Exploring:
                    // Both ends of the range can be moved to, hence the highest + 1 in the random
                    // draw below.
                    squads.GetMovableSlotRange(dive.Floor!, squads.GetNextSlotSetIndex(), out var lowest, out var highest);
                    // Results are deep copied before they are applied, because objects shared with
                    // the server's dive would hide a difference.
                    heard.UpdateDataByMove(run.Move(RandomGenerator.Range(lowest, highest + 1)).DeepCopy());
                    break;
                case SelectArtifact:
                    heard.UpdateData(isWin: false, run.Take(squads.PlayerBase.ReservedArtifacts[0]).DeepCopy());
                    break;
                default:
                    // Next(10) > 0 is true for nine values in ten, so most battles are won and
                    // many dives get far.
                    var (squad, isWon) = (squads.GetSquadForBattleByAuto()!, RandomGenerator.Next(10) > 0);
                    // A squad without supply can't fight: it is abandoned and counts as lost
                    // whatever the coin said. The win flag is worked out before Settle or Abandon
                    // runs, so it sees the supply as it was before.
                    heard.UpdateData(
                        isWon && squad.Supply > 0,
                        (squad.Supply > 0 ? run.Settle(squad.DeckIndex, isWon, 50) : run.Abandon(squad.DeckIndex)).DeepCopy()
                    );
                    break;
            }
        }
    }

    static Task<ZVMPacket_DIVE_START_ACK> Start(Fighter client, int stage, List<int> decks, bool jumps = false) =>
        client.Ask<ZVMPacket_DIVE_START_ACK>(
            new ZVMPacket_DIVE_START_REQ
            {
                stageID = stage,
                deckIndexeList = decks,
                isDiveStorm = jumps,
            }
        );

    static async Task<ZVM_ERROR_CODE> Move(Fighter client, int slot) =>
        (await client.Ask<ZVMPacket_DIVE_MOVE_FORWARD_ACK>(new ZVMPacket_DIVE_MOVE_FORWARD_REQ { slotIndex = slot })).errorCode;

    static async Task<ZVM_ERROR_CODE> Take(Fighter client, int artifact) =>
        (await client.Ask<ZVMPacket_DIVE_SELECT_ARTIFACT_ACK>(new ZVMPacket_DIVE_SELECT_ARTIFACT_REQ { artifactID = artifact })).errorCode;

    static ZVMPacket_GAME_LOAD_REQ Battle(int dungeon, byte deck) =>
        new()
        {
            dungeonID = dungeon,
            diveStageID = SecondDepth,
            selectDeckIndex = deck,
            eventDeckData = new(),
        };

    /// <summary>
    /// Needs a dive under way. It returns true because With asks for a result.
    /// </summary>
    static Task<bool> Arrange(RunningServer server, Action<ZVMDivePlayer, ZVMDiveFloor> change) =>
        server.With(
            "veteran",
            player =>
            {
                change(player.User.m_DiveGameData!.Player!, player.User.m_DiveGameData.Floor!);
                return true;
            }
        );

    /// <summary>Leads the veteran's squads to a sector that is fought for, and tells its dungeon.</summary>
    static Task<int> BeforeBattle(RunningServer server) =>
        server.With(
            "veteran",
            static player =>
            {
                // The run works on the same dive object, so its moves show in squads and floor.
                var (dive, run) = (player.User.m_DiveGameData!, new DiveRun(player.User.m_DiveGameData!));
                var (squads, floor) = (dive.Player!, dive.Floor!);
                // Makes no move if a battle is already waiting. Otherwise it goes column by column
                // to the first slot with a dungeon or boss.
                while (run.State != BattleReady)
                {
                    var column = squads.GetNextSlotSetIndex();
                    var fight = floor
                        .SlotSets[column]
                        .Slots.FindIndex(static slot =>
                            slot.EventType is ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON or ZVM_DIVE_EVENT_TYPE.NDET_DUNGEON_BOSS
                        );
                    run.Move(fight);
                }

                // Filled by the move into the fight, and needed for a valid load request.
                return squads.PlayerBase.ReservedDungeonID;
            }
        );
}
