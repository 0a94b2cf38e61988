using System.Numerics;

namespace Veltrane.Client;

/// <summary>A picture whose corners stand elsewhere than those of its rectangle: slanted panels and the like.</summary>
public sealed class ZVCUICustomImage : Image
{
    /// <summary>How far each corner is moved, in layout units, going around from the lower left one. Corners without an entry stay.</summary>
    public Vector2[] vertOffset = [];

    /// <summary>The same as parts of width and height, for rectangles that change their size.</summary>
    public Vector2[] vertRelativeOffset = [];

    /// <summary>The picture is cut along the new edge instead of bent with it.</summary>
    public bool maintainImage = true;

    /// <summary>The relative offsets count instead of the absolute ones.</summary>
    public bool relativeOffset;

    protected override void BuildMesh(QuadMesh mesh)
    {
        base.BuildMesh(mesh);
        var points = mesh.Points;
        var size = Object.Rect.Size;
        if (points.Length < 4)
        {
            return;
        }

        var wholePicture = points[2].Uv - points[0].Uv;
        var offsets = relativeOffset ? vertRelativeOffset : vertOffset;
        for (var i = 0; i < Math.Min(points.Length, offsets.Length); i++)
        {
            var part = relativeOffset ? offsets[i] : offsets[i] / size;
            points[i].Position += part * size;
            if (maintainImage)
            {
                points[i].Uv += part * wholePicture;
            }
        }
    }
}
