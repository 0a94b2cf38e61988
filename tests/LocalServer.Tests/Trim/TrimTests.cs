/*
 * Plays the trim mode from the client's side and compares the account's entry counts on the server
 * before and after. Each test starts its own server, sends the sample command, then joins as
 * "veteran", in that order, because Squads and Entries work on that account. Start opens a run
 * with the squads it is given, the battles carry it forward, and End or Retry closes it. Entries
 * reads tries and retries together, so one assertion covers both.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class TrimTests
{
    const int Trim = 1;
    /// <summary>
    /// The level above this one must be refused as out of range, so raising the number needs a trim
    /// that still ends there.
    /// </summary>
    const int Level = 3;

    [Fact]
    public async Task Run_uses_up_one_entry_pays_once_and_opens_the_next_level()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var veteran = await Fighter.Join(server, "veteran", "");
        var (squads, before) = (Squads(veteran.User), await Entries(server));
        Assert.Equal(NEC_FAIL_OUT_RANGE_TRIM_LEVEL, (await Start(veteran, Level + 1, squads)).errorCode);
        // The first squad is named twice, so its ship and its people would fight in two places at
        // once.
        Assert.Equal(NEC_FAIL_TRIM_EVENT_DECK_LIST_SETTING, (await Start(veteran, Level, [squads[0], squads[1], squads[0]])).errorCode);
        Assert.Equal(before, await Entries(server));

        var state = (await Start(veteran, Level, squads)).trimModeState;
        // Starting again while the run is open leads to the same dungeon. The count further down
        // shows that this second start costs no entry.
        Assert.Equal(state.nextDungeonId, (await Start(veteran, Level, squads)).trimModeState.nextDungeonId);
        Assert.NotEqual(NEC_OK, (await End(veteran)).errorCode);
        // A stage further on has a dungeon of its own, which must not load before the earlier ones
        // are fought.
        var later = ZVMTrimTemplet.Find(Trim)!.FindStage(2, Level)!.DungeonId;
        Assert.NotEqual(NEC_OK, await veteran.Load(later));
        // Each battle's closing notice names the next dungeon, so the state has to be replaced on
        // every round before the next load.
        foreach (var isWon in new[] { true, true, true })
        {
            Assert.Equal(NEC_OK, await veteran.Load(state.nextDungeonId));
            await server.Tell($"decide veteran {isWon}");
            state = (await veteran.Await<ZVMPacket_GAME_END_NOT>()).trimModeState!;
        }

        var end = await End(veteran);
        Assert.True(end is { isFirst: true, trimClearData: { isWin: true, rewardData: not null } });
        Assert.NotEqual(NEC_OK, (await End(veteran)).errorCode);
        // Two starts and three battles together add one to the tries, and a run played to its end
        // leaves the retries alone.
        Assert.Equal((before.Tries + 1, before.Retries), await Entries(server));
        Assert.Equal(Level, await server.With("veteran", static player => player.User.TrimData.GetClearedTrimLevel(Trim)));

        // A quarter of the power that is asked for lacks three quarters of it, in hundredths of a per cent.
        Assert.Equal(7500, ZVMTrimPointTemplet.ShortfallOf(Level, ZVMTrimPointTemplet.Find(Level)!.RecommendCombatPoint / 4));
    }

    [Fact]
    public async Task Retry_gives_the_entry_back_and_a_bought_one_is_paid_for()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var veteran = await Fighter.Join(server, "veteran", "");
        var before = await Entries(server);
        // No run is open yet, so there is nothing to retry.
        Assert.Equal(NEC_FAIL_INVAILD_TRIM_RETRY_COUNT, (await Retry(veteran)).errorCode);
        await Start(veteran, Level, Squads(veteran.User));
        Assert.Equal(NEC_OK, (await Retry(veteran)).errorCode);
        // The start added one try and the retry took it back, so the tries stand where they began
        // and only a retry is gone.
        Assert.Equal((before.Tries, before.Retries - 1), await Entries(server));

        var interval = ZVMTrimIntervalTemplet.Find(ServiceTime.Now)!;
        // An entry can't be bought while there are tries left, even with no purchase made so far.
        Assert.Equal(NEC_FAIL_INVAILD_TRIM_RESTORE_COUNT, (await Restore(veteran, interval)).errorCode);
        var quartz = await server.With("veteran", static player => player.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_QUARTZ));
        for (var time = 0; time < interval.RestoreLimitCount; time++)
        {
            // The count is set to the weekly limit by hand, because a purchase is refused below
            // it. Buying then takes one off, which leaves the limit minus one.
            await server.With("veteran", player => player.User.TrimData.trimIntervalData!.trimTryCount = interval.WeeklyEnterLimit);
            var left = await Restore(veteran, interval);
            // The price is looked up by the number of earlier purchases, so the list needs an
            // entry for each one the limit allows.
            quartz -= interval.RestoreLimitReqItemCount[time];
            Assert.Equal(quartz, left.costItemData!.TotalCount);
            Assert.Equal(interval.WeeklyEnterLimit - 1, (await Entries(server)).Tries);
        }

        await server.With("veteran", player => player.User.TrimData.trimIntervalData!.trimTryCount = interval.WeeklyEnterLimit);
        // This is the same code as before the loop but for another reason: the tries are used up
        // now, and so are the purchases.
        Assert.Equal(NEC_FAIL_INVAILD_TRIM_RESTORE_COUNT, (await Restore(veteran, interval)).errorCode);
        Assert.Equal(NEC_FAIL_INVAILD_TRIM_TRY_COUNT, (await Start(veteran, Level, Squads(veteran.User))).errorCode);
    }

    [Fact]
    public async Task Run_that_cannot_go_on_costs_a_retry()
    {
        using var server = await Fighter.StartServer();
        await server.Tell("sample veteran");
        using var veteran = await Fighter.Join(server, "veteran", "");
        var (squads, before) = (Squads(veteran.User), await Entries(server));
        // The squad is cut down to one person, who also leads it, so that removing this single
        // unit leaves nobody to fight.
        var only = squads[0].m_dicUnit[0];
        (squads[0].m_dicUnit, squads[0].m_LeaderIndex) = (new() { [0] = only }, 0);
        await Start(veteran, Level, squads);
        // The unit goes straight from the server's army while the run is open. After the account
        // has joined again, the run must have been settled like a retry: the try comes back and
        // one retry is lost.
        await server.With("veteran", player => player.User.m_ArmyData.m_dicMyUnit.Remove(only));
        (await Fighter.Join(server, "veteran", "")).Dispose();
        Assert.Equal((before.Tries, before.Retries - 1), await Entries(server));
    }

    static Task<(int Tries, int Retries)> Entries(RunningServer server) =>
        server.With(
            "veteran",
            static player => (player.User.TrimData.TrimIntervalData.trimTryCount, player.User.TrimData.TrimIntervalData.trimRetryCount)
        );

    /// <summary>Three ships with four people each.</summary>
    static List<ZVMEventDeckData> Squads(ZVMUserData user)
    {
        var army = user.m_ArmyData;
        // One unit is kept for each unit ID, so no squad holds the same person twice. With ten
        // such units the chunks would be 4, 4 and 2.
        var people = army
            .m_dicMyUnit.Values.Where(static unit => ZVMUnitManager.GetUnitTempletBase(unit)!.m_RearmGrade == 0)
            .DistinctBy(static unit => unit.m_UnitID)
            .Chunk(4);
        // Zip stops at the shorter side, so an account with too few ships or people yields fewer
        // squads without an error. Index numbers the crew from 0, which gives the slots 0 to 3 and
        // makes slot 0 the leader.
        return
        [
            .. people
                .Take(ZVMTrimTemplet.TrimDungeonCount)
                .Zip(
                    army.m_dicMyShip.Keys,
                    static (crew, ship) =>
                        new ZVMEventDeckData(crew.Select(static unit => unit.m_UnitUID).Index().ToDictionary(), ship, 0, 0)
                ),
        ];
    }

    /// <summary>
    /// The level and the squads go out unchecked, so a test can send wrong ones and read the
    /// refusal from the answer.
    /// </summary>
    static Task<ZVMPacket_TRIM_START_ACK> Start(Fighter player, int level, List<ZVMEventDeckData> squads) =>
        player.Ask<ZVMPacket_TRIM_START_ACK>(
            new ZVMPacket_TRIM_START_REQ
            {
                trimId = Trim,
                trimLevel = level,
                eventDeckList = squads,
            }
        );

    static Task<ZVMPacket_TRIM_END_ACK> End(Fighter player) =>
        player.Ask<ZVMPacket_TRIM_END_ACK>(new ZVMPacket_TRIM_END_REQ { trimId = Trim });

    static Task<ZVMPacket_TRIM_RETRY_ACK> Retry(Fighter player) => player.Ask<ZVMPacket_TRIM_RETRY_ACK>(new ZVMPacket_TRIM_RETRY_REQ());

    static Task<ZVMPacket_TRIM_RESTORE_ACK> Restore(Fighter player, ZVMTrimIntervalTemplet interval) =>
        player.Ask<ZVMPacket_TRIM_RESTORE_ACK>(new ZVMPacket_TRIM_RESTORE_REQ { trimIntervalId = interval.TrimIntervalID });
}
