using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>One area of one colour. A drawing is a list of them, from behind forward.</summary>
sealed record Patch(PatchKind Kind, Outline Outline, SKColor Color, Joint Joint)
{
    /// <summary>Where the kind is a feature: which, and how it would have been drawn.</summary>
    public (string Name, Pen Pen) Feature { get; init; }
}
