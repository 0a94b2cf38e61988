using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>A corner of a graphic in its object's local coordinates, with its place in the texture (0 to 1, y down).</summary>
public record struct MeshPoint(Vector2 Position, Vector2 Uv);

/// <summary>
/// The quads of one graphic. They stay in world coordinates from frame to frame: a graphic that stands still costs a copy of its
/// corners, one that moves a sum for each.
/// </summary>
public sealed class QuadMesh
{
    readonly List<MeshPoint> points = [];
    Vertex[] corners = [];
    int placeVersion = -1;
    uint color;

    /// <summary>Four for each quad, going around. Whoever changes them calls <see cref="MarkChanged"/>.</summary>
    public Span<MeshPoint> Points => CollectionsMarshal.AsSpan(points);

    public void Clear()
    {
        points.Clear();
        MarkChanged();
    }

    public void MarkChanged() => placeVersion = -1;

    /// <summary>Adds an upright part; the uvs belong to its lower left and upper right corner.</summary>
    public void Add(Vector2 min, Vector2 max, Vector2 uvMin, Vector2 uvMax) =>
        Add(
            new MeshPoint(min, uvMin),
            new MeshPoint(new Vector2(min.X, max.Y), new Vector2(uvMin.X, uvMax.Y)),
            new MeshPoint(max, uvMax),
            new MeshPoint(new Vector2(max.X, min.Y), new Vector2(uvMax.X, uvMin.Y))
        );

    public void Add(MeshPoint a, MeshPoint b, MeshPoint c, MeshPoint d)
    {
        points.Add(a);
        points.Add(b);
        points.Add(c);
        points.Add(d);
    }

    public void Draw(DrawList list, SceneObject place, Texture texture, Material? material, in Color tint, float cover = 1)
    {
        var wanted = tint.ToPremultiplied(cover);

        // Clear pictures are there to be hit. Only a shader of its own could make them visible.
        if (points.Count == 0 || (wanted == 0 && material is null))
        {
            return;
        }

        var version = place.PlaceVersion;
        if (version != placeVersion || wanted != color)
        {
            Build(place.WorldMatrix, wanted);
            (placeVersion, color) = (version, wanted);
        }

        corners.AsSpan(0, points.Count).CopyTo(list.AddQuads(points.Count / 4, texture, material));
    }

    void Build(in Matrix4x4 matrix, uint newColor)
    {
        if (corners.Length < points.Count)
        {
            corners = new Vertex[points.Count];
        }

        var right = new Vector3(matrix.M11, matrix.M12, matrix.M13);
        var up = new Vector3(matrix.M21, matrix.M22, matrix.M23);
        var origin = matrix.Translation;
        var source = Points;
        for (var i = 0; i < source.Length; i++)
        {
            ref readonly var point = ref source[i];
            corners[i] = new Vertex(origin + (right * point.Position.X) + (up * point.Position.Y), point.Uv, newColor);
        }
    }
}
