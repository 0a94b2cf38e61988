/*
 * Packs glyph bitmaps into one square texture: TryPlace reserves a rectangle, then Write copies
 * the coverage to the place it gave. Rows stack up from y 0 and each fills from left to right.
 * Single glyphs are not given back; only Clear frees room, and it voids every place handed out
 * before.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Veltrane.Engine;

/// <summary>A texture filled with glyphs, row after row of similar heights.</summary>
sealed class AtlasPage(int number) : Texture(Side, Side, new byte[Side * Side * 4], $"glyphs {number}")
{
    public const int Side = 2048;

    /// <summary>Heights are rounded up, so that neighbouring sizes share rows.</summary>
    const int RowStep = 4;

    readonly List<(int Top, int Height, int Used)> rows = [];
    int bottom;

    public bool IsEmpty => bottom == 0;

    public void Clear()
    {
        rows.Clear();
        bottom = 0;
        // Write touches only a glyph's own rectangle, so old pixels would otherwise stay in the
        // gaps.
        Array.Clear(Pixels!);
        MarkChanged();
    }

    public bool TryPlace(int width, int height, out int x, out int y)
    {
        var needed = (height + RowStep - 1) / RowStep * RowStep;
        for (var i = 0; i < rows.Count; i++)
        {
            var row = rows[i];
            // A height of 17 needs 20 and takes rows of 20 or 24; taller ones would waste room.
            if (row.Height >= needed && row.Height <= needed + RowStep && row.Used + width <= Side)
            {
                rows[i] = row with { Used = row.Used + width };
                (x, y) = (row.Used, row.Top);
                return true;
            }
        }

        (x, y) = (0, bottom);
        // A smaller glyph may still fit an existing row later.
        if (bottom + needed > Side)
        {
            return false;
        }

        rows.Add((bottom, needed, width));
        bottom += needed;
        return true;
    }

    /// <summary>Copies coverage as white of that opacity: vertices bring the colour.</summary>
    public void Write(SKBitmap sheet, int x, int y, int width, int height)
    {
        var source = sheet.GetPixelSpan();
        for (var row = 0; row < height; row++)
        {
            var from = source.Slice(row * sheet.RowBytes, width);
            var to = MemoryMarshal.Cast<byte, uint>(Pixels.AsSpan())[(((y + row) * Side) + x)..];
            for (var i = 0; i < from.Length; i++)
            {
                // Coverage 0x80 becomes 0x80808080, equal in all four channels.
                to[i] = from[i] * 0x01010101u;
            }
        }

        MarkChanged(y, height);
    }
}
