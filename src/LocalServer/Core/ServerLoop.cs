using System.Diagnostics;

namespace Veltrane.LocalServer;

/// <summary>
/// The one thread that touches tables, players and battles. Other threads hand their work over, and it is done in that order.
/// </summary>
public sealed class ServerLoop
{
    const int FramesPerSecond = 60;

    /// <summary>After a long pause time is lost, not made up for.</summary>
    const float LongestFrame = 0.1f;

    readonly WorkQueue work = new();
    bool stopped;

    /// <summary>Raised with the seconds since the last one, for what moves by itself. While nobody listens, the loop sleeps.</summary>
    public event Action<float>? Frame;

    /// <summary>How much faster than the machine's clock frames run. With 0 they come from <see cref="Step"/> alone.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Does what is due by the clock, and tells how long nothing else will be.</summary>
    internal Func<TimeSpan> CatchUp { get; set; } = static () => Timeout.InfiniteTimeSpan;

    public void Post(Action action) => work.Add(action);

    /// <summary>Works until it is stopped.</summary>
    public void Run()
    {
        var lastFrame = Stopwatch.GetTimestamp();
        while (!stopped)
        {
            var untilDue = CatchUp();
            var passed = Stopwatch.GetElapsedTime(lastFrame).TotalSeconds;
            Do(work.Take(Sooner(TimeUntilFrame(passed), untilDue)));

            passed = Stopwatch.GetElapsedTime(lastFrame).TotalSeconds;
            if (stopped || passed < 1.0 / FramesPerSecond)
            {
                continue;
            }

            lastFrame = Stopwatch.GetTimestamp();
            RaiseFrame((float)Math.Min(passed, LongestFrame) * Speed);
        }
    }

    /// <summary>A frame by hand; the machine's clock raises no more from now on. False while nothing moves by itself.</summary>
    public bool Step(float seconds)
    {
        Speed = 0;
        RaiseFrame(seconds);
        return Frame is not null;
    }

    void RaiseFrame(float seconds)
    {
        if (seconds <= 0)
        {
            return;
        }

        foreach (var listener in Delegate.EnumerateInvocationList(Frame))
        {
            Do(() => listener(seconds));
        }
    }

    public void Stop() => Post(() => stopped = true);

    int TimeUntilFrame(double passed) =>
        Frame is null || Speed == 0 ? Timeout.Infinite : (int)Math.Ceiling(Math.Max(0, (1.0 / FramesPerSecond) - passed) * 1000);

    /// <summary>A moment too long rather than too short, or the loop would spin until it is due.</summary>
    static int Sooner(int untilFrame, TimeSpan untilDue)
    {
        var milliseconds = untilDue < TimeSpan.Zero ? Timeout.Infinite : (int)Math.Ceiling(untilDue.TotalMilliseconds);
        return untilFrame < 0 || (milliseconds >= 0 && milliseconds < untilFrame) ? milliseconds : untilFrame;
    }

    /// <summary>A fault ends what caused it, not the server.</summary>
    internal static void Do(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Error($"{exception}");
        }
    }
}
