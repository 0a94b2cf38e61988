/*
 * Reads numbers, rows of numbers and placements from the attributes of a drawing's XML. Number
 * reading ends in Parse: a missing attribute gives null, a default or no rows, while a malformed
 * one throws an ArtMistakeException for its element. That exception takes the file's name from an
 * annotation on the document, so the element has to belong to one.
 */
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>The values that drawings are written with.</summary>
static class ArtXml
{
    extension(XElement element)
    {
        public string Tag => element.Name.LocalName;

        public string? Text(string name) => element.Attribute(name)?.Value;

        public float Number(string name, float otherwise) => element.Numbers(name, 1)?[0] ?? otherwise;

        /// <param name="counts">How many there may be.</param>
        public float[]? Numbers(string name, params int[] counts) =>
            element.Text(name) is { } text ? Parse(element, name, text, counts) : null;

        /// <summary>Rows of numbers, parted by commas.</summary>
        public IEnumerable<float[]> Rows(string name, params int[] counts) =>
            element.Text(name)?.Split(',').Select(row => Parse(element, name, row, counts)) ?? [];

        /// <summary>Scaled, then turned clockwise, then moved.</summary>
        public SKMatrix Place
        {
            get
            {
                // PreConcat puts a step before those already in the matrix, so the code goes from
                // the last step to the first. With at="10 0", turn="90" and scale="2", the point
                // (1, 0) becomes (2, 0), then (0, 2), then (10, 2).
                var place = element.Numbers("at", 2) is [var x, var y] ? SKMatrix.CreateTranslation(x, y) : SKMatrix.Identity;
                if (element.Numbers("turn", 1, 3) is { } turn)
                {
                    var (aboutX, aboutY) = turn.Length == 3 ? (turn[1], turn[2]) : (0, 0);
                    place = place.PreConcat(SKMatrix.CreateRotationDegrees(turn[0], aboutX, aboutY));
                }

                // With a single number, scale[^1] is that number again, and both directions scale
                // alike.
                return element.Numbers("scale", 1, 2) is { } scale ? place.PreConcat(SKMatrix.CreateScale(scale[0], scale[^1])) : place;
            }
        }
    }

    /// <summary>For skeleton files.</summary>
    public static string Write(float number) => number.ToString("0.###", CultureInfo.InvariantCulture);

    static float[] Parse(XElement element, string name, string text, int[] counts)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        // The count is checked before the words are; either failing leads to the one message
        // below, such as "1 or 3 numbers" for a turn.
        var isRight = counts.Contains(words.Length);
        for (var i = 0; i < words.Length; i++)
        {
            isRight &= float.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]);
        }

        return isRight
            ? numbers
            : throw new ArtMistakeException(element, $"{name}: \"{text.Trim()}\" should be {string.Join(" or ", counts)} numbers");
    }
}
