using System.Collections.Concurrent;
using System.Diagnostics;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>A process plays one road: a command that plays many starts itself anew for each.</summary>
static class RoadProcess
{
    static string Folder => Path.Combine(Repository.Root, "tests", "Roads");

    /// <summary>The roads with these names, or all.</summary>
    public static string[] Files(string[] names) =>
        names.Length > 0 ? [.. names.Select(FileOf)] : [.. Directory.GetFiles(Folder, "*.road").Order(StringComparer.Ordinal)];

    /// <param name="arguments">The bench's command, and what tells it that it is the one that plays.</param>
    /// <returns>What it said: its errors first.</returns>
    public static (bool IsWhole, string Said) Run(params string[] arguments)
    {
        ProcessStartInfo info = new("dotnet", [typeof(RoadProcess).Assembly.Location, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        using var process = Process.Start(info)!;
        var errors = process.StandardError.ReadToEndAsync();
        var said = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode == 0, errors.GetAwaiter().GetResult() + said);
    }

    /// <summary>One by one, so that none waits in a share of its own while another process has time.</summary>
    public static void ForEach<T>(IEnumerable<T> all, int atOnce, Action<T> work) =>
        Parallel.ForEach(
            Partitioner.Create(all, EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = atOnce },
            work
        );

    static string FileOf(string road) =>
        new[] { road, Path.Combine(Folder, $"{Path.GetFileNameWithoutExtension(road)}.road") }.FirstOrDefault(File.Exists)
        ?? throw new WrongArgument($"there is no road {road}.");
}
