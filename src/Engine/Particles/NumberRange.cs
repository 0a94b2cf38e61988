/*
 * Reads a range from text and draws evenly from it, with a single number standing for a range
 * whose ends are equal.
 */
using System.Globalization;

namespace Veltrane.Engine;

/// <summary>A number drawn anew for each use: "5" or "2..6".</summary>
public readonly record struct NumberRange(float Min, float Max)
{
    public static implicit operator NumberRange(float value) => new(value, value);

    public static NumberRange FromSingle(float value) => value;

    public static bool TryParse(ReadOnlySpan<char> text, out NumberRange range)
    {
        var dots = text.IndexOf("..");
        range = default;
        // Without dots the whole text is read for both ends; "2..6" splits into 2 and 6, and "2.."
        // fails on its empty half.
        if (!TryNumber(dots < 0 ? text : text[..dots], out var min) || !TryNumber(dots < 0 ? text : text[(dots + 2)..], out var max))
        {
            return false;
        }

        range = new NumberRange(min, max);
        return true;
    }

    /// <summary>
    /// Equal ends return at once and leave the random sequence where it was.
    /// </summary>
    internal float Draw(ref ParticleRandom random) => Min == Max ? Min : Min + ((Max - Min) * random.Next());

    static bool TryNumber(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
