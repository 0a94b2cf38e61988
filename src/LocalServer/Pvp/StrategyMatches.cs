using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.LocalServer;

/// <summary>Matches against the defence squads of absent players, and against house opponents.</summary>
sealed class StrategyMatches : Feature
{
    public StrategyMatches(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_ASYNC_PVP_TARGET_LIST_REQ>(
            (player, _) => new ZVMPacket_ASYNC_PVP_TARGET_LIST_ACK { targetList = Targets.Draw(player) }
        );
        Change<ZVMPacket_UPDATE_DEFENCE_DECK_REQ>(SetDefence);
        Change<ZVMPacket_ASYNC_PVP_START_GAME_REQ>(Start);
    }

    StrategyTargets Targets => Server.Feature<StrategyTargets>();

    HouseOpponents House => Server.Feature<HouseOpponents>();

    Matches Matches => Server.Feature<Matches>();

    /// <summary>Sets the squad for the defence, with its own leader, from what the player has.</summary>
    static ZVMPacket_UPDATE_DEFENCE_DECK_ACK SetDefence(Player player, ZVMPacket_UPDATE_DEFENCE_DECK_REQ request)
    {
        var (army, index) = (player.User.m_ArmyData, StrategyTargets.DefenceSquad);
        var deck = army.GetDeckData(index) ?? throw new RefusedException(NEC_FAIL_DECK_DATA_INVALID);
        var wanted = request.deckData ?? throw new RefusedException(NEC_FAIL_DECK_DATA_INVALID);
        RefusedException.Unless(wanted.m_listDeckUnitUID.Count == deck.m_listDeckUnitUID.Count, NEC_FAIL_DECK_DATA_INVALID);
        (deck.m_ShipUID, deck.m_OperatorUID, deck.m_LeaderIndex) = (wanted.m_ShipUID, wanted.m_OperatorUID, wanted.m_LeaderIndex);
        deck.m_listDeckUnitUID = [.. wanted.m_listDeckUnitUID];
        RefusedException.Unless(deck.GetLeaderUnitUID() != 0, NEC_FAIL_DECK_DATA_INVALID);
        RefusedException.UnlessOk(ZVMMain.IsValidDeck(army, index, NGT_PVP_STRATEGY));
        return new() { deckData = deck.DeepCopy() };
    }

    /// <summary>The notice of the match leaves before the reply, which the client's preparation waits for.</summary>
    ZVMPacket_ASYNC_PVP_START_GAME_ACK Start(Player player, ZVMPacket_ASYNC_PVP_START_GAME_REQ request)
    {
        var (type, squad) = (request.gameType, new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_PVP, request.selectDeckIndex));
        Server.Feature<Battles>().RefuseWhileFighting(player);
        RefusedException.Unless(ZVMPVPManager.IsAsync(type), NEC_FAIL_INVALID_REQUEST);
        RefusedException.UnlessOk(Standings.CanPlay(player, type));
        var game = Matches.NewGame(type, Standings.Season(type)?.GetTier(Standings.Of(player, type).LeagueTierID));
        Teams.ForMatch(game.m_ZVMGameTeamDataA, player, squad, type, Server.People);
        if (type == NGT_PVP_STRATEGY_NPC)
        {
            House.Fill(game.m_ZVMGameTeamDataB, player, request.targetFriendCode);
        }
        else
        {
            Teams.ForMatch(game.m_ZVMGameTeamDataB, FindTarget(player, request), StrategyTargets.DefenceSquad, type, Server.People);
            Server.Feature<ArenaBans>().Apply(game);
            Stake.Pay(player, [(ZVMMain.IMI_ASYNC_PVP_TICKET, 1)]);
        }

        Server.Feature<Battles>().Open(new(game, [player], static (_, _) => { }) { OwnNotice = seat => Settle(seat, squad) });
        player.Send(new ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT { gameData = game });
        var offered = Targets.Current(player);
        return new()
        {
            gameData = game,
            refreshedTargetData = offered.Find(one => one.userFriendCode == request.targetFriendCode) ?? new(),
            targetList = offered,
        };
    }

    IPerson FindTarget(Player player, ZVMPacket_ASYNC_PVP_START_GAME_REQ request)
    {
        var target = Server.People.Find(request.targetFriendCode);
        var isOffered =
            request.gameType == NGT_PVP_STRATEGY_REVENGE
                ? Defence.CanRevenge(player, request.targetFriendCode)
                : StrategyTargets.IsOffered(player, request.targetFriendCode);
        return target is not null && isOffered && StrategyTargets.HasSquad(target)
            ? target
            : throw new RefusedException(NEC_FAIL_ASYNC_PVP_CANNOT_FOUND_TARGET);
    }

    ZVMPacket_ASYNC_PVP_GAME_END_NOT Settle(Seat seat, ZVMDeckIndex squad)
    {
        var (player, game) = (seat.Player, seat.Battle.Game);
        var (user, type, result) = (player.User, game.m_ZVM_GAME_TYPE, Matches.ResultOf(seat));
        var won = result == PVP_RESULT.WIN;
        Stake.Spend(player);
        var notice = new ZVMPacket_ASYNC_PVP_GAME_END_NOT { result = result, gameRecord = seat.Battle.m_GameRecord };
        if (type == NGT_PVP_STRATEGY_NPC)
        {
            House.Settle(player, game.m_ZVMGameTeamDataB, result, notice);
        }
        else
        {
            var opponent = Server.People.Find(game.m_ZVMGameTeamDataB.m_user_uid)!;
            var history = Matches.Record(player, squad, opponent, StrategyTargets.DefenceSquad, seat);
            if (opponent is Player defender)
            {
                Server.Feature<Defence>().BeFought(defender, seat, squad);
            }

            history.GainScore = Server.Feature<Standings>().Count(player, type, result, game.m_ZVMGameTeamDataB.m_Score);
            user.m_AsyncPvpHistory.Add(history);
            notice.history = history.DeepCopy();
            (notice.gainPointItem, notice.costItem) = ArenaPoints.Turn(
                player,
                ZVMMain.IMI_PVP_CHARGE_POINT,
                won ? ZVMPvpCommonConst.Instance.ASYNC_PVP_WIN_POINT : ZVMPvpCommonConst.Instance.ASYNC_PVP_LOSE_POINT
            );
            // The ticket was paid at the start, whose reply has no field for it.
            notice.costItem.Add(
                user.m_InventoryData.GetItemMisc(ZVMMain.IMI_ASYNC_PVP_TICKET)?.DeepCopy() ?? new(ZVMMain.IMI_ASYNC_PVP_TICKET, 0, 0)
            );
            if (type == NGT_PVP_STRATEGY_REVENGE)
            {
                Defence.TakeRevenge(player, opponent.Uid, result);
            }
        }

        player.Report(ZVM_MISSION_COND.PVP_PLAY_ASYNC);
        player.Report(won ? ZVM_MISSION_COND.PVP_CLEAR_ASYNC : ZVM_MISSION_COND.PVP_DEFEATED_ASYNC);
        notice.pvpState = user.m_AsyncData.DeepCopy();
        notice.targetList = Targets.Draw(player);
        notice.pointChargeTime = ServiceTime.FromUtcTime(user.LastPvpPointChargeTimeUTC);
        (notice.rankPvpOpen, notice.leaguePvpOpen) = (user.m_RankOpen, user.m_LeagueOpen);
        notice.npcMaxOpenedTier = user.m_NpcData.MaxOpenedTier;
        return notice;
    }
}
