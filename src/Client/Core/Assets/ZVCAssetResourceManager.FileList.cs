namespace Veltrane.Client;

/// <remarks>Which bundle an asset lies in, and which assets have a copy for the player's language in the bundle's "_loc" neighbour.</remarks>
public static partial class ZVCAssetResourceManager
{
    const string LocSeparator = LocPostfix + "@";
    const int MaxKeyOnStack = 256;

    static readonly Dictionary<string, string> m_dicFileList = new(50_000);
    static readonly HashSet<string> m_setLocFileList = [];
    static readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> LocFiles = m_setLocFileList.GetAlternateLookup<
        ReadOnlySpan<char>
    >();
    static readonly List<string> lstLocFileList = [];
    static bool m_bChecked;

    public static IReadOnlyDictionary<string, string> dicFileList => m_dicFileList;

    /// <summary>The bundles can be used from now on; only the variant that everybody has is chosen yet.</summary>
    public static void Init()
    {
        ReserveInstanceData(ReserveSize);
        ReserveResourceData(ReserveSize);
        m_dicFileList.Clear();
        m_setLocFileList.Clear();
        LoadAssetBundleNamingFromLua("AB_SCRIPT", "LUA_ASSET_BUNDLE_FILE_LIST");
        Log.Info("AssetNaming Loaded");
    }

    public static void LoadAssetBundleNamingFromLua(string bundlePath, string luaFilePath)
    {
        Log.Info($"LoadAssetBundleNamingFromLua - [{luaFilePath}]");
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath(bundlePath, luaFilePath, true))
        {
            return;
        }

        ReadFileList(lua);
        if (lua.OpenTable("LocAssetBundleFileList"))
        {
            var key = "";
            for (var i = 1; lua.GetData(i, ref key); i++)
            {
                m_setLocFileList.Add(key);
            }

            lua.CloseTable();
        }
    }

    /// <summary>The bundle of an asset whose name is written exactly as in the file list, or "".</summary>
    public static string GetBundleName(string fileName)
    {
        if (m_dicFileList.TryGetValue(fileName, out var bundle))
        {
            return bundle;
        }

        Log.Error("GetBundleName Null: " + fileName);
        return "";
    }

    public static bool IsAssetInLocBundle(string bundleName, string assetName)
    {
        if (m_setLocFileList.Count == 0)
        {
            return false;
        }

        // Asked for with every open: the key is put together without a string.
        var length = bundleName.Length + LocSeparator.Length + assetName.Length;
        var key = length <= MaxKeyOnStack ? stackalloc char[length] : new char[length];
        bundleName.AsSpan().ToLowerInvariant(key);
        LocSeparator.CopyTo(key[bundleName.Length..]);
        assetName.CopyTo(key[(bundleName.Length + LocSeparator.Length)..]);
        return LocFiles.Contains(key);
    }

    /// <summary>Also finds keys written without "_loc", and notes what was asked while <see cref="SetLocFileCheck"/> is on.</summary>
    public static bool IsAssetInLocBundleCheckAll(string bundleName, string assetName)
    {
        var key = $"{bundleName.ToLowerInvariant()}@{assetName}";
        if (m_bChecked)
        {
            lstLocFileList.Add(key);
        }

        return m_setLocFileList.Contains(key) || IsAssetInLocBundle(bundleName, assetName);
    }

    public static void SetLocFileCheck(bool bOn)
    {
        if (bOn)
        {
            lstLocFileList.Clear();
        }

        m_bChecked = bOn;
    }

    /// <summary>The localised assets that nobody has asked for since the check was switched on.</summary>
    public static List<string> GetMissedLocFileList() => [.. m_setLocFileList.Except(lstLocFileList)];

    /// <summary>The bundle to take the asset from: its "_loc" neighbour where there is a localised copy.</summary>
    public static string RemapLocBundle(string bundleName, string assetName)
    {
        bundleName = bundleName.ToLowerInvariant();
        if (!IsAssetInLocBundle(bundleName, assetName))
        {
            return bundleName;
        }

        if (AssetBundleManager.IsBundleExists(bundleName + LocPostfix))
        {
            return bundleName + LocPostfix;
        }

        EngineLog.Error("Loc Bundle not found : " + bundleName + LocPostfix);
        return bundleName;
    }

    /// <summary>Developers and testers see at once that a download lacks a language.</summary>
    static void ShowMissingLocBundle(string bundleName)
    {
        if (!ZVCDefineManager.DEFINE_USE_CHEAT && ZVCDefineManager.DEFINE_SERVICE)
        {
            return;
        }

        Prompts.FailText($"Loc Bundle not found : {bundleName}{LocPostfix}\nNationTag: {ZVMContentsVersionManager.GetCountryTag()}");
        if (!ZVCDefineManager.DEFINE_SERVICE)
        {
            ZVMContentsVersionManager.DeleteLocalTag();
        }
    }

    public static bool IsBundleExists(ZVMAssetName cZVMAssetName) => IsBundleExists(cZVMAssetName.m_BundleName, cZVMAssetName.m_AssetName);

    public static bool IsBundleExists(string bundleName, string assetName) =>
        AssetBundleManager.IsBundleExists(BundleOf(bundleName, assetName));

    /// <param name="loadUnloadedBundle">Loads the bundle to look into it, and leaves it loaded.</param>
    public static bool IsAssetExists(string bundleName, string assetName, bool loadUnloadedBundle)
    {
        var bundle = BundleOf(bundleName, assetName);
        if (!AssetBundleManager.IsBundleExists(bundle))
        {
            return false;
        }

        if (!AssetBundleManager.IsAssetBundleLoaded(bundle))
        {
            if (!loadUnloadedBundle)
            {
                return false;
            }

            AssetBundleManager.LoadAssetBundle(bundle, false);
        }

        return AssetBundleManager.IsAssetExists(bundle, assetName);
    }

    static string BundleOf(string bundleName, string assetName) =>
        IsAssetInLocBundle(bundleName, assetName) ? bundleName.ToLowerInvariant() + LocPostfix : bundleName.ToLowerInvariant();

    /// <summary>The name as it was given wherever that will do, since most opens find the asset loaded.</summary>
    static string FindBundleToOpen(string bundleName, string assetName)
    {
        if (m_setLocFileList.Count == 0 || !IsAssetInLocBundle(bundleName, assetName.ToUpperInvariant()))
        {
            return bundleName;
        }

        var bundle = RemapLocBundle(bundleName, assetName.ToUpperInvariant());
        if (!bundle.EndsWith(LocPostfix, StringComparison.Ordinal))
        {
            ShowMissingLocBundle(bundle);
        }

        return bundle;
    }

    static void ReadFileList(ZVMLua lua)
    {
        if (!lua.OpenTable("AssetBundleFileList"))
        {
            return;
        }

        for (var row = 1; lua.OpenTable(row); row++)
        {
            var (fileName, bundleName) = ("", "");
            lua.GetData(1, ref fileName);
            lua.GetData(2, ref bundleName);
            if (!m_dicFileList.TryAdd(fileName, bundleName))
            {
                Log.Error($"m_dicFileList Duplicate fileName: {bundleName}, {fileName}");
            }

            lua.CloseTable();
        }

        lua.CloseTable();
    }
}
