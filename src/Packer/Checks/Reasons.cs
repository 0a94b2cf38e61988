namespace Veltrane.Packer;

/// <summary>
/// What a check would call a mistake, and is none. A file beside the checks has a line for each: its name, a tab, and the reason.
/// </summary>
sealed class Reasons
{
    readonly Dictionary<string, int> lines;
    readonly HashSet<string> needed = [];

    /// <param name="sourceFolder">Has the file, in the packer's part.</param>
    public Reasons(string sourceFolder, string file)
    {
        Path = Directory.EnumerateFiles(sourceFolder, file, SearchOption.AllDirectories).Single();
        lines = File.ReadLines(Path)
            .Index()
            .Where(static line => line.Item.Contains('\t'))
            .ToDictionary(static line => line.Item.Split('\t')[0], static line => line.Index + 1);
    }

    public string Path { get; }

    /// <summary>For a mistake that has been found.</summary>
    public bool Excuse(string name)
    {
        needed.Add(name);
        return lines.ContainsKey(name);
    }

    /// <summary>Once all mistakes have been found.</summary>
    /// <param name="describe">Says why that one is no mistake any more.</param>
    public IEnumerable<Finding> Outdated(Func<string, string> describe) =>
        lines.Where(line => !needed.Contains(line.Key)).Select(line => new Finding(Path, line.Value, describe(line.Key)));
}
