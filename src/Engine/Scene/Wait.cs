/*
 * Supplies the conditions a routine can wait on: Begin readies one, then IsDone is polled until
 * true. Waits without state are shared instances, while timed and conditional ones are made per
 * call.
 */
namespace Veltrane.Engine;

/// <summary>What a routine can wait for: asked once a frame.</summary>
public interface IWait
{
    bool IsDone { get; }

    /// <summary>The routine starts to wait.</summary>
    void Begin() { }
}

public static class Wait
{
    /// <summary>
    /// Done whenever asked, just as EndOfFrame is, so only the instance tells the two apart.
    /// </summary>
    public static readonly IWait NextFrame = new Always();

    /// <summary>After this frame has been drawn.</summary>
    public static readonly IWait EndOfFrame = new Always();

    internal static readonly IWait Forever = new Never();

    /// <summary>Scaled time.</summary>
    public static IWait Seconds(float seconds) => new UntilTime(seconds, real: false);

    public static IWait RealSeconds(float seconds) => new UntilTime(seconds, real: true);

    public static IWait Until(Func<bool> condition) => new UntilTrue(condition);

    sealed class Always : IWait
    {
        public bool IsDone => true;
    }

    sealed class Never : IWait
    {
        public bool IsDone => false;
    }

    sealed class UntilTrue(Func<bool> condition) : IWait
    {
        public bool IsDone => condition();
    }

    sealed class UntilTime(float seconds, bool real) : IWait
    {
        double end;

        public bool IsDone => (real ? Time.UnscaledNow : Time.Now) >= end;

        /// <summary>
        /// Fixes the end on the chosen clock: 2.5 seconds begun at 10 end at 12.5. Beginning again
        /// moves it.
        /// </summary>
        public void Begin() => end = (real ? Time.UnscaledNow : Time.Now) + seconds;
    }
}
