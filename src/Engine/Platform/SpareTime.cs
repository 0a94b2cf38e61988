using System.Diagnostics;

namespace Veltrane.Engine;

/// <summary>Clears young memory in frames with time to spare. Left alone, that falls due while a screen is built, where nothing can wait.</summary>
sealed class SpareTime
{
    /// <summary>Less than a screen takes, so that there is room for the next. Clearing takes some 5 ms.</summary>
    const int WorthClearing = 1_000_000;

    /// <summary>Half of what a frame may take.</summary>
    static readonly TimeSpan ShortFrame = TimeSpan.FromMilliseconds(8);

    int collections;
    long allocated;
    long start;

    public void BeginFrame() => start = Stopwatch.GetTimestamp();

    public void EndFrame()
    {
        var total = GC.GetTotalAllocatedBytes();
        if (GC.CollectionCount(0) != collections)
        {
            (collections, allocated) = (GC.CollectionCount(0), total);
        }
        else if (total - allocated > WorthClearing && Stopwatch.GetElapsedTime(start) < ShortFrame)
        {
            GC.Collect(1, GCCollectionMode.Forced, blocking: true);
        }
    }
}
