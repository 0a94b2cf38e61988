/*
 * Turns the written value of one key into an AnimatedValue, according to the shape of the animated
 * property. Parse handles switches and colors itself, and passes pictures to ParseSprite and the
 * rest to ParseNumbers. Null means that the text could not be read, which AnimatorReader then
 * reports.
 */
using System.Globalization;
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>The written form of a key's value: "0.8", "1,0.8", "#FFB224,0.5", "true", "bundle@PICTURE".</summary>
static class AnimatedText
{
    public static AnimatedValue? Parse(string text, AnimatedShape shape, string bundle, MarkupFile file, int line) =>
        shape switch
        {
            AnimatedShape.Flag => text is "true" or "1" ? new AnimatedValue(1)
            : text is "false" or "0" ? new AnimatedValue(0)
            : null,
            AnimatedShape.Color => Color.TryParseWithAlpha(text, out var color) ? new AnimatedValue(color) : null,
            AnimatedShape.Sprite => ParseSprite(text, bundle, file, line),
            AnimatedShape.Pair when !text.Contains(',', StringComparison.Ordinal) => ParseNumbers($"{text},{text}"),
            _ => ParseNumbers(text),
        };

    static AnimatedValue? ParseNumbers(string text)
    {
        // Numbers left out stay 0, so "1,0.8" becomes (1, 0.8, 0, 0).
        var numbers = Vector4.Zero;
        var count = 0;
        foreach (var part in text.Split(','))
        {
            // The count is tested first, as a fifth number would index past the vector's end. An
            // empty part, as in "1,", fails to parse.
            if (count == 4 || !float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            {
                return null;
            }

            numbers[count++] = number;
        }

        return new AnimatedValue(numbers);
    }

    /// <summary>"-" shows none.</summary>
    static AnimatedValue ParseSprite(string text, string bundle, MarkupFile file, int line) =>
        text == "-" ? default : new AnimatedValue(default, AssetSource.LoadNamed<Sprite>(text, bundle, file, line));
}
