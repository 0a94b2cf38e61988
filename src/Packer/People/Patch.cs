using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>One area of one colour. A drawing is a list of them, from behind forward.</summary>
sealed record Patch(PatchKind Kind, Outline Outline, SKColor Color, Joint Joint)
{
    /// <summary>For a patch that keeps the place of a feature: which feature, and the pen to draw it with.</summary>
    public (string Name, Pen Pen) Feature { get; init; }
}
