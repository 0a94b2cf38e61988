/*
 * Makes a test of every .road file in the folder, each played in its own process, so a new file
 * needs no code.
 */
namespace Veltrane.Roads.Tests;

public sealed class RoadFiles
{
    internal static string Folder { get; } = Path.Combine(Repository.Root, "tests", "Roads");

    internal static IEnumerable<string> All => Directory.GetFiles(Folder, "*.road").Select(static file => Path.GetFileName(file));

    public static TheoryData<string> Names => [.. All];

    [Theory]
    [MemberData(nameof(Names))]
    public Task Road(string name) => OwnProcess.PlayFile(Path.Combine(Folder, name));
}
