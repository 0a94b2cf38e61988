using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A box along the axes of the world.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    public static readonly Bounds Empty = new(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));

    public Vector3 Center => (Min + Max) / 2;

    /// <summary>Half the size.</summary>
    public Vector3 Extents => IsEmpty ? Vector3.Zero : (Max - Min) / 2;

    public Vector3 Size => IsEmpty ? Vector3.Zero : Max - Min;

    public bool IsEmpty => Max.X < Min.X;

    public static Bounds Of(ReadOnlySpan<Vertex> corners)
    {
        var bounds = Empty;
        foreach (ref readonly var corner in corners)
        {
            bounds = bounds.Include(corner.Position);
        }

        return bounds;
    }

    public Bounds Include(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds Union(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
}
