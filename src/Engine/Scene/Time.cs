using System.Diagnostics;

namespace Veltrane.Engine;

/// <summary>The clock of the frame loop, in seconds. Only <see cref="World.Step"/> moves it.</summary>
public static class Time
{
    static readonly Stopwatch Watch = Stopwatch.StartNew();

    /// <summary>Length of this frame, scaled.</summary>
    public static float Delta { get; private set; }

    public static float UnscaledDelta { get; private set; }

    /// <summary>Sum of the scaled frames since start.</summary>
    public static double Now { get; private set; }

    public static double UnscaledNow { get; private set; }

    public static float Scale { get; set; } = 1;

    /// <summary>Longer frames (a breakpoint, a sleeping laptop) count as this long.</summary>
    public static float MaxDelta { get; set; } = 1f / 3;

    /// <summary>Particles take longer frames in several steps, or they would fly in corners.</summary>
    public static float MaxParticleDelta { get; set; } = 1f / 20;

    public static long Frame { get; private set; }

    /// <summary>Real time, also while a frame lasts.</summary>
    public static double SinceStart => Watch.Elapsed.TotalSeconds;

    internal static void Advance(float seconds)
    {
        UnscaledDelta = Math.Clamp(seconds, 0, MaxDelta);
        Delta = UnscaledDelta * Scale;
        UnscaledNow += UnscaledDelta;
        Now += Delta;
        Frame++;
    }

    internal static void Reset()
    {
        (Delta, UnscaledDelta, Now, UnscaledNow, Scale, Frame) = (0, 0, 0, 0, 1, 0);
    }
}
