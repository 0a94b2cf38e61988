using System.Globalization;
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Red, green, blue and alpha from 0 to 1, not premultiplied.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Lerp(Color a, Color b, float t)
    {
        var mixed = Vector4.Lerp(a.ToVector(), b.ToVector(), Math.Clamp(t, 0, 1));
        return new Color(mixed.X, mixed.Y, mixed.Z, mixed.W);
    }

    /// <summary>Hue, saturation and value from 0 to 1; the hue runs from red over green and blue back to red.</summary>
    public static Color FromHsv(float hue, float saturation, float value)
    {
        return new Color(Channel(5), Channel(3), Channel(1));

        float Channel(float shift)
        {
            var place = (shift + ((hue - MathF.Floor(hue)) * 6)) % 6;
            return value - (value * saturation * Math.Clamp(Math.Min(place, 4 - place), 0, 1));
        }
    }

    public Vector4 ToVector() => new(R, G, B, A);

    /// <summary>Four bytes in memory order R, G, B, A, the colour multiplied by its alpha, as vertices carry it.</summary>
    /// <param name="cover">The part of the alpha that hides what lies behind; the rest of the colour is added to it.</param>
    public uint ToPremultiplied(float cover = 1)
    {
        var alpha = Math.Clamp(A, 0, 1);
        return Byte(R * alpha) | (Byte(G * alpha) << 8) | (Byte(B * alpha) << 16) | (Byte(alpha * cover) << 24);
    }

    /// <summary>"RRGGBB", as rich text takes it behind a hash.</summary>
    public string ToHex() => $"{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}";

    /// <summary>"#RRGGBB" or "#RRGGBBAA", the hash optional, or a name from <see cref="Styles"/>.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        if (Styles.TryGetColor(text, out color))
        {
            return true;
        }

        text = text.TrimStart('#');
        color = White;
        if (
            text.Length is not (6 or 8)
            || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)
        )
        {
            return false;
        }

        if (text.Length == 6)
        {
            value = (value << 8) | 0xFF;
        }

        color = new Color((value >> 24) / 255f, ((value >> 16) & 255) / 255f, ((value >> 8) & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    /// <summary>The same, and after a comma the opacity as a number: "#FFB224,0.5".</summary>
    public static bool TryParseWithAlpha(ReadOnlySpan<char> text, out Color color)
    {
        var comma = text.IndexOf(',');
        if (comma < 0)
        {
            return TryParse(text, out color);
        }

        var known =
            TryParse(text[..comma], out color)
            & float.TryParse(text[(comma + 1)..], NumberStyles.Float, CultureInfo.InvariantCulture, out var alpha);
        color = color.WithAlpha(alpha);
        return known;
    }

    static uint Byte(float value) => (uint)((Math.Clamp(value, 0, 1) * 255) + 0.5f);
}
