/*
 * Leads one player at a server in this process, by three ways: requests over a client connection,
 * commands through the server's control, and work posted to its loop. The constructor sets the
 * seed, joins, and only then looks up the player, whose live data User and Team read directly. A
 * battle is entered by request, stepped to its end on the loop's thread, and its result taken from
 * the notice sent to the client. Refused commands and entries throw, so a run does not go on from
 * a wrong state.
 */
using System.Reflection;
using ClientPacket.Game;
using Veltrane.LocalServer;

namespace Veltrane.Bench;

/// <summary>
/// A company of its own at a server in this process. It is led by the requests that the game's client sends, without its screens: so a whole
/// story takes seconds.
/// </summary>
sealed partial class HostedCompany : ICompany, IDisposable
{
    const float Frame = 1f / 30;

    readonly GameServer server;
    readonly BenchClient client;
    readonly Player player;
    readonly string name;
    readonly int seed;
    /// <summary>
    /// Raised by each Shuffle, the constructor's included: with seed 3 the sign-in has 30001 and
    /// the first battle 30002.
    /// </summary>
    int battles;
    /// <summary>
    /// The error code of the latest reply, also when it is OK, or null if the reply has none. It
    /// serves the messages of exceptions.
    /// </summary>
    object? lastRefusal;

    /// <param name="name">Nobody may have it yet.</param>
    /// <param name="seed">Decides all that is left to chance.</param>
    public HostedCompany(GameServer server, string name, int seed)
    {
        (this.server, this.name, this.seed) = (server, name, seed);
        Tell($"opening false");
        Shuffle();
        client = new(server.Port);
        client.Join(name);
        player = server.Players.Find(name)!;
    }

    public ZVMUserData User => player.User;

    /// <summary>The squad that fights the story, as a battle takes it.</summary>
    public ZVMGameTeamData Team
    {
        get
        {
            // Built anew on each read, so it shows the squad as it is now.
            var team = new ZVMGameTeamData { m_eZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_A1 };
            Teams.FromDeck(team, User, new(ZVM_DECK_TYPE.NDT_DAILY, 0), ZVM_GAME_TYPE.NGT_DUNGEON);
            return team;
        }
    }

    public bool Ask(ISerializable request)
    {
        var reply = client.Answer(request);
        // The code is looked up by name because replies are of many types. A reply without such a
        // field counts as granted.
        lastRefusal = reply.GetType().GetField("errorCode", BindingFlags.Public | BindingFlags.Instance)?.GetValue(reply);
        return lastRefusal is null or ZVM_ERROR_CODE.NEC_OK;
    }

    public void TakeMail()
    {
        if (player.Record.Posts.Count > 0)
        {
            Ask(new ZVMPacket_POST_RECEIVE_REQ());
        }
    }

    /// <summary>
    /// Sends 86400, the seconds of a day.
    /// </summary>
    public void PassDay() => Tell($"clock {TimeSpan.FromDays(1).TotalSeconds}");

    public bool Fight(ZVMStageTemplet stage, bool byHand) => Fight(stage, stage.DungeonTempletBase!.m_DungeonID, byHand);

    public void Watch(ZVMStageTemplet scene)
    {
        var dungeon = scene.DungeonTempletBase!.m_DungeonID;
        Ask(new ZVMPacket_CUTSCENE_DUNGEON_START_REQ { dungeonID = dungeon });
        Ask(new ZVMPacket_CUTSCENE_DUNGEON_CLEAR_REQ { dungeonID = dungeon });
    }

    public void Pass(ZVMStageTemplet stage) => Command($"clear {stage.Key}");

    public void Dispose() => client.CloseConnection();

    /// <summary>What only whoever has started the server may do.</summary>
    void Command(FormattableString command) => Tell($"{name}: {FormattableString.Invariant(command)}");

    void Tell(FormattableString command)
    {
        // The invariant culture keeps numbers in one form on every machine, and the wait makes
        // commands take effect in the order they are given.
        var answer = server.Control.Tell(FormattableString.Invariant(command)).Result;
        if (!answer.StartsWith(ServerControl.Done, StringComparison.Ordinal))
        {
            throw new InvalidOperationException($"the server on \"{command}\": {answer}");
        }
    }

    bool Fight(ZVMStageTemplet stage, int dungeon, bool byHand)
    {
        // Before the entry, so that the battle is under the new seed from its loading on.
        Shuffle();
        var entry = new ZVMPacket_GAME_LOAD_REQ
        {
            stageID = stage.Key,
            dungeonID = dungeon,
            rewardMultiply = 1,
            eventDeckData = new(),
        };
        if (!Ask(entry))
        {
            throw new InvalidOperationException($"{stage.m_StageBattleStrID} may not be entered: {lastRefusal}");
        }

        Ask(new ZVMPacket_GAME_LOAD_COMPLETE_REQ());
        // The battle is touched on the loop's thread, as one piece of work that steps the loop
        // itself; it therefore runs as fast as it can be computed.
        Do(() => PlayToEnd(server.Feature<Battles>().SeatOf(player)!.Battle, byHand));
        return client.Hear<ZVMPacket_GAME_END_NOT>().win;
    }

    void PlayToEnd(HostedBattle battle, bool byHand)
    {
        var own = battle.Runtime.m_ZVMGameRuntimeTeamDataA;
        own.m_ZVM_GAME_AUTO_SKILL_TYPE = ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO;
        battle.Runtime.m_ZVM_GAME_SPEED_TYPE = ZVM_GAME_SPEED_TYPE.NGST_1;
        var thinker = byHand ? new Thinker(battle, new HostedCards(battle)) : null;
        while (!battle.IsDecided)
        {
            // Set again before each step, so that a change made during the battle does not last:
            // by hand, units come through the thinker alone.
            own.m_bAutoRespawn = !byHand;
            // Moves the server on by a thirtieth of a second, and the thinker is told the same
            // time. It watches only during play, not while the battle starts or finishes.
            server.Loop.Step(Frame);
            if (battle.Runtime.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_PLAY)
            {
                thinker?.Watch(Frame);
            }
        }
    }

    /// <summary>Other luck for each battle, and the same in each run.</summary>
    void Shuffle() => Tell($"seed {(seed * 10_000) + ++battles}");

    /// <summary>On the server's own thread.</summary>
    void Do(Action work)
    {
        var done = new TaskCompletionSource();
        server.Loop.Post(() =>
        {
            try
            {
                work();
                done.SetResult();
            }
            catch (Exception fault)
            {
                // Passes the fault to the waiting caller, who would otherwise wait for ever; Wait
                // throws it inside an AggregateException.
                done.SetException(fault);
            }
        });
        done.Task.Wait();
    }
}
