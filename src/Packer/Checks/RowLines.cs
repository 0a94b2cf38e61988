using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// Finds the line that a row was written in. Scripts compute their tables, so a row is known by the words of the source that its
/// values hold: "SKILL_MAREN_ATTACK" comes from the line that says "MAREN", 1013 from the one that says 1013.
/// </summary>
sealed partial class RowLines
{
    const int ShortestWord = 3;

    readonly HashSet<(int Line, string Word)> words = [];

    /// <summary>How many rows have each word. The rarer a word, the more it says about its row.</summary>
    readonly Dictionary<string, int> counts = [];

    public RowLines(string source, IReadOnlyList<IReadOnlyList<string>> rows)
    {
        var line = 0;
        foreach (var text in source.Split('\n'))
        {
            line++;
            foreach (var word in Words().Matches(text).Select(static match => match.Groups["word"].Value).Where(SaysEnough))
            {
                words.Add((line, word));
                if (!counts.ContainsKey(word))
                {
                    counts.Add(word, rows.Count(row => Holds(row, word)));
                }
            }
        }
    }

    /// <param name="value">What is wrong in the row: a line that holds it whole is the one.</param>
    public int Find(IReadOnlyList<string> row, string value)
    {
        var scores = new Dictionary<int, double>();
        foreach (var (line, word) in words)
        {
            var weight =
                word == value ? 100.0
                : Holds(row, word) ? (double)word.Length / counts[word]
                : 0;
            scores[line] = scores.GetValueOrDefault(line) + weight;
        }

        return scores.Count == 0 ? 1 : scores.OrderByDescending(static score => score.Value).ThenBy(static score => score.Key).First().Key;
    }

    static bool Holds(IReadOnlyList<string> row, string word) =>
        IsNumber(word) ? row.Contains(word) : row.Any(text => text.Contains(word, StringComparison.Ordinal));

    static bool SaysEnough(string word) => word.Length >= ShortestWord || IsNumber(word);

    static bool IsNumber(string word) => word.Length > 0 && char.IsAsciiDigit(word[0]);

    /// <summary>Texts, and numbers that are no part of a name.</summary>
    [GeneratedRegex(
        """
            "(?<word>[^"]*)"|(?<![\w.])(?<word>\d+)(?![\w.])
            """
    )]
    private static partial Regex Words();
}
