namespace Veltrane.Engine;

/// <summary>All running tweens. Those of objects and graphics are made by the methods that begin with "Tween".</summary>
public static partial class Tweens
{
    static readonly List<Tween> Running = [];

    /// <summary>Calls back every frame with a value on its way from one number to another.</summary>
    public static Tween Run(object? owner, float from, float to, float seconds, Action<float> apply) =>
        Add(new ValueTween<Action<float>, float>(apply, to, seconds, _ => from, static (apply, value) => apply(value), float.Lerp))
            .For(owner ?? apply);

    /// <summary>Steps that follow one another or play together.</summary>
    public static TweenSequence Sequence() => Add(new TweenSequence());

    /// <summary>Calls back after some seconds.</summary>
    public static Tween Call(float seconds, Action callback) => Add(new TweenSequence()).After(seconds).Then(callback);

    /// <summary>Ends all tweens of a target where they stand, without their callbacks.</summary>
    public static void Stop(object? target)
    {
        for (var i = 0; i < Running.Count; i++)
        {
            if (Belongs(Running[i], target))
            {
                Running[i].Stop();
            }
        }
    }

    /// <summary>Jumps all tweens of a target to their ends, callbacks included.</summary>
    public static void Complete(object? target)
    {
        // Tweens that the callbacks start are not completed with the others.
        var count = Running.Count;
        for (var i = 0; i < count; i++)
        {
            if (Belongs(Running[i], target))
            {
                Guarded(Running[i], static (tween, _) => tween.Complete());
            }
        }
    }

    public static bool IsRunning(object? target)
    {
        foreach (var tween in Running)
        {
            if (Belongs(tween, target))
            {
                return true;
            }
        }

        return false;
    }

    internal static T Add<T>(T tween)
        where T : Tween
    {
        if (!tween.IsListed)
        {
            tween.IsListed = true;
            Running.Add(tween);
        }

        return tween;
    }

    internal static void Step()
    {
        var count = Running.Count;
        for (var i = 0; i < count; i++)
        {
            if (!IsOver(Running[i]))
            {
                Guarded(Running[i], static (tween, delta) => tween.Step(delta));
            }
        }

        Running.RemoveAll(static tween => !(tween.IsListed = !IsOver(tween)));
    }

    internal static void Reset() => Running.Clear();

    /// <summary>Whether a tween can leave the list: it has ended, or a sequence plays it from now on.</summary>
    static bool IsOver(Tween tween) => !tween.IsRunning || tween.IsStep;

    static bool Belongs(Tween tween, object? target) => !IsOver(tween) && target is not null && ReferenceEquals(tween.Target, target);

    static void Guarded(Tween tween, Action<Tween, float> action)
    {
        try
        {
            action(tween, Time.Delta);
        }
        catch (Exception fault)
        {
            tween.Stop();
            EngineLog.Exception(fault, $"A tween of {tween.Target}");
        }
    }
}
