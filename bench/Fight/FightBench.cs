using System.Diagnostics;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>The whole client in a battle. The crowded one is a practice battle, so its frames hold the work of the client's own host too.</summary>
public static class FightBench
{
    const int Crowd = 40;
    const int MeasuredFrames = 3000;
    const int DrawnFrames = 200;
    const string Dungeon = "ZVM_DUNGEON_NIGHT_SHIFT";

    static readonly string[] Ours = ["MAREN", "BRAM", "DARIO", "PIKE", "WREN", "GRETA"];
    static readonly string[] Theirs = ["HUSK", "CROW", "SPITTER"];

    public static bool Run(string[] arguments)
    {
        Figures figures = new();
        var hasDisplay = !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));
        var exitCode = Road.Play(
            new RoadOptions { Player = "veteran", HasWindow = hasDisplay },
            road =>
            {
                MeasureLoadsAndMemory(road, figures);
                MeasureCrowd(road, figures);
            }
        );
        return exitCode == 0 && figures.AllMet;
    }

    static void MeasureLoadsAndMemory(Road road, Figures figures)
    {
        var (slowestLoad, afterThree) = (0.0, 0L);
        for (var battle = 1; battle <= 30; battle++)
        {
            road.Settle();
            var watch = Stopwatch.StartNew();
            road.AskForDungeon(Dungeon);
            road.Until(() => road.Game.GetNowScenID() == ZVM_SCEN_ID.NSI_GAME && ZVCScenManager.IsSceneRunning(), "the battle");
            slowestLoad = Math.Max(slowestLoad, watch.Elapsed.TotalSeconds);
            road.WaitPlay();
            road.FightAutomatically();
            road.Frames(10);
            ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ();
            road.WaitScene(ZVM_SCEN_ID.NSI_HOME);
            afterThree = battle == 3 ? GC.GetTotalMemory(forceFullCollection: true) : afterThree;
        }

        figures.AtMost("work from the load request to the first frame, slowest of 30, fades not waited for", slowestLoad, "s", 1);
        figures.AtMost("managed memory after 30 battles against after 3", 100.0 * GC.GetTotalMemory(forceFullCollection: true) / afterThree, "%", 110);
    }

    static void MeasureCrowd(Road road, Figures figures)
    {
        road.FrameTime = 1f / 60;
        road.StartPractice("ZVM_UNIT_MAREN");
        road.Click("Enemies fight");
        road.Click("Healing");
        var frames = Play(road, MeasuredFrames, draws: false);
        var times = frames.Select(static frame => frame.Time.TotalMilliseconds).Order().ToList();
        figures.AtMost("frame with 40 units, half under", times[times.Count / 2], "ms", 0.7);
        figures.AtMost("99 % under", times[times.Count * 99 / 100], "ms", 2);
        figures.AtMost("longest", times[^1], "ms", 16);
        figures.AtMost("allocated by a frame, mean", frames.Average(static frame => frame.Bytes), "bytes", 2048);
        if (road.Options.HasWindow)
        {
            figures.AtLeast("drawn at 1280 x 720", 1 / Play(road, DrawnFrames, draws: true).Average(static frame => frame.Time.TotalSeconds), "frames/s", 60);
        }
        else
        {
            Figures.Say("drawn at 1280 x 720", "not measured, there is no display (xvfb-run brings one)");
        }

        road.EndPractice();
        road.Settle();
    }

    /// <summary>The fallen are replaced between the measured frames.</summary>
    static List<FrameCost> Play(Road road, int count, bool draws)
    {
        List<FrameCost> frames = [];
        for (var brought = 0; frames.Count < count; frames.Add(road.LastFrame))
        {
            for (; road.Units().Count() < Crowd; brought++)
            {
                if (road.Units().Count(static unit => unit.IsATeam()) < Crowd / 2)
                {
                    road.BringOurs(Ours[brought % Ours.Length], 50);
                }
                else
                {
                    road.BringTheirs(Theirs[brought % Theirs.Length], 80);
                }
            }

            road.Frame(draws);
        }

        return frames;
    }
}
