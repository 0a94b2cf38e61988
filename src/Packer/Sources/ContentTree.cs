namespace Veltrane.Packer;

/// <summary>The content folder: every folder that directly holds files is a bundle, but for a few that are packed in other ways.</summary>
public sealed class ContentTree
{
    const string TextFolder = "texts";
    const string RawFolder = "asset_raw";

    /// <summary>Made only when somebody asks: a run that finds nothing changed never does.</summary>
    readonly Lazy<(SourceFile[] Files, Mistake[] Mistakes)> derived;

    ContentTree(string root, SourceFile[] files)
    {
        Root = root;
        Files = files;
        Texts = [.. files.Where(static file => file is { Folder: TextFolder, Extension: ".tsv" })];
        Raw = [.. files.Where(static file => IsRaw(file.Folder))];
        derived = new(() => Derive(root));
    }

    public string Root { get; }

    public IReadOnlyList<SourceFile> Files { get; }

    /// <summary>All that players read, by key and language.</summary>
    public IReadOnlyList<SourceFile> Texts { get; }

    /// <summary>Films and the like, which players get as they are.</summary>
    public IReadOnlyList<SourceFile> Raw { get; }

    /// <summary>By their names in lower case, with variants, and with what is derived.</summary>
    public IReadOnlyDictionary<string, SourceFile[]> Bundles =>
        field ??= Files
            .Where(static file =>
                file.Folder.Length > 0 && file.Folder != TextFolder && !IsRaw(file.Folder) && !Drawings.IsSource(file.Path)
            )
            .Concat(derived.Value.Files)
            .Concat(Thumbnails.Of(Files))
            .GroupBy(static file => file.Folder)
            .ToDictionary(static group => group.Key, static group => group.ToArray());

    public IReadOnlyList<Mistake> DrawingMistakes => derived.Value.Mistakes;

    public static ContentTree Read(string root)
    {
        var folder = new DirectoryInfo(root);
        if (!folder.Exists)
        {
            throw new DirectoryNotFoundException($"There is no content folder {root}");
        }

        var start = folder.FullName.Length + 1;
        SourceFile[] files =
        [
            .. folder
                .EnumerateFiles("*", SearchOption.AllDirectories)
                .Select(file => new SourceFile(
                    file.FullName[start..].Replace('\\', '/'),
                    file.FullName,
                    file.Length,
                    file.LastWriteTimeUtc.Ticks
                ))
                .Where(static file =>
                    file.Extension is not (".md" or ".score") && !file.Path.Split('/').Any(static part => part.StartsWith('.'))
                )
                .OrderBy(static file => file.Path, StringComparer.Ordinal),
        ];
        // Nothing would be found wrong with it.
        return files.Length > 0 ? new(root, files) : throw new DirectoryNotFoundException($"There is no content in {root}");
    }

    /// <summary>Reads the files whose facts are not known yet.</summary>
    public void LookInto() =>
        Parallel.ForEach(Files.Where(static file => file.Facts == SourceFacts.None), static file => file.Facts = SourceFacts.Of(file));

    static (SourceFile[] Files, Mistake[] Mistakes) Derive(string root)
    {
        var drawings = new Drawings(root);
        SourceFile[] files =
        [
            .. drawings
                .Bundles()
                .AsParallel()
                .AsOrdered()
                .SelectMany(static bundle => bundle.Files().Select(file => SourceOf(bundle, file))),
        ];
        return (files, [.. drawings.Mistakes]);
    }

    /// <summary>A picture is known by what it is made of, so that it is painted only for a bundle that has to be written.</summary>
    static SourceFile SourceOf(DerivedBundle bundle, DerivedFile file)
    {
        var source = new SourceFile($"{bundle.Name}/{file.Name}", "", 0, 0) { Derived = file };
        source.Facts = source.Extension == PictureFile.Extension ? new(bundle.Digest, PictureFile.Extension, []) : SourceFacts.Of(source);
        return source;
    }

    static bool IsRaw(string folder) => folder == RawFolder || folder.StartsWith(RawFolder + "/", StringComparison.Ordinal);
}
