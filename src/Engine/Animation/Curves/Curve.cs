using System.Globalization;

namespace Veltrane.Engine;

/// <summary>A number over time, through keys with slopes. Before the first and after the last key it keeps their values.</summary>
public sealed class Curve
{
    readonly CurveKey[] keys;

    public Curve(params ReadOnlySpan<CurveKey> keys)
    {
        this.keys = keys.ToArray();
        Order(this.keys, static (a, b) => a.Time.CompareTo(b.Time));
    }

    public ReadOnlySpan<CurveKey> Keys => keys;

    public static Curve Constant(float value) => new(new CurveKey(0, value), new CurveKey(1, value));

    /// <summary>Straight from one value to another, at times 0 and 1.</summary>
    public static Curve Line(float start, float end) => Lines([(0, start), (1, end)]);

    /// <summary>From one value to another at times 0 and 1, level at both ends.</summary>
    public static Curve Smooth(float start, float end) => new(new CurveKey(0, start), new CurveKey(1, end));

    /// <summary>Straight lines from point to point, in order of time.</summary>
    public static Curve Lines(ReadOnlySpan<(float Time, float Value)> points)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            keys[i] = new CurveKey(
                points[i].Time,
                points[i].Value,
                i > 0 ? Slope(points[i - 1], points[i]) : 0,
                i + 1 < keys.Length ? Slope(points[i], points[i + 1]) : 0
            );
        }

        return new Curve(keys);
    }

    /// <summary>
    /// "0:0 0.35:1 1:0.5" is drawn in straight lines. Values without times are spread evenly from 0 to 1: "1 0", or a constant "5".
    /// A word in front bends the way from each key to the next: "smooth" is level at both, "out" slows down and "in" speeds up.
    /// </summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Curve curve)
    {
        curve = Constant(1);
        var parts = text.ToString().Split(' ', StringSplitOptions.RemoveEmptyEntries).AsSpan();
        (float Leaving, float Arriving)? bend = parts switch
        {
            ["smooth", ..] => (0, 0),
            ["out", ..] => (3, 0),
            ["in", ..] => (0, 3),
            _ => null,
        };
        parts = bend is null ? parts : parts[1..];
        var points = new (float Time, float Value)[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            var colon = parts[i].IndexOf(':', StringComparison.Ordinal);
            var time = i / Math.Max(1f, parts.Length - 1);
            if ((colon >= 0 && !TryNumber(parts[i].AsSpan(0, colon), out time)) || !TryNumber(parts[i].AsSpan(colon + 1), out var value))
            {
                return false;
            }

            points[i] = (time, value);
        }

        var (leaving, arriving) = bend ?? (1, 1);
        var straight = Lines([.. points.OrderBy(static point => point.Time)]).keys;
        curve = new Curve([
            .. straight.Select(key => key with { SlopeBefore = key.SlopeBefore * arriving, SlopeAfter = key.SlopeAfter * leaving }),
        ]);
        return points.Length > 0;
    }

    /// <summary>Sorts only what is out of order: hardly any keys are, and a figure has thousands.</summary>
    internal static void Order<T>(Span<T> keys, Comparison<T> byTime)
    {
        for (var i = 1; i < keys.Length; i++)
        {
            if (byTime(keys[i - 1], keys[i]) > 0)
            {
                keys.Sort(byTime);
                return;
            }
        }
    }

    public float Evaluate(float time)
    {
        if (keys.Length == 0)
        {
            return 0;
        }

        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
        {
            next++;
        }

        return next == 0 ? keys[0].Value
            : next == keys.Length ? keys[^1].Value
            : Between(keys[next - 1], keys[next], time);
    }

    static float Between(in CurveKey from, in CurveKey to, float time)
    {
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        var (t2, t3) = (t * t, t * t * t);
        return (((2 * t3) - (3 * t2) + 1) * from.Value)
            + ((t3 - (2 * t2) + t) * length * from.SlopeAfter)
            + (((3 * t2) - (2 * t3)) * to.Value)
            + ((t3 - t2) * length * to.SlopeBefore);
    }

    static float Slope((float Time, float Value) from, (float Time, float Value) to) =>
        to.Time > from.Time ? (to.Value - from.Value) / (to.Time - from.Time) : 0;

    static bool TryNumber(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
