using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>What an element of a drawing takes over from those around it.</summary>
sealed record Pen(SKMatrix Place, Tone Tone, Joint Joint)
{
    public Outline? Within { get; init; }

    public float Opacity { get; init; } = 1;

    /// <summary>How far down the shadow on the face lies.</summary>
    public float Casts { get; init; }

    /// <summary>How far down the shadow on whatever is behind lies.</summary>
    public float Drops { get; init; }

    /// <summary>Inside a part: no share of the silhouette.</summary>
    public bool IsFacet { get; init; }

    public bool IsFarEye { get; init; }

    public Pen Placed(SKMatrix place) => this with { Place = Place.PreConcat(place) };
}
