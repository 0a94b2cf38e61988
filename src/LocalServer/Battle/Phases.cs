using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The stages that are several dungeons in a row, with one deck and a ship that keeps its damage. The entry is staked as for a single
/// dungeon. A run outlasts the connection: the client goes on with the next battle after signing in.
/// </summary>
sealed class Phases : Feature, IBattleLoader
{
    public Phases(GameServer server)
        : base(server) => Change<ZVMPacket_PHASE_START_REQ>(Start);

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        var run = player.State<PhaseRun>();
        // A client would ask for the next battle before it has a screen to go back to.
        if (run.State is not null && reply.gameData?.m_ZVM_GAME_TYPE != ZVM_GAME_TYPE.NGT_PHASE && !CanGoOn(player, run))
        {
            run.State = null;
        }

        reply.phaseModeState = run.State ?? new();
    }

    public override void OnSample(Player player, SamplePlayer sample)
    {
        foreach (var stage in ZVMStageTemplet.Values.Where(stage => sample > SamplePlayer.Rookie && stage.PhaseTemplet is not null))
        {
            player.User.PhaseClears[stage.Key] = new()
            {
                stageId = stage.Key,
                missionResult1 = true,
                missionResult2 = true,
                missionRewardResult = true,
            };
            StageClear.CountCompletion(player, stage);
        }
    }

    public ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request)
    {
        var run = player.State<PhaseRun>();
        if (run.State is not { } state || state.stageId != request.stageID || state.dungeonId != request.dungeonID)
        {
            return null;
        }

        RefusedException.Unless(request.rewardMultiply <= 1, NEC_FAIL_PHASE_MODE_REWARD_MULTIPLY_DISABLE);
        // Opening a battle gives up the one that still runs, and with it the run.
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var (stage, game) = (ZVMStageTemplet.Find(state.stageId)!, MakeGame(player.User, run));
        var due = DueEntry(player, stage);
        player.CheckMeans(due);
        BattlePlan plan = new(game, [player], (seat, notice) => Settle(stage, seat, notice))
        {
            TimeLimit = stage.PhaseTemplet?.GetPhase(state.phaseIndex)?.PhaseTimeSec,
            KillsBefore = KillCounts.StartOf(stage, run.Kills),
        };
        Server.Feature<Battles>().Open(plan);
        return new() { gameData = game, costItemDataList = Stake.Pay(player, due) };
    }

    ZVMPacket_PHASE_START_ACK Start(Player player, ZVMPacket_PHASE_START_REQ request)
    {
        var stage = ZVMStageTemplet.Find(request.stageId);
        var first = stage?.PhaseTemplet?.GetPhase(0)?.Dungeon ?? throw new RefusedException(NEC_FAIL_INVALID_STAGE_ID);
        StageEntry.Check(player, stage, times: 1);
        RefusedException.UnlessOk(ZVMDungeonManager.CheckCommon(player.User, first));
        Server.Feature<Battles>().RefuseWhileFighting(player);
        var run = player.State<PhaseRun>();
        if (run.State is { } earlier && earlier.stageId != stage.Key)
        {
            // The earlier run is given up for good, or its entry would pay for this one.
            Stake.Spend(player);
        }

        player.CheckMeans(DueEntry(player, stage));
        run.State = new() { stageId = stage.Key, dungeonId = first.m_DungeonID };
        (run.DeckNumber, run.EventDeck, run.ShipHP, run.Kills, run.Totals, run.Deeds) = (
            request.deckIndex.m_iIndex,
            stage.PhaseTemplet.IsUsingEventDeck() ? request.eventDeckData : null,
            0,
            0,
            [0, 0],
            []
        );
        // Refuses a deck that cannot fight.
        MakeGame(player.User, run);
        return new() { state = run.State };
    }

    static bool CanGoOn(Player player, PhaseRun run)
    {
        try
        {
            MakeGame(player.User, run);
            player.CheckMeans(DueEntry(player, ZVMStageTemplet.Find(run.State!.stageId)!));
            return true;
        }
        catch (RefusedException)
        {
            return false;
        }
    }

    /// <summary>The entry that is still to be paid. A join between two battles has given it back, so that it is due again.</summary>
    static List<(int ItemId, long Count)> DueEntry(Player player, ZVMStageTemplet stage) =>
        Stake.IsHeld(player) ? [] : [StageEntry.Cost(player.User, stage, times: 1)];

    static ZVMGameData MakeGame(ZVMUserData user, PhaseRun run)
    {
        var phases = ZVMStageTemplet.Find(run.State!.stageId)?.PhaseTemplet ?? throw new RefusedException(NEC_FAIL_INVALID_STAGE_ID);
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_PHASE,
            m_DungeonID = run.State.dungeonId,
            m_TeamASupply = 2,
        };
        if (phases.IsUsingEventDeck())
        {
            Teams.FromEventDeck(game.m_ZVMGameTeamDataA, user, phases.EventDeckTemplet, run.EventDeck);
        }
        else
        {
            Teams.FromDeck(game.m_ZVMGameTeamDataA, user, run.Deck(), game.m_ZVM_GAME_TYPE);
        }

        game.m_ZVMGameTeamDataA.m_fInitHP = run.ShipHP;
        return game;
    }

    static void Settle(ZVMStageTemplet stage, Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var (player, phases, run) = (seat.Player, stage.PhaseTemplet!, seat.Player.State<PhaseRun>());
        notice.deckIndex = phases.IsUsingEventDeck() ? ZVMDeckIndex.None : run.Deck();
        var state = run.State?.stageId == stage.Key ? run.State : null;
        if (state is not null)
        {
            run.AddTo(notice);
        }

        if (seat.HasWon && state is not null)
        {
            run.Count(phases, seat.Battle);
            if (phases.GetPhase(state.phaseIndex + 1)?.Dungeon is { } next)
            {
                (state.phaseIndex, state.dungeonId) = (state.phaseIndex + 1, next.m_DungeonID);
                notice.phaseModeState = state;
                return;
            }

            Stake.Spend(player);
            Finish(stage, seat, notice, run);
        }
        else if (seat.HasGivenUp)
        {
            Stake.Spend(player);
        }
        else
        {
            var stake = Stake.Take(player);
            player.User.m_InventoryData.AddItemMisc(stake.ConvertAll(static item => item.DeepCopy()));
            notice.dungeonClearData = new()
            {
                dungeonId = seat.Battle.Game.m_DungeonID,
                rewardData = new() { miscItemDataList = stake },
            };
        }

        run.State = null;
    }

    static void Finish(ZVMStageTemplet stage, Seat seat, ZVMPacket_GAME_END_NOT notice, PhaseRun run)
    {
        var units = seat.Battle.Game.m_ZVMGameTeamDataA.m_listUnitData.Select(static unit => unit.m_UnitUID);
        notice.phaseClearData = StageClear.ApplyRun(seat.Player, stage, run.MissionsMet(stage.PhaseTemplet!), units);
        notice.episodeCompleteData = StageClear.CountCompletion(seat.Player, stage);
        notice.stagePlayData = StageEntry.CountPlay(seat.Player.User, stage, times: 1);
        StageEntry.KeepBestTime(notice.stagePlayData, notice.totalPlayTime);
        KillCounts.Add(seat, stage, notice);
    }
}
