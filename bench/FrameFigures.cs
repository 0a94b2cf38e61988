using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>What a screen costs that is merely there.</summary>
static class FrameFigures
{
    /// <param name="before">Each frame, with its number.</param>
    public static void Measure(Road road, Figures figures, int frames, Action<int>? before = null)
    {
        var (times, bytes) = (new double[frames], 0L);
        for (var frame = 0; frame < frames; frame++)
        {
            before?.Invoke(frame);
            road.Frame();
            times[frame] = road.LastFrame.Time.TotalMilliseconds;
            bytes += road.LastFrame.Bytes;
        }

        Array.Sort(times);
        figures.AtMost("half of the frames", times[frames / 2], "ms", 1);
        figures.AtMost("99 % of the frames", times[frames * 99 / 100], "ms", 3);
        figures.AtMost("allocated by a frame", bytes / 1024.0 / frames, "KB", 2);
    }
}
