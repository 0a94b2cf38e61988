namespace Veltrane.Packer.Tests;

/// <summary>A content folder that a test fills, and a place to pack it to.</summary>
sealed class SampleContent : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("veltrane-").FullName;

    public SampleContent() => World.Reset();

    public string Root => Path.Combine(folder, "content");

    public string Packed => Path.Combine(folder, "packed");

    public string this[string path]
    {
        set
        {
            var file = Path.Combine(Root, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, value);
        }
    }

    public PackResult Pack() => new ContentPacker(Root, Packed, Utility.GetPlatformName()).Pack();

    public void Dispose()
    {
        AssetSource.Loader = null;
        ZVMLua.Source = new ScriptTexts();
        World.Reset();
        Directory.Delete(folder, recursive: true);
    }
}
