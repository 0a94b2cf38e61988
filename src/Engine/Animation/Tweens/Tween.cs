namespace Veltrane.Engine;

/// <summary>
/// Something that changes over time. It runs by itself from the frame in which it was made, also while its target is inactive, and
/// ends without a word when the target is destroyed. Routines can wait for it.
/// </summary>
public abstract class Tween : IWait
{
    /// <summary>Sums of frame times miss round numbers by a little, which must not cost another frame.</summary>
    const float Tolerance = 0.0001f;

    readonly float seconds;
    readonly long madeIn = Time.Frame;
    float delay;
    int passes = 1;
    bool thereAndBack;
    float time;
    bool begun;
    Action? ended;

    private protected Tween(object? target, float seconds)
    {
        Target = target;
        this.seconds = float.IsNaN(seconds) ? 0 : Math.Max(0, seconds);
    }

    /// <summary>What <see cref="Tweens.Stop"/> and <see cref="Tweens.Complete"/> find the tween by.</summary>
    public object? Target { get; private set; }

    /// <summary>Until the end, a pause included.</summary>
    public bool IsRunning { get; private set; } = true;

    public bool IsPaused { get; private set; }

    /// <summary>The time of one pass, without the delay.</summary>
    public virtual float Duration => seconds;

    bool IWait.IsDone => !IsRunning;

    /// <summary>Delay and all passes; an endless tween counts as one pass.</summary>
    internal float TotalDuration => delay + (Duration * Math.Max(1, passes));

    internal bool IsEndless => passes < 0;

    /// <summary>Whether the list of running tweens holds it.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Part of a sequence.</summary>
    internal bool IsStep { get; set; }

    internal bool IsOrphaned => Target is EngineObject { IsDestroyed: true };

    private protected Ease EaseKind { get; private set; } = Ease.OutQuad;

    private protected float Overshoot { get; private set; } = Eases.Overshoot;

    public Tween Eased(Ease ease, float overshoot = Eases.Overshoot)
    {
        (EaseKind, Overshoot) = (ease, overshoot);
        return this;
    }

    /// <summary>Starts later. The value that it starts from is read then.</summary>
    public Tween After(float delaySeconds)
    {
        delay = Math.Max(0, delaySeconds);
        return this;
    }

    /// <summary>Plays several times, each time from the start; without a number for ever.</summary>
    public Tween Repeat(int times = -1)
    {
        (passes, thereAndBack) = (times < 0 ? -1 : Math.Max(1, times), false);
        return this;
    }

    /// <summary>The same, but every second pass goes back to the start.</summary>
    public Tween ThereAndBack(int times = -1)
    {
        Repeat(times);
        thereAndBack = true;
        return this;
    }

    /// <summary>Called at the end, not after <see cref="Stop"/>. It may start, stop and destroy what it likes.</summary>
    public Tween Then(Action callback)
    {
        ended += callback;
        return this;
    }

    /// <summary>Gives the tween another owner to be stopped by; sequences have none of their own.</summary>
    public Tween For(object owner)
    {
        Target = owner;
        return this;
    }

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    /// <summary>Ends the tween where it stands, without the callback.</summary>
    public void Stop() => IsRunning = false;

    /// <summary>Jumps to the end, callback included.</summary>
    public void Complete()
    {
        if (!IsRunning)
        {
            return;
        }

        if (!IsOrphaned)
        {
            var wanted = passes;
            passes = Math.Max(1, passes);
            MoveTo(TotalDuration);
            passes = wanted;
        }

        End();
    }

    /// <summary>Plays again from the values that it first started from.</summary>
    public void Restart()
    {
        if (begun)
        {
            Rewind();
        }

        (time, IsPaused) = (0, false);
        if (!IsRunning)
        {
            IsRunning = true;
            Tweens.Add(this);
        }
    }

    internal void Step(float delta)
    {
        // Before the pause: nobody would ever end it, and routines would wait for it forever.
        if (IsOrphaned)
        {
            Stop();
        }

        if (IsPaused || !IsRunning)
        {
            return;
        }

        // The frame in which it was made began before it, so that frame's time does not count.
        time += madeIn == Time.Frame ? 0 : delta;
        if (MoveTo(time))
        {
            End();
        }
    }

    /// <summary>Shows the state at a time since the start, delay included. True at the end.</summary>
    internal bool MoveTo(float at)
    {
        var played = at - delay;
        if (played < 0)
        {
            return false;
        }

        if (!begun)
        {
            begun = true;
            Begin();
        }

        var duration = Duration;
        if (duration <= 0 || (passes > 0 && played >= (duration * passes) - Tolerance))
        {
            var last = Math.Max(1, passes) - 1;
            Show(last, GoesBack(last) ? 0 : 1);
            return true;
        }

        var pass = (int)(played / duration);
        var part = (played / duration) - pass;
        Show(pass, GoesBack(pass) ? 1 - part : part);
        return false;
    }

    /// <summary>Back to the state at the start, if it ever left that.</summary>
    internal void Rewind()
    {
        if (begun && !IsOrphaned)
        {
            Show(0, 0);
        }
    }

    private protected bool GoesBack(int pass) => thereAndBack && pass % 2 == 1;

    internal void TellEnded() => ended?.Invoke();

    /// <summary>Reads the values that it starts from.</summary>
    private protected abstract void Begin();

    /// <summary>Shows a part, 0 to 1, of a pass.</summary>
    private protected abstract void Show(int pass, float part);

    void End()
    {
        IsRunning = false;
        TellEnded();
    }
}
