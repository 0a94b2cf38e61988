namespace Veltrane.LocalServer;

/// <summary>
/// Hosts the battles of all modes, from their loading to their end, and lets players back in who have lost their connection.
/// </summary>
public sealed partial class Battles : Feature
{
    /// <summary>A player who comes back later than this has given up the battle.</summary>
    static readonly TimeSpan longestAbsence = TimeSpan.FromMinutes(30);

    const ZVM_ERROR_CODE Unexpected = ZVM_ERROR_CODE.NEC_FAIL_UNKNOWN_REQUEST;

    readonly Dictionary<Player, Seat> seats = [];

    /// <summary>The battles that somebody follows.</summary>
    readonly List<HostedBattle> running = [];

    /// <summary>Null for a new one each time.</summary>
    int? seed;

    public Battles(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_GAME_LOAD_COMPLETE_REQ>(LoadComplete);
        Answer<ZVMPacket_GAME_GIVEUP_REQ>(GiveUp);
    }

    /// <summary>A player keeps the seat after the battle's end, until the next battle.</summary>
    public Seat? SeatOf(Player player) => seats.GetValueOrDefault(player);

    /// <summary>For requests that would give a running battle up, or take from it what it is fought for.</summary>
    public void RefuseWhileFighting(Player player) =>
        RefusedException.Unless(SeatOf(player) is not { Battle.IsDecided: false }, ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_INVALID_STATE);

    /// <summary>
    /// Within a change. Send the players its <see cref="HostedBattle.Game"/> afterwards, which then has the numbers of all bodies. A
    /// battle that one of them has not finished is given up.
    /// </summary>
    public HostedBattle Open(BattlePlan plan)
    {
        plan.Game.m_GameUID = ++Server.State<BattleCount>().LastUid;
        if (ZVMDungeonManager.GetDungeonTempletBase(plan.Game.m_DungeonID)?.BattleCondition is { } condition)
        {
            plan.Game.m_BattleConditionIDs.TryAdd(condition.Key, 1);
        }

        var battle = new HostedBattle(plan, seed ?? Random.Shared.Next());
        foreach (var seat in battle.Seats)
        {
            Leave(seat.Player);
            Server.Feature<FriendlyLobbies>().LeaveForBattle(seat.Player);
            BattleHabits.Apply(seat);
            seats[seat.Player] = seat;
            Server.Changes.WhenSaved(null, failed: () => Unseat(seat));
        }

        return battle;
    }

    /// <returns>False for somebody who watches no battle.</returns>
    public bool StopWatching(Player player)
    {
        if (SeatOf(player) is not { IsWatching: true, Battle.IsDecided: false })
        {
            return false;
        }

        Leave(player);
        return true;
    }

    /// <summary>
    /// Whoever lost the connection at the end of his battle may have missed how it ended. Sent before the reply to his join, which brings the
    /// record with all that it has changed.
    /// </summary>
    public void TellAgain(Player player)
    {
        if (SeatOf(player)?.Outcome is { } outcome)
        {
            player.Send(outcome);
        }
    }

    /// <summary>A notice without any mode's outcome: the client would store even an empty one.</summary>
    public static ZVMPacket_GAME_END_NOT EndNotice(bool hasWon, bool hasGivenUp) =>
        new()
        {
            win = hasWon,
            giveup = hasGivenUp,
            stagePlayData = null!,
            raidBossResultData = null,
            shadowGameResult = null,
            fierceResultData = null,
        };

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        if (SeatOf(player)?.Battle is not { IsDecided: false } battle)
        {
            return;
        }

        if (ServiceTime.UtcNow - battle.LastFollowed > longestAbsence)
        {
            Leave(player);
            return;
        }

        reply.gameData = battle.Game;
        // With a lobby beside it the client would take the battle for one of a private room.
        reply.pvpGameLobby = null!;
    }

    public override void OnLeft(Player player)
    {
        if (SeatOf(player) is { } seat)
        {
            seat.PlayByItself();
            seat.Battle.StartIfAllAreHere();
            Run(seat.Battle);
        }
    }

    /// <summary>Seeds the random numbers, so that battles and what they bring can be repeated.</summary>
    [Command]
    static void Seed(GameServer server, int number)
    {
        server.Feature<Battles>().seed = number;
        server.Requests.Seed = number;
        (PerThreadRandom.Instance, RandomGenerator.PerThreadRandom.Instance) = (new(number), new(number));
    }

    /// <summary>Ends somebody's battle at once, as won or lost.</summary>
    [Command]
    static void Decide(GameServer server, IPerson fighter, bool isWon)
    {
        var battles = server.Feature<Battles>();
        if (fighter is Player player && battles.SeatOf(player) is { Battle: { IsDecided: false } battle } seat)
        {
            battle.Decide(isWon == ZVMGame.IsATeamStaticFunc(seat.Team) ? ZVM_TEAM_TYPE.NTT_A1 : ZVM_TEAM_TYPE.NTT_B1);
            battles.Settle(battle);
        }
    }

    ISerializable? LoadComplete(Player player, ZVMPacket_GAME_LOAD_COMPLETE_REQ request)
    {
        var seat = SeatOf(player);
        RefusedException.Unless(seat is { Battle.IsDecided: false }, ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_INVALID_STATE);
        var battle = seat.Battle;
        seat.TakeOver();
        player.Send(
            new ZVMPacket_GAME_LOAD_COMPLETE_ACK
            {
                isIntrude = request.isIntrude,
                gameRuntimeData = battle.Runtime,
                rewardMultiply = battle.Plan.RewardMultiply,
            }
        );
        battle.Admit(seat);
        Run(battle);
        return null;
    }

    ISerializable? GiveUp(Player player, ZVMPacket_GAME_GIVEUP_REQ request)
    {
        RefusedException.Unless(SeatOf(player) is { Battle.IsDecided: false }, ZVM_ERROR_CODE.NEC_FAIL_GAME_NOT_IN_PLAY);
        player.Send(new ZVMPacket_GAME_GIVEUP_ACK());
        Leave(player);
        return null;
    }

    void Leave(Player player)
    {
        if (!seats.Remove(player, out var seat))
        {
            return;
        }

        seat.LoadedBy = null;
        if (!seat.IsWatching && !seat.Battle.IsDecided)
        {
            seat.Battle.GiveUp(seat);
            Settle(seat.Battle, also: seat);
        }
    }

    void Unseat(Seat seat)
    {
        seat.LoadedBy = null;
        if (SeatOf(seat.Player) == seat)
        {
            seats.Remove(seat.Player);
        }
    }

    /// <summary>Adds the battle to those that the loop steps. The loop runs frames only while there are any.</summary>
    void Run(HostedBattle battle)
    {
        if (!battle.IsFollowed || running.Contains(battle))
        {
            return;
        }

        running.Add(battle);
        if (running.Count == 1)
        {
            Server.Loop.Frame += Advance;
        }
    }

    void Advance(float seconds)
    {
        running.RemoveAll(static battle => !battle.IsFollowed || battle.Runtime.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_END);
        if (running.Count == 0)
        {
            Server.Loop.Frame -= Advance;
        }

        foreach (var battle in running.ToArray())
        {
            Advance(battle, seconds);
        }
    }

    void Advance(HostedBattle battle, float seconds)
    {
        var wasDecided = battle.IsDecided;
        try
        {
            battle.Advance(seconds);
        }
        catch (Exception exception)
        {
            Log.Error($"Battle {battle.Game.m_GameUID} is broken off. {exception}");
            BreakOff(battle, [.. Seated(battle)], Unexpected);
            return;
        }

        if (battle.IsDecided && !wasDecided)
        {
            Settle(battle);
        }
    }

    /// <summary>Runs once, at the moment of the decision: the rewards are saved before anybody hears of them, or there are none.</summary>
    /// <param name="also">Has left the battle, and is told all the same.</param>
    void Settle(HostedBattle battle, Seat? also = null)
    {
        using var own = new OwnRandom(seed is { } number ? new(number + (int)battle.Game.m_GameUID) : PerThreadRandom.Instance);
        battle.OnGameEnd();
        List<Seat> told = [.. Seated(battle).Concat(also is null ? [] : [also])];
        var (isPartOfAnother, reason) = (Server.Changes.IsOpen, Unexpected);
        try
        {
            Server.Changes.Make(() =>
            {
                Server.Changes.WhenSaved(() => battle.Runtime.m_bGameEnded = true, failed: () => BreakOff(battle, told, reason));
                told.ForEach(Tell);
                // What can still fail is the disk.
                reason = ZVM_ERROR_CODE.NEC_DB_FAIL_USER_DATA;
            });
        }
        catch (Exception exception) when (!isPartOfAnother)
        {
            Log.Error($"Battle {battle.Game.m_GameUID} cannot be settled. {exception}");
        }
    }

    static void Tell(Seat seat)
    {
        if (!seat.IsWatching && seat.Battle.Plan.OwnNotice is { } settle)
        {
            Tell(seat, settle(seat));
            if (!seat.HasGivenUp)
            {
                return;
            }
        }

        Tell(seat, Outcome(seat));
    }

    static void Tell(Seat seat, ISerializable outcome)
    {
        seat.Outcome = outcome;
        seat.Player.Send(outcome);
    }

    static ZVMPacket_GAME_END_NOT Outcome(Seat seat)
    {
        var notice = EndNotice(seat.HasWon, seat.HasGivenUp);
        (notice.gameRecord, notice.totalPlayTime) = (seat.Battle.m_GameRecord, seat.Battle.Runtime.GetGamePlayTime());
        if (!seat.IsWatching && seat.Battle.Plan.OwnNotice is null)
        {
            var (plan, game) = (seat.Battle.Plan, seat.Battle.Game);
            if (seat.HasWon && game.IsPVE())
            {
                var units = game.m_ZVMGameTeamDataA.m_listUnitData.Select(static unit => unit.m_UnitUID);
                notice.updatedUnits = Loyalty.Win(seat.Player, units, plan.RewardMultiply);
            }

            plan.Settle(seat, notice);
        }

        return notice;
    }

    /// <summary>Ends a battle without any outcome. The clients leave as if they had given up, and tell their players why.</summary>
    void BreakOff(HostedBattle battle, List<Seat> told, ZVM_ERROR_CODE reason)
    {
        battle.SetGameState(ZVM_GAME_STATE.NGS_END);
        foreach (var seat in told)
        {
            Unseat(seat);
            seat.Player.Send(EndNotice(hasWon: false, hasGivenUp: true));
            seat.Player.Send(new ZVMPacket_COMMON_FAIL_ACK { errorCode = reason });
        }
    }

    IEnumerable<Seat> Seated(HostedBattle battle) => battle.Seats.Where(seat => SeatOf(seat.Player) == seat);

    sealed class BattleCount
    {
        public long LastUid { get; set; }
    }
}
