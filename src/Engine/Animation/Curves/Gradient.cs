/*
 * Gives a colour for a time by mixing the two keys around it. Colour and opacity are looked up
 * separately through At, and Evaluate then puts the opacity into the mixed colour. The search
 * relies on the constructor having sorted both arrays by time, so keys may be given or written in
 * any order.
 */
using System.Globalization;

namespace Veltrane.Engine;

/// <summary>A colour over time. Colour and opacity have keys of their own; outside them the ends hold.</summary>
public sealed class Gradient
{
    readonly (float Time, Color Color)[] colors;
    readonly (float Time, float Alpha)[] alphas;

    public Gradient(ReadOnlySpan<(float Time, Color Color)> colors, ReadOnlySpan<(float Time, float Alpha)> alphas = default)
    {
        (this.colors, this.alphas) = (colors.ToArray(), alphas.ToArray());
        Array.Sort(this.colors, static (a, b) => a.Time.CompareTo(b.Time));
        Array.Sort(this.alphas, static (a, b) => a.Time.CompareTo(b.Time));
    }

    public Gradient(Color color)
        : this([(0, color)], [(0, color.A)]) { }

    /// <summary>"0:#FFFFFF 1:#FF8000,0": time, colour and, where it is not full, opacity. Colours without times are spread evenly.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Gradient gradient)
    {
        gradient = new Gradient(Color.White);
        var parts = text.ToString().Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var colors = new (float Time, Color Color)[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            // Three colours get 0, 0.5 and 1. The lower bound of 1 gives a single colour the time
            // 0 instead of 0 divided by 0.
            var time = i / Math.Max(1f, parts.Length - 1);
            if (!TryKey(parts[i], ref time, out var color))
            {
                return false;
            }

            colors[i] = (time, color);
        }

        gradient = new Gradient(colors, [.. colors.Select(static key => (key.Time, key.Color.A))]);
        // Blank text leaves no keys and counts as a failure.
        return colors.Length > 0;
    }

    public Color Evaluate(float time)
    {
        var color = At(colors, time, Color.White, static (from, to, part) => Color.Lerp(from, to, part));
        return color.WithAlpha(At(alphas, time, 1, float.Lerp));
    }

    static T At<T>((float Time, T Value)[] keys, float time, T without, Func<T, T, float, T> mix)
    {
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time)
        {
            next++;
        }

        // Before the first key next is 0 and from the last one on it equals the length; both yield
        // the nearest key, or the fallback when there are none.
        if (next == 0 || next == keys.Length)
        {
            return keys.Length == 0 ? without : keys[Math.Max(0, next - 1)].Value;
        }

        var (from, to) = (keys[next - 1], keys[next]);
        // The search stopped at a key later than the time, so the divisor is above 0 even where
        // keys share a time.
        return mix(from.Value, to.Value, (time - from.Time) / (to.Time - from.Time));
    }

    /// <summary>
    /// Without a colon the time stays as the caller set it, which keeps the even spread.
    /// </summary>
    static bool TryKey(ReadOnlySpan<char> text, ref float time, out Color color)
    {
        color = Color.White;
        var colon = text.IndexOf(':');
        if (colon >= 0 && !float.TryParse(text[..colon], NumberStyles.Float, CultureInfo.InvariantCulture, out time))
        {
            return false;
        }

        return Color.TryParseWithAlpha(text[(colon + 1)..], out color);
    }
}
