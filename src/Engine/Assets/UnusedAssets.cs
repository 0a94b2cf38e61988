namespace Veltrane.Engine;

/// <summary>Pictures, layouts and sounds live for as long as somebody holds them, so letting go of the rest is the collector's work.</summary>
public static class UnusedAssets
{
    /// <summary>Frees all that nobody uses any more. Wait for it; the graphics' share is freed with the next drawing.</summary>
    /// <param name="atOnce">Every thread stands still meanwhile, for several frames. Otherwise it is done beside the game, a little later.</param>
    public static IWait Unload(bool atOnce = true)
    {
        // Finalisers may take their time, and the frame must not wait for them.
        var collecting = Task.Run(() =>
        {
            SpareTime.ClearMemory(atOnce);
            GC.WaitForPendingFinalizers();
        });
        return Wait.Until(() => collecting.IsCompleted);
    }
}
