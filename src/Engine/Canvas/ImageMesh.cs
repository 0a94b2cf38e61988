/*
 * Turns a rectangle and a sprite into the quads of a mesh. Each Build finds the sprite's corners
 * in the texture, fills the shared Columns and Rows with strips and lets Cross pair them; radial
 * fills go to RadialFill instead. The lists serve one picture at a time and must be cleared before
 * strips are added. The mesh itself is not cleared here: Image empties it before building.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Cuts an image into quads. Plain, sliced and tiled pictures are the same: each axis is a row of strips, and every pair of strips
/// makes a quad.
/// </summary>
static class ImageMesh
{
    /// <summary>More repetitions along an axis are stretched: nobody could see them apart.</summary>
    const int MostTiles = 256;

    static readonly List<Strip> Columns = [];
    static readonly List<Strip> Rows = [];

    /// <summary>A stretch along one axis, in local units, and the part of the texture on it.</summary>
    readonly record struct Strip(float From, float To, float UvFrom, float UvTo);

    public static void Build(QuadMesh mesh, Image image, Rect area)
    {
        var (uvMin, uvMax) = Uvs(image.Sprite);
        // Relies on the enum's order: Around and what follows it are not cut into strips.
        if (image.Type == ImageType.Filled && image.FillMethod >= FillMethod.Around)
        {
            RadialFill.Build(mesh, image, area, uvMin, uvMax);
            return;
        }

        Columns.Clear();
        Rows.Clear();
        AddStrips(Columns, image, area, 0, uvMin.X, uvMax.X);
        AddStrips(Rows, image, area, 1, uvMin.Y, uvMax.Y);
        Cross(mesh, image is { Type: ImageType.Sliced, Sprite.IsHollow: true });
    }

    /// <summary>The same for a sprite of the world, sliced or tiled.</summary>
    public static void Build(QuadMesh mesh, Sprite sprite, Rect area, bool tiled)
    {
        var (uvMin, uvMax) = Uvs(sprite);
        Columns.Clear();
        Rows.Clear();
        AddBordered(Columns, sprite, new Strip(area.Left, area.Right, uvMin.X, uvMax.X), 0, tiled);
        AddBordered(Rows, sprite, new Strip(area.Bottom, area.Top, uvMin.Y, uvMax.Y), 1, tiled);
        Cross(mesh, sprite.IsHollow && !tiled);
    }

    static void Cross(QuadMesh mesh, bool hollow)
    {
        // Index 1 is the middle only with three strips each way. A missing border or a
        // squeezed-out centre shifts the strips, and then no quad is left out.
        hollow &= Rows.Count == 3 && Columns.Count == 3;
        foreach (var row in Rows)
        {
            foreach (var column in Columns)
            {
                if (hollow && row == Rows[1] && column == Columns[1])
                {
                    continue;
                }

                mesh.Add(
                    new Vector2(column.From, row.From),
                    new Vector2(column.To, row.To),
                    new Vector2(column.UvFrom, row.UvFrom),
                    new Vector2(column.UvTo, row.UvTo)
                );
            }
        }
    }

    /// <summary>The places in the texture of the sprite's lower left and upper right corner.</summary>
    static (Vector2 Min, Vector2 Max) Uvs(Sprite? sprite)
    {
        if (sprite is null)
        {
            return (new Vector2(0, 1), new Vector2(1, 0));
        }

        var whole = new Vector2(sprite.Texture.Width, sprite.Texture.Height);
        var (area, low, high) = (sprite.Area, sprite.Area.Min / whole, sprite.Area.Max / whole);
        // V runs down the texture while local Y runs up: an area from 0.2 to 0.6 of the height
        // gets 0.6 at its lower edge and 0.2 at its upper. An empty area gives one point for both
        // corners.
        return area.IsEmpty ? (low, low) : (new Vector2(low.X, high.Y), new Vector2(high.X, low.Y));
    }

    static void AddStrips(List<Strip> strips, Image image, Rect area, int axis, float uvFrom, float uvTo)
    {
        var (from, to) = (area.Min[axis], area.Max[axis]);
        switch (image.Type)
        {
            // Without a sprite there are no borders to read, so both types end in the plain strip
            // below.
            case ImageType.Sliced or ImageType.Tiled when image.Sprite is { } sprite:
                AddBordered(strips, sprite, new Strip(from, to, uvFrom, uvTo), axis, image.Type == ImageType.Tiled);
                break;
            case ImageType.Filled:
                AddFilled(strips, image, new Strip(from, to, uvFrom, uvTo), axis);
                break;
            default:
                strips.Add(new Strip(from, to, uvFrom, uvTo));
                break;
        }
    }

    static void AddFilled(List<Strip> strips, Image image, Strip whole, int axis)
    {
        // Only the fill's own axis is cut. RightToLeft with an amount of 0.25 gives columns from
        // 0.75 to 1 and rows from 0 to 1.
        var (from, to) = (image.FillMethod, axis) switch
        {
            (FillMethod.LeftToRight, 0) or (FillMethod.BottomToTop, 1) => (0, image.FillAmount),
            (FillMethod.RightToLeft, 0) or (FillMethod.TopToBottom, 1) => (1 - image.FillAmount, 1),
            _ => (0f, 1f),
        };
        // An amount of 0 leaves no strip, so Cross adds no quad. Place and texture are cut by the
        // same share, which crops the picture instead of squeezing it.
        if (from < to)
        {
            strips.Add(
                new Strip(
                    float.Lerp(whole.From, whole.To, from),
                    float.Lerp(whole.From, whole.To, to),
                    float.Lerp(whole.UvFrom, whole.UvTo, from),
                    float.Lerp(whole.UvFrom, whole.UvTo, to)
                )
            );
        }
    }

    static void AddBordered(List<Strip> strips, Sprite sprite, Strip whole, int axis, bool tiled)
    {
        var pixels = Math.Max(sprite.Area.Size[axis], 1);
        var (low, high) = axis == 0 ? (sprite.Border.X, sprite.Border.Z) : (sprite.Border.Y, sprite.Border.W);
        var length = whole.To - whole.From;
        // Worked out while the borders are still in texture pixels. Of 100 pixels with borders of
        // 10 and 20, the inner part runs from 0.1 to 0.8.
        var lowUv = float.Lerp(whole.UvFrom, whole.UvTo, low / pixels);
        var highUv = float.Lerp(whole.UvTo, whole.UvFrom, high / pixels);
        (low, high) = (low / sprite.Density, high / sprite.Density);

        // A rectangle smaller than its borders squeezes them instead of turning them inside out.
        var squeeze = low + high > length ? length / (low + high) : 1;
        // Borders of 40 and 40 on a length of 40 shrink to 20 each, and the inner strip is
        // dropped.
        var (innerFrom, innerTo) = (whole.From + (low * squeeze), whole.To - (high * squeeze));
        if (low > 0)
        {
            strips.Add(new Strip(whole.From, innerFrom, whole.UvFrom, lowUv));
        }

        if (innerTo > innerFrom)
        {
            // The repeat length is the sprite's middle in local units; 0 asks for one stretched
            // strip.
            AddInner(strips, new Strip(innerFrom, innerTo, lowUv, highUv), tiled ? (pixels / sprite.Density) - low - high : 0);
        }

        if (high > 0)
        {
            strips.Add(new Strip(innerTo, whole.To, highUv, whole.UvTo));
        }
    }

    static void AddInner(List<Strip> strips, Strip inner, float tile)
    {
        var length = inner.To - inner.From;
        if (tile <= 0)
        {
            strips.Add(inner);
            return;
        }

        tile = Math.Max(tile, length / MostTiles);
        // The slack keeps rounding in the sum from adding a sliver at the end.
        for (var from = 0f; from < length - 0.001f; from += tile)
        {
            var part = Math.Min(tile, length - from);
            // A length of 100 with tiles of 40 ends in a strip of 20 that shows the first half of
            // the tile.
            strips.Add(
                new Strip(inner.From + from, inner.From + from + part, inner.UvFrom, float.Lerp(inner.UvFrom, inner.UvTo, part / tile))
            );
        }
    }
}
