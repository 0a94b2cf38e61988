using System.Numerics;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>Something of a piece of furniture with the space that it takes, in the room.</summary>
/// <param name="Area">Of the picture, on the screen.</param>
/// <param name="Layer">"before" or "behind" whoever uses the piece; otherwise the place decides.</param>
/// <param name="IsRound">It casts a round shadow.</param>
/// <param name="IsLight">It shines beyond the piece, and does not count for its size.</param>
sealed record Solid(Vector3 Low, Vector3 High, SKPicture Picture, SKRect Area, string? Layer, bool IsRound, bool IsLight)
{
    /// <summary>Solids that cut into each other by more than this are in no order.</summary>
    const float DeepestCut = 6;

    /// <summary>Positive where this one hides part of the other, negative the other way round, 0 where they are apart on the screen.</summary>
    public int Covers(Solid other)
    {
        const float Slope = FurnitureView.Up / (2 * FurnitureView.Back);
        if (
            IsApart(Low.X - High.Y, High.X - Low.Y, other.Low.X - other.High.Y, other.High.X - other.Low.Y)
            || IsApart(
                Low.X + (Slope * Low.Z),
                High.X + (Slope * High.Z),
                other.Low.X + (Slope * other.Low.Z),
                other.High.X + (Slope * other.High.Z)
            )
            || IsApart(
                Low.Y + (Slope * Low.Z),
                High.Y + (Slope * High.Z),
                other.Low.Y + (Slope * other.Low.Z),
                other.High.Y + (Slope * other.High.Z)
            )
        )
        {
            return 0;
        }

        // The widest gap between them says which one is nearer.
        var (before, behind) = (other.Low - High, Low - other.High);
        (before.Z, behind.Z) = (behind.Z, before.Z);
        var (first, last) = (Largest(before), Largest(behind));
        return Math.Max(first, last) <= -DeepestCut ? 0
            : first >= last ? 1
            : -1;
    }

    static float Largest(Vector3 gaps) => Math.Max(gaps.X, Math.Max(gaps.Y, gaps.Z));

    static bool IsApart(float low, float high, float otherLow, float otherHigh) => high <= otherLow + 0.5f || otherHigh <= low + 0.5f;
}
