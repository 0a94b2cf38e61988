/*
 * Searches the C# sources with regular expressions for names in string literals and looks each of
 * them up in the content. Run reads all files first, because whether a getter is used can only be
 * told from all of them together, then scans file by file and finally adds what the collections in
 * CheckedContent find. Those and GuideArticles are filled by the content checks, so these must
 * have run before on the same CheckedContent; with GuideArticles still empty, every article named
 * would be reported.
 */
using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// What the code names exists: the keys of texts, the layouts of screens, movements, and the articles behind question marks. Only a
/// repository has the sources for it.
/// </summary>
public static partial class CodeCheck
{
    public static IReadOnlyList<Finding> Run(CheckedContent content, string sourceFolder)
    {
        var sources = Directory
            .EnumerateFiles(sourceFolder, "*.cs", SearchOption.AllDirectories)
            .Where(static path => !path.Split(Path.DirectorySeparatorChar).Contains("obj"))
            .Order(StringComparer.Ordinal)
            .Select(static path => (Path: path, Text: File.ReadAllText(path)))
            .ToList();
        var mentions = sources
            .SelectMany(static source => GetterName().Matches(source.Text))
            .CountBy(static name => name.Value)
            .ToDictionary();

        var findings = new List<Finding>();
        foreach (var (path, text) in sources)
        {
            foreach (Match use in KeyUse().Matches(text))
            {
                // The declaration is itself one mention, so a getter needs at least two to count
                // as used. GetterName also matches there, so the lookup finds an entry.
                var (getter, key) = (use.Groups["getter"], use.Groups["key"]);
                // Many getters stand ready without a caller; their texts are due when somebody calls them.
                var isUsed = !getter.Success || mentions[getter.Value] > 1;
                if (isUsed && !Exists(key.Value, content))
                {
                    // The key's index is used, since the match can begin at the getter's
                    // declaration, some lines above the key.
                    findings.Add(new Finding(path, LineAt(text, key.Index), $"There is no text {key.Value}"));
                }
            }

            foreach (Match use in ScreenLayout().Matches(text))
            {
                // The type matters: an asset of that name which cannot be read as a Layout is
                // reported too.
                if (!content.Has(use.Groups[1].Value, use.Groups[2].Value, typeof(Layout)))
                {
                    findings.Add(new Finding(path, LineAt(text, use.Index), $"There is no layout {use.Groups[1]}@{use.Groups[2]}"));
                }
            }

            foreach (var use in GuideArticle().Matches(text).Where(use => !content.GuideArticles.Contains(use.Groups[1].Value)))
            {
                findings.Add(new Finding(path, LineAt(text, use.Index), $"The handbook has no {use.Groups[1]}"));
            }
        }

        findings.AddRange(content.Given.Check(sourceFolder));
        findings.AddRange(content.Played.Check(sourceFolder, sources));
        findings.AddRange(content.Items.Check(sourceFolder));
        findings.AddRange(content.Tags.Check(sourceFolder, sources));
        return findings;
    }

    /// <summary>A key that ends in an underscore is the start of several; others can be numbered.</summary>
    static bool Exists(string key, CheckedContent content) =>
        content.TextKeys.Contains(key)
        || content.TextKeys.Contains(key + "1")
        || (key.EndsWith('_') && content.TextKeys.Any(known => known.StartsWith(key, StringComparison.Ordinal)));

    internal static int LineAt(string text, int index) => text.AsSpan(0, index).Count('\n') + 1;

    [GeneratedRegex(@"\bGET_\w+")]
    private static partial Regex GetterName();

    /// <summary>
    /// A key ends at the closing quote, or at an interpolation that follows an underscore:
    /// "SI_DAY_{n}" gives SI_DAY_, which Exists accepts if any known key starts with it.
    /// </summary>
    [GeneratedRegex("""(?:static string (?<getter>GET_\w+) =>\s*[\w.]+\(\s*)?"(?<key>SI_\w+)(?:"|(?<=_)\{)""")]
    private static partial Regex KeyUse();

    [GeneratedRegex("\"(ARTICLE_[A-Z_]+)\"")]
    private static partial Regex GuideArticle();

    [GeneratedRegex("""\[ScreenLayout\(\s*"(\w+)",\s*"(\w+)",""")]
    private static partial Regex ScreenLayout();
}
