using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// Where a large picture is not clear. Much of a landscape's layers is air, and without a graphics card a clear pixel costs as much as
/// any other.
/// </summary>
static class PaintedParts
{
    const int LeastPixels = 600_000;
    const int CellWidth = 96;
    const int CellHeight = 16;

    /// <summary>Smoothing and smaller copies smear a picture by so many pixels.</summary>
    const int Smear = 8;

    public static readonly Rect[] Whole = [new(0, 0, 1, 1)];

    static readonly ConditionalWeakTable<Sprite, Rect[]> Known = [];

    /// <summary>Parts of the sprite, 0 to 1 with y down, that do not overlap.</summary>
    public static Rect[] Of(Sprite sprite) =>
        sprite.Area.Size.X * sprite.Area.Size.Y >= LeastPixels && sprite.Texture.Version == 0 && GlTextures.IsWhole(sprite.Texture)
            ? Known.GetValue(sprite, Find)
            : Whole;

    static Rect[] Find(Sprite sprite)
    {
        var (parts, size, painted) = (new List<Rect>(), sprite.Area.Size, 0f);
        for (var x = 0f; x < size.X; x += CellWidth)
        {
            float? top = null;
            for (var y = 0f; y < size.Y + CellHeight; y += CellHeight)
            {
                if (y < size.Y && !IsClear(sprite.Texture, sprite.Area.Min + new Vector2(x, y)))
                {
                    top ??= y;
                }
                else if (top is { } from)
                {
                    var (min, max) = (new Vector2(x, from) / size, Vector2.Min(new Vector2(x + CellWidth, y), size) / size);
                    parts.Add(new Rect(min, max - min));
                    (top, painted) = (null, painted + ((max.X - min.X) * (max.Y - min.Y)));
                }
            }
        }

        return painted < 0.9f ? [.. parts] : Whole;
    }

    static bool IsClear(Texture texture, Vector2 cell)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(texture.Pixels);
        var (left, right) = (Math.Max((int)cell.X - Smear, 0), Math.Min((int)cell.X + CellWidth + Smear, texture.Width));
        for (var y = Math.Max((int)cell.Y - Smear, 0); y < Math.Min((int)cell.Y + CellHeight + Smear, texture.Height); y++)
        {
            if (pixels[((y * texture.Width) + left)..((y * texture.Width) + right)].ContainsAnyExcept(0u))
            {
                return false;
            }
        }

        return true;
    }
}
