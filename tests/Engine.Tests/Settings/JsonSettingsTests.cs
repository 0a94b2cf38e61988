namespace Veltrane.Engine.Tests;

public sealed class JsonSettingsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("settings").FullName;

    string Path => System.IO.Path.Combine(folder, "deep", "settings.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static void Write(string path, Action<FileStream> write)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        using var file = File.Create(path);
        write(file);
    }

    [Fact]
    public void Values_survive_a_restart_with_their_types()
    {
        var settings = new JsonSettings(Path, Write);
        settings.SetInt("volume", 1);
        settings.SetFloat("volume", 2);
        settings.SetString("deck", "\"1\n가\"");
        settings.SetInt("gone", 1);
        settings.Delete("gone");
        settings.Save();

        var again = new JsonSettings(Path, Write);

        Assert.Equal((2f, 7, "none"), (again.GetFloat("volume"), again.GetInt("volume", 7), again.GetString("volume", "none")));
        Assert.Equal("\"1\n가\"", again.GetString("deck"));
        Assert.False(again.Has("gone"));
    }

    [Theory]
    [InlineData("{\"Ints\":{\"a\":1")]
    [InlineData("{\"Ints\":null}")]
    [InlineData("")]
    public void A_damaged_file_counts_as_missing(string text)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(Path)!);
        File.WriteAllText(Path, text);
        EngineLog.ToConsole = false;

        var settings = new JsonSettings(Path, Write);
        settings.SetInt("a", 3);
        settings.Save();

        EngineLog.ToConsole = true;
        Assert.Equal(3, new JsonSettings(Path, Write).GetInt("a"));
    }
}
