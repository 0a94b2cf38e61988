namespace Veltrane.Engine;

/// <summary>Moves one value of its target from where it stands to an end.</summary>
sealed class ValueTween<TTarget, T>(
    TTarget target,
    T to,
    float seconds,
    Func<TTarget, T> read,
    Action<TTarget, T> write,
    Func<T, T, float, T> mix
) : Tween(target, seconds)
    where TTarget : class
{
    T from = default!;

    private protected override void Begin() => from = read(target);

    private protected override void Show(int pass, float part)
    {
        // Mixing may miss the end by a rounding error, and code compares with it.
        var way = Eases.Evaluate(EaseKind, part, Overshoot);
        write(
            target,
            way == 1 ? to
                : way == 0 ? from
                : mix(from, to, way)
        );
    }
}
