using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Everything that the corners of a text's glyphs depend on: while it stays the same they are used again.</summary>
readonly record struct TextView(
    Matrix4x4 World,
    Color Color,
    Color OutlineColor,
    float Outline,
    float PixelsPerUnit,
    Vector2 PixelOrigin,
    float GlyphScale,
    int AtlasVersion
)
{
    /// <summary>Upright and at the size of its glyphs: they can stand exactly on the pixels.</summary>
    public bool IsOnGrid =>
        World.M12 == 0
        && World.M21 == 0
        && World.M13 == 0
        && World.M23 == 0
        && MathF.Abs((World.M11 * PixelsPerUnit) - GlyphScale) < 0.002f * GlyphScale
        && MathF.Abs((World.M22 * PixelsPerUnit) - GlyphScale) < 0.002f * GlyphScale;
}
