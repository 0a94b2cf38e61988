namespace Veltrane.Engine;

/// <summary>Which files hold a family's styles, and which families help out for a script.</summary>
static class FontFamilies
{
    /// <summary>Where the Noto fonts are missing, any of these is better than nothing.</summary>
    static readonly string[] StandIns =
    [
        "NotoSans",
        "DejaVuSans",
        "LiberationSans",
        "Arial",
        "SegoeUI",
        "Helvetica",
        "FreeSans",
        "NotoSansCJK",
        "malgun",
        "msgothic",
        "AppleSDGothicNeo",
    ];

    static readonly (int First, int Last, string Family)[] Scripts =
    [
        (0x0530, 0x058F, "NotoSansArmenian"),
        (0x0590, 0x05FF, "NotoSansHebrew"),
        (0x0600, 0x06FF, "NotoSansArabic"),
        (0x0750, 0x077F, "NotoSansArabic"),
        (0x0900, 0x097F, "NotoSansDevanagari"),
        (0x0980, 0x09FF, "NotoSansBengali"),
        (0x0A00, 0x0A7F, "NotoSansGurmukhi"),
        (0x0A80, 0x0AFF, "NotoSansGujarati"),
        (0x0B80, 0x0BFF, "NotoSansTamil"),
        (0x0C00, 0x0C7F, "NotoSansTelugu"),
        (0x0C80, 0x0CFF, "NotoSansKannada"),
        (0x0D00, 0x0D7F, "NotoSansMalayalam"),
        (0x0D80, 0x0DFF, "NotoSansSinhala"),
        (0x0E00, 0x0E7F, "NotoSansThai"),
        (0x0E80, 0x0EFF, "NotoSansLao"),
        (0x1000, 0x109F, "NotoSansMyanmar"),
        (0x10A0, 0x10FF, "NotoSansGeorgian"),
        (0x1780, 0x17FF, "NotoSansKhmer"),
    ];

    static readonly HashSet<string> Missing = [];

    /// <summary>The face order inside the collection files, and what the single files of the same families are called.</summary>
    static (int Face, string[] Files) Chinese(string language) =>
        language.ToUpperInvariant() switch
        {
            "JA" => (0, ["NotoSansCJKjp", "NotoSansJP"]),
            "ZH-HANS" or "ZH-CN" or "ZH" => (2, ["NotoSansCJKsc", "NotoSansSC"]),
            "ZH-HANT" or "ZH-TW" => (3, ["NotoSansCJKtc", "NotoSansTC"]),
            _ => (1, ["NotoSansCJKkr", "NotoSansKR"]),
        };

    /// <summary>The face that has all characters of Korean, Japanese and Chinese, drawn as one of them writes them.</summary>
    public static string SharedCharacters(string language) => $"NotoSansCJK#{Chinese(language).Face}";

    public static IEnumerable<string> For(int codepoint, string language)
    {
        foreach (var (first, last, family) in Scripts)
        {
            if (codepoint >= first && codepoint <= last)
            {
                yield return family;
            }
        }

        yield return SharedCharacters(language);
        foreach (var file in Chinese(language).Files)
        {
            yield return file;
        }

        yield return "NotoSansSymbols";
        yield return "NotoSansSymbols2";
        yield return "NotoSansMath";
        yield return "DejaVuSans";
    }

    /// <summary>
    /// A family by the beginning of its file names, "#" and a number for one face of a collection. A style without a file is drawn
    /// from the nearest one.
    /// </summary>
    public static FontFace? Open(string family, FontStyle style)
    {
        var hash = family.IndexOf('#', StringComparison.Ordinal);
        var face = hash < 0 ? 0 : family[hash + 1] - '0';
        var file = hash < 0 ? family : family[..hash];
        foreach (var (suffix, covered) in Suffixes(style))
        {
            if (FontFiles.Find(file + suffix) is { } path && FontFace.Open(path, face, style & ~covered) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    public static FontFace? OpenStandIn(string wanted, FontStyle style)
    {
        FontFace? found = null;
        foreach (var family in StandIns)
        {
            found ??= Open(family, style);
        }

        if (Missing.Add(wanted))
        {
            EngineLog.Warning(
                found is null
                    ? $"The font {wanted} is missing and so is every other: texts stay invisible. Install the Noto Sans fonts"
                    : $"The font {wanted} is missing: another one stands in for it"
            );
        }

        return found;
    }

    /// <summary>File name endings from the best to the last resort, with the part of the style that each brings.</summary>
    static IEnumerable<(string Suffix, FontStyle Covered)> Suffixes(FontStyle style)
    {
        if (style == FontStyle.BoldItalic)
        {
            yield return ("-BoldItalic", FontStyle.BoldItalic);
        }

        if ((style & FontStyle.Bold) != 0)
        {
            yield return ("-Bold", FontStyle.Bold);
        }

        if ((style & FontStyle.Italic) != 0)
        {
            yield return ("-Italic", FontStyle.Italic);
        }

        yield return ("-Regular", FontStyle.Normal);
        yield return ("", FontStyle.Normal);
    }
}
