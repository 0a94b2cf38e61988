namespace Veltrane.Roads.Tests;

public sealed class RoadFiles
{
    static readonly string Folder = Path.Combine(Repository.Root, "tests", "Roads");

    public static TheoryData<string> Names => [.. Directory.GetFiles(Folder, "*.road").Select(static file => Path.GetFileName(file))];

    [Theory]
    [MemberData(nameof(Names))]
    public Task Road(string name) => OwnProcess.PlayFile(Path.Combine(Folder, name));
}
