namespace Veltrane.Packer;

/// <summary>The content as checks see it: sources by the names that others use, and the keys of all texts.</summary>
public sealed class CheckedContent
{
    readonly Dictionary<string, List<SourceFile>> byName = new(StringComparer.OrdinalIgnoreCase);
    readonly HashSet<string> bundles;
    readonly HashSet<string> names = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<(SourceFile File, Type Type), object?> loaded = [];
    readonly Lazy<HashSet<string>> objectNames;

    readonly IReadOnlySet<string>? changed;

    /// <param name="changed">The bundles that may have mistakes which the last run has not looked for. Null for all.</param>
    public CheckedContent(ContentTree tree, IReadOnlySet<string>? changed = null)
    {
        this.changed = changed;
        // Files name the game's components and colours.
        ComponentTypes.AddHome(typeof(StartOptions).Assembly);
        Tree = tree;
        tree.LookInto();
        foreach (var file in tree.Bundles.Values.SelectMany(static files => files))
        {
            var name = NameOf(BundleNames.Own(file.Folder), file.Name);
            if (!byName.TryGetValue(name, out var files))
            {
                byName.Add(name, files = []);
            }

            files.Add(file);
            names.Add(file.Name);
        }

        bundles = [.. tree.Bundles.Keys.Select(BundleNames.WithoutVariant)];
        objectNames = new(() => LessonSteps.NamesIn(Assets));
        Texts = tree
            .Texts.SelectMany(static file =>
                File.ReadLines(file.FullPath).Index().Select(line => (File: file, Line: line.Index + 1, Cells: line.Item.Split('\t')))
            )
            .ToLookup(static text => text.Cells[0]);
        TextKeys = [.. Texts.Select(static text => text.Key)];
    }

    public ContentTree Tree { get; }

    /// <summary>The lines of all texts by their keys, with key, English and Korean as cells.</summary>
    public ILookup<string, (SourceFile File, int Line, string[] Cells)> Texts { get; }

    public HashSet<string> TextKeys { get; }

    public HashSet<string> ObjectNames => objectNames.Value;

    /// <summary>What layouts give to components, once they have been made.</summary>
    public GivenFields Given { get; } = new();

    /// <summary>What figures and layouts can play, likewise.</summary>
    public PlayedNames Played { get; } = new();

    /// <summary>Who gives and takes which item, once the tables have been read.</summary>
    public ItemPurposes Items { get; } = new();

    /// <summary>What tables ask of a server, once they have been checked.</summary>
    public AskedTags Tags { get; } = new();

    /// <summary>The <see cref="StoryTable"/>, once the game's tables have been checked.</summary>
    public string Stories { get; set; } = "";

    /// <summary>The <see cref="ThemeTable"/>, likewise.</summary>
    public string Themes { get; set; } = "";

    /// <summary>The articles of the handbook, likewise.</summary>
    public HashSet<string> GuideArticles { get; set; } = [];

    /// <summary>The guides, which show pictures of the handbook without the rest of it, likewise.</summary>
    public HashSet<string> Guides { get; set; } = [];

    public HashSet<string> ShopTabs { get; set; } = [];

    /// <summary>The numbers of all stages.</summary>
    public HashSet<string> Stages { get; set; } = [];

    public IEnumerable<SourceFile> Assets => Tree.Bundles.Values.SelectMany(static files => files);

    /// <summary>What has to be read and drawn for a try.</summary>
    public IEnumerable<SourceFile> AssetsToTry => Assets.Where(file => changed?.Contains(BundleNames.Own(file.Folder)) ?? true);

    public bool HasBundle(string bundle) => bundles.Contains(bundle.ToLowerInvariant());

    /// <summary>Whether any bundle has an asset of that name.</summary>
    public bool Has(string asset) => names.Contains(asset);

    /// <summary>Whether any asset has that name, whatever it is.</summary>
    public bool Has(string bundle, string asset) => byName.ContainsKey(NameOf(bundle, asset));

    public bool Has(string bundle, string asset, Type type) => Find(bundle, asset, type) is not null;

    /// <summary>An asset made directly of its source; pictures are only placeholders. Mistakes go to the engine's log.</summary>
    public object? Load(string bundle, string asset, Type type) => Find(bundle, asset, type) is { } file ? Load(file, type) : null;

    public object? Load(SourceFile file, Type type)
    {
        if (file.Extension is ".svg" or PictureFile.Extension)
        {
            return type == typeof(Sprite) ? new Sprite(Texture.White) : Texture.White;
        }

        if (!loaded.TryGetValue((file, type), out var asset))
        {
            loaded[(file, type)] = asset = AssetReaders.Read(
                new AssetFile(BundleNames.Own(file.Folder), file.Name.ToUpperInvariant(), file.Path, file.Read()),
                file.Facts.Format,
                type
            );
        }

        return asset;
    }

    SourceFile? Find(string bundle, string asset, Type type) =>
        byName.GetValueOrDefault(NameOf(bundle, asset))?.Find(file => AssetReaders.CanRead(file.Facts.Format, type));

    static string NameOf(string bundle, string asset) => $"{bundle}@{asset}";
}
