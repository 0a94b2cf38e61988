namespace Veltrane.Packer;

/// <summary>A file of the content folder. Its path is relative to that, with "/".</summary>
public sealed record SourceFile(string Path, string FullPath, long Length, long Changed)
{
    /// <summary>The name that code asks for.</summary>
    public string Name { get; } = System.IO.Path.GetFileNameWithoutExtension(Path);

    public string Extension { get; } = System.IO.Path.GetExtension(Path).ToLowerInvariant();

    /// <summary>The folder as code names the bundle, with its variant.</summary>
    public string Folder { get; } = ContentFolder.BundleOf(System.IO.Path.GetDirectoryName(Path)!);

    /// <summary>What the file says and names, once <see cref="ContentTree.LookInto"/> has read it.</summary>
    public SourceFacts Facts { get; set; } = SourceFacts.None;

    /// <summary>Set where the file lies in no folder.</summary>
    public DerivedFile? Derived { get; init; }

    public byte[] Read() => Derived?.Read() ?? File.ReadAllBytes(FullPath);

    public string ReadText() => File.ReadAllText(FullPath);
}
