/*
 * Puts one server under several loads in turn and checks each time against a limit: changes and
 * refusals for a sample player, a burst of wrong sign-ins, twenty battles at once, and a guild
 * after ninety days away. The server's loop runs on its own thread, while this one acts as clients
 * over the port, gives commands through Control, and posts work to the loop. The command for the
 * sample player goes first, because the stall and absence measurements look him up by name.
 * BenchServer supplies the server and hands back whether all limits were kept.
 */
using System.Diagnostics;
using Veltrane.LocalServer;
using Veltrane.Packer;
using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>How long the server's one loop keeps a bystander's heartbeat, and so every battle, waiting while it does slow things.</summary>
static class ServerBench
{
    const int Battles = 20;

    /// <summary>Milliseconds.</summary>
    const int Frame = 16;

    public static bool Run(string[] args) => BenchServer.Measure(Measure);

    static void Measure(GameServer server, Figures figures)
    {
        // Run holds its thread until Stop, so it gets a dedicated one instead of occupying the
        // thread pool.
        var loop = Task.Factory.StartNew(server.Run, TaskCreationOptions.LongRunning);
        server.Control.Tell("sample hoarder").Wait();
        MeasureStalls(figures, server.Port);
        MeasureBattles(figures, server);
        MeasureAbsence(figures, server);
        server.Stop();
        // Ends the loop before BenchServer disposes of the server, and rethrows here whatever made
        // Run fail.
        loop.Wait();
    }

    static void MeasureStalls(Figures figures, int port)
    {
        using var bystander = new BenchClient(port);
        using var hoarder = new BenchClient(port);
        var unit = hoarder.Join("hoarder").m_ArmyData.m_dicMyUnit.Keys.First();
        var isLocked = false;
        // The flag flips with each send (true, false, true), so no request asks for the state that
        // the one before it has set.
        Measure("a change to the hoarder", () => Lock(unit, isLocked = !isLocked));
        Measure("a refusal to the hoarder", () => Lock(-1, isLock: true));

        var guessers = Enumerable.Range(0, 10).Select(_ => new BenchClient(port)).ToList();
        var guess = new ZVMPacket_LOGIN_REQ
        {
            protocolVersion = BenchClient.Protocol,
            accountID = "hoarder",
            password = "guess",
        };
        // Ten connections send fifty each without reading a reply, so the heartbeat that follows
        // joins the queue behind them. It is a single sample, not a median.
        guessers.ForEach(guesser => Enumerable.Range(0, 50).ToList().ForEach(_ => guesser.Send(guess)));
        figures.AtMost("heartbeat behind 500 wrong sign-ins", Heartbeat(), "ms", Frame);
        guessers.ForEach(static guesser => guesser.CloseConnection());

        void Lock(long uid, bool isLock) => hoarder.Send(new ZVMPacket_LOCK_UNIT_REQ { unitUID = uid, isLock = isLock });

        double Heartbeat() => Milliseconds(() => bystander.Ask<ZVMPacket_HEART_BIT_ACK>(new ZVMPacket_HEART_BIT_REQ()));

        // Takes 60 rounds and reports medians: the element at index 30 of the sorted times, so a
        // few outliers do not decide the figure.
        void Measure(string what, Action send)
        {
            var (stalls, replies) = (new List<double>(), new List<double>());
            for (var round = 0; round < 60; round++)
            {
                var longest = 0.0;
                var start = Stopwatch.GetTimestamp();
                send();
                // At least one heartbeat is timed in each round, even when the reply is there at
                // once. The reply is looked for between heartbeats, so its time includes the
                // heartbeat during which it came.
                do
                {
                    longest = Math.Max(longest, Heartbeat());
                } while (!hoarder.TryTake<ZVMPacket_LOCK_UNIT_ACK>());

                replies.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                stalls.Add(longest);
            }

            figures.AtMost($"heartbeat behind {what}", stalls.Order().ElementAt(stalls.Count / 2), "ms", Frame);
            Figures.Say("  until its reply", $"{replies.Order().ElementAt(replies.Count / 2):0.0} ms");
        }
    }

    static void MeasureBattles(Figures figures, GameServer server)
    {
        server.Control.Tell("speed 0").Wait();
        var clients = Enumerable.Range(0, Battles).Select(_ => new BenchClient(server.Port)).ToList();
        foreach (var (number, client) in clients.Index())
        {
            client.Join($"fighter{number}");
            client.Ask<ZVMPacket_GAME_LOAD_ACK>(new ZVMPacket_GAME_LOAD_REQ { dungeonID = 1101 });
            client.Ask<ZVMPacket_GAME_LOAD_COMPLETE_ACK>(new ZVMPacket_GAME_LOAD_COMPLETE_REQ());
            client.Ask<ZVMPacket_GAME_AUTO_RESPAWN_ACK>(new ZVMPacket_GAME_AUTO_RESPAWN_REQ { isAutoRespawn = true });
        }

        server.Control.Tell("step 10").Wait();
        // The first step, untimed, brings the battles under way. This one covers ten seconds,
        // hence the division: 400 ms for the step count as 40 ms a second.
        figures.AtMost($"a second of {Battles} battles at once", Milliseconds(() => server.Control.Tell("step 10").Wait()) / 10, "ms", 100);
        clients.ForEach(static client => client.CloseConnection());
    }

    /// <summary>The hoarder comes back to a full guild after three months, again and again; the first time nothing is compiled yet.</summary>
    static void MeasureAbsence(Figures figures, GameServer server)
    {
        var (guilds, coop) = (server.Feature<Guilds>(), server.Feature<GuildCoop>());
        var uid = guilds.UidOf(server.Players.Find("hoarder")!);
        var times = Enumerable.Range(0, 5).Select(_ => CatchUp()).ToList();
        figures.AtMost("a guild after three months, the first time", times[0], "ms", 50);
        // The median of all five, the first included: index 2 of the sorted times.
        figures.AtMost("  later", times.Order().ElementAt(times.Count / 2), "ms", 50);

        double CatchUp()
        {
            // Another 7,776,000 seconds before each run, outside the timing, so that there are
            // three new months to catch up on each time.
            server.Control.Tell($"clock {90 * 86_400}").Wait();
            var done = new TaskCompletionSource<double>();
            // The work runs on the loop's thread, and the clock starts inside it, so waiting in
            // the loop's queue is not counted.
            server.Loop.Post(() => done.SetResult(Milliseconds(() => server.Changes.Make(() => coop.CatchUp(guilds.Open(uid))))));
            return done.Task.Result;
        }
    }

    /// <summary>
    /// The action has to block until its work is done, which is why callers wait inside it.
    /// </summary>
    static double Milliseconds(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
