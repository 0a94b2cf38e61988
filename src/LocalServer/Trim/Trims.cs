/*
 * Runs a player's trim from start to reward, with its progress in the player's TrimRun and the
 * counts of entries, retries and restores in the player's TrimData. Start checks the request,
 * builds each stage's battle once as a test and counts an entry; Load then opens the battle of the
 * next stage and gives it Settle for the result. Settle notes the stage and names the next
 * dungeon, until none is left and End can pay out and clear the run. BeginAnew is the other way
 * out: for giving up, for a retry, and for a run that cannot go on at sign-in.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The trims: three stages in a row, with a squad for each. The start uses up one of the week's entries; the client then asks for one stage
/// after another, and at last for the end, also after a new sign-in.
/// </summary>
sealed partial class Trims : Feature, IBattleLoader
{
    /// <summary>
    /// Looked at in Start alone, so a run that has begun can be played to its end after the tag is
    /// closed.
    /// </summary>
    const string OpenTag = "DIMENSION_TRIM";

    public Trims(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_TRIM_START_REQ>(Start);
        Change<ZVMPacket_TRIM_RETRY_REQ>(Retry);
        Change<ZVMPacket_TRIM_RESTORE_REQ>(Restore);
        Change<ZVMPacket_TRIM_END_REQ>(End);
    }

    /// <summary>
    /// Null when no interval is found for the moment: Start and Restore then refuse, Tell sends the
    /// id 0, and OnNewDay leaves retries and restores as they are.
    /// </summary>
    static ZVMTrimIntervalTemplet? Now => ZVMTrimIntervalTemplet.Find(ServiceTime.Now);

    /// <summary>
    /// The latest Monday reset stands for the week: OnNewDay compares it with the one kept in the
    /// run.
    /// </summary>
    static DateTime ThisWeek => WeeklyReset.CalcLastReset(ServiceTime.Now, DayOfWeek.Monday);

    /// <summary>
    /// Two clocks run apart: a new interval renews retries and restores, a new week renews entries.
    /// An interval that begins in midweek leaves the used entries standing, and a new week within
    /// an interval brings no retries.
    /// </summary>
    public override void OnNewDay(Player player, DateTime lastDay)
    {
        var (run, counts, interval) = (player.State<TrimRun>(), Counts(player), Now);
        if (interval is not null && interval.TrimIntervalID != run.IntervalId)
        {
            run.IntervalId = interval.TrimIntervalID;
            (counts.trimRestoreCount, counts.trimRetryCount) = (0, interval.ResultResetLimit);
        }

        if (run.Week < ThisWeek)
        {
            (run.Week, counts.trimTryCount) = (ThisWeek, 0);
        }

        Tell(player);
    }

    /// <summary>
    /// Lets a run be taken up again after a sign-in. Only a run that still waits for a stage is
    /// tested; one with its stages behind it is passed on as it is, so that the client can ask for
    /// the end.
    /// </summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        var run = player.State<TrimRun>();
        // A client would ask for the next battle before it has a screen to go back to.
        if (run.State is { nextDungeonId: > 0 } && reply.gameData is null && !CanGoOn(player.User, run))
        {
            BeginAnew(player, run);
        }

        // Has to come after the check, since BeginAnew sets the state to null.
        reply.trimModeState = run.State;
    }

    /// <summary>
    /// Opens the battle of the stage that comes next. The result is null when there is no run, when
    /// no stage is left or when another dungeon is asked for.
    /// </summary>
    public ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        var run = player.State<TrimRun>();
        if (run.State is not { nextDungeonId: > 0 } state || request.dungeonID != state.nextDungeonId)
        {
            return null;
        }

        // Opening a battle gives up the one that still runs, and with it the run.
        Server.Feature<Battles>().RefuseWhileFighting(player);
        // The game is made before Open is called, so a squad that no longer fits is refused with
        // no new battle opened.
        var (game, stage) = (MakeGame(player.User, run, run.NextStage()), run.NextStage());
        var points = ZVMTrimPointTemplet.Find(state.trimLevel)!.Point[stage];
        Server.Feature<Battles>().Open(new(game, [player], Settle) { Score = BossScore.Of(points) });
        return new() { gameData = game };
    }

    /// <summary>
    /// Made on first use and kept in the player's data, so callers get no null and may write to the
    /// result directly.
    /// </summary>
    static ZVMTrimIntervalData Counts(Player player) => player.User.TrimData.trimIntervalData ??= new();

    /// <summary>The only way by which the client hears of entries and records.</summary>
    static void Tell(Player player) =>
        player.Send(
            new ZVMPacket_TRIM_INTERVAL_INFO_NOT
            {
                trimIntervalId = Now?.TrimIntervalID ?? 0,
                trimIntervalData = Counts(player),
                trimClearList = player.User.TrimData.trimClearList ??= [],
            }
        );

    /// <summary>Gives one entry back. After a new week there is none to give back.</summary>
    static void GiveEntryBack(Player player) => Counts(player).trimTryCount = Math.Max(0, Counts(player).trimTryCount - 1);

    /// <summary>
    /// A rehearsal: the game is built and thrown away. Only a refusal counts as no; any other
    /// exception goes on to the caller.
    /// </summary>
    static bool CanGoOn(ZVMUserData user, TrimRun run)
    {
        try
        {
            MakeGame(user, run, run.NextStage());
            return true;
        }
        catch (RefusedException)
        {
            return false;
        }
    }

    /// <summary>
    /// Builds the battle of one stage, counted from 0, from the trim, level and squads of the run,
    /// so run.State must be set. CanGoOn and CheckSquads call it just for its refusals: a lasting
    /// change to the player made here would happen in those tests too.
    /// </summary>
    static ZVMGameData MakeGame(ZVMUserData user, TrimRun run, int stage)
    {
        // A stage beyond the list gives a null squad and so a refusal, not an index error.
        var (trim, level, squad) = (ZVMTrimTemplet.Find(run.State!.trimId), run.State.trimLevel, run.Squads.ElementAtOrDefault(stage));
        RefusedException.Unless(trim?.FindStage(stage, level) is not null, NEC_FAIL_INVAILD_TRIM_DUNGEON);
        RefusedException.Unless(squad is not null, NEC_FAIL_TRIM_EVENT_DECK_LIST_SETTING);
        var place = trim.FindStage(stage, level)!;
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_TRIM,
            m_DungeonID = place.DungeonId,
            m_TeamASupply = 2,
        };
        Teams.FromOwn(game.m_ZVMGameTeamDataA, user, squad, game.m_ZVM_GAME_TYPE);
        // The condition that grows with the level goes first, because TryAdd keeps the first
        // entry: at level 5, one that is named again below stays at strength 5 and does not fall
        // to 1.
        Impose(place.TrimLevelBattleCondition, level);
        place.TrimDungeonBattleCondition.ForEach(condition => Impose(condition, 1));
        // The penalty depends on how far the squad's average power falls short of the level; no
        // shortfall counts as 0.
        var shortfall = ZVMTrimPointTemplet.ShortfallOf(level, user.m_ArmyData.GetArmyAvarageOperationPower(squad));
        Impose(trim.PenaltyFor(shortfall ?? 0)?.m_BCondStrID ?? "", 1);
        return game;

        void Impose(string condition, int strength)
        {
            // A name that yields no id above 0 adds nothing to the battle.
            if (ZVMBattleConditionManager.GetBattleConditionIDByStrID(condition) is > 0 and var id)
            {
                game.m_BattleConditionIDs.TryAdd(id, strength);
            }
        }
    }

    /// <summary>A lost stage does not end the run.</summary>
    static void Settle(Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var run = seat.Player.State<TrimRun>();
        if (run.State is not { } state)
        {
            return;
        }

        // Giving up notes no stage and ends the whole run; the notice then leaves without a trim
        // state.
        if (seat.HasGivenUp)
        {
            BeginAnew(seat.Player, run);
            return;
        }

        // Read before lastClearStage is replaced, because NextStage counts from it. After stage 0
        // the list is empty and NextStage gives 1; after stage 1, stage 0 has moved to the list
        // and NextStage gives 2.
        var stage = run.NextStage();
        if (state.lastClearStage is { } earlier)
        {
            state.stageList.Add(earlier);
        }

        state.lastClearStage = new()
        {
            index = stage,
            dungeonId = state.nextDungeonId,
            score = (int)seat.Battle.m_GameRecord.TotalTrimPoint,
            isWin = seat.HasWon,
        };
        if (seat.HasWon)
        {
            notice.dungeonClearData = StageClear.PayBattle(seat.Player, stage: null, seat.Battle.Game);
        }

        // Behind the last stage none is found and the id becomes 0: Load then opens nothing more,
        // and End accepts the run.
        state.nextDungeonId = ZVMTrimTemplet.Find(state.trimId)?.FindStage(stage + 1, state.trimLevel)?.DungeonId ?? 0;
        notice.trimModeState = state;
    }

    /// <summary>Breaks the run off. While there are retries, one of them saves its entry.</summary>
    static void BeginAnew(Player player, TrimRun run)
    {
        run.State = null;
        // With 2 entries used and 1 retry left, 1 used entry and no retry remain. Without a retry
        // the 2 entries stay used, but the run is gone all the same.
        if (Counts(player).trimRetryCount > 0)
        {
            Counts(player).trimRetryCount--;
            GiveEntryBack(player);
        }

        Tell(player);
    }

    /// <summary>
    /// Begins a run, or hands back the one that is under way. The entry is counted last, after the
    /// squads have passed as well.
    /// </summary>
    ZVMPacket_TRIM_START_ACK Start(Player player, ZVMPacket_TRIM_START_REQ request)
    {
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var (run, counts, trim, interval) = (player.State<TrimRun>(), Counts(player), ZVMTrimTemplet.Find(request.trimId), Now);
        if (run.State is not null)
        {
            // The client has lost sight of the run, whose entry is used up: the run goes on.
            return new() { trimModeState = run.State };
        }

        RefusedException.Unless(
            interval is not null && ZVMOpenTagManager.IsOpened(OpenTag) && player.HasOpened(ContentsType.DIMENSION_TRIM),
            NEC_FAIL_INVALID_TRIM_INTERVAL
        );
        RefusedException.Unless(trim is not null && interval.TrimSlot.Contains(trim.TrimId), NEC_FAIL_INVAILD_TRIM_ID);
        // One level above the cleared one, up to the trim's maximum: with level 3 cleared and a
        // maximum of 10, levels 1 to 4 may be chosen.
        var highest = Math.Min(trim.MaxTrimLevel, player.User.TrimData.GetClearedTrimLevel(trim.TrimId) + 1);
        RefusedException.Unless(request.trimLevel >= 1 && request.trimLevel <= highest, NEC_FAIL_OUT_RANGE_TRIM_LEVEL);
        RefusedException.Unless(counts.trimTryCount < interval.WeeklyEnterLimit, NEC_FAIL_INVAILD_TRIM_TRY_COUNT);
        RefusedException.UnlessOk(ZVMDungeonManager.CheckRoom(player.User));
        // CheckSquads builds its games from the run, so squads, trim and level must be in it
        // before the call.
        run.Squads = request.eventDeckList;
        run.State = new()
        {
            trimId = trim.TrimId,
            trimLevel = request.trimLevel,
            lastClearStage = null,
        };
        run.State.nextDungeonId = trim.FindStage(0, request.trimLevel)!.DungeonId;
        CheckSquads(player.User, run);
        counts.trimTryCount++;
        Tell(player);
        return new() { trimModeState = run.State };
    }

    /// <summary>Refuses squads that share a unit, a ship or an operator.</summary>
    static void CheckSquads(ZVMUserData user, TrimRun run)
    {
        // Uid 0 may occur any number of times. For any other uid, Add returns false the second
        // time, whether it recurs within one squad or in another.
        var members = run.Squads.SelectMany(static squad => squad.m_dicUnit.Values.Append(squad.m_ShipUID).Append(squad.m_OperatorUID));
        var known = new HashSet<long>();
        RefusedException.Unless(
            run.Squads.Count == ZVMTrimTemplet.TrimDungeonCount && members.All(uid => uid == 0 || known.Add(uid)),
            NEC_FAIL_TRIM_EVENT_DECK_LIST_SETTING
        );
        // Each stage is built now, so that a squad unfit for the third one is refused before the
        // entry is counted, not after two battles.
        for (var stage = 0; stage < run.Squads.Count; stage++)
        {
            MakeGame(user, run, stage);
        }
    }

    /// <summary>
    /// Refused when no retry is left, whereas giving up a battle ends the run even then. BeginAnew
    /// takes the retry off, so it must not be counted here as well.
    /// </summary>
    ZVMPacket_TRIM_RETRY_ACK Retry(Player player, ZVMPacket_TRIM_RETRY_REQ request)
    {
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var run = player.State<TrimRun>();
        RefusedException.Unless(run.State is not null && Counts(player).trimRetryCount > 0, NEC_FAIL_INVAILD_TRIM_RETRY_COUNT);
        BeginAnew(player, run);
        return new();
    }

    /// <summary>Each restore costs more than the one before, and brings one entry.</summary>
    static ZVMPacket_TRIM_RESTORE_ACK Restore(Player player, ZVMPacket_TRIM_RESTORE_REQ request)
    {
        var (interval, counts) = (Now, Counts(player));
        RefusedException.Unless(interval is not null && interval.TrimIntervalID == request.trimIntervalId, NEC_FAIL_INVALID_TRIM_INTERVAL);
        // An entry can be restored only once the week's entries are used up, and the smaller of
        // the two limits holds.
        RefusedException.Unless(
            counts.trimTryCount >= interval.WeeklyEnterLimit
                && counts.trimRestoreCount < Math.Min(interval.RestoreLimitCount, ZVMTrimIntervalTemplet.MaxRestoreCount),
            NEC_FAIL_INVAILD_TRIM_RESTORE_COUNT
        );
        // The restores made so far pick the price, so the count may rise only afterwards: the
        // first restore pays price 0 of the list, the third price 2.
        var left = player.Pay(interval.RestoreLimitReqItemId, interval.RestoreLimitReqItemCount[counts.trimRestoreCount]);
        counts.trimRestoreCount++;
        GiveEntryBack(player);
        Tell(player);
        return new() { costItemData = left };
    }

    /// <summary>
    /// Closes a run that has no stage left: adds up the stages, keeps the better record, pays for a
    /// win and clears the run.
    /// </summary>
    static ZVMPacket_TRIM_END_ACK End(Player player, ZVMPacket_TRIM_END_REQ request)
    {
        var (run, records) = (player.State<TrimRun>(), player.User.TrimData);
        RefusedException.Unless(run.State is { nextDungeonId: <= 0, lastClearStage: not null }, NEC_FAIL_TRIM_END_PROCESSING);
        var state = run.State;
        // The last stage is still in lastClearStage, since Settle moves a stage to the list only
        // when the next one is over.
        List<ZVMTrimStageData> stages = [.. state.stageList, state.lastClearStage];
        var (isWon, score) = (stages.TrueForAll(static stage => stage.isWin), stages.Sum(static stage => stage.score));
        // Read before the new record is set: whether this is the first win depends on the old one.
        var best = records.GetTrimClearData(state.trimId, state.trimLevel);
        var isFirst = isWon && best is not { isWin: true };
        records.trimClearList ??= [];
        // Win and score are kept independently. After a win with 900 points, a lost run with 1200
        // is stored as a win with 1200, while the reply calls this run lost.
        records.SetTrimClearData(Record(isWon || best is { isWin: true }, Math.Max(score, best?.score ?? 0)));
        var cleared = Record(isWon, score);
        cleared.rewardData = isWon ? player.Grant(Promised(state, isFirst)) : null;
        run.State = null;
        Tell(player);
        return new()
        {
            isFirst = isFirst,
            bestScore = Math.Max(score, best?.score ?? 0),
            trimModeState = state,
            trimClearData = cleared,
        };

        ZVMTrimClearData Record(bool isWin, int points) =>
            new()
            {
                isWin = isWin,
                trimId = state.trimId,
                trimLevel = state.trimLevel,
                score = points,
            };
    }

    /// <summary>
    /// Lists what a won run pays, or nothing when the table has no row for the trim and level.
    /// Groups are drawn while the caller enumerates, so going through the result twice would draw
    /// twice.
    /// </summary>
    static IEnumerable<ZVMRewardInfo> Promised(TrimModeState state, bool isFirst)
    {
        if (ZVCTrimRewardTemplet.Find(state.trimId, state.trimLevel) is not { } row)
        {
            yield break;
        }

        if (isFirst)
        {
            yield return Grants.Of(row.FirstClearRewardType, row.FirstClearRewardID, row.FirstClearValue);
        }

        yield return Grants.Of(row.FixRewardType, row.FixRewardID);
        yield return Grants.Of(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_CREDIT, row.RewardCreditMin);
        foreach (var group in row.RewardGroupID)
        {
            // A group that is not found, or that yields nothing, is passed over.
            if (ZVMRewardManager.GetRewardGroup(group)?.Decide() is { } drawn)
            {
                yield return drawn.ToRewardInfo();
            }
        }
    }
}
