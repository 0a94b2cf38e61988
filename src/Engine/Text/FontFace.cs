using System.Collections.Concurrent;
using System.IO.MemoryMappedFiles;
using HarfBuzzSharp;
using SkiaSharp;

namespace Veltrane.Engine;

/// <summary>One face of a font file: HarfBuzz reads it for shaping, Skia for drawing. Measures are parts of the font size.</summary>
sealed class FontFace
{
    const int LongestKeptWord = 40;
    const int MostWords = 8192;

    /// <summary>Without ligatures every character keeps a place of its own for the caret.</summary>
    static readonly Feature[] NoLigatures = [new Feature(new Tag('l', 'i', 'g', 'a'), 0)];

    static readonly HarfBuzzSharp.Buffer Buffer = new();
    static readonly ConcurrentDictionary<(string Path, int Index, FontStyle Made), Lazy<FontFace?>> Opened = [];
    static int lastId;

    readonly HarfBuzzSharp.Font shaper;
    readonly float unit;
    readonly Dictionary<string, ShapedWord> words = [];
    readonly Dictionary<string, ShapedWord>.AlternateLookup<ReadOnlySpan<char>> wordsBySpan;

    FontFace(Face face, SKTypeface typeface, FontStyle made)
    {
        Id = (ushort)Interlocked.Increment(ref lastId);
        shaper = new HarfBuzzSharp.Font(face);
        unit = 1f / Math.Max(1, face.UnitsPerEm);
        wordsBySpan = words.GetAlternateLookup<ReadOnlySpan<char>>();
        Outlines = new SKFont(typeface)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
            Embolden = (made & FontStyle.Bold) != 0,
            SkewX = (made & FontStyle.Italic) != 0 ? -0.2f : 0,
        };

        // The first outline takes milliseconds: better here, where a preload may do it, than on the frame.
        Outlines.GetGlyphPath(GetGlyph('0'))?.Dispose();
        shaper.TryGetHorizontalFontExtents(out var extents);
        (Ascent, Descent) = extents.Ascender > 0 ? (extents.Ascender * unit, -extents.Descender * unit) : (0.93f, 0.25f);
    }

    /// <summary>Part of the glyph atlas's keys.</summary>
    public ushort Id { get; }

    public SKFont Outlines { get; }

    public float Ascent { get; }

    public float Descent { get; }

    /// <summary>
    /// Opens a face once, on any thread; all else belongs to the main thread. The style tells what the file lacks and drawing has to
    /// make up.
    /// </summary>
    public static FontFace? Open(string path, int index, FontStyle made) =>
        Opened.GetOrAdd((path, index, made), static key => new Lazy<FontFace?>(() => Read(key.Path, key.Index, key.Made))).Value;

    public ushort GetGlyph(int codepoint) => shaper.TryGetNominalGlyph(codepoint, out var glyph) ? (ushort)glyph : (ushort)0;

    public float GetAdvance(ushort glyph) => shaper.GetHorizontalGlyphAdvance(glyph) * unit;

    /// <summary>Words come again and again, so each is shaped once.</summary>
    public ShapedWord Shape(ReadOnlySpan<char> word)
    {
        if (wordsBySpan.TryGetValue(word, out var known))
        {
            return known;
        }

        Buffer.ClearContents();
        Buffer.AddUtf16(word);
        Buffer.GuessSegmentProperties();
        shaper.Shape(Buffer, NoLigatures);
        var shaped = ReadBuffer();
        if (word.Length <= LongestKeptWord)
        {
            if (words.Count >= MostWords)
            {
                words.Clear();
            }

            words.Add(word.ToString(), shaped);
        }

        return shaped;
    }

    static FontFace? Read(string path, int index, FontStyle made)
    {
        try
        {
            using var blob = Map(path);
            var face = new Face(blob, index);
            // Macs open only the first face of a collection. It draws the same for all of them: the others differ in which glyph is whose.
            var typeface = SKTypeface.FromFile(path, index) ?? SKTypeface.FromFile(path);
            return typeface is not null && face.GlyphCount > 0 ? new FontFace(face, typeface, made) : null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException)
        {
            EngineLog.Warning($"The font file {path} cannot be read: {fault.Message}");
            return null;
        }
    }

    /// <summary>Collections have 20 MB, of which a screen needs a few pages: the system reads those when they are touched.</summary>
    static unsafe Blob Map(string path)
    {
        var file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        var view = file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        byte* start = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
        return new Blob(
            (nint)start,
            (int)new FileInfo(path).Length,
            MemoryMode.ReadOnly,
            () =>
            {
                view.SafeMemoryMappedViewHandle.ReleasePointer();
                view.Dispose();
                file.Dispose();
            }
        );
    }

    ShapedWord ReadBuffer()
    {
        var infos = Buffer.GetGlyphInfoSpan();
        var positions = Buffer.GetGlyphPositionSpan();
        var glyphs = new ShapedGlyph[infos.Length];
        for (var i = 0; i < glyphs.Length; i++)
        {
            glyphs[i] = new ShapedGlyph(
                (ushort)infos[i].Codepoint,
                (int)infos[i].Cluster,
                positions[i].XAdvance * unit,
                positions[i].XOffset * unit,
                positions[i].YOffset * unit
            );
        }

        return new ShapedWord(glyphs);
    }
}
