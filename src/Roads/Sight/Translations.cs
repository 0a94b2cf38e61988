using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>Roads are written in English and can be played in any language.</summary>
static partial class Translations
{
    /// <summary>Stands for what is filled into a text.</summary>
    const char Gap = '\0';

    static readonly Lazy<ILookup<string, string>> KeysByEnglish = new(static () =>
        Directory
            .EnumerateFiles(Path.Combine(Repository.Content, "texts"), "*.tsv")
            .SelectMany(File.ReadLines)
            .Select(static line => line.Split('\t'))
            .Where(static row => row.Length > 1)
            .ToLookup(static row => Things.Plain(row[1]), static row => row[0], StringComparer.OrdinalIgnoreCase)
    );

    static readonly ConcurrentDictionary<(ZVM_NATIONAL_CODE, string), string[]> Composed = [];

    /// <summary>What the game would show for a key or an English text, also for one that is filled in, put together, or a pattern.</summary>
    public static IEnumerable<string> Of(string name) =>
        // An error's number may follow its text.
        name.StartsWith("NEC_", StringComparison.Ordinal)
            ? TextsOf([name]).Select(static text => text + "*")
        : ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_ENG || ZVCStringTable.CheckExistString(name) ? TextsOf([name])
        : KeysByEnglish.Value.Contains(name) || !name.Contains(' ') ? Whole(name)
        : Composed.GetOrAdd(
            (ZVCStringTable.GetNationalCode(), name),
            _ => [.. Filled(name), .. Joined(name), .. Dotted(name), .. Matching(name), .. Told(name)]
        );

    static IEnumerable<string> TextsOf(IEnumerable<string> keys) =>
        keys.Where(ZVCStringTable.CheckExistString).Select(static key => ZVCStringTable.GetString(key));

    static IEnumerable<string> Whole(string english) => TextsOf(KeysByEnglish.Value[english]);

    /// <summary>"Recruit 10" from "Recruit {0}".</summary>
    static IEnumerable<string> Filled(string name) =>
        from keys in KeysByEnglish.Value
        where keys.Key.Contains('{') && !string.IsNullOrWhiteSpace(Blank().Replace(keys.Key, ""))
        let match = Regex.Match(name, $"^{EscapedBlank().Replace(Regex.Escape(keys.Key), "(?<v$1>.*)")}$")
        where match.Success
        from text in TextsOf(keys)
        let filled = Blank()
            .Replace(text, blank => match.Groups[$"v{blank.Groups[1]}"].Value is var value ? Whole(value).FirstOrDefault(value) : "")
        select filled.Contains('*') ? Particle().Replace(filled, "*") : Korean.ReplaceJosa(filled);

    /// <summary>Finds two texts that stand one behind the other. Either may be a number.</summary>
    static IEnumerable<string> Joined(string name) =>
        from gap in Enumerable.Range(0, name.Length)
        where name[gap] == ' '
        from first in Whole(name[..gap]).DefaultIfEmpty(name[..gap])
        from second in Whole(name[(gap + 1)..]).DefaultIfEmpty(name[(gap + 1)..])
        select $"{first} {second}";

    /// <summary>"Episode 1 · Act 1".</summary>
    static IEnumerable<string> Dotted(string name) =>
        name.Split(" · ", 2) is [var first, var rest] ? Of(first).SelectMany(_ => Of(rest), static (one, other) => $"{one} · {other}") : [];

    static IEnumerable<string> Matching(string pattern) =>
        from keys in KeysByEnglish.Value
        where pattern.Contains('*') && Blank().Replace(keys.Key, "").Any(char.IsLetter)
        where Fits(pattern, Blank().Replace(keys.Key, $"{Gap}"))
        from text in TextsOf(keys)
        select $"*{Particle().Replace(Blank().Replace(text, "*"), "*")}*";

    /// <summary>"There are 2 of them*" fits "There are {0} of them. Keep one?": a gap takes one word of the pattern, or a text that the game has.</summary>
    static bool Fits(ReadOnlySpan<char> pattern, ReadOnlySpan<char> text)
    {
        if (pattern.IsEmpty)
        {
            return text.IsEmpty;
        }

        if (pattern[0] == '*')
        {
            return Fits(pattern[1..], text) || (!text.IsEmpty && Fits(pattern, text[1..]));
        }

        if (text.IsEmpty)
        {
            return false;
        }

        if (text[0] != Gap)
        {
            return char.ToUpperInvariant(pattern[0]) == char.ToUpperInvariant(text[0]) && Fits(pattern[1..], text[1..]);
        }

        for (var length = 1; length <= pattern.Length; length++)
        {
            if (IsFilling(pattern[..length]) && Fits(pattern[length..], text[1..]))
            {
                return true;
            }
        }

        return false;
    }

    static bool IsFilling(ReadOnlySpan<char> words) => !words.Contains(' ') || KeysByEnglish.Value.Contains(words.ToString());

    /// <summary>A line of the story, which may be broken at any blank.</summary>
    static IEnumerable<string> Told(string pattern) => StoryLines.Of(pattern).Select(static line => $"*{line.Replace(' ', '*')}*");

    /// <summary>Korean particles, whose form depends on the word that is filled in before them.</summary>
    [GeneratedRegex(@"\([가-힣]\)[가-힣]")]
    private static partial Regex Particle();

    [GeneratedRegex(@"\{(\d)[^}]*\}")]
    private static partial Regex Blank();

    [GeneratedRegex(@"\\\{(\d)[^}]*\}")]
    private static partial Regex EscapedBlank();
}
