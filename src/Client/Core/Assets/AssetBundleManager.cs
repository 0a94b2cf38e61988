namespace Veltrane.Client;

/// <summary>
/// Brings bundles with all they need, counts who uses them, and gives their assets. Everything belongs to the main thread; a
/// component that survives every scene drives what takes several frames.
/// </summary>
public static partial class AssetBundleManager
{
    public const string DownloadFolderName = "Assetbundles";

    public const string DEFAULT_VARIENT = "asset";
    public const string DEVELOPMENT_VARIANT = "dev";
    public const string DEVELOPMENT_VARIANT_TAG = "DEV_VARIANT";
    public const int AssetMaskLength = BundleHead.Length;

    const string ManifestMissing = "Please initialize AssetBundleManifest by calling AssetBundleManager.Initialize()";

    static readonly List<Func<string, string?>> overrides = [];
    static string m_BaseDownloadingURL = "";
    static AssetBundleManifest? m_AssetBundleManifest;
    static Stepper? s_objAssetBundleManager;

    static AssetBundleManager() => AssetReaders.Add(AssetBundleManifest.Extension, static file => AssetBundleManifest.Read(file.Data.Span));

    public enum LogMode
    {
        All,
        JustErrors,
    }

    public enum LogType
    {
        Info,
        Warning,
        Error,
    }

    /// <summary>Asked in turn where a bundle comes from; one without an opinion answers null.</summary>
    public static event Func<string, string?> overrideBaseDownloadingURL
    {
        add => overrides.Add(value);
        remove => overrides.Remove(value);
    }

    public static LogMode logMode { get; set; }

    public static string BaseDownloadingURL => m_BaseDownloadingURL;

    /// <summary>The variants that are wanted, the dearest first.</summary>
    public static string[] ActiveVariants { get; set; } = [DEFAULT_VARIENT];

    public static bool IsAssetBundleManifestLoaded => m_AssetBundleManifest is not null;

    public static AssetBundleManifest? AssetBundleManifestObject
    {
        set
        {
            m_AssetBundleManifest = value;
            FindAllFiles();
        }
    }

    public static IBundleLoader BundleLoader { get; set; } = new ZipBundleLoader();

    /// <summary>
    /// Tests, the gallery and tools give assets directly from the content folder, through the engine's loader. There are no
    /// bundles then: every asset is there at once.
    /// </summary>
    public static bool IsSimulated => AssetSource.Loader is { } loader && loader != LoadReferenced;

    /// <summary>Wait for the operation: without the manifest nothing else can be loaded.</summary>
    public static AssetBundleLoadManifestOperation Initialize()
    {
        SetSourceAssetBundleDirectory("");
        return Initialize(Utility.GetPlatformName());
    }

    public static AssetBundleLoadManifestOperation Initialize(string manifestAssetBundleName)
    {
        m_dicVariants = null;
        AssetSource.Loader = LoadReferenced;
        AssetSource.AsyncLoader = LoadReferencedAsync;
        if (s_objAssetBundleManager is null or { IsDestroyed: true })
        {
            s_objAssetBundleManager = new SceneObject("AssetBundleManager") { SurvivesSceneLoad = true }.AddComponent<Stepper>();
        }

        LoadAssetBundle(manifestAssetBundleName, false, isLoadingAssetBundleManifest: true);
        return Start(
            new AssetBundleLoadManifestOperation(manifestAssetBundleName, AssetBundleManifest.AssetName, typeof(AssetBundleManifest))
        );
    }

    public static void SetSourceAssetBundleDirectory(string relativePath) => m_BaseDownloadingURL = GetStreamingAssetsPath() + relativePath;

    /// <summary>Where downloaded bundles lie.</summary>
    public static string GetStreamingAssetsPath() =>
        Path.Combine(
            ZVCDefineManager.DEFINE_PC_EXTRA_DOWNLOAD_IN_EXE_FOLDER ? AppContext.BaseDirectory : StartOptions.Current.DataFolder,
            $"{DownloadFolderName}/"
        );

    public static string GetAssetBundleBaseDownloadingURL(string bundleName)
    {
        foreach (var ask in overrides)
        {
            if (ask(bundleName) is { } answer)
            {
                return answer;
            }
        }

        return m_BaseDownloadingURL;
    }

    static void Log(LogType logType, string text)
    {
        if (logType == LogType.Error)
        {
            EngineLog.Error("[AssetBundleManager] " + text);
        }
        else if (logType == LogType.Warning && logMode == LogMode.All)
        {
            EngineLog.Warning("[AssetBundleManager] " + text);
        }
    }

    sealed class Stepper : Component
    {
        protected override void OnFrame() => Update();
    }
}
