using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>Follows the log of a server that runs.</summary>
sealed partial class ServerLogReader(string file) : IDisposable
{
    readonly StreamReader reader = new(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));

    /// <summary>Errors and unknown requests since the last call.</summary>
    public IEnumerable<string> ReadComplaints() =>
        reader.Peek() < 0
            ? []
            : EntryStart()
                .Split(reader.ReadToEnd())
                .Where(static entry => entry.StartsWith("Error", StringComparison.Ordinal) || entry.Contains("nobody answers"))
                .Select(static entry => entry.TrimEnd());

    public void Dispose() => reader.Dispose();

    [GeneratedRegex(@"^\d\d:\d\d:\d\d\.\d+ ", RegexOptions.Multiline)]
    private static partial Regex EntryStart();
}
