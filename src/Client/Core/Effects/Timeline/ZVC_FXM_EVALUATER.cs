namespace Veltrane.Client;

/// <summary>
/// A module of a timeline: it changes one thing during its span of the player's time. Its curves and gradients run from 0 to 1 over
/// that span.
/// </summary>
public abstract class ZVC_FXM_EVALUATER : Component
{
    /// <summary>Curves never change, so all modules share their defaults.</summary>
    protected static readonly Curve One = InitCurve(1, 1);
    protected static readonly Curve Zero = InitCurve(0, 0);
    protected static readonly Curve Rising = InitCurveLinear(0, 1);

    /// <summary>Seconds since the module's own start.</summary>
    protected float playbackTime;
    protected float deltaTime;

    /// <summary>Set by <see cref="Init"/> when the targets can be used. Without it the module does nothing.</summary>
    protected bool init;

    /// <summary>Seconds on the player's timeline.</summary>
    public float StartTime;
    public float Duration = 1;

    /// <summary>Draws random values for each run.</summary>
    public bool RandomValue;

    /// <summary>Draws them for each pass of a loop, too.</summary>
    public bool Resimulate;
    public ResetAction ResetMode;

    [NotInLayout]
    public bool IsStarted { get; set; }

    [NotInLayout]
    public bool IsCompleted { get; set; }

    /// <summary>The part of the span that is over.</summary>
    protected float Progress => Duration.IsNearlyZero() ? 0 : playbackTime / Duration;

    public float GetPlaybackTime() => playbackTime;

    /// <summary>Called by each player above the module, possibly before its own object was ever active.</summary>
    public virtual void Init() { }

    public virtual void SetRandomValue(bool _resimulate) { }

    public void UpdateInternal(float _playbackTime, float _deltaTime)
    {
        playbackTime = Math.Max(0, Math.Min(_playbackTime - StartTime, Duration));
        deltaTime = _deltaTime;
        if (!init || !Enabled)
        {
            return;
        }

        if (!IsStarted)
        {
            IsStarted = true;
            OnStart();
        }

        OnExecute(true);
        if (Duration <= playbackTime)
        {
            IsCompleted = true;
            OnComplete();
        }
    }

    public void ResetEvaluater()
    {
        if (!init)
        {
            return;
        }

        (IsStarted, IsCompleted) = (false, false);
        if (ResetMode != ResetAction.NoReset)
        {
            Rewind();
        }
    }

    protected static Curve InitCurve(float _start, float _end) => Curve.Smooth(_start, _end);

    protected static Curve InitCurveLinear(float _start, float _end) => Curve.Line(_start, _end);

    /// <summary>Shuffles so that no entry keeps its place.</summary>
    protected static void Shuffle<T>(T[] array)
    {
        for (var i = array.Length - 1; i > 0; i--)
        {
            var other = Random.Shared.Next(i);
            (array[i], array[other]) = (array[other], array[i]);
        }
    }

    protected float Evaluate(Curve _value) => ReferenceEquals(_value, One) ? 1 : _value.Evaluate(Progress);

    protected Color Evaluate(Gradient _value) => _value.Evaluate(Progress);

    /// <summary>The entry at the curve's present value. Counted from a start it wraps around; otherwise the ends hold.</summary>
    protected T PickFrame<T>(T[] frames, Curve curve, int? start)
    {
        var frame = Evaluate(curve);
        if (start is { } first)
        {
            frame += first;
            frame -= MathF.Floor(frame / frames.Length) * frames.Length;
        }

        return frames[Math.Clamp((int)frame, 0, frames.Length - 1)];
    }

    protected virtual void OnStart() { }

    /// <summary>Applies the present time. Without <paramref name="_render"/> that is the start, and what can be hidden is.</summary>
    protected virtual void OnExecute(bool _render) { }

    protected virtual void OnComplete()
    {
        if (ResetMode == ResetAction.SyncSelf)
        {
            Rewind();
        }
    }

    protected override void OnActivated() => (playbackTime, IsStarted) = (0, false);

    /// <summary>Returns false, for the checks of <see cref="Init"/>.</summary>
    protected bool Refuse(string warning)
    {
        EffectWorld.Warn(this, warning);
        return false;
    }

    /// <summary>The module's targets: the list or the single one, without missing entries.</summary>
    protected static T[] Choose<T>(bool many, T? one, T?[] all)
        where T : class =>
        many ? [.. all.OfType<T>()]
        : one is null ? []
        : [one];

    /// <summary>Checks every target, so that each fault is reported. Of many the last one decides.</summary>
    protected static bool Validate<T>(bool many, T? one, T?[] all, Func<T?, bool> isValid)
        where T : class
    {
        var valid = false;
        foreach (var target in many ? all : [one])
        {
            valid = isValid(target);
        }

        return valid;
    }

    void Rewind()
    {
        playbackTime = 0;
        if (Enabled)
        {
            OnExecute(false);
        }
    }
}
