using System.Diagnostics;

namespace Veltrane.Engine;

/// <summary>Clears young memory in frames with time to spare. Left alone, that falls due while a screen is built, where nothing can wait.</summary>
public sealed class SpareTime
{
    /// <summary>Less than a screen takes, so that there is room for the next. Clearing takes some 5 ms.</summary>
    const int WorthClearing = 1_000_000;

    /// <summary>Bytes that a calm frame allocates at most. A frame that takes more is building something.</summary>
    const int Little = 100_000;

    /// <summary>Lists fill and layouts settle in the frames after a screen has opened.</summary>
    const int CalmFrames = 5;

    /// <summary>Half of what a frame may take.</summary>
    static readonly TimeSpan ShortFrame = TimeSpan.FromMilliseconds(8);

    int calmFrames;
    int collections;
    int fullCollections;
    long lastFullEnded;
    bool isClearingAll;
    long allocated;
    long allocatedBefore;
    long start;

    /// <summary>To be called in frames that nobody sees.</summary>
    public static void ClearYoungMemory() => GC.Collect(1, GCCollectionMode.Forced, blocking: true);

    internal void BeginFrame() => start = Stopwatch.GetTimestamp();

    internal void EndFrame()
    {
        WatchFullCollections();
        var total = GC.GetTotalAllocatedBytes();
        calmFrames = total - allocatedBefore < Little && Stopwatch.GetElapsedTime(start) < ShortFrame ? calmFrames + 1 : 0;
        allocatedBefore = total;
        if (GC.CollectionCount(0) != collections)
        {
            (collections, allocated) = (GC.CollectionCount(0), total);
        }
        else if (calmFrames >= CalmFrames && !isClearingAll && total - allocated > WorthClearing)
        {
            ClearYoungMemory();
        }
    }

    /// <summary>All memory is cleared beside the game, but whoever clears the young meanwhile has to wait for the end.</summary>
    void WatchFullCollections()
    {
        isClearingAll |= GC.CollectionCount(2) != fullCollections;
        fullCollections = GC.CollectionCount(2);
        if (isClearingAll)
        {
            var ended = Math.Max(GC.GetGCMemoryInfo(GCKind.Background).Index, GC.GetGCMemoryInfo(GCKind.FullBlocking).Index);
            isClearingAll = ended == lastFullEnded;
            lastFullEnded = ended;
        }
    }
}
