using System.Diagnostics;

namespace Veltrane;

/// <summary>How long the way from the start to a scene took.</summary>
sealed class Journey
{
    const int MeasuredFrames = 300;

    readonly double start = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
    readonly Stopwatch watch = Stopwatch.StartNew();
    double before;
    double logoSeconds;
    double titleSeconds;
    double touchSeconds;
    double homeSeconds;

    /// <summary>Where the program stands, in words.</summary>
    public static string Stand()
    {
        if (ZVCScenManager.GetScenManager() is { } manager)
        {
            return $"The game is in {manager.GetNowScenID()}, {manager.GetNowScenState()}{(ZVMPopUpBox.IsOpenedWaitBox() ? ", behind the wait box" : "")}.";
        }

        return ZVCPatcherManager.GetPatcherManager() is { } patcher
            ? $"The boot is at {patcher.m_currentPatcherState}."
            : "No scene is open.";
    }

    /// <summary>After every frame.</summary>
    public void Note()
    {
        var now = watch.Elapsed.TotalSeconds;
        if (ZVCPatcherManager.GetPatcherManager()?.m_currentPatcherState == ZVCPatcherManager.PATCHER_STATE.WaitStartUpProcess)
        {
            logoSeconds += now - before;
        }

        before = now;
        if (!ZVCScenManager.IsSceneRunning())
        {
            return;
        }

        switch (ZVCScenManager.GetScenManager()!.GetNowScenID())
        {
            case ZVM_SCEN_ID.NSI_LOGIN when titleSeconds == 0:
                titleSeconds = start + now - logoSeconds;
                break;
            case ZVM_SCEN_ID.NSI_HOME when homeSeconds == 0:
                homeSeconds = now - touchSeconds;
                break;
        }
    }

    public void NoteTouch()
    {
        if (touchSeconds == 0)
        {
            touchSeconds = watch.Elapsed.TotalSeconds;
        }
    }

    public void Print()
    {
        Print("start to title screen, without logos", titleSeconds, "s", 3);
        Print("touch to home", homeSeconds, "s", 2);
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
