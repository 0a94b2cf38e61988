using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>The mistakes found so far. Checks add to it from any thread.</summary>
public sealed partial class Findings(string root)
{
    readonly HashSet<Finding> found = [];

    public IReadOnlyList<Finding> Sorted =>
        [.. found.OrderBy(static one => one.File, StringComparer.Ordinal).ThenBy(static one => one.Line).ThenBy(static one => one.Message)];

    public void Add(SourceFile file, int line, string message) => Add(new Finding(Path.Combine(root, file.Path), line, message));

    /// <summary>A message that may begin with the path of a source, and its line: "kit/BAR.xml:12: There is no ...".</summary>
    public void Add(string message) =>
        Add(
            Place().Match(message) is { Success: true } place
                ? new Finding(
                    Path.Combine(root, place.Groups[1].Value),
                    place.Groups[2].Success ? int.Parse(place.Groups[2].Value) : 0,
                    place.Groups[3].Value
                )
                : new Finding(root, 0, message)
        );

    void Add(Finding finding)
    {
        lock (found)
        {
            found.Add(finding);
        }
    }

    [GeneratedRegex(@"^([^:\s]+\.\w+):(?:(\d+):)? (.*)$", RegexOptions.Singleline)]
    private static partial Regex Place();
}
