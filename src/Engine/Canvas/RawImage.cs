using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A whole texture, or a part that may move over it: for render targets, downloaded pictures and running backgrounds.</summary>
public class RawImage : Graphic
{
    readonly QuadMesh mesh = new();
    (Rect Area, Rect Uv) builtFor;

    /// <summary>None: a plain coloured area.</summary>
    public Texture? Texture { get; set; }

    /// <summary>The part of the texture, 0 to 1 with y up. Beyond that a repeating texture begins again.</summary>
    public Rect UvRect { get; set; } = new(0, 0, 1, 1);

    public override void Draw(DrawList list, in Color tint)
    {
        var area = Object.Rect;
        if (builtFor != (area, UvRect))
        {
            builtFor = (area, UvRect);
            mesh.Clear();
            if (!area.IsEmpty)
            {
                mesh.Add(area.Min, area.Max, new Vector2(UvRect.Left, 1 - UvRect.Bottom), new Vector2(UvRect.Right, 1 - UvRect.Top));
            }
        }

        mesh.Draw(list, Object, Texture ?? Texture.White, Material, Color * tint, Cover);
    }
}
