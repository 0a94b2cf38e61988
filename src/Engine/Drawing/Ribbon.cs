using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A band along points that always shows its full width to the camera.</summary>
static class Ribbon
{
    /// <summary>Sharp corners would reach far out: they are cut at this many half widths.</summary>
    const float LongestCorner = 3;

    /// <summary>Width and colour run from the first point to the last. The texture is stretched along the band.</summary>
    public static void Draw(
        DrawList list,
        ReadOnlySpan<Vector3> points,
        (float Start, float End) width,
        (Color Start, Color End) color,
        Texture texture,
        Material? material
    )
    {
        if (points.Length < 2)
        {
            return;
        }

        var view = Camera.Current?.Forward ?? Vector3.UnitZ;
        var quads = list.AddQuads(points.Length - 1, texture, material);
        for (var i = 0; i < points.Length; i++)
        {
            var along = i / (points.Length - 1f);
            var side = SideAt(points, i, view) * (float.Lerp(width.Start, width.End, along) / 2);
            var ink = Color.Lerp(color.Start, color.End, along).ToPremultiplied();
            var upper = new Vertex(points[i] + side, new Vector2(along, 0), ink);
            var lower = new Vertex(points[i] - side, new Vector2(along, 1), ink);
            if (i > 0)
            {
                (quads[(i * 4) - 2], quads[(i * 4) - 1]) = (upper, lower);
            }

            if (i < points.Length - 1)
            {
                (quads[(i * 4) + 1], quads[i * 4]) = (upper, lower);
            }
        }
    }

    static Vector3 SideAt(ReadOnlySpan<Vector3> points, int at, Vector3 view)
    {
        var before = at > 0 ? Across(points[at - 1], points[at], view) : Vector3.Zero;
        var after = at < points.Length - 1 ? Across(points[at], points[at + 1], view) : Vector3.Zero;
        var both = before + after;
        if (before == Vector3.Zero || after == Vector3.Zero || both.LengthSquared() < 1e-6f)
        {
            return before == Vector3.Zero ? after : before;
        }

        var middle = Vector3.Normalize(both);
        return middle / Math.Max(Vector3.Dot(middle, before), 1 / LongestCorner);
    }

    static Vector3 Across(Vector3 from, Vector3 to, Vector3 view)
    {
        var across = Vector3.Cross(to - from, view);
        return across.LengthSquared() > 1e-12f ? Vector3.Normalize(-across) : Vector3.Zero;
    }
}
