using System.Runtime.InteropServices;
using SkiaSharp;

namespace Veltrane.Engine;

/// <summary>
/// Pictures of glyphs at the size in pixels that they are shown at, drawn when a text first needs them. Small ones exist at several
/// offsets within a pixel, so that letters are both sharp and evenly spaced.
/// </summary>
static class GlyphAtlas
{
    /// <summary>Glyphs are kept apart by quarters of a pixel, in size as in position.</summary>
    public const int Steps = 4;

    /// <summary>A screen needs one. With more than these the atlas starts over: nobody looks at the old sizes any longer.</summary>
    const int MostPages = 3;

    static readonly Dictionary<ulong, AtlasGlyph> Glyphs = [];
    static readonly List<AtlasPage> Pages = [];
    static readonly SKPaint Paint = new()
    {
        IsAntialias = true,
        Color = SKColors.White,
        StrokeJoin = SKStrokeJoin.Round,
    };
    static SKBitmap sheet = NewSheet(256, 256);
    static SKCanvas canvas = new(sheet);
    static long checkedIn = -1;

    /// <summary>Grows when all earlier glyphs became invalid.</summary>
    public static int Version { get; private set; }

    /// <summary>The glyph's picture, made for a place of so many quarters of a pixel behind a whole one.</summary>
    public static AtlasGlyph Get(FontFace face, ushort glyph, float pixelSize, int quarters, float outline)
    {
        var size = Math.Clamp((int)((pixelSize * Steps) + 0.5f), 1, 0x3FFF);
        var edge = Math.Clamp((int)((outline * Steps) + 0.5f), 0, 0xFF);
        var key = glyph | ((ulong)face.Id << 16) | ((ulong)size << 32) | ((ulong)quarters << 46) | ((ulong)edge << 48);
        ref var known = ref CollectionsMarshal.GetValueRefOrAddDefault(Glyphs, key, out var exists);
        return exists ? known : known = Draw(face, glyph, (float)size / Steps, (float)quarters / Steps, (float)edge / Steps);
    }

    /// <summary>Once a frame, before the first text: glyphs may only vanish while nobody has drawn with them yet.</summary>
    public static void BeginFrame()
    {
        if (checkedIn == Time.Frame)
        {
            return;
        }

        checkedIn = Time.Frame;
        if (Pages.Count <= MostPages || Pages[MostPages].IsEmpty)
        {
            return;
        }

        Version++;
        Glyphs.Clear();
        foreach (var page in Pages)
        {
            page.Clear();
        }
    }

    static AtlasGlyph Draw(FontFace face, ushort glyph, float size, float offset, float outline)
    {
        face.Outlines.Size = size;
        using var path = face.Outlines.GetGlyphPath(glyph);
        if (path is null || path.IsEmpty)
        {
            return default;
        }

        path.Transform(SKMatrix.CreateTranslation(offset, 0));
        var bounds = path.Bounds;
        bounds.Inflate(outline + 1, outline + 1);
        var area = SKRectI.Ceiling(bounds, outwards: true);
        if (area.Width > AtlasPage.Side || area.Height > AtlasPage.Side)
        {
            return default;
        }

        Fill(path, area, outline);
        var page = Place(area.Width, area.Height, out var x, out var y);
        page.Write(sheet, x, y, area.Width, area.Height);
        return new AtlasGlyph(page, x, y, area.Left, -area.Bottom, area.Width, area.Height);
    }

    static void Fill(SKPath path, SKRectI area, float outline)
    {
        if (sheet.Width < area.Width || sheet.Height < area.Height)
        {
            canvas.Dispose();
            var old = sheet;
            sheet = NewSheet(Math.Max(old.Width, area.Width), Math.Max(old.Height, area.Height));
            old.Dispose();
            canvas = new SKCanvas(sheet);
        }

        sheet.GetPixelSpan()[..(area.Height * sheet.RowBytes)].Clear();
        canvas.Save();
        canvas.Translate(-area.Left, -area.Top);
        Paint.Style = outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        Paint.StrokeWidth = outline * 2;
        canvas.DrawPath(path, Paint);
        canvas.Restore();
    }

    static SKBitmap NewSheet(int width, int height) => new(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));

    static AtlasPage Place(int width, int height, out int x, out int y)
    {
        foreach (var page in Pages)
        {
            if (page.TryPlace(width, height, out x, out y))
            {
                return page;
            }
        }

        var fresh = new AtlasPage(Pages.Count);
        Pages.Add(fresh);
        fresh.TryPlace(width, height, out x, out y);
        return fresh;
    }
}

/// <summary>A glyph's picture: its place on the page from the top left, and the corner and size around the pen, y up, in pixels.</summary>
readonly record struct AtlasGlyph(AtlasPage? Page, int X, int Y, int Left, int Bottom, int Width, int Height);
