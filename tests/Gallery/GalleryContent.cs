namespace Veltrane.Gallery;

/// <summary>The game's content as it lies in the repository, and beside it the gallery's own bundle.</summary>
static class GalleryContent
{
    static readonly string Repository = ContentFolder.FindRepository(AppContext.BaseDirectory);

    public static ContentFolder Game { get; } = new(Path.Combine(Repository, "content"));

    public static ContentFolder Own { get; } = new(Path.Combine(Repository, "tests", "Gallery", "content"));

    /// <summary>Where there are any, the gallery has only the strips of the effects whose names contain one of these.</summary>
    public static string[] Strips { get; set; } = [];

    /// <param name="language">Of the texts.</param>
    public static void Open(ZVM_NATIONAL_CODE language)
    {
        ModelCallbacks.Log = static (level, text, _) => Pass(level, text);

        // Some layouts bring screens that write logs and settings: not into the player's own folder.
        StartOptions.Current = new StartOptions { DataFolder = Directory.CreateTempSubdirectory("veltrane-gallery").FullName };
        ZVCLogManager.SavePath = StartOptions.Current.DataFolder;
        SvgPictures.Register();
        Drawings.Register();
        ComponentTypes.AddHome(typeof(StartOptions).Assembly);
        ComponentTypes.AddHome(typeof(GalleryContent).Assembly);
        LoadTexts(language);
        AssetSource.Loader = static (bundle, asset, type) => FolderOf(bundle).Load(bundle, asset, type);
        AssetSource.Exists = static (bundle, asset, type) => FolderOf(bundle).Has(bundle, asset, type);
    }

    public static void LoadTexts(ZVM_NATIONAL_CODE language) => Tests.ContentTexts.Load(Game.Root, language);

    /// <summary>Reads changed files anew.</summary>
    public static void Refresh()
    {
        Game.Refresh();
        LoadTexts(ZVCStringTable.GetNationalCode());
        Own.Refresh();
    }

    /// <summary>All pages: those composed for the gallery, those made by code, and then every layout of the game by itself.</summary>
    public static List<GalleryPage> FindPages()
    {
        if (Strips.Length > 0)
        {
            return [.. EffectStripsPage.For(Strips)];
        }

        var pages = new List<GalleryPage>();
        pages.AddRange(
            Own.NamesOf<Layout>("gallery")
                .Where(static name => name is not ("BROWSER" or "LONG_LISTS"))
                .Select(static name => new LayoutPage("gallery", name))
        );
        pages.AddRange(
            typeof(GalleryPage)
                .Assembly.GetTypes()
                .Where(static type => type.IsSubclassOf(typeof(GalleryPage)) && type.GetConstructor([]) is not null)
                .OrderBy(static type => type.Name, StringComparer.Ordinal)
                .Select(static type => (GalleryPage)Activator.CreateInstance(type)!)
        );
        pages.AddRange(OpenedPage.FindAll());
        pages.AddRange(EffectStripsPage.For());
        foreach (var bundle in Game.Bundles.Where(static bundle => bundle != "fx"))
        {
            pages.AddRange(Game.NamesOf<Layout>(bundle).Where(IsPage).Select(name => new LayoutPage(bundle, name)));
        }

        return pages;
    }

    static ContentFolder FolderOf(string bundle) => bundle is "gallery" or "samples" or "preview" ? Own : Game;

    static void Pass(LogLevel level, string text)
    {
        if (level >= LogLevel.Error)
        {
            EngineLog.Error(text);
        }
        else if (level == LogLevel.Warn)
        {
            EngineLog.Warning(text);
        }
    }

    /// <summary>These two show nothing: they start the game.</summary>
    static bool IsPage(string layout) => layout is not ("ZVM_SCEN_APP" or "ZVM_SCEN_PATCHER");
}
