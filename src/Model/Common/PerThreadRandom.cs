namespace Veltrane.Model;

/// <summary>
/// The calling thread's generator for battles, characters and scenes, apart from the one that decides rewards.
/// </summary>
public static class PerThreadRandom
{
    [ThreadStatic]
    static Random? random_;

    /// <summary>Set it to draw a known sequence on this thread, as a repeated battle must.</summary>
    public static Random Instance
    {
        get => random_ ??= new Random();
        set => random_ = value;
    }
}
