/*
 * Begin notes the resting value, and Show writes that value plus an offset eased from one swing to
 * the next.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Adds offsets to a value, one after another, and ends where it began.</summary>
sealed class SwingTween<TTarget>(
    TTarget target,
    float seconds,
    Vector3[] swings,
    Func<TTarget, Vector3> read,
    Action<TTarget, Vector3> write
) : Tween(target, seconds)
    where TTarget : class
{
    Vector3 rest;

    private protected override void Begin() => rest = read(target);

    private protected override void Show(int pass, float part)
    {
        if (part >= 1)
        {
            write(target, rest);
            return;
        }

        // Three swings make four equal legs, the last leading back to rest: at part 0.6 this is
        // 2.4, so 0.4 of the way from the second swing to the third.
        var at = part * (swings.Length + 1);
        var swing = (int)at;
        var from = swing == 0 ? Vector3.Zero : swings[swing - 1];
        var to = swing == swings.Length ? Vector3.Zero : swings[swing];
        write(target, rest + from + ((to - from) * Eases.Evaluate(Ease.InOutSine, at - swing)));
    }
}
