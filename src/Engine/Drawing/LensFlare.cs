/*
 * Projects the object's position to the screen and sets a quad for each element with a sprite
 * along the line through the middle. Draw works out places and sizes in pixels; Add turns the
 * corners back into world coordinates for the draw list. Without a current camera nothing is
 * drawn.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Light in the lens: pictures that add to what is there, in a row from the object's place through the middle of the screen.</summary>
public sealed class LensFlare : Drawable
{
    public List<FlareElement> Elements { get; set; } = [];

    public float Brightness { get; set; } = 1;

    public override void Draw(DrawList list, in Color tint)
    {
        if (Camera.Current is not { } camera || Brightness <= 0)
        {
            return;
        }

        var light = camera.WorldToScreen(Object.Position);
        if (light.Z <= camera.NearPlane)
        {
            return;
        }

        // The middle takes the light's depth, so the lerp moves across the screen alone. It does
        // not clamp: light at x 100, middle at 400 and Place 2 give 700.
        var middle = new Vector3(camera.PixelCenter, light.Z);
        foreach (var element in Elements)
        {
            if (element.Sprite is { } sprite)
            {
                var half = element.Size * camera.PixelSize.Y / 2;
                // Size 0.1 on 1080 pixels gives a half height of 54; a sprite area of 200 by 100
                // then gets a half width of 108.
                var size = new Vector2(half * sprite.Area.Width / Math.Max(sprite.Area.Height, 1), half);
                Add(list, camera, sprite, Vector3.Lerp(light, middle, element.Place), size, element.Color * Color * tint);
            }
        }
    }

    void Add(DrawList list, Camera camera, Sprite sprite, Vector3 at, Vector2 half, Color color)
    {
        // No alpha: the colour is added to what lies below.
        var ink =
            (color with { R = color.R * Brightness, G = color.G * Brightness, B = color.B * Brightness }).ToPremultiplied() & 0x00FFFFFF;
        var (upperLeft, lowerRight) = sprite.Uvs;
        var corners = list.AddQuads(1, sprite.Texture, Material);
        corners[0] = Corner(-half.X, -half.Y, new Vector2(upperLeft.X, lowerRight.Y));
        corners[1] = Corner(-half.X, half.Y, upperLeft);
        corners[2] = Corner(half.X, half.Y, new Vector2(lowerRight.X, upperLeft.Y));
        corners[3] = Corner(half.X, -half.Y, lowerRight);

        Vertex Corner(float x, float y, Vector2 uv) => new(camera.ScreenToWorld(at + new Vector3(x, y, 0)), uv, ink);
    }
}
