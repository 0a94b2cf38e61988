using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A flat shape of triangles. Corners are in local coordinates; uvs run from 0 to 1 with y down.</summary>
public sealed class Mesh(Vector3[] corners, Vector2[] uvs, params ushort[][] parts) : IAsset
{
    /// <summary>A square with sides of 1 around the origin.</summary>
    public static Mesh Quad { get; } =
        new(
            [new Vector3(-0.5f, -0.5f, 0), new Vector3(-0.5f, 0.5f, 0), new Vector3(0.5f, 0.5f, 0), new Vector3(0.5f, -0.5f, 0)],
            [new Vector2(0, 1), new Vector2(0, 0), new Vector2(1, 0), new Vector2(1, 1)],
            [0, 1, 2, 0, 2, 3]
        );

    /// <summary>Code that deforms the mesh changes these entries in place.</summary>
    public Vector3[] Corners { get; } = corners;

    public Vector2[] Uvs { get; } = uvs;

    /// <summary>A colour for each corner, or none.</summary>
    public Color[]? Colors { get; init; }

    /// <summary>Lists of triangles, each with a material of its own.</summary>
    public ushort[][] Parts { get; } = parts;

    public Bounds Bounds
    {
        get
        {
            var bounds = Bounds.Empty;
            foreach (var corner in Corners)
            {
                bounds = bounds.Include(corner);
            }

            return bounds;
        }
    }
}
