namespace Veltrane.Engine;

/// <summary>
/// Reads assets directly from the folder that the bundles are packed from: a folder for each bundle, a file for each asset.
/// For the gallery, the tests and the tools; the game itself has its bundles.
/// </summary>
public sealed class ContentFolder(string root)
{
    static readonly string[] groups = ["tables", "screens", "kit", "people", "places", "effects", "sounds"];

    readonly Dictionary<string, object?> loaded = [];
    readonly Dictionary<string, Dictionary<string, List<Entry>>> files = [];
    ILookup<string, string>? folders;
    ILookup<string, DerivedBundle>? derived;

    /// <summary>Finds the bundles that are generated from the files below a root. Set by tools that can generate them.</summary>
    public static Func<string, IEnumerable<DerivedBundle>>? Derive { get; set; }

    public string Root { get; } = root;

    public IEnumerable<string> Bundles =>
        Folders.Select(static bundle => bundle.Key).Union(Derived.Select(static bundle => bundle.Key)).Order(StringComparer.Ordinal);

    ILookup<string, DerivedBundle> Derived => derived ??= (Derive?.Invoke(Root) ?? []).ToLookup(static bundle => bundle.Name);

    ILookup<string, string> Folders =>
        folders ??= Directory
            .EnumerateDirectories(Root, "*", SearchOption.AllDirectories)
            .Where(static path => Directory.EnumerateFiles(path).Any())
            .ToLookup(path => BundleOf(Path.GetRelativePath(Root, path)));

    /// <summary>The bundle in a folder below the root. Groups only keep the root tidy: they are no part of a name.</summary>
    public static string BundleOf(string folder)
    {
        var name = folder.Replace('\\', '/').ToLowerInvariant();
        var slash = name.IndexOf('/');
        return slash > 0 && groups.Contains(name[..slash]) ? name[(slash + 1)..] : name;
    }

    /// <summary>The names of the assets that can be had as that type.</summary>
    public IEnumerable<string> NamesOf<T>(string bundle) =>
        FilesOf(bundle).Select(static entry => entry.Key).Where(name => Has(bundle, name, typeof(T))).Order(StringComparer.Ordinal);

    /// <summary>Can serve as <see cref="AssetSource.Exists"/>. The type object stands for any kind of asset.</summary>
    public bool Has(string bundle, string asset, Type type) =>
        FilesOf(bundle)
            .GetValueOrDefault(asset.ToUpperInvariant())
            ?.Exists(file => type == typeof(object) || AssetReaders.CanRead(file.Format, type)) == true;

    /// <summary>The repository that a program was built in, for tools and tests that read its content.</summary>
    public static string FindRepository(string from)
    {
        for (var folder = new DirectoryInfo(from); folder is not null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Directory.Packages.props")))
            {
                return folder.FullName;
            }
        }

        throw new DirectoryNotFoundException($"{from} lies in no repository");
    }

    /// <summary>Can serve as <see cref="AssetSource.Loader"/>. A missing asset is logged once.</summary>
    public object? Load(string bundle, string asset, Type type)
    {
        (bundle, asset) = (bundle.ToLowerInvariant(), asset.ToUpperInvariant());
        var key = $"{bundle}@{asset} {type.FullName}";
        if (!loaded.TryGetValue(key, out var found))
        {
            loaded[key] = found = Read(bundle, asset, type);
        }

        return found;
    }

    /// <summary>Forgets everything loaded, so that changed files are read anew.</summary>
    public void Refresh()
    {
        loaded.Clear();
        files.Clear();
        (folders, derived) = (null, null);
    }

    object? Read(string bundle, string asset, Type type)
    {
        foreach (var file in FilesOf(bundle).GetValueOrDefault(asset) ?? [])
        {
            if (AssetReaders.CanRead(file.Format, type))
            {
                return AssetReaders.Read(new AssetFile(bundle, asset, file.Path, file.Read()), file.Format, type);
            }
        }

        EngineLog.Error($"There is no {type.Name} {bundle}@{asset} in {Root}");
        return null;
    }

    Dictionary<string, List<Entry>> FilesOf(string bundle)
    {
        bundle = bundle.ToLowerInvariant();
        if (!files.TryGetValue(bundle, out var names))
        {
            files[bundle] = names = [];
            var kept = Folders[bundle].SelectMany(Directory.GetFiles).Select(static path => new Entry(path, () => File.ReadAllBytes(path)));
            var made = Derived[bundle]
                .SelectMany(static share => share.Files())
                .Select(file => new Entry($"{bundle}/{file.Name}", file.Read));
            foreach (var entry in made.Concat(kept))
            {
                var name = Path.GetFileNameWithoutExtension(entry.Path).ToUpperInvariant();
                names.TryAdd(name, []);
                names[name].Add(entry);
            }
        }

        return names;
    }

    sealed class Entry(string path, Func<byte[]> read)
    {
        public string Path { get; } = path;

        /// <summary>Found out when somebody asks: a bundle has hundreds of files.</summary>
        public string Format => field ??= AssetReaders.FormatOf(System.IO.Path.GetExtension(Path), read);

        public byte[] Read() => read();
    }
}
