using System.Diagnostics;

namespace Veltrane.Bench;

/// <summary>What a frame costs once everything is warm: the middle of many, so that a busy machine does not count.</summary>
readonly record struct FrameTimes(double Milliseconds, double Bytes)
{
    const int WarmUp = 300;
    const int Frames = 600;

    public static FrameTimes Measure(Action frame)
    {
        for (var i = 0; i < WarmUp; i++)
        {
            frame();
        }

        var times = new double[Frames];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(times);
        return new FrameTimes(times[Frames / 2], garbage / (double)Frames);
    }
}
