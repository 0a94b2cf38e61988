/*
 * Draws a ribbon through a list of points, with width and colour given for both ends. Bounds and
 * drawing both take their points from Places, which brings them into world coordinates first, so
 * the two agree on where the line lies.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>A line through points.</summary>
public sealed class LineRenderer : Drawable
{
    /// <summary>
    /// Holds the transformed points between calls, so that drawing does not allocate each time. It
    /// grows but does not shrink.
    /// </summary>
    Vector3[] places = [];

    public List<Vector3> Points { get; set; } = [];

    /// <summary>The points are world coordinates; off: they move with the object.</summary>
    public bool UseWorldSpace { get; set; } = true;

    public float StartWidth { get; set; } = 1;

    public float EndWidth { get; set; } = 1;

    public float WidthMultiplier { get; set; } = 1;

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    public override Bounds WorldBounds
    {
        get
        {
            var bounds = Bounds.Empty;
            foreach (var point in Places())
            {
                bounds = bounds.Include(point);
            }

            return bounds;
        }
    }

    public override void Draw(DrawList list, in Color tint)
    {
        var ink = Color * tint;
        Ribbon.Draw(
            list,
            Places(),
            (StartWidth * WidthMultiplier, EndWidth * WidthMultiplier),
            (StartColor * ink, EndColor * ink),
            Material?.MainTexture ?? Texture.White,
            Material
        );
    }

    ReadOnlySpan<Vector3> Places()
    {
        var points = CollectionsMarshal.AsSpan(Points);
        if (UseWorldSpace)
        {
            // This is a view of the list's own storage, so Points must not be added to or removed
            // from while it is in use.
            return points;
        }

        if (places.Length < points.Length)
        {
            places = new Vector3[points.Length];
        }

        var matrix = Object.WorldMatrix;
        for (var i = 0; i < points.Length; i++)
        {
            places[i] = Vector3.Transform(points[i], matrix);
        }

        // Cut to the present count, since the buffer may still hold points of a longer line. The
        // next call overwrites what this span shows.
        return places.AsSpan(0, points.Length);
    }
}
