/*
 * Keeps a corner and a size, from which the edges, tests and combinations are worked out.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A rectangle with y growing upward.</summary>
public readonly record struct Rect(Vector2 Min, Vector2 Size)
{
    public Rect(float left, float bottom, float width, float height)
        : this(new Vector2(left, bottom), new Vector2(width, height)) { }

    public Vector2 Max => Min + Size;

    public Vector2 Center => Min + (Size / 2);

    public float Left => Min.X;

    public float Bottom => Min.Y;

    public float Right => Min.X + Size.X;

    public float Top => Min.Y + Size.Y;

    public float Width => Size.X;

    public float Height => Size.Y;

    public bool IsEmpty => Size.X <= 0 || Size.Y <= 0;

    /// <summary>
    /// Left and bottom belong to the rectangle, right and top do not, so of two neighbours meeting
    /// at x = 10 only the right one contains that edge.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= Left && point.X < Right && point.Y >= Bottom && point.Y < Top;

    public Rect Intersect(Rect other)
    {
        var min = Vector2.Max(Min, other.Min);
        // Without overlap the difference is negative, as 2 - 5 = -3, and is raised to a size of 0.
        return new Rect(min, Vector2.Max(Vector2.Min(Max, other.Max) - min, Vector2.Zero));
    }

    public Rect Union(Rect other)
    {
        var min = Vector2.Min(Min, other.Min);
        return new Rect(min, Vector2.Max(Max, other.Max) - min);
    }
}
