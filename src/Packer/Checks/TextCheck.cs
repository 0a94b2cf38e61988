using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>Every text has a key of its own and a form in each language, with the same places for names and numbers.</summary>
sealed partial class TextCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings)
    {
        var keys = new HashSet<string>(StringComparer.Ordinal);
        foreach (var file in content.Tree.Texts)
        {
            foreach (var (index, text) in File.ReadLines(file.FullPath).Index())
            {
                Check(text.Split('\t'), keys, message => findings.Add(file, index + 1, message));
            }
        }
    }

    static void Check(string[] cells, HashSet<string> keys, Action<string> report)
    {
        if (cells.Length != 1 + TextTable.Languages.Count || cells.Any(string.IsNullOrWhiteSpace))
        {
            report("A line is a key, the English and the Korean text, parted by tabs");
            return;
        }

        if (!keys.Add(cells[0]))
        {
            report($"{cells[0]} is there already");
        }

        if (!PlacesOf(cells[1]).SetEquals(PlacesOf(cells[2])))
        {
            report($"{cells[0]} has other places such as {{0}} in the other language");
        }

        if (MisspeltParticle().Match(cells[2]) is { Success: true } particle)
        {
            report(
                $"{cells[0]} has {particle.Value}, which nothing replaces: the forms are (이)가, (와)과, (을)를, (은)는, (아)야, (이)여, (으)로, (이)라"
            );
        }
    }

    internal static HashSet<string> PlacesOf(string text) => [.. Place().Matches(text).Select(static match => match.Groups[1].Value)];

    [GeneratedRegex(@"\{(\d+)")]
    private static partial Regex Place();

    [GeneratedRegex(@"이\(가\)|가\(이\)|와\(과\)|과\(와\)|을\(를\)|를\(을\)|은\(는\)|는\(은\)|로\(으로\)")]
    private static partial Regex MisspeltParticle();
}
