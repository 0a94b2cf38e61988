/*
 * Grows a box from points or other boxes, starting at Empty, whose reversed corners give way to
 * whatever is added first.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A box along the axes of the world.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public static readonly Bounds Empty = new(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));

    /// <summary>
    /// Has no meaning for Empty, where the opposite infinities add up to NaN.
    /// </summary>
    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => IsEmpty ? Vector3.Zero : Max - Min;

    /// <summary>
    /// A box around a single point has size zero but is not empty.
    /// </summary>
    public bool IsEmpty => Max.X < Min.X;

    public Bounds Include(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds Union(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>The box around this one, moved and turned.</summary>
    public Bounds Transform(in Matrix4x4 matrix)
    {
        // Infinite corners would turn into NaN in the transform.
        if (IsEmpty)
        {
            return this;
        }

        var moved = Empty;
        for (var corner = 0; corner < 8; corner++)
        {
            // The three bits of corner choose the sides: 5 is binary 101, so it takes Max.X, Min.Y
            // and Max.Z.
            var point = new Vector3(
                (corner & 1) == 0 ? Min.X : Max.X,
                (corner & 2) == 0 ? Min.Y : Max.Y,
                (corner & 4) == 0 ? Min.Z : Max.Z
            );
            moved = moved.Include(Vector3.Transform(point, matrix));
        }

        return moved;
    }
}
