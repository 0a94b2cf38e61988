using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// Finds the line that a row was written in. Scripts compute their tables, so a row is known by the words of the source that its
/// texts hold: "SKILL_MAREN_ATTACK" comes from the line that says "MAREN".
/// </summary>
sealed partial class RowLines
{
    const int ShortestWord = 3;

    readonly List<(int Line, string Word)> words = [];

    /// <summary>How many rows hold a word: the fewer, the more it says.</summary>
    readonly Dictionary<string, int> counts = [];

    public RowLines(string source, IReadOnlyList<IReadOnlyList<string>> rows)
    {
        var line = 0;
        foreach (var text in source.Split('\n'))
        {
            line++;
            foreach (var match in Quoted().Matches(text).Where(static match => match.Groups[1].Length >= ShortestWord))
            {
                var word = match.Groups[1].Value;
                words.Add((line, word));
                if (!counts.ContainsKey(word))
                {
                    counts.Add(word, rows.Count(row => Holds(row, word)));
                }
            }
        }
    }

    /// <param name="text">The text of the row that is wrong: a line that holds it whole is the one.</param>
    public int Find(IReadOnlyList<string> row, string text)
    {
        var scores = new Dictionary<int, double>();
        foreach (var (line, word) in words)
        {
            var weight =
                word == text ? 100.0
                : Holds(row, word) ? (double)word.Length / counts[word]
                : 0;
            scores[line] = scores.GetValueOrDefault(line) + weight;
        }

        return scores.Count == 0 ? 1 : scores.OrderByDescending(static score => score.Value).ThenBy(static score => score.Key).First().Key;
    }

    static bool Holds(IReadOnlyList<string> row, string word) => row.Any(text => text.Contains(word, StringComparison.Ordinal));

    [GeneratedRegex("\"([^\"]*)\"")]
    private static partial Regex Quoted();
}
