using System.Diagnostics;

namespace Veltrane.Roads;

/// <summary>How long the way from the start to the home screen takes, and what that screen costs.</summary>
static class Timings
{
    const int MeasuredFrames = 300;

    /// <summary>To be called by a road that stands at the title screen.</summary>
    public static void Measure(Road road)
    {
        var start = road.TitleTime - Process.GetCurrentProcess().StartTime - Repository.PackingTime;
        Print("start to title screen, without logos", start.TotalSeconds, "s", 2.5);
        var watch = Stopwatch.StartNew();
        road.SignIn();
        road.WaitScene(ZVM_SCEN_ID.NSI_HOME);
        Print("touch to home", watch.Elapsed.TotalSeconds, "s", 2);
        Print("frame of the scene, main thread without graphics", FrameMilliseconds(), "ms", 4);
        Print("memory", Process.GetCurrentProcess().WorkingSet64 / 1024.0 / 1024.0, "MB", 400);
    }

    static void Print(string what, double value, string unit, double limit) =>
        Console.WriteLine($"{what}: {value:0.###} {unit}, wanted under {limit}{(value < limit ? "" : " (missed)")}");

    static double FrameMilliseconds()
    {
        var frames = Stopwatch.StartNew();
        for (var i = 0; i < MeasuredFrames; i++)
        {
            World.Step(1f / 60);
            World.EndFrame();
        }

        return frames.Elapsed.TotalMilliseconds / MeasuredFrames;
    }
}
