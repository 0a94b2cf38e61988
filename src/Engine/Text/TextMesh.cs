/*
 * Turns a laid out text into textured quads, grouped by atlas page for drawing. Build makes one
 * pass for the outline, if there is one, and one for the letters; each walks the lines with a pen,
 * adds a quad per visible glyph and then sorts its own quads by page. The lists stay in step: quad
 * n has its page at n and its corners from 4n on, and the runs count off the quads in that order.
 * Draw only copies, so it can be repeated until the next Build.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>The corners of a text's glyphs in the world, kept until something about them changes.</summary>
sealed class TextMesh
{
    readonly List<Vertex> corners = [];

    /// <summary>The atlas page of each quad.</summary>
    readonly List<AtlasPage> pages = [];

    readonly List<(AtlasPage Page, int Quads)> runs = [];
    bool isOnGrid;

    public void Build(TextLayout layout, in TextView view)
    {
        corners.Clear();
        pages.Clear();
        runs.Clear();
        isOnGrid = view.IsOnGrid;
        // The edges go in first so that the letters are drawn over them. Both passes go through
        // the same code, and a width of 0 marks the letters.
        if (view.Outline > 0 && view.OutlineColor.A > 0)
        {
            Add(layout, view, view.Outline);
        }

        Add(layout, view, 0);
    }

    public void Draw(DrawList list, Material? material)
    {
        var all = CollectionsMarshal.AsSpan(corners);
        foreach (var (page, quads) in runs)
        {
            all[..(quads * 4)].CopyTo(list.AddQuads(quads, page, material));
            // The runs follow each other without gaps, so cutting off the quads just copied leaves
            // the next run in front.
            all = all[(quads * 4)..];
        }
    }

    void Add(TextLayout layout, in TextView view, float outline)
    {
        // Grouping starts at this pass's own quads; otherwise letters could be moved in among the
        // edges.
        var first = pages.Count;
        foreach (ref readonly var line in layout.Lines)
        {
            var pen = new Vector2(line.Left, line.Baseline);
            foreach (ref readonly var glyph in layout.Glyphs[line.FirstGlyph..line.EndGlyph])
            {
                if (glyph.Kind == TextGlyphKind.Visible)
                {
                    Add(glyph, pen + glyph.Offset, view, outline);
                }

                // Spaces and glyphs that yield no quad still move the pen. The offset shifts only
                // the picture and is not carried on.
                pen.X += glyph.Advance;
            }

            if (line.HasEllipsis)
            {
                // The pen stands behind the last glyph kept, which is where the mark belongs.
                Add(layout.Ellipsis, pen, view, outline);
            }
        }

        Group(first);
    }

    /// <summary>Brings quads of the same page together, or a text whose glyphs lie on two pages would be drawn letter by letter.</summary>
    void Group(int first)
    {
        while (first < pages.Count)
        {
            var page = pages[first];
            var end = first;
            // Pages A B A B: the third quad changes places with the second, giving A A B B and the
            // runs A 2 and B 2. Swapping does not keep the reading order. The first quad always
            // matches itself, so each round makes progress.
            for (var i = first; i < pages.Count; i++)
            {
                if (ReferenceEquals(pages[i], page))
                {
                    Swap(i, end++);
                }
            }

            runs.Add((page, end - first));
            first = end;
        }
    }

    void Swap(int a, int b)
    {
        if (a == b)
        {
            return;
        }

        (pages[a], pages[b]) = (pages[b], pages[a]);
        for (var corner = 0; corner < 4; corner++)
        {
            var (from, to) = ((a * 4) + corner, (b * 4) + corner);
            (corners[from], corners[to]) = (corners[to], corners[from]);
        }
    }

    void Add(in TextGlyph glyph, Vector2 pen, in TextView view, float outline)
    {
        var color = outline > 0 ? view.OutlineColor : view.Color;
        if (glyph.Color is { } own)
        {
            // The alpha of a tag hides its text's edge, too; that of the label fades all of it.
            color = outline > 0 ? color.WithAlpha(color.A * own.A) : own.WithAlpha(own.A * view.Color.A);
        }

        if (glyph.Face is null || color.A <= 0)
        {
            return;
        }

        var pixels = glyph.Size * view.GlyphScale;
        if (isOnGrid)
        {
            AddOnGrid(glyph, pen, view, outline, pixels, color.ToPremultiplied());
        }
        else
        {
            AddFree(glyph, pen, view, outline, pixels, color.ToPremultiplied());
        }
    }

    /// <summary>Places a glyph on the pixel grid: one pixel of its picture covers one of the screen.</summary>
    void AddOnGrid(in TextGlyph glyph, Vector2 pen, in TextView view, float outline, float pixels, uint color)
    {
        // Only scale and shift are read from the matrix, so this result holds for a label that is
        // neither turned nor skewed.
        var world = new Vector2((pen.X * view.World.M11) + view.World.M41, (pen.Y * view.World.M22) + view.World.M42);
        var at = (world - view.PixelOrigin) * view.PixelsPerUnit;
        var step = QuartersBetween(glyph, pixels);
        // Rounds to the nearest multiple of the step, counted in parts of a pixel. If Steps is 4
        // and the step 2, an x of 10.3 gives 21 times 2, so 42: whole pixel 10 and a rest of 2.
        var quarters = (int)MathF.Floor((at.X * GlyphAtlas.Steps / step) + 0.5f) * step;
        // Floor instead of integer division keeps the rest from going negative left of the origin:
        // with 4 steps, -1 becomes pixel -1 and rest 3.
        var whole = (int)MathF.Floor((float)quarters / GlyphAtlas.Steps);
        var picture = GlyphAtlas.Get(glyph.Face!, glyph.Id, pixels, quarters - (whole * GlyphAtlas.Steps), outline * view.GlyphScale);
        if (picture.Page is null)
        {
            return;
        }

        // Only x is placed in parts of a pixel; y goes to the nearest whole one. Dividing and
        // adding the origin undoes the step from world to pixels above.
        var low = (new Vector2(whole + picture.Left, MathF.Floor(at.Y + 0.5f) + picture.Bottom) / view.PixelsPerUnit) + view.PixelOrigin;
        var high = low + (new Vector2(picture.Width, picture.Height) / view.PixelsPerUnit);
        var z = view.World.M43;
        AddQuad(picture, color, new Vector3(low, z), new Vector3(low.X, high.Y, z), new Vector3(high, z), new Vector3(high.X, low.Y, z));
    }

    /// <summary>
    /// How exactly a glyph is placed. Small letters need it to be evenly spaced; large and wide ones, of which there are thousands, do
    /// not.
    /// </summary>
    static int QuartersBetween(in TextGlyph glyph, float pixels)
    {
        // A coarser step means fewer different pictures of a glyph. At 20 pixels a narrow glyph
        // has step 1 and a wide one 2; from 48 pixels on both have 4.
        var isWide = glyph.Advance > glyph.Size * 0.8f;
        return pixels switch
        {
            < 26 => isWide ? 2 : 1,
            < 48 => isWide ? 4 : 2,
            _ => 4,
        };
    }

    void AddFree(in TextGlyph glyph, Vector2 pen, in TextView view, float outline, float pixels, uint color)
    {
        var picture = GlyphAtlas.Get(glyph.Face!, glyph.Id, pixels, 0, outline * view.GlyphScale);
        if (picture.Page is null)
        {
            return;
        }

        // The picture is measured in pixels and the pen in layout units, so the scale that gave
        // the pixel size is divided out before the matrix is applied.
        var low = pen + (new Vector2(picture.Left, picture.Bottom) / view.GlyphScale);
        var high = low + (new Vector2(picture.Width, picture.Height) / view.GlyphScale);
        AddQuad(
            picture,
            color,
            Vector3.Transform(new Vector3(low, 0), view.World),
            Vector3.Transform(new Vector3(low.X, high.Y, 0), view.World),
            Vector3.Transform(new Vector3(high, 0), view.World),
            Vector3.Transform(new Vector3(high.X, low.Y, 0), view.World)
        );
    }

    void AddQuad(in AtlasGlyph picture, uint color, Vector3 lowerLeft, Vector3 upperLeft, Vector3 upperRight, Vector3 lowerRight)
    {
        const float Pixel = 1f / AtlasPage.Side;
        var (left, top) = (picture.X * Pixel, picture.Y * Pixel);
        // The texture's v grows downward from the picture's top while y grows upward, so the lower
        // corners take the larger v.
        var (right, bottom) = (left + (picture.Width * Pixel), top + (picture.Height * Pixel));
        // The new entries hold no defined values yet, so all four have to be written below.
        CollectionsMarshal.SetCount(corners, corners.Count + 4);
        var quad = CollectionsMarshal.AsSpan(corners)[^4..];
        quad[0] = new Vertex(lowerLeft, new Vector2(left, bottom), color);
        quad[1] = new Vertex(upperLeft, new Vector2(left, top), color);
        quad[2] = new Vertex(upperRight, new Vector2(right, top), color);
        quad[3] = new Vertex(lowerRight, new Vector2(right, bottom), color);
        // Added along with the four corners, since Swap and Draw find corners by the index of the
        // page.
        pages.Add(picture.Page!);
    }
}
