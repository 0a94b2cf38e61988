using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>How the frames of a strip are cut.</summary>
/// <param name="Columns">Frames of a strip.</param>
/// <param name="Rows">Strips of a page.</param>
/// <param name="Scale">Of the world within a frame.</param>
/// <param name="Feet">Where the figure stands, from the middle of the frame.</param>
sealed record EffectFraming(int Columns, int Rows, float Scale, Vector2 Feet)
{
    public static EffectFraming Close { get; } = new(7, 5, 0.56f, new Vector2(-10, -82));

    public static EffectFraming Wide { get; } = new(4, 5, 0.35f, new Vector2(-55, -82));

    public static EffectFraming Screen { get; } = new(4, 4, 0.25f, new Vector2(-60, -60));

    /// <summary>Most effects do most at their start, so the frames lie closer there.</summary>
    public float PartAt(int column) => Columns > 4 ? MathF.Pow((column + 1f) / (Columns + 0.7f), 1.45f) : 0.17f + (0.175f * column);
}
