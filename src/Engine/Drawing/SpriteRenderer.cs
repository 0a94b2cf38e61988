using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A flat picture in the world, its pivot at the object's place.</summary>
public class SpriteRenderer : Drawable
{
    public Sprite? Sprite { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public override void Draw(DrawList list, in Color tint)
    {
        if (Sprite is not { } sprite)
        {
            return;
        }

        var size = sprite.Area.Size / sprite.PixelsPerUnit;
        var low = -size * sprite.Pivot;
        var color = (Color * tint).ToPremultiplied();
        var (uvMin, uvMax) = sprite.Uvs;
        (uvMin.X, uvMax.X) = FlipX ? (uvMax.X, uvMin.X) : (uvMin.X, uvMax.X);
        (uvMin.Y, uvMax.Y) = FlipY ? (uvMax.Y, uvMin.Y) : (uvMin.Y, uvMax.Y);
        var high = low + size;
        var matrix = Object.WorldMatrix;
        var corners = list.AddQuads(1, sprite.Texture, Material);
        corners[0] = new Vertex(Vector3.Transform(new Vector3(low, 0), matrix), new Vector2(uvMin.X, uvMax.Y), color);
        corners[1] = new Vertex(Vector3.Transform(new Vector3(low.X, high.Y, 0), matrix), uvMin, color);
        corners[2] = new Vertex(Vector3.Transform(new Vector3(high, 0), matrix), new Vector2(uvMax.X, uvMin.Y), color);
        corners[3] = new Vertex(Vector3.Transform(new Vector3(high.X, low.Y, 0), matrix), uvMax, color);
    }
}
