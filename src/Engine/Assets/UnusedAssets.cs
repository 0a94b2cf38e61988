namespace Veltrane.Engine;

/// <summary>Pictures, layouts and sounds live for as long as somebody holds them, so letting go of the rest is the collector's work.</summary>
public static class UnusedAssets
{
    /// <summary>Frees all that nobody uses any more. Wait for it; the graphics' share is freed with the next drawing.</summary>
    public static IWait Unload()
    {
        // Finalisers may take their time, and the frame must not wait for them.
        var collecting = Task.Run(static () =>
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
        });
        return Wait.Until(() => collecting.IsCompleted);
    }
}
