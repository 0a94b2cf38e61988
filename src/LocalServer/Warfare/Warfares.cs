using ClientPacket.Warfare;
using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The warfare maps. A run lies in the player's join reply, so that it outlasts the connection and the server, and ends by itself after
/// some hours. The entry is paid at the start, and is not given back.
/// </summary>
sealed partial class Warfares : Feature, IBattleLoader
{
    static readonly TimeSpan longestRun = TimeSpan.FromHours(ZVMConst.Warfare.EXPIRE_TIME);

    /// <summary>Weather and enemies of the maps are known only after that, and only the server needs them.</summary>
    readonly Lazy<bool> maps = new(static () =>
    {
        ZVMWarfareTemplet.ValidateAllServerOnly();
        return true;
    });

    public Warfares(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_WARFARE_GAME_START_REQ>(Start);
        Change<ZVMPacket_WARFARE_GAME_MOVE_REQ>(Move);
        Change<ZVMPacket_WARFARE_GAME_TURN_FINISH_REQ>(FinishTurn);
        Change<ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ>(NextOrder);
        Change<ZVMPacket_WARFARE_GAME_GIVE_UP_REQ>(GiveUp);
        Change<ZVMPacket_WARFARE_GAME_AUTO_REQ>(SwitchAuto);
        Change<ZVMPacket_WARFARE_GAME_USE_SERVICE_REQ>(Serve);
        Change<ZVMPacket_WARFARE_RECOVER_REQ>(Recover);
        Answer<ZVMPacket_WARFARE_FRIEND_LIST_REQ>((player, _) => Lenders.List(player));
    }

    public override DateTime NextDue => Server.State<WarfareEnds>().First;

    WarfareLenders Lenders => new(Server);

    public override void OnDue(DateTime due)
    {
        foreach (var uid in Server.State<WarfareEnds>().TakeDue(due))
        {
            if (Server.Players.Find(uid) is { } player && Run(player) is { warfareGameState: not NWGS_STOP } run)
            {
                Stop(player);
                player.Send(new ZVMPacket_WARFARE_EXPIRED_NOT { stageId = Rules(run).StageTemplet!.Key });
            }
        }
    }

    /// <summary>The reply is filled again: a battle that this very sign-in gave up has changed the run.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) => reply.warfareGameData = Run(player).DeepCopy();

    static WarfareGameData Run(Player player) => player.Record.Lobby.warfareGameData ??= new();

    static ZVMWarfareTemplet Rules(WarfareGameData run) =>
        ZVMWarfareTemplet.Find(run.warfareTempletID) ?? throw new RefusedException(NEC_FAIL_WARFARE_GAME_INVALID_WARFARE_TEMPLET_ID);

    /// <summary>The run, for the player's orders. Refuses them when no map is in play.</summary>
    WarfareRun Turns(Player player)
    {
        var (run, user) = (Run(player), player.User);
        RefusedException.Unless(run.warfareGameState != NWGS_STOP, NEC_FAIL_WARFARE_GAME_ALREADY_STOPPED);
        _ = maps.Value;
        var rules = Rules(run);
        return new(
            run,
            rules,
            rules.MapTemplet!,
            unit => ZVCWarfareManager.GetShipStyleTypeByGUUID(user, run, unit.warfareGameUnitUID),
            ZVCWarfareManager.IsAuto(user, run.warfareTempletID) && user.m_UserOption.m_bAutoWarfareRepair
                ? () => BuySupplies(player, run)
                : null
        );
    }

    ISerializable? Start(Player player, ZVMPacket_WARFARE_GAME_START_REQ request)
    {
        var (user, times) = (player.User, Math.Max(request.rewardMultiply, 1));
        // Checked before the model's rules, which log an error for what no client of ours would ask.
        RefusedException.Unless(
            ZVMWarfareTemplet.Find(request.warfareTempletID) is not null,
            NEC_FAIL_WARFARE_GAME_CANNOT_FIND_WARFARE_TEMPLET
        );
        _ = maps.Value;
        RefusedException.UnlessOk(ZVCWarfareManager.CheckWFGameStartCond(user, Run(player), request, Lenders.Of(player)));
        var rules = ZVMWarfareTemplet.Find(request.warfareTempletID)!;
        var stage = rules.StageTemplet!;
        StageEntry.Check(player, stage, times);
        RefusedException.Unless(
            times == 1 || (times <= rules.m_RewardMultiplyMax && stage.CanUseRewardMultiply && StageEntry.IsMastered(user, stage)),
            NEC_FAIL_REWARD_MULTIPLY_NOT_AVAILABLE
        );
        var supporter = request.friendCode == 0 ? null : Lenders.Lend(player, request.friendCode);
        var run = Begin(player, rules, request, supporter);
        var left = player.Pay([StageEntry.Cost(user, stage, times), .. StageEntry.MultiplyCost(times)]);
        var reply = new ZVMPacket_WARFARE_GAME_START_ACK { warfareGameData = run, costItemDataList = left };
        if (!user.m_UserOption.m_bAutoWarfare || user.CheckWarfareClear(rules.m_WarfareID))
        {
            return reply;
        }

        // The switch is still on from another map, and would take this one out of the player's hands.
        user.m_UserOption.m_bAutoWarfare = false;
        player.Send(reply);
        player.Send(new ZVMPacket_WARFARE_GAME_AUTO_ACK { isAutoRepair = user.m_UserOption.m_bAutoWarfareRepair });
        return null;
    }

    WarfareGameData Begin(
        Player player,
        ZVMWarfareTemplet rules,
        ZVMPacket_WARFARE_GAME_START_REQ request,
        WarfareSupporterListData? supporter
    )
    {
        var (run, end) = (WarfareSetup.Make(player.User, rules, request, supporter), ServiceTime.UtcNow + longestRun);
        (run.expireTimeTick, run.rewardMultiply) = (end.Ticks, Math.Max(request.rewardMultiply, 1));
        Server.State<WarfareEnds>().By[player.Uid] = end;
        return player.Record.Lobby.warfareGameData = run;
    }

    ZVMPacket_WARFARE_GAME_MOVE_ACK Move(Player player, ZVMPacket_WARFARE_GAME_MOVE_REQ request)
    {
        RefusedException.Unless(Run(player).warfareGameState == NWGS_PLAYING, NEC_FAIL_WARFARE_GAME_IS_NOT_PLAYING_STATE);
        RefusedException.UnlessOk(ZVCWarfareManager.CheckMoveCond(player.User, Run(player), request.tileIndexFrom, request.tileIndexTo));
        return new() { warfareSyncData = Turns(player).Move(request.tileIndexFrom, request.tileIndexTo) };
    }

    ZVMPacket_WARFARE_GAME_TURN_FINISH_ACK FinishTurn(Player player, ZVMPacket_WARFARE_GAME_TURN_FINISH_REQ request)
    {
        var run = Run(player);
        RefusedException.Unless(run.warfareGameState == NWGS_PLAYING, NEC_FAIL_WARFARE_GAME_IS_NOT_PLAYING_STATE);
        RefusedException.Unless(run.isTurnA, NEC_FAIL_WARFARE_GAME_ALREADY_USER_TURN_FINISHED);
        RefusedException.Unless(
            !ZVCWarfareManager.IsAuto(player.User, run.warfareTempletID),
            NEC_FAIL_WARFARE_GAME_CANNOT_USER_CONTROL_TURN_FINISH_ON_AUTO
        );
        return new() { warfareSyncData = Turns(player).FinishTurn() };
    }

    ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK NextOrder(Player player, ZVMPacket_WARFARE_GAME_NEXT_ORDER_REQ request)
    {
        var run = Run(player);
        if (run.warfareGameState == NWGS_RESULT)
        {
            return Finish(player, run);
        }

        RefusedException.UnlessOk(ZVCWarfareManager.CheckGetNextOrderCond(player.User, run));
        return new() { warfareSyncData = Turns(player).NextOrder() };
    }

    /// <summary>The last answer of a map brings what it was worth.</summary>
    ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK Finish(Player player, WarfareGameData run)
    {
        var rules = Rules(run);
        var reply = new ZVMPacket_WARFARE_GAME_NEXT_ORDER_ACK();
        if (run.isWinTeamA)
        {
            reply.warfareClearData = StageClear.Apply(player, rules.StageTemplet!, run);
            reply.episodeCompleteData = StageClear.CountCompletion(player, rules.StageTemplet!);
        }
        else
        {
            player.Report(ZVM_MISSION_COND.WARFARE_DEFEATED, subject: run.warfareTempletID);
        }

        Lenders.Thank(player, run.supportUnitData);
        Stop(player);
        reply.warfareSyncData = WarfareRun.StateOf(run);
        return reply;
    }

    ZVMPacket_WARFARE_GAME_GIVE_UP_ACK GiveUp(Player player, ZVMPacket_WARFARE_GAME_GIVE_UP_REQ request)
    {
        RefusedException.Unless(Run(player).warfareGameState != NWGS_STOP, NEC_FAIL_WARFARE_GAME_ALREADY_STOPPED);
        Stop(player);
        return new();
    }

    void Stop(Player player)
    {
        Run(player).warfareGameState = NWGS_STOP;
        player.User.m_ArmyData.ResetDeckStateOf(ZVM_DECK_STATE.DECK_STATE_WARFARE);
        Server.State<WarfareEnds>().By.Remove(player.Uid);
    }

    static ZVMPacket_WARFARE_GAME_AUTO_ACK SwitchAuto(Player player, ZVMPacket_WARFARE_GAME_AUTO_REQ request)
    {
        var (user, run) = (player.User, Run(player));
        RefusedException.Unless(
            (user.m_UserOption.m_bAutoWarfare, user.m_UserOption.m_bAutoWarfareRepair) != (request.isAuto, request.isAutoRepair),
            NEC_FAIL_WARFARE_GAME_AUTO_IS_ALREADY_SET
        );
        RefusedException.Unless(
            !request.isAuto || run.warfareGameState == NWGS_STOP || user.CheckWarfareClear(run.warfareTempletID),
            NEC_FAIL_WARFARE_GAME_REQUIRED_WF_IS_NOT_CLEARED
        );
        (user.m_UserOption.m_bAutoWarfare, user.m_UserOption.m_bAutoWarfareRepair) = (request.isAuto, request.isAutoRepair);
        return new() { isAuto = request.isAuto, isAutoRepair = request.isAutoRepair };
    }
}
