/*
 * Draws a sprite as quads in the object's local space and keeps that mesh between frames. Draw
 * compares the current settings with those of the last build and calls Build only when they
 * differ. Build lays out the quads for the draw mode, and Flip then mirrors them in place. Mesh
 * and WorldBounds both take their rectangle from AreaOf, so they agree.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A flat picture in the world, its pivot at the object's place.</summary>
public class SpriteRenderer : Drawable
{
    readonly QuadMesh mesh = new();
    (Sprite? Sprite, bool FlipX, bool FlipY, SpriteDrawMode Mode, Vector2 Size, bool IsPlain) built;

    public Sprite? Sprite { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public SpriteDrawMode DrawMode { get; set; }

    /// <summary>For sliced and tiled sprites, in local units.</summary>
    public Vector2 Size { get; set; } = Vector2.One;

    public override Bounds WorldBounds => Sprite is { } sprite ? BoundsOf(AreaOf(sprite)).Transform(Object.WorldMatrix) : Bounds.Empty;

    public override void Draw(DrawList list, in Color tint)
    {
        if (Sprite is not { } sprite)
        {
            return;
        }

        // Whatever shapes the mesh must be in this key. Of the material only its absence counts,
        // because Build leaves out clear parts just then; colour is passed at each draw.
        var wanted = (sprite, FlipX, FlipY, DrawMode, Size, Material is null);
        if (built != wanted)
        {
            built = wanted;
            Build(sprite);
        }

        mesh.Draw(list, Object, sprite.Texture, Material, Color * tint, Cover);
    }

    static Bounds BoundsOf(Rect area) => new(new Vector3(area.Min, 0), new Vector3(area.Max, 0));

    Rect AreaOf(Sprite sprite)
    {
        var size = DrawMode == SpriteDrawMode.Simple ? sprite.Area.Size / sprite.PixelsPerUnit : Size;
        // The pivot is mirrored too, so that it still lies at the origin after Flip. With pivot
        // 0.2, width 10 and FlipX, the area runs from -8 to 2; the pivot's point at -6 is mirrored
        // to 0.
        var pivot = new Vector2(FlipX ? 1 - sprite.Pivot.X : sprite.Pivot.X, FlipY ? 1 - sprite.Pivot.Y : sprite.Pivot.Y);
        return new Rect(-size * pivot, size);
    }

    void Build(Sprite sprite)
    {
        mesh.Clear();
        var area = AreaOf(sprite);
        if (DrawMode == SpriteDrawMode.Simple)
        {
            // A shader of its own may show something where the picture is clear.
            foreach (var part in Material is null ? PaintedParts.Of(sprite) : PaintedParts.Whole)
            {
                AddPart(sprite, area, part);
            }
        }
        else
        {
            // Borders are cut for layout units, of which a world unit has a hundred or so.
            var unit = sprite.PixelsPerUnit / sprite.Density;
            ImageMesh.Build(mesh, sprite, new Rect(area.Min * unit, area.Size * unit), DrawMode == SpriteDrawMode.Tiled);
            foreach (ref var point in mesh.Points)
            {
                // Back to local units: at 100 pixels per unit and density 2, a width of 3 was
                // built as 150.
                point.Position /= unit;
            }
        }

        Flip(area);
    }

    void AddPart(Sprite sprite, Rect area, Rect part)
    {
        var (upperLeft, lowerRight) = sprite.Uvs;
        // Parts count y downward, so the lower left corner takes the part's largest y.
        var (low, high) = (new Vector2(part.Min.X, part.Max.Y), new Vector2(part.Max.X, part.Min.Y));
        var (top, across) = (new Vector2(area.Min.X, area.Max.Y), new Vector2(area.Size.X, -area.Size.Y));
        mesh.Add(
            top + (across * low),
            top + (across * high),
            Vector2.Lerp(upperLeft, lowerRight, low),
            Vector2.Lerp(upperLeft, lowerRight, high)
        );
    }

    void Flip(Rect area)
    {
        var (turn, sum) = (new Vector2(FlipX ? -1 : 1, FlipY ? -1 : 1), area.Min + area.Max);
        foreach (ref var point in mesh.Points)
        {
            point.Position = (point.Position * turn) + new Vector2(FlipX ? sum.X : 0, FlipY ? sum.Y : 0);
        }
    }
}
