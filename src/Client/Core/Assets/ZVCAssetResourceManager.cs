namespace Veltrane.Client;

/// <summary>
/// The one door to assets. It keeps a counted record for each open asset and one for each object made of a layout; every open needs
/// its close. Loading over frames comes in two steps: all assets first, then the objects, a bounded number at a time.
/// </summary>
public static partial class ZVCAssetResourceManager
{
    const string LocPostfix = "_loc";

    static readonly Dictionary<string, ZVCAssetResourceBundle> m_dicZVCResourceBundle = new(500, StringComparer.OrdinalIgnoreCase);
    static readonly LinkedList<ZVCAssetResourceData> m_linklistZVCResourceDataAsync = [];
    static readonly HashSet<ZVCAssetResourceData> m_setZVCAssetResourceDataToReservedClose = [];
    static int m_ResourceDataLoadCountMax;

    /// <summary>Opens an asset. The names' case does not matter.</summary>
    /// <param name="bAsync">The asset comes over the next frames: ask <see cref="ZVCAssetResourceData.IsDone"/>.</param>
    /// <param name="callBackFunc">Called when it has come, and only for whoever opened it first.</param>
    public static ZVCAssetResourceData? OpenResource<T>(
        string bundleName,
        string assetName,
        bool bAsync = false,
        ZVCAssetResourceData.CallBackHandler? callBackFunc = null
    )
        where T : class
    {
        bundleName = FindBundleToOpen(bundleName, assetName);
        if (
            m_dicZVCResourceBundle.TryGetValue(bundleName, out var bundle)
            && bundle.m_dicZVCResourceData.TryGetValue(assetName, out var open)
        )
        {
            return OpenAgain(open, bAsync);
        }

        var data = GetResourceDataFromPool(bundleName.ToLowerInvariant(), assetName.ToUpperInvariant(), bAsync);
        data.BeginLoad<T>();
        data.callBack = callBackFunc;
        if (bAsync)
        {
            m_linklistZVCResourceDataAsync.AddLast(data);
            m_ResourceDataLoadCountMax = m_linklistZVCResourceDataAsync.Count;
        }

        GetAssetResourceBundle(data.m_ZVMAssetName.m_BundleName).m_dicZVCResourceData.Add(data.m_ZVMAssetName.m_AssetName, data);
        return data;
    }

    public static ZVCAssetResourceData? OpenResource<T>(ZVMAssetName cZVMAssetName, bool bAsync = false)
        where T : class => OpenResource<T>(cZVMAssetName.m_BundleName, cZVMAssetName.m_AssetName, bAsync);

    /// <summary>Finds the bundle in the file list.</summary>
    public static ZVCAssetResourceData? OpenResource<T>(string assetName, bool bAsync = false)
        where T : class => OpenResource<T>(GetBundleName(assetName), assetName, bAsync);

    public static bool IsOpen(string bundleName, string assetName) =>
        m_dicZVCResourceBundle.TryGetValue(bundleName, out var bundle) && bundle.m_dicZVCResourceData.ContainsKey(assetName);

    /// <summary>How many still use the asset; -1 where it was not open.</summary>
    public static int CloseResource(ZVCAssetResourceData? resourceData)
    {
        if (resourceData is null)
        {
            EngineLog.Warning("AssetResourceMgr.CloseResource Fail Because Data is null ");
            return -1;
        }

        if (resourceData.m_RefCount <= 0)
        {
            EngineLog.Warning(
                $"AssetResourceMgr.CloseResource Fail Because Ref Count <= 0, AssetName : {resourceData.m_ZVMAssetName.m_AssetName} "
            );
            return -1;
        }

        if (--resourceData.m_RefCount > 0)
        {
            return resourceData.m_RefCount;
        }

        // While others load, one of them may be about to open it again.
        if (IsLoadEndResource() && IsLoadEndInstant() && resourceData.IsDone())
        {
            DeleteResource(resourceData);
        }
        else
        {
            m_setZVCAssetResourceDataToReservedClose.Add(resourceData);
        }

        return 0;
    }

    /// <summary>For whoever kept only the names. A localised copy is not found by the names of its original.</summary>
    public static int CloseResource(string bundleName, string assetName) =>
        m_dicZVCResourceBundle.GetValueOrDefault(bundleName)?.m_dicZVCResourceData.GetValueOrDefault(assetName) is { } data
            ? CloseResource(data)
            : -1;

    /// <summary>Closes everything, whoever uses it: the game returns to the patch scene.</summary>
    public static void UnloadAllResources()
    {
        foreach (var bundle in m_dicZVCResourceBundle.Values)
        {
            foreach (var data in bundle.m_dicZVCResourceData.Values)
            {
                data.Unload();
            }

            bundle.m_dicZVCResourceData.Clear();
        }

        m_dicZVCResourceBundle.Clear();
    }

    static ZVCAssetResourceData OpenAgain(ZVCAssetResourceData data, bool bAsync)
    {
        data.m_RefCount++;
        if (!bAsync && !data.IsDone())
        {
            EngineLog.Warning(
                $"Trying sync load while processing async load {data.m_ZVMAssetName.m_BundleName}, {data.m_ZVMAssetName.m_AssetName} Forcing Sync load.."
            );
            data.ForceSyncLoad();
        }

        return data;
    }

    static ZVCAssetResourceBundle GetAssetResourceBundle(string bundleName)
    {
        if (!m_dicZVCResourceBundle.TryGetValue(bundleName, out var bundle))
        {
            m_dicZVCResourceBundle.Add(bundleName, bundle = new ZVCAssetResourceBundle());
        }

        return bundle;
    }

    static void DeleteResource(ZVCAssetResourceData data)
    {
        var name = data.m_ZVMAssetName;
        if (GetAssetResourceBundle(name.m_BundleName).m_dicZVCResourceData.Remove(name.m_AssetName))
        {
            data.Unload();
        }
        else
        {
            EngineLog.Warning($"AssetResourceMgr.DeleteResource Fail, AssetName : {name.m_AssetName} ");
        }
    }
}
