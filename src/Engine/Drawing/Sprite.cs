using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A part of a texture with the borders that stay unstretched.</summary>
public sealed class Sprite(Texture texture, Rect area, string name = "") : IAsset
{
    public Sprite(Texture texture)
        : this(texture, new Rect(0, 0, texture.Width, texture.Height), texture.Name) { }

    public string Name { get; } = name;

    public Texture Texture { get; } = texture;

    /// <summary>Pixels from the upper left corner of the texture; here y grows downward.</summary>
    public Rect Area { get; } = area;

    /// <summary>Left, bottom, right and top border of a sliced picture, in pixels.</summary>
    public Vector4 Border { get; init; }

    /// <summary>Between the borders there is nothing to see: a sliced frame then costs no more than its edges.</summary>
    public bool IsHollow { get; init; }

    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    public float PixelsPerUnit { get; init; } = 100;

    /// <summary>Pixels of the picture for one unit of its layout size: vector pictures are drawn larger than they are shown.</summary>
    public float Density { get; init; } = 1;

    /// <summary>The picture's own size in layout units.</summary>
    public Vector2 Size => Area.Size / Density;

    /// <summary>The upper left and the lower right corner in the texture, 0 to 1 with y down.</summary>
    public (Vector2 UpperLeft, Vector2 LowerRight) Uvs
    {
        get
        {
            var whole = new Vector2(Texture.Width, Texture.Height);
            return (Area.Min / whole, Area.Max / whole);
        }
    }
}
