using System.Diagnostics;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The battle on the screen, with the real client, its HUD and effects. A process plays one road, so each part has its own.</summary>
static class FightBench
{
    const int Units = 40;
    const int Level = 60;
    const int MeleeRounds = 6;

    /// <summary>Enough to pay for every battle.</summary>
    const int Entries = 5000;
    const string Ours = "BRAM MAREN ILSE LUCAN";
    const string Theirs = "HUSK CROW BRAM MAREN";

    static readonly (string Ours, string Theirs)[] Melees =
    [
        ("BRAM MAREN ILSE LUCAN DARIO GRETA WREN YUL", "GUTTER_WALL HUSK HUSK SPITTER CROW GUTTER_WALL COLLECTOR STOWAWAY"),
        ("BRASS_FOUR PIKE NOOR OTTO HOB TOBIN KITE SIGNE", "HUSK HUSK HUSK KEG_RUNNER STOWAWAY SPITTER SPITTER MOTH"),
        ("BRAM DARIO MAREN LUCAN PIKE CASS MIRA COLM", "PALLBEARER HUSK NEEDLE HYMNAL GUTTER_WALL HUSK STOWAWAY CROW"),
    ];

    static readonly Dictionary<string, (RoadOptions Options, Action<Road, Figures> Measure)> Parts = new()
    {
        ["frames"] = (new() { Player = RoadOptions.NoPlayer }, MeasureFrames),
        ["melee"] = (new() { Player = RoadOptions.NoPlayer }, MeasureMelee),
        ["drawing"] = (new() { Player = RoadOptions.NoPlayer, HasWindow = true }, MeasureDrawing),
        ["battles"] = (new() { Player = "veteran" }, MeasureBattles),
    };

    /// <summary>An argument chooses one part: frames, melee, drawing or battles.</summary>
    public static bool Run(string[] args)
    {
        if (args is not [var name, ..])
        {
            return Parts.Keys.Count(RunApart) == Parts.Count;
        }

        if (!Parts.TryGetValue(name, out var part))
        {
            throw new WrongArgument($"{name} is none of its parts: {string.Join(", ", Parts.Keys)}.");
        }

        var figures = new Figures();
        return Road.Play(part.Options, road => part.Measure(road, figures)) == 0 && figures.AllMet;
    }

    static bool RunApart(string name)
    {
        string[] screen = Parts[name].Options.HasWindow ? ["xvfb-run", "-a", "-s", "-screen 0 1280x720x24"] : [];
        string[] line = [.. screen, "dotnet", typeof(FightBench).Assembly.Location, "fight", name];
        using var process = Process.Start(line[0], line[1..]);
        process.WaitForExit();
        return process.ExitCode == 0;
    }

    /// <summary>The host runs on this device, so its share is in these figures.</summary>
    static void MeasureFrames(Road road, Figures figures)
    {
        var (times, bytes) = Fight(road, warmUp: 1200, frames: 1800, draws: false);
        figures.AtMost("half of the frames", times[times.Length / 2], "ms", 0.7);
        figures.AtMost("99 % of the frames", times[times.Length * 99 / 100], "ms", 2);
        figures.AtMost("the longest frame", times[^1], "ms", 16);
        figures.AtMost("allocated by a frame", bytes / 1024, "KB", 2);
    }

    /// <summary>
    /// Eight against eight, again and again, each time for ten seconds. The luck is the same in every run: a few melees differ by more
    /// than a change of the formation does.
    /// </summary>
    static void MeasureMelee(Road road, Figures figures)
    {
        road.StartDeveloperBattle("ZVM_DUNGEON_TEST");
        road.FrameTime = 1f / 60;
        PerThreadRandom.Instance = new(1);
        var picture = new MeleePicture();
        foreach (var (ours, theirs) in Enumerable.Repeat(Melees, MeleeRounds).SelectMany(static melees => melees))
        {
            road.BringOurs(ours, Level);
            road.BringTheirs(theirs, Level);
            picture.Watch(road);
            foreach (var unit in ZVCLocalServerManager.GetGameServerLocal().m_listZVMUnit.Where(MeleePicture.IsFighter).ToList())
            {
                unit.SetDying(bForce: true);
            }

            road.Until(() => !road.Units().Any(MeleePicture.IsFighter), "the field to be empty");
        }

        Figures.Say("fighters in a melee", $"{picture.Fighters:0.0}");
        figures.AtMost("of a figure covered by others", picture.Covered, "%", 11);
        figures.AtMost("faces more than half covered", picture.HiddenFaces, "%", 4);
        figures.AtMost("bars that touch another", picture.TouchingBars, "%", 4);
        figures.AtMost("fighters who stand within an enemy", picture.Mixed, "%", 0.5);
        figures.AtMost("fighters who step aside at any time", picture.Stepping, "%", 30);
    }

    static void MeasureDrawing(Road road, Figures figures) =>
        figures.AtLeast("drawn by software", 1000 / Fight(road, warmUp: 120, frames: 600, draws: true).Times.Average(), "frames/s", 60);

    static void MeasureBattles(Road road, Figures figures)
    {
        var (loads, early, earlyProcess) = (new List<double>(), 0L, 0L);
        road.Server.Tell($"give RT_MISC 2 {Entries}");
        road.ChecksRecord = false;
        for (var battle = 1; battle <= 30; battle++)
        {
            road.Settle();
            ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(0, Dungeon.StageTemplet?.Key ?? 0, 0, Dungeon.Key, 0, bLocal: false, 1, 0);
            var (load, frames) = (Stopwatch.StartNew(), 0);
            road.Until(() => ++frames > 0 && ZVC_SCEN_GAME.Current?.Get_ZVC_SCEN_STATE() == ZVC_SCEN_STATE.NSS_START, "the battle");

            // A road hurries through fades; a player sees each of their frames.
            loads.Add(Math.Max(load.Elapsed.TotalSeconds, frames / 60.0));
            road.WaitPlay();
            road.FightAutomatically();
            road.Frames(12);
            ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ();
            road.Until(() => ZVC_SCEN_GAME.Current is null, "the way out of the battle");
            road.Settle();
            road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
            road.Settle();
            if (battle == 3)
            {
                (early, earlyProcess) = (GC.GetTotalMemory(forceFullCollection: true), Environment.WorkingSet);
            }
        }

        figures.AtMost("from the load request to the first frame, first battle", loads[0], "s", 1);
        figures.AtMost("from the load request to the first frame, slowest later one", loads.Skip(1).Max(), "s", 1);
        figures.AtMost("managed memory after 30 battles against 3", 100.0 * (GC.GetTotalMemory(true) - early) / early, "% more", 10);
        figures.AtMost(
            "the process's memory after 30 battles against 3",
            100.0 * (Environment.WorkingSet - earlyProcess) / earlyProcess,
            "% more",
            10
        );
    }

    static ZVMDungeonTempletBase Dungeon => ZVMDungeonManager.GetDungeonTempletBase("ZVM_DUNGEON_FISH_MARKET")!;

    /// <returns>Milliseconds of each frame, sorted, and the bytes of the average one. Without drawing, new units do not count.</returns>
    static (double[] Times, double Bytes) Fight(Road road, int warmUp, int frames, bool draws)
    {
        road.StartDeveloperBattle("ZVM_DUNGEON_TEST");
        road.FrameTime = 1f / 60;
        var (times, bytes, units, clock) = (new double[frames], 0L, 0, new Stopwatch());
        for (var frame = -warmUp; frame < frames; frame++)
        {
            if (frame % 60 == 0)
            {
                Reinforce(road);
            }

            // Drawing goes on behind a frame's end, so there all of the time counts, also the road's own.
            road.Frame(draws);
            var sinceLast = clock.Elapsed;
            clock.Restart();
            if (frame >= 0)
            {
                times[frame] = (draws ? sinceLast : road.LastFrame.Time).TotalMilliseconds;
                bytes += road.LastFrame.Bytes;
                units += road.Battle().m_dicZVMUnit.Count;
            }
        }

        if (road.BattleState() != ZVM_GAME_STATE.NGS_PLAY)
        {
            throw new RoadFailure("the battle ended while it was measured");
        }

        Figures.Say("units on the field", $"{units / frames}");
        Array.Sort(times);
        return (times, bytes / (double)frames);
    }

    static void Reinforce(Road road)
    {
        for (var round = 0; round < Units / 8 && road.Units().Count() < Units; round++)
        {
            road.BringOurs(Ours, Level);
            road.BringTheirs(Theirs, Level);
        }
    }
}
