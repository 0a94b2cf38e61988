using System.Diagnostics;

namespace Veltrane.Engine;

/// <summary>
/// When a screen has been built, clears the young memory in the next frame with time to spare. Left alone, that falls due while
/// another screen is built, where nothing can wait.
/// </summary>
sealed class SpareTime
{
    /// <summary>Only building takes so much in one frame. A frame at rest takes next to nothing.</summary>
    const int BytesOfBuilding = 500_000;

    /// <summary>Half of what a frame may take; clearing takes some 5 ms.</summary>
    static readonly TimeSpan ShortFrame = TimeSpan.FromMilliseconds(8);

    long start;
    long allocated;
    bool hasBuilt;

    public void BeginFrame() => start = Stopwatch.GetTimestamp();

    public void EndFrame()
    {
        var before = allocated;
        allocated = GC.GetTotalAllocatedBytes();
        hasBuilt |= allocated - before > BytesOfBuilding;
        if (hasBuilt && Stopwatch.GetElapsedTime(start) < ShortFrame)
        {
            GC.Collect(1, GCCollectionMode.Forced, blocking: true);
            hasBuilt = false;
        }
    }
}
