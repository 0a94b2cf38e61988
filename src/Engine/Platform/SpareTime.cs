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

    /// <summary>Off where nobody sees the frames: memory is cleared when it has to be.</summary>
    public static bool IsUsed { get; set; } = true;

    int calmFrames;
    int collections;
    int fullCollections;
    long lastFullEnded;
    bool isClearingAll;
    long allocated;
    long allocatedBefore;
    long start;

    /// <summary>To be called in frames that nobody sees.</summary>
    public static void ClearYoungMemory() => Clear(1, atOnce: true);

    /// <param name="atOnce">Every thread stands still meanwhile. Otherwise it is done beside the game.</param>
    public static void ClearMemory(bool atOnce) => Clear(GC.MaxGeneration, atOnce);

    internal void BeginFrame() => start = Stopwatch.GetTimestamp();

    internal void EndFrame()
    {
        if (!IsUsed)
        {
            return;
        }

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

    static void Clear(int generation, bool atOnce)
    {
        if (IsUsed)
        {
            GC.Collect(generation, GCCollectionMode.Forced, atOnce);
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
