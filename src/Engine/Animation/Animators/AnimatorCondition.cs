/*
 * Turns one written condition of a transition into a record when the file is read, and tests it
 * against the parameter's value while the animator plays. Everything is compared as a float, with
 * true as 1 and false as 0.
 */
using System.Globalization;

namespace Veltrane.Engine;

enum AnimatorCompare
{
    Triggered,
    Equal,
    NotEqual,
    Greater,
    Less,
}

/// <summary>A parameter compared with a number: "Grade=2", "Speed>0.5", "Open!=true". A name alone is a trigger.</summary>
sealed record AnimatorCondition(string Parameter, AnimatorCompare Compare, float Value)
{
    /// <summary>
    /// Tried in this order. "!=" has to precede "=", or "Open!=true" would be split into "Open!"
    /// and "true".
    /// </summary>
    static readonly (string Sign, AnimatorCompare Compare)[] Signs =
    [
        ("!=", AnimatorCompare.NotEqual),
        ("=", AnimatorCompare.Equal),
        (">", AnimatorCompare.Greater),
        ("<", AnimatorCompare.Less),
    ];

    public static AnimatorCondition? Parse(string text)
    {
        foreach (var (sign, compare) in Signs)
        {
            var at = text.IndexOf(sign, StringComparison.Ordinal);
            if (at > 0)
            {
                // Null when the right side is neither a number nor true or false, as in "Grade=x";
                // the reader reports it.
                return Number(text[(at + sign.Length)..]) is { } value ? new AnimatorCondition(text[..at], compare, value) : null;
            }
        }

        // Holds ignores the 1 for a trigger: any value but 0 will do.
        return new AnimatorCondition(text, AnimatorCompare.Triggered, 1);
    }

    public bool Holds(float value) =>
        Compare switch
        {
            AnimatorCompare.Triggered => value != 0,
            AnimatorCompare.Equal => value == Value,
            AnimatorCompare.NotEqual => value != Value,
            AnimatorCompare.Greater => value > Value,
            _ => value < Value,
        };

    static float? Number(string text) =>
        text switch
        {
            "true" => 1,
            "false" => 0,
            _ => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null,
        };
}
