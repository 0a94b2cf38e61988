namespace Veltrane.Engine;

/// <summary>
/// Tweens, waits and calls in an order of their own. The steps start from the values that they find when their turn comes.
/// </summary>
public sealed class TweenSequence() : Tween(null, 0)
{
    readonly List<Entry> steps = [];
    float end;
    float position;
    float lastStart;
    int shownPass;

    sealed class Entry
    {
        public required float Start { get; init; }

        public required float End { get; init; }

        public Tween? Tween { get; init; }

        public Action? Call { get; init; }

        public bool IsOver { get; set; }
    }

    public override float Duration => end;

    /// <summary>Plays after everything before it.</summary>
    public TweenSequence Append(Tween tween) => Add(tween, end);

    /// <summary>Plays together with the tween added last.</summary>
    public TweenSequence Join(Tween tween) => Add(tween, lastStart);

    /// <summary>Plays at a time of its own, in seconds from the start.</summary>
    public TweenSequence Insert(float at, Tween tween) => Add(tween, Math.Max(0, at));

    public TweenSequence Wait(float seconds)
    {
        lastStart = end;
        end += Math.Max(0, seconds);
        return this;
    }

    public TweenSequence Call(Action callback)
    {
        steps.Add(
            new Entry
            {
                Start = end,
                End = end,
                Call = callback,
            }
        );
        return this;
    }

    private protected override void Begin() { }

    private protected override void Show(int pass, float part)
    {
        // The steps finish the old pass first, so that none is left halfway and no call is missed.
        if (pass > shownPass && !GoesBack(shownPass))
        {
            Forward(end);
        }

        if (pass > shownPass && !GoesBack(pass))
        {
            Back(0);
        }

        shownPass = pass;
        var to = part * end;
        if (to < position)
        {
            Back(to);
        }
        else
        {
            Forward(to);
        }
    }

    TweenSequence Add(Tween tween, float start)
    {
        tween.IsStep = true;
        if (tween.IsEndless)
        {
            EngineLog.Warning("An endless tween in a sequence plays only once");
            tween.Repeat(1);
        }

        lastStart = start;
        steps.Add(
            new Entry
            {
                Start = start,
                End = start + tween.TotalDuration,
                Tween = tween,
            }
        );
        end = Math.Max(end, start + tween.TotalDuration);
        return this;
    }

    void Forward(float to)
    {
        position = to;
        for (var i = 0; i < steps.Count && IsRunning; i++)
        {
            var step = steps[i];
            if (step.IsOver || step.Start > to)
            {
                continue;
            }

            step.IsOver = step.Tween is null || step.Tween.IsOrphaned || step.Tween.MoveTo(to - step.Start);
            if (step.IsOver)
            {
                step.Call?.Invoke();
                step.Tween?.TellEnded();
            }
        }
    }

    /// <summary>Backwards the later steps go first, so that each leaves the values that the one before it ended with.</summary>
    void Back(float to)
    {
        position = to;
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var step = steps[i];
            if (step.End <= to && to > 0)
            {
                continue;
            }

            step.IsOver = false;
            if (to <= step.Start)
            {
                step.Tween?.Rewind();
            }
            else if (step.Tween is { IsOrphaned: false } tween)
            {
                tween.MoveTo(to - step.Start);
            }
        }
    }
}
