using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>
/// Colours by the names that drawings use. They are written as they look in full light, from above: faces to the right get less of it,
/// those to the left least. Three colours in place of one say all of them.
/// </summary>
sealed class FurnitureColors(IReadOnlyDictionary<string, string> named, int depth = 0)
{
    /// <summary>A drawing that used itself would never end.</summary>
    const int DeepestUse = 8;

    static readonly SKColor White = SKColors.White;

    /// <summary>Attributes that say where an element is and how it moves, and name no colour.</summary>
    static readonly HashSet<string> Placing = [.. "at times step turn scale o move lift sway spin joint layer size".Split(' ')];

    public static FurnitureColors Of(IEnumerable<XElement> sheets)
    {
        var named = new Dictionary<string, string>();
        foreach (var color in sheets.Attributes())
        {
            named[color.Name.LocalName] = color.Value;
        }

        return new(named);
    }

    /// <summary>For a shared drawing: whoever uses it may give its colours other values.</summary>
    public FurnitureColors Within(XElement user)
    {
        if (depth == DeepestUse)
        {
            throw new ArtMistakeException(user, $"{user.Tag} is drawn within itself");
        }

        var changed = new Dictionary<string, string>(named);
        foreach (var color in user.Attributes().Where(static one => !Placing.Contains(one.Name.LocalName)))
        {
            changed[color.Name.LocalName] = named.GetValueOrDefault(color.Value, color.Value);
        }

        return new(changed, depth + 1);
    }

    public SKColor Of(XElement element, Light light, string attribute = "c")
    {
        var words = (element.Text(attribute) ?? "#FFFFFF").Split(' ');
        words = words is [var one] ? named.GetValueOrDefault(one, one).Split(' ') : words;
        var place =
            words.Length < 3 ? 0
            : light == Light.Right ? 1
            : light is Light.Left or Light.Below ? 2
            : 0;
        var written = named.GetValueOrDefault(words[place], words[place]);
        return !SKColor.TryParse(written, out var color) ? throw new ArtMistakeException(element, $"There is no colour {written}")
            : words.Length == 3 ? color
            : Shade(color, light);
    }

    public static SKColor Mix(SKColor one, SKColor other, float part) => ToColor(Vector3.Lerp(ToVector(one), ToVector(other), part));

    /// <summary>The rim that catches the light.</summary>
    public static SKColor Brighten(SKColor color) => Mix(color, White, 0.4f);

    public static Vector3 ToVector(SKColor color) => new Vector3(color.Red, color.Green, color.Blue) / 255;

    public static SKColor ToColor(Vector3 color)
    {
        var bytes = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * 255;
        return new((byte)MathF.Round(bytes.X), (byte)MathF.Round(bytes.Y), (byte)MathF.Round(bytes.Z));
    }

    static SKColor Shade(SKColor color, Light light) =>
        light switch
        {
            Light.Right => Dim(color, 1.36f, new(0.93f, 0.90f, 0.95f), Vector3.Zero),
            Light.Left => Dim(color, 1.5f, new(0.70f, 0.66f, 0.80f), new(0.02f, 0.01f, 0.05f)),
            Light.Below => Dim(color, 1.5f, new(0.48f, 0.44f, 0.60f), new(0.03f, 0.02f, 0.07f)),
            _ => color,
        };

    static SKColor Dim(SKColor color, float depth, Vector3 factor, Vector3 haze)
    {
        var channels = ToVector(color);
        var dimmed = new Vector3(MathF.Pow(channels.X, depth), MathF.Pow(channels.Y, depth), MathF.Pow(channels.Z, depth));
        return ToColor((dimmed * factor) + haze);
    }
}
