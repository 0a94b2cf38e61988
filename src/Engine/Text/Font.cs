using System.Text;

namespace Veltrane.Engine;

/// <summary>
/// A family of the system's fonts. Characters that it lacks come from the families of their scripts. Without any font texts take
/// room, but show nothing.
/// </summary>
public sealed class Font
{
    static readonly Dictionary<string, Font> Known = new(StringComparer.OrdinalIgnoreCase);
    static string language = "ko";

    readonly FontFace?[] faces = new FontFace?[4];
    readonly bool[] opened = new bool[4];
    readonly Dictionary<int, CharGlyph>[] glyphs =
    [
        [],
        [],
        [],
        [],
    ];
    readonly string file;

    Font(string name)
    {
        Name = name;
        file = name.Replace(" ", "", StringComparison.Ordinal);
    }

    public string Name { get; }

    /// <summary>What labels without a font of their own use.</summary>
    public static Font Default => Find("Noto Sans");

    /// <summary>
    /// "ko", "ja", "zh-Hans", "zh-Hant" or any other language: it decides how characters look that Korean, Japanese and Chinese
    /// share. Texts on the screen follow at once.
    /// </summary>
    public static string Language
    {
        get => language;
        set
        {
            if (language != value)
            {
                language = value;
                Forget();
            }
        }
    }

    /// <summary>Grows when texts have to be laid out anew for another reason than their own content.</summary>
    internal static int Version { get; private set; }

    /// <summary>Opens the usual fonts on another thread, so that the first text does not wait for the disk.</summary>
    public static Task Preload()
    {
        var wanted = language;
        return Task.Run(() =>
        {
            foreach (var style in (FontStyle[])[FontStyle.Normal, FontStyle.Bold])
            {
                FontFamilies.Open("NotoSans", style);
                FontFamilies.Open(FontFamilies.SharedCharacters(wanted), style);
            }
        });
    }

    /// <summary>Looks for font files in other folders; null: in the system's own. Texts on the screen follow at once.</summary>
    public static void UseFolders(params string[]? folders)
    {
        FontFiles.Use(folders);
        Forget();
    }

    /// <summary>Layouts name fonts by their family.</summary>
    public static bool TryParse(ReadOnlySpan<char> name, out Font font)
    {
        font = Find(name.ToString());
        return name.Length > 0;
    }

    /// <summary>A family by its name, such as "Noto Serif". Where it is not installed its texts look like the default font's.</summary>
    public static Font Find(string name)
    {
        if (!Known.TryGetValue(name, out var font))
        {
            Known.Add(name, font = new Font(name));
        }

        return font;
    }

    /// <summary>The room that a character takes on its line, in the unit of the size. False where no font has the character.</summary>
    public bool TryGetAdvance(Rune character, float size, FontStyle style, out float advance)
    {
        var glyph = Get(character.Value, style);
        advance = glyph.Advance * size;
        return glyph.Id != 0;
    }

    public bool TryGetAdvance(char character, float size, FontStyle style, out float advance) =>
        TryGetAdvance(Rune.TryCreate(character, out var rune) ? rune : Rune.ReplacementChar, size, style, out advance);

    /// <summary>The distance from one line to the next at a line spacing of 1.</summary>
    public float GetLineHeight(float size) => (Ascent + Descent) * size;

    internal float Ascent => GetFace(FontStyle.Normal)?.Ascent ?? 1.07f;

    internal float Descent => GetFace(FontStyle.Normal)?.Descent ?? 0.29f;

    internal CharGlyph Get(int codepoint, FontStyle style)
    {
        var known = glyphs[(int)style];
        if (!known.TryGetValue(codepoint, out var glyph))
        {
            known.Add(codepoint, glyph = Look(codepoint, style));
        }

        return glyph;
    }

    static void Forget()
    {
        Version++;
        foreach (var font in Known.Values)
        {
            Array.Clear(font.faces);
            Array.Clear(font.opened);
            foreach (var known in font.glyphs)
            {
                known.Clear();
            }
        }
    }

    FontFace? GetFace(FontStyle style)
    {
        if (!opened[(int)style])
        {
            opened[(int)style] = true;
            faces[(int)style] = FontFamilies.Open(file, style) ?? FontFamilies.OpenStandIn(Name, style);
        }

        return faces[(int)style];
    }

    CharGlyph Look(int codepoint, FontStyle style)
    {
        var own = GetFace(style);
        if (own?.GetGlyph(codepoint) is > 0 and var glyph)
        {
            return new CharGlyph(own, glyph, own.GetAdvance(glyph));
        }

        foreach (var family in FontFamilies.For(codepoint, language))
        {
            if (FontFamilies.Open(family, style) is { } other && other.GetGlyph(codepoint) is > 0 and var found)
            {
                return new CharGlyph(other, found, other.GetAdvance(found));
            }
        }

        // The empty box says that something should stand here.
        return new CharGlyph(own, 0, own?.GetAdvance(0) ?? (CharacterKind.IsWide(codepoint) ? 1 : 0.55f));
    }
}

/// <summary>The glyph that stands for a character on its own. The advance is a part of the font size.</summary>
readonly record struct CharGlyph(FontFace? Face, ushort Id, float Advance);
