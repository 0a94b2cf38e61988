/*
 * Turns a text into glyphs with sizes, colours and places where a line may begin, which the line
 * breaking then works on. The public Shape gets runs from RichText, or makes a single one, and the
 * private Shape sends each piece of a run to AddLineEnd, AddAlone or AddWord. These append to one
 * glyph list in the order of the text and carry the preceding character along in a field, also
 * from run to run. Shaping drops the lines found before, so Break has to follow before lines are
 * read.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Veltrane.Engine;

/// <summary>The glyphs of a text and its lines. The lists are kept, so that a text that changes every frame makes no garbage.</summary>
sealed partial class TextLayout
{
    readonly List<TextRun> runs = [];
    readonly List<TextGlyph> glyphs = [];
    Font font = Font.Default;
    /// <summary>
    /// The size outside all tags. The ellipsis and a line without glyphs use it, as they have no
    /// run to take one from.
    /// </summary>
    float size;
    /// <summary>
    /// The last character added, or 0 at the start of a line. It outlives a run, so a tag within a
    /// word does not hide from MayBreak what stands in front of it.
    /// </summary>
    int before;

    /// <summary>
    /// A view into the list's own storage, to be used only until glyphs are next added or cleared.
    /// </summary>
    public ReadOnlySpan<TextGlyph> Glyphs => CollectionsMarshal.AsSpan(glyphs);

    /// <summary>The width of the longest line when nothing is wrapped.</summary>
    public float NaturalWidth { get; private set; }

    public void Shape(ReadOnlySpan<char> text, Font textFont, float textSize, FontStyle style, bool rich)
    {
        (font, size, before) = (textFont, textSize, 0);
        glyphs.Clear();
        if (rich && text.Contains('<'))
        {
            RichText.Split(text, size, style, runs);
        }
        else
        {
            runs.Clear();
            runs.Add(new TextRun(0, text.Length, style, size, null));
        }

        foreach (var run in runs)
        {
            Shape(text, run);
        }

        NaturalWidth = MeasureNatural();
        // With no lines left, Break cannot answer that they stand already, even for the same box.
        lines.Clear();
        brokenFor = default;
    }

    void Shape(ReadOnlySpan<char> text, in TextRun run)
    {
        for (var at = run.Start; at < run.End; )
        {
            // Decoding stops at the end of the run, and an invalid half of a surrogate pair still
            // counts as one character, so the loop always moves on.
            Rune.DecodeFromUtf16(text[at..run.End], out var rune, out var length);
            var c = rune.Value;
            if (c is '\n' or '\r')
            {
                AddLineEnd(at, run, c);
            }
            else if (CharacterKind.StandsAlone(c) || CharacterKind.IsSpace(c))
            {
                AddAlone(c, at, run);
            }
            else
            {
                // At least one character long, since the branches above have ruled out all that
                // ends a word at once.
                length = FindWordEnd(text, at, run, out var face) - at;
                AddWord(text.Slice(at, length), at, run, face);
            }

            at += length;
        }
    }

    void AddLineEnd(int at, in TextRun run, int c)
    {
        // Windows files end their lines with two characters.
        if (c == '\n')
        {
            glyphs.Add(
                new TextGlyph
                {
                    Character = at,
                    Size = run.Size,
                    Kind = TextGlyphKind.LineEnd,
                }
            );
            before = 0;
        }
    }

    void AddAlone(int c, int at, in TextRun run)
    {
        // A tab borrows the glyph of the space and is four times as wide.
        var glyph = font.Get(c == '\t' ? ' ' : c, run.Style);
        glyphs.Add(
            new TextGlyph
            {
                Face = glyph.Face,
                Id = glyph.Id,
                Character = at,
                Advance = glyph.Advance * run.Size * (c == '\t' ? 4 : 1),
                Size = run.Size,
                Color = run.Color,
                Kind = CharacterKind.IsSpace(c) ? TextGlyphKind.Space : TextGlyphKind.Visible,
                MayStartLine = CharacterKind.MayBreak(before, c),
            }
        );
        before = c;
    }

    /// <summary>A word ends at a space, at a character that stands alone, and where another font has to take over.</summary>
    int FindWordEnd(ReadOnlySpan<char> text, int start, in TextRun run, out FontFace? face)
    {
        face = null;
        var at = start;
        while (at < run.End)
        {
            Rune.DecodeFromUtf16(text[at..run.End], out var rune, out var length);
            var c = rune.Value;
            // Below 0x80 a character that stands alone does not end a word that has begun.
            if (CharacterKind.IsSpace(c) || c is '\n' or '\r' || (c >= 0x80 && CharacterKind.StandsAlone(c)))
            {
                break;
            }

            // A mark at the very start leaves the face null. The next character that has a face
            // then ends the word, and AddWord adds the mark on its own.
            if (!IsMark(rune))
            {
                var own = font.Get(c, run.Style).Face;
                if (at > start && !ReferenceEquals(own, face))
                {
                    break;
                }

                face = own;
            }

            at += length;
        }

        return at;
    }

    /// <summary>Marks and joiners go with the character before them, whatever font has them.</summary>
    static bool IsMark(Rune rune) =>
        Rune.GetUnicodeCategory(rune)
            is System.Globalization.UnicodeCategory.NonSpacingMark
                or System.Globalization.UnicodeCategory.SpacingCombiningMark
                or System.Globalization.UnicodeCategory.Format;

    void AddWord(ReadOnlySpan<char> word, int start, in TextRun run, FontFace? face)
    {
        // No face for the whole word: its characters are added one by one, so each keeps an index
        // and a width.
        if (face is null)
        {
            foreach (var rune in word.EnumerateRunes())
            {
                AddAlone(rune.Value, start, run);
                start += rune.Utf16SequenceLength;
            }

            return;
        }

        // Glyph positions count from the start of the word, hence the added start. Measures are
        // parts of the font size and are scaled by that of the run.
        foreach (var glyph in face.Shape(word).Glyphs)
        {
            Rune.DecodeFromUtf16(word[glyph.Character..], out var rune, out _);
            glyphs.Add(
                new TextGlyph
                {
                    Face = face,
                    Id = glyph.Id,
                    Character = start + glyph.Character,
                    Advance = glyph.Advance * run.Size,
                    Size = run.Size,
                    Offset = new Vector2(glyph.X, glyph.Y) * run.Size,
                    Color = run.Color,
                    MayStartLine = CharacterKind.MayBreak(before, rune.Value),
                }
            );
            before = rune.Value;
        }

        // The last glyph may stand for several characters. If "fi" is one glyph, the loop leaves
        // 'f' behind, but the next break depends on 'i'.
        Rune.DecodeLastFromUtf16(word, out var last, out _);
        before = last.Value;
    }

    float MeasureNatural()
    {
        var widest = 0f;
        var width = 0f;
        foreach (ref readonly var glyph in Glyphs)
        {
            // Spaces at the end of a line count here, unlike in FindLineEnd. With advances of 10,
            // "ab\nc" runs 10, 20, 0, 10 and gives 20.
            width = glyph.Kind == TextGlyphKind.LineEnd ? 0 : width + glyph.Advance;
            widest = Math.Max(widest, width);
        }

        return widest;
    }
}
