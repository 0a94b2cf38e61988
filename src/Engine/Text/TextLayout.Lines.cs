using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <remarks>Lines are found again only when the width changed or what may be cut.</remarks>
sealed partial class TextLayout
{
    /// <summary>A label as wide as its own text must not wrap by a rounding error.</summary>
    const float Tolerance = 0.02f;

    readonly List<TextLine> lines = [];
    TextBox brokenFor;

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    /// <summary>What stands at the end of a shortened line.</summary>
    public TextGlyph Ellipsis { get; private set; }

    public float MeasureHeight(float width, bool wrap, float lineSpacing)
    {
        var height = 0f;
        for (var at = 0; ; )
        {
            var end = FindLineEnd(at, wrap ? width : float.PositiveInfinity, out _, out var largest);
            at = Next(end);
            if (at < 0)
            {
                return height + font.GetLineHeight(largest);
            }

            height += font.GetLineHeight(largest) * lineSpacing;
        }
    }

    /// <summary>Fills the rectangle with lines. False when they stand there already.</summary>
    public bool Break(in TextBox box)
    {
        if (lines.Count > 0 && brokenFor == box)
        {
            return false;
        }

        brokenFor = box;
        lines.Clear();
        var top = 0f;
        var room = box.Rect.Height + Tolerance;
        for (var at = 0; at >= 0; )
        {
            var end = FindLineEnd(at, box.Wrap ? box.Rect.Width : float.PositiveInfinity, out var width, out var largest);
            var height = font.GetLineHeight(largest);
            if (lines.Count > 0 && (box.Cut || box.Ellipsis) && top + height > room)
            {
                if (box.Ellipsis)
                {
                    Shorten(box.Rect.Width);
                }

                break;
            }

            lines.Add(
                new TextLine(FirstCharacter(at), top, height)
                {
                    FirstGlyph = at,
                    EndGlyph = end,
                    Width = width,
                    Baseline = font.Ascent * largest,
                }
            );
            if (box.Ellipsis && width > box.Rect.Width + Tolerance)
            {
                Shorten(box.Rect.Width);
            }

            at = Next(end);
            top += height * box.LineSpacing;
        }

        Align(box);
        return true;
    }

    int FirstCharacter(int glyph) =>
        glyph < glyphs.Count ? glyphs[glyph].Character
        : glyphs.Count > 0 ? glyphs[^1].Character + 1
        : 0;

    /// <summary>The first glyph of the line after one that ends there; -1 when there is none.</summary>
    int Next(int end)
    {
        if (end >= glyphs.Count)
        {
            return -1;
        }

        return glyphs[end].Kind == TextGlyphKind.LineEnd ? end + 1 : end;
    }

    /// <summary>The glyph behind the line's last one. Spaces at its end hang over and count for nothing.</summary>
    int FindLineEnd(int start, float limit, out float width, out float largest)
    {
        var all = Glyphs;
        var (advance, breakAt, breakWidth, breakLargest) = (0f, -1, 0f, 0f);
        (width, largest) = (0, 0);
        for (var i = start; i < all.Length; i++)
        {
            ref readonly var glyph = ref all[i];
            if (glyph.MayStartLine && i > start)
            {
                (breakAt, breakWidth, breakLargest) = (i, width, largest);
            }

            var before = largest;
            largest = Math.Max(largest, glyph.Size);
            if (glyph.Kind == TextGlyphKind.LineEnd)
            {
                return i;
            }

            advance += glyph.Advance;
            if (glyph.Kind == TextGlyphKind.Space)
            {
                continue;
            }

            if (advance > limit + Tolerance && i > start)
            {
                // A word that is longer than the line breaks anywhere, but never inside a cluster.
                if (breakAt < 0)
                {
                    (breakAt, breakWidth, breakLargest) = (ClusterStart(i, start), advance - glyph.Advance, before);
                }

                (width, largest) = (breakWidth, breakLargest);
                return breakAt;
            }

            width = advance;
        }

        largest = largest > 0 ? largest : size;
        return all.Length;
    }

    int ClusterStart(int glyph, int lineStart)
    {
        var at = glyph;
        while (at > lineStart && glyphs[at - 1].Character == glyphs[at].Character)
        {
            at--;
        }

        return at > lineStart ? at : glyph;
    }

    /// <summary>Ends the last line with "…", after as many glyphs as leave room for it.</summary>
    void Shorten(float limit)
    {
        var line = lines[^1];
        var mark = font.Get('…', FontStyle.Normal);
        var end = line.EndGlyph;
        var width = mark.Advance * size;
        for (var i = line.FirstGlyph; i < line.EndGlyph; i++)
        {
            if (width + glyphs[i].Advance > limit)
            {
                end = i;
                break;
            }

            width += glyphs[i].Advance;
        }

        while (end > line.FirstGlyph && glyphs[end - 1].Kind == TextGlyphKind.Space)
        {
            width -= glyphs[--end].Advance;
        }

        Ellipsis = new TextGlyph
        {
            Face = mark.Face,
            Id = mark.Id,
            Size = size,
            Color = end > 0 ? glyphs[end - 1].Color : null,
        };

        // Where not even one letter fits, the mark alone would say nothing.
        var isBare = end == line.FirstGlyph && line.EndGlyph > line.FirstGlyph;
        lines[^1] = line with { EndGlyph = end, Width = width, HasEllipsis = !isBare };
    }

    /// <summary>Turns tops that count down from 0 into places in the rectangle.</summary>
    void Align(in TextBox box)
    {
        var all = CollectionsMarshal.AsSpan(lines);
        var height = all[^1].Top + all[^1].Height;
        var spare = (int)box.Align / 3 * 0.5f * (box.Rect.Height - height);
        foreach (ref var line in all)
        {
            var top = box.Rect.Top - spare - line.Top;
            line = line with
            {
                Top = top,
                Baseline = top - line.Baseline,
                Left = box.Rect.Left + ((int)box.Align % 3 * 0.5f * (box.Rect.Width - line.Width)),
            };
        }
    }
}
