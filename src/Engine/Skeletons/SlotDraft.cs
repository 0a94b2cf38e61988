using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A slot as written, before its colour is looked up: whoever takes over the file may have other colours.</summary>
sealed record SlotDraft(string Name, int Bone, string Bundle = "", string Picture = "")
{
    public Vector2 Position { get; init; }

    public float Angle { get; init; }

    public Vector2 Scale { get; init; } = Vector2.One;

    /// <summary>"#FFB224", a name of the palette, or that with a factor: "coat*0.8".</summary>
    public string Tint { get; init; } = "#FFFFFF";

    public Attachment? ToAttachment(IReadOnlyDictionary<string, Color> palette) =>
        Picture.Length == 0 ? null : new Attachment(Bundle, Picture, Position, Angle, Scale, ColorOf(Tint, palette) ?? Color.White);

    public static Color? ColorOf(string tint, IReadOnlyDictionary<string, Color> palette)
    {
        var star = tint.IndexOf('*', StringComparison.Ordinal);
        var name = star < 0 ? tint : tint[..star];
        var factor = 1f;
        if (
            (star >= 0 && !float.TryParse(tint[(star + 1)..], System.Globalization.CultureInfo.InvariantCulture, out factor))
            || (!palette.TryGetValue(name, out var color) && !Color.TryParse(name, out color))
        )
        {
            return null;
        }

        return new Color(color.R * factor, color.G * factor, color.B * factor, color.A);
    }
}
