using System.IO.Enumeration;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>What lessons, cutscenes and films say. Their tables have no keys: each English text stands before its Korean one.</summary>
static partial class StoryLines
{
    static readonly Lazy<List<(string English, string Korean)>> Pairs = new(static () =>
        [
            .. from file in Directory.EnumerateFiles(Path.Combine(Repository.Content, "tables"), "*.lua", SearchOption.AllDirectories)
            where StoryFile().IsMatch(Path.GetFileName(file))
            from pair in Pair().Matches(File.ReadAllText(file))
            select (pair.Groups[1].Value.Replace("\\\"", "\""), pair.Groups[2].Value),
        ]
    );

    /// <summary>The lines whose English fits the pattern, in Korean; none while the game is in English.</summary>
    public static IEnumerable<string> Of(string pattern) =>
        ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_KOREA
            ? Pairs.Value.Where(pair => FileSystemName.MatchesSimpleExpression(pattern, pair.English)).Select(static pair => pair.Korean)
            : [];

    /// <summary>Whether a text on the screen has these English words, or their Korean line. Lines may break anywhere.</summary>
    public static bool Says(string shown, string words) =>
        Of($"*{words}*").Append(words).Any(line => Unbroken(shown).Contains(Unbroken(line), StringComparison.Ordinal));

    static string Unbroken(string text) => string.Concat(text.Where(static letter => !char.IsWhiteSpace(letter)));

    [GeneratedRegex("^CUTSCENE_|GAME_EVENT|MOVIE_CAPTION")]
    private static partial Regex StoryFile();

    [GeneratedRegex(@"""((?:[^""\\\n]|\\.)*)"",\s*""([^""\n]*\p{IsHangulSyllables}[^""\n]*)""")]
    private static partial Regex Pair();
}
