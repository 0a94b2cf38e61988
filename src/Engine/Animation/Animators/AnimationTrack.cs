using System.Numerics;

namespace Veltrane.Engine;

/// <summary>The keys of one property of one object, in order of time.</summary>
sealed class AnimationTrack(string path, string property, AnimatedShape shape, Ease ease, (float Time, AnimatedValue Value)[] keys)
{
    /// <summary>The object's path below the animator's; empty for that object itself.</summary>
    public string Path { get; } = path;

    public string Property { get; } = property;

    public AnimatedShape Shape { get; } = shape;

    public float End => keys[^1].Time;

    public AnimatedValue Evaluate(float time)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
        {
            next++;
        }

        if (next == 0 || next == keys.Length || Shape >= AnimatedShape.Flag)
        {
            return keys[Math.Max(0, next - 1)].Value;
        }

        var (from, to) = (keys[next - 1], keys[next]);
        var part = Eases.Evaluate(ease, (time - from.Time) / (to.Time - from.Time));
        return new AnimatedValue(Vector4.Lerp(from.Value.Numbers, to.Value.Numbers, part));
    }
}
