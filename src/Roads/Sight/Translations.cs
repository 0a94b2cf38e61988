using System.Collections.Concurrent;
using System.IO.Enumeration;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>Roads are written in English and can be played in any language.</summary>
static partial class Translations
{
    static readonly Lazy<ILookup<string, string>> KeysByEnglish = new(static () =>
        Directory
            .EnumerateFiles(Path.Combine(Repository.Content, "texts"), "*.tsv")
            .SelectMany(File.ReadLines)
            .Select(static line => line.Split('\t'))
            .Where(static row => row.Length > 1)
            .ToLookup(static row => row[1], static row => row[0], StringComparer.OrdinalIgnoreCase)
    );

    static readonly ConcurrentDictionary<string, string[]> Resembling = [];

    /// <summary>What the game would show for a key or an English text.</summary>
    public static IEnumerable<string> Of(string name)
    {
        var keys = ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_ENG ? [name] : KeysFor(name).Append(name);
        return keys.Where(ZVCStringTable.CheckExistString).Select(static key => Blank().Replace(ZVCStringTable.GetString(key), "*"));
    }

    /// <summary>Failing the very text, those that the name is a pattern for, or that give it once their blanks are filled.</summary>
    static IEnumerable<string> KeysFor(string name) =>
        KeysByEnglish.Value.Contains(name)
            ? KeysByEnglish.Value[name]
            : Resembling.GetOrAdd(name, static name => [.. KeysByEnglish.Value.Where(text => Resemble(name, text.Key)).SelectMany(static keys => keys)]);

    static bool Resemble(string name, string english) =>
        name.Count(char.IsLetter) > 3
        && english.Count(char.IsLetter) > 3
        && (FileSystemName.MatchesSimpleExpression(name, english) || FileSystemName.MatchesSimpleExpression(Blank().Replace(english, "*"), name));

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Blank();
}
