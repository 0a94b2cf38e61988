/*
 * Takes a player through a dive, from the paid start through moves, artifacts and abandoned squads
 * to its end. The constructor binds each request to its handler, and a handler that needs the run
 * gets it from Run, which wraps User.m_DiveGameData or refuses. Begin notes the deadline in the
 * server's DiveEnds, OnDue clears the runs that have passed it, and End strikes it out. A run ends
 * by its deadline, by GiveUp, or through EndIfOver when the boss has fallen or no squad is left.
 * Start checks everything before it takes payment.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The dives. A run lies in the player's record, so that it outlasts the connection and the server, and ends by itself after a day. Its entry
/// is paid at the start, and is not given back.
/// </summary>
sealed partial class Dives : Feature, IBattleLoader
{
    static readonly TimeSpan longestRun = TimeSpan.FromDays(1);

    public Dives(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_DIVE_START_REQ>(Start);
        Change<ZVMPacket_DIVE_MOVE_FORWARD_REQ>(Move);
        Change<ZVMPacket_DIVE_SELECT_ARTIFACT_REQ>(TakeArtifact);
        Change<ZVMPacket_DIVE_SUICIDE_REQ>(Abandon);
        Change<ZVMPacket_DIVE_GIVE_UP_REQ>(GiveUp);
        Change<ZVMPacket_DIVE_AUTO_REQ>(SwitchAuto);
        Change<ZVMPacket_DIVE_RESET_REQ>(BeginAnew);
        Answer<ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_REQ>(
            static (_, _) => new ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_ACK { nextResetTicketChargeDate = NextTicket }
        );
    }

    public override DateTime NextDue => Server.State<DiveEnds>().First;

    /// <summary>UTC.</summary>
    static DateTime NextTicket => ServiceTime.ToUtcTime(WeeklyReset.CalcNextReset(ServiceTime.Now, DayOfWeek.Monday));

    /// <summary>
    /// The pattern passes over a player who is not found or has no run. It also reads the stage
    /// before the run is cleared, so that the notice can still name it.
    /// </summary>
    public override void OnDue(DateTime due)
    {
        foreach (var uid in Server.State<DiveEnds>().TakeDue(due))
        {
            if (Server.Players.Find(uid) is { User.m_DiveGameData.Floor.stageID: var stage } player)
            {
                player.User.ClearDiveGameData();
                player.Send(new ZVMPacket_DIVE_EXPIRE_NOT { stageID = stage });
            }
        }
    }

    /// <summary>A battle that the server has lost would leave a run that can neither go on nor be given up.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        // Only a reply without a battle to return to resets the squads. BattleReady is the state
        // that Abandon asks for, and -1 says that no deck is reserved for a fight.
        if (reply.gameData is null && player.User.m_DiveGameData?.Player is { } squads && squads.IsInBattle())
        {
            (squads.PlayerBase.State, squads.PlayerBase.ReservedDeckIndex) = (ZVMDivePlayerState.BattleReady, -1);
        }
    }

    /// <summary>Each Monday brings a ticket for a new descent.</summary>
    public override void OnNewDay(Player player, DateTime lastDay)
    {
        // A player without a noted week is seen for the first time: the week is only written down
        // and no ticket given. The weeks are compared, not counted, so someone who returns after
        // three Mondays gets one ticket, not three.
        var (tickets, week) = (player.State<DiveTickets>(), WeeklyReset.CalcLastReset(ServiceTime.Now, DayOfWeek.Monday));
        if (tickets.Week != default && tickets.Week < week)
        {
            player.Send(
                new ZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT
                {
                    rewardData = player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE),
                    nextResetTicketChargeDate = NextTicket,
                }
            );
        }

        tickets.Week = week;
    }

    /// <summary>
    /// Refuses unless the run has a floor with a known templet and a player part, so a handler that
    /// has called this may use both without asking again.
    /// </summary>
    static DiveRun Run(Player player) =>
        player.User.m_DiveGameData is { Floor.Templet: not null, Player: not null } dive
            ? new(dive)
            : throw new RefusedException(NEC_FAIL_DIVE_HAS_NOT_STARTED_YET);

    ZVMPacket_DIVE_START_ACK Start(Player player, ZVMPacket_DIVE_START_REQ request)
    {
        var (user, decks) = (player.User, request.deckIndexeList);
        RefusedException.UnlessOk(
            ZVMDiveGameManager.CanStart(request.cityID, request.stageID, decks, user, ServiceTime.UtcNow, request.isDiveStorm)
        );
        var (stage, city) = (ZVMDiveTemplet.Find(request.stageID)!, user.m_WorldmapData.GetCityData(request.cityID));
        RefusedException.Unless(stage.EnableByTag && player.HasOpened(ContentsType.DIVE), NEC_FAIL_DIVE_LOCKED_STAGE);
        // An event dive has to belong to a city of the player; for other dives the city may be
        // missing.
        RefusedException.Unless(!stage.IsEventDive || city is not null, NEC_FAIL_WORLDMAP_INVALID_CITY_ID);
        RefusedException.Unless(!request.isDiveStorm || user.CheckDiveHistory(stage.StageID), NEC_FAIL_DIVE_NOT_CLEARED);
        // The model's rules check the number of squads and each one alone, but not whether one is named twice.
        RefusedException.Unless(
            decks.Distinct().Count() == decks.Count && decks.TrueForAll(static deck => deck is >= 0 and <= byte.MaxValue),
            NEC_FAIL_DIVE_INVALID_DECK_INDEX
        );
        // Payment comes after the last check, so a refused start costs nothing.
        var left = player.Pay(stage.StageReqItemId, ZVMDiveGameManager.GetCost(stage, city, request.isDiveStorm));
        Begin(player, stage, decks, request.isDiveStorm);
        // Has to follow Begin, which gives the run its number. Without a city the assignment is
        // skipped.
        city?.worldMapEventGroup.eventUid = user.m_DiveGameData!.DiveUid;
        return new()
        {
            cityID = request.cityID,
            diveGameData = user.m_DiveGameData,
            costItemDataList = [left],
        };
    }

    /// <summary>
    /// Expects a stage and decks that Start has checked, and a price already paid.
    /// </summary>
    void Begin(Player player, ZVMDiveTemplet stage, IEnumerable<int> decks, bool isJump)
    {
        var (user, ends) = (player.User, Server.State<DiveEnds>());
        var dive = DiveRun.Begin(stage, decks.Select(deck => MakeSquad(user, deck)), isJump);
        // The counter is raised before it is read, so each new run gets a number one above the
        // last.
        dive.DiveUid = ++ends.LastUid;
        // The same moment is kept twice: here for the server to act on, and in the floor as ticks
        // for the player to see. A run begun on Tuesday at 10:00 UTC ends on Wednesday at 10:00
        // UTC. Change both together.
        ends.By[player.Uid] = ServiceTime.UtcNow + longestRun;
        dive.Floor!.ExpireDate = ends.By[player.Uid].Ticks;
        user.m_DiveGameData = dive;
        ZVMDiveGameManager.UpdateAllDiveDeckState(ZVM_DECK_STATE.DECK_STATE_DIVE, user);
    }

    /// <summary>
    /// A squad goes in with its ship's full health, whatever happened in earlier runs.
    /// </summary>
    static ZVMDiveSquad MakeSquad(ZVMUserData user, int deck) => new(deck, ShipHealth.Full(user, new(ZVM_DECK_TYPE.NDT_NORMAL, deck)));

    static ZVMPacket_DIVE_MOVE_FORWARD_ACK Move(Player player, ZVMPacket_DIVE_MOVE_FORWARD_REQ request)
    {
        RefusedException.UnlessOk(ZVMDiveGameManager.CanMoveForward(request.slotIndex, player.User));
        var run = Run(player);
        var answer = run.Move(request.slotIndex);
        // What was met is known only after the step, so the finds are granted after Move and added
        // to its answer.
        answer.RewardData = DiveFinds.Grant(player, run.Met);
        return new() { diveSyncData = answer };
    }

    static ZVMPacket_DIVE_SELECT_ARTIFACT_ACK TakeArtifact(Player player, ZVMPacket_DIVE_SELECT_ARTIFACT_REQ request)
    {
        var run = Run(player);
        RefusedException.Unless(run.State == ZVMDivePlayerState.SelectArtifact, NEC_FAIL_DIVE_CANNOT_SELECT_ARTIFACT);
        // The artifact must be one of those on offer; 0 is let through to Take without being on
        // the list.
        RefusedException.Unless(
            request.artifactID == 0 || player.User.m_DiveGameData!.Player!.PlayerBase.ReservedArtifacts.Contains(request.artifactID),
            NEC_FAIL_DIVE_INVALID_ARTIFACT_ID
        );
        return new() { diveSyncData = run.Take(request.artifactID) };
    }

    ZVMPacket_DIVE_SUICIDE_ACK Abandon(Player player, ZVMPacket_DIVE_SUICIDE_REQ request)
    {
        var run = Run(player);
        RefusedException.Unless(run.State == ZVMDivePlayerState.BattleReady, NEC_FAIL_DIVE_IS_NOT_READY_FOR_BATTLE);
        // Only a squad without supplies can be abandoned: at 0 it passes, at 1 it is refused.
        RefusedException.Unless(SquadOf(player, request.selectDeckIndex).Supply < 1, NEC_FAIL_DIVE_INVALID_DECK_INDEX);
        var answer = run.Abandon(request.selectDeckIndex);
        // The squad may have been the last. The answer is held apart from the run, so it can still
        // be sent once the run is cleared.
        EndIfOver(player, run, answer);
        return new() { diveSyncData = answer };
    }

    /// <summary>A squad that is part of the run and has not been lost.</summary>
    static ZVMDiveSquad SquadOf(Player player, int deck)
    {
        // Needs a run, which the caller makes sure of with Run. An unknown deck and a lost squad
        // are refused with different codes.
        var squad = player.User.m_DiveGameData!.Player!.GetSquad(deck) ?? throw new RefusedException(NEC_FAIL_DIVE_CANNOT_FOUND_SQUAD);
        RefusedException.Unless(!squad.isDead(), NEC_FAIL_DIVE_CHANGE_SQUAD_HP_SQUAD_DEAD);
        return squad;
    }

    ZVMPacket_DIVE_GIVE_UP_ACK GiveUp(Player player, ZVMPacket_DIVE_GIVE_UP_REQ request)
    {
        RefusedException.UnlessOk(ZVMDiveGameManager.CanGiveUp(player.User));
        // Giving up goes straight to End and so skips the payment and the mission report of
        // EndIfOver.
        End(player);
        return new();
    }

    /// <summary>Ends the run once the boss has fallen or the last squad is lost.</summary>
    void EndIfOver(Player player, DiveRun run, ZVMDiveSyncData answer)
    {
        if (run.State is not (ZVMDivePlayerState.Clear or ZVMDivePlayerState.Annihilation))
        {
            return;
        }

        // Only a cleared dive pays and counts for missions; a run whose squads are all lost just
        // ends. Both steps need the run's data, so they come before End clears it.
        if (run.State == ZVMDivePlayerState.Clear)
        {
            DiveFinds.Pay(player, answer, run.IsJump);
            player.Report(ZVM_MISSION_COND.DIVE_CLEAR, subject: player.User.m_DiveGameData!.Floor!.stageID);
        }

        ZVMDiveGameManager.ProcessWorldmapContentsAfterDiveEnd(player.User);
        End(player);
    }

    /// <summary>A city that has found the dive can send squads into it anew, unless the boss has fallen.</summary>
    public void End(Player player)
    {
        // Gets only the user and looks for the run there, so it must come before the run is
        // cleared.
        ZVMDiveGameManager.FreeCityOfRun(player.User);
        player.User.ClearDiveGameData();
        Server.State<DiveEnds>().By.Remove(player.Uid);
    }

    static ZVMPacket_DIVE_AUTO_ACK SwitchAuto(Player player, ZVMPacket_DIVE_AUTO_REQ request)
    {
        // Kept among the player's options and not in the run, so it can be set without a run and
        // stays for the next one.
        player.User.m_UserOption.m_bAutoDive = request.isAuto;
        return new() { isAuto = request.isAuto };
    }

    static ZVMPacket_DIVE_RESET_ACK BeginAnew(Player player, ZVMPacket_DIVE_RESET_REQ request)
    {
        RefusedException.Unless(player.User.m_DiveGameData is null, NEC_FAIL_DIVE_ALREADY_STARTED);
        // The ordinary ticket is used up first: with one of it and five of the other, the ordinary
        // one goes.
        var ticket =
            player.User.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE) > 0
                ? ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE
                : ZVMMain.IMI_ITEM_MISC_DIVE_COORD_INITIALIZE_FORCE;
        var left = player.Pay(ticket, 1);
        player.User.m_DiveClearData.Clear();
        return new() { costItemData = left };
    }
}
