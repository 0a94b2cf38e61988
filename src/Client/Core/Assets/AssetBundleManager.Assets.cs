namespace Veltrane.Client;

public static partial class AssetBundleManager
{
    /// <summary>Whether the bundle is loaded and holds the asset.</summary>
    public static bool IsAssetExists(string bundleName, string assetName) =>
        IsSimulated
            ? AssetSource.Exists?.Invoke(bundleName, assetName, typeof(object)) == true
            : GetLoadedAssetBundle(RemapVariantName(bundleName), out _)?.m_AssetBundle?.Contains(assetName) == true;

    /// <summary>The bare names, in upper case; null while the bundle is not loaded. Bundles with variants are not looked for.</summary>
    public static string[]? GetAllAssetNameInBundle(string bundleName)
    {
        var bundle = GetLoadedAssetBundle(bundleName.ToLowerInvariant(), out var error)?.m_AssetBundle;
        if (error is not null)
        {
            EngineLog.Error(error);
        }
        else if (bundle is null)
        {
            EngineLog.Info("target bundle not loaded");
        }

        return bundle?.Names.Select(static name => Path.GetFileNameWithoutExtension(name).ToUpperInvariant()).ToArray();
    }

    /// <summary>The asset over the coming frames; none where its bundle does not exist. It keeps a reference to the bundle.</summary>
    public static AssetBundleLoadAssetOperation? LoadAssetAsync(string assetBundleName, string assetName, Type type)
    {
        if (IsSimulated)
        {
            return new AssetBundleLoadAssetOperationSimulation(AssetSource.Load(assetBundleName, assetName, type));
        }

        var name = RemapVariantName(assetBundleName);
        if (m_DownloadingErrors.TryGetValue(name, out var error))
        {
            Log(LogType.Error, error);
            return null;
        }

        if (!IsBundleExists(name))
        {
            m_DownloadingErrors[name] = name + " Bundle Not Exists";
            Log(LogType.Error, $"bundle {name} does not exist");
            return null;
        }

        LoadAssetBundle(name, true, false);
        return Start(new AssetBundleLoadAssetOperationFull(name, assetName, type));
    }

    public static T? LoadAsset<T>(string assetBundleName, string assetName)
        where T : class => LoadAsset(assetBundleName, assetName, typeof(T)) as T;

    /// <summary>The asset at once. It keeps a reference to the bundle.</summary>
    public static object? LoadAsset(string assetBundleName, string assetName, Type type)
    {
        if (IsSimulated)
        {
            return AssetSource.Load(assetBundleName, assetName, type);
        }

        var name = RemapVariantName(assetBundleName);
        LoadAssetBundle(name, false, false);
        var bundle = GetLoadedAssetBundle(name, out var error)?.m_AssetBundle;
        if (bundle is null)
        {
            Log(LogType.Error, error ?? "Could not open target assetbundle " + name);
            return null;
        }

        var asset = bundle.Load(assetName, type);
        if (asset is null)
        {
            Log(LogType.Error, $"Could not open target asset {assetName} from assetbundle {name}");
        }

        return asset;
    }

    /// <summary>
    /// What layouts and materials name. Their bundles are loaded with theirs, but a layout first made when its bundle has gone
    /// again has to fetch its pictures anew.
    /// </summary>
    static object? LoadReferenced(string bundleName, string assetName, Type type)
    {
        var name = RemapVariantName(ZVCAssetResourceManager.RemapLocBundle(bundleName, assetName));
        if (m_LoadedAssetBundles.TryGetValue(name, out var loaded))
        {
            return loaded.m_AssetBundle?.Load(assetName, type) ?? ReportMissing(name, assetName, type);
        }

        if (m_AssetBundleManifest is null)
        {
            return null;
        }

        var asset = LoadAsset(name, assetName, type);
        UnloadAssetBundle(name);
        return asset;
    }

    /// <summary>Loads only from bundles that are loaded already; all others load when they are needed.</summary>
    static IRequest<object>? LoadReferencedAsync(string bundleName, string assetName, Type type) =>
        m_LoadedAssetBundles
            .GetValueOrDefault(RemapVariantName(ZVCAssetResourceManager.RemapLocBundle(bundleName, assetName)))
            ?.m_AssetBundle?.LoadAsync(assetName, type);

    static object? ReportMissing(string bundleName, string assetName, Type type)
    {
        LogOnce.Error($"There is no {type.Name} {bundleName}@{assetName}");
        return null;
    }
}
