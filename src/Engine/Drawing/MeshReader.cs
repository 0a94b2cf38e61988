/*
 * Turns an outline into a fan of triangles around the origin, with uvs stretched over the bounds.
 * Each edge should be in plain view of the origin, or triangles overlap.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Reads <c>&lt;Mesh points="0 40, 30 -20, -30 -20"/&gt;</c>: an outline that is filled from the origin.</summary>
static class MeshReader
{
    public static Mesh? Read(AssetFile asset) => PlainAsset.Read(asset, Read);

    static Mesh? Read(MarkupElement root)
    {
        var points = root.Require("points")
            .Split(',')
            .Select(static text => TextValue.TryParse(typeof(Vector3), text, out var point) ? point : null);
        List<object?> outline = [.. points];
        if (outline.Count < 3 || outline.Contains(null))
        {
            root.Report("An outline is three or more points, parted by commas");
            return null;
        }

        Vector3[] corners = [.. outline.Cast<Vector3>(), Vector3.Zero];
        var bounds = corners.Aggregate(Bounds.Empty, static (all, corner) => all.Include(corner));
        // The lower limit avoids dividing by zero on a flat axis, such as z when all points share
        // it.
        var places = corners.Select(corner => (corner - bounds.Min) / Vector3.Max(bounds.Size, new Vector3(0.0001f)));
        var count = outline.Count;
        // The origin was appended last, so its index is the count. Three points give 3 0 1, 3 1 2
        // and 3 2 0, the remainder closing the outline.
        var triangles = Enumerable.Range(0, count).SelectMany(i => new[] { (ushort)count, (ushort)i, (ushort)((i + 1) % count) });
        return new Mesh(corners, [.. places.Select(static place => new Vector2(place.X, 1 - place.Y))], [.. triangles]);
    }
}
