namespace Veltrane.Client;

// A bundle goes with its last reference, and releases what it needed.
public static partial class AssetBundleManager
{
    public static void UnloadAssetBundle(string assetBundleName)
    {
        assetBundleName = RemapVariantName(assetBundleName);
        if (UnloadAssetBundleInternal(assetBundleName))
        {
            UnloadDependencies(assetBundleName);
        }
    }

    /// <summary>Back to the state before <see cref="Initialize()"/>. What was missing or damaged may be there after the next download.</summary>
    public static void UnloadAllAndCleanup()
    {
        foreach (var bundle in m_LoadedAssetBundles.Values)
        {
            bundle.OnUnload();
        }

        // What is still on its way comes from the old files, and what it needs is forgotten here.
        foreach (var download in m_InProgressOperations.OfType<AssetBundleDownloadOperation>())
        {
            download.bForceFlush = true;
        }

        m_InProgressOperations.RemoveAll(static operation => operation is not AssetBundleDownloadOperation);
        m_DownloadingBundles.Clear();
        m_dicVariants = null;
        m_bundlePathCache.Clear();
        m_bundleVariantCache.Clear();
        m_LoadedAssetBundles.Clear();
        m_Dependencies.Clear();
        m_DownloadingErrors.Clear();
        m_AssetBundleManifest = null;
    }

    static bool UnloadAssetBundleInternal(string name)
    {
        if (GetLoadedAssetBundle(name, out _) is not { } bundle || --bundle.m_ReferencedCount > 0)
        {
            return false;
        }

        bundle.OnUnload();
        m_LoadedAssetBundles.Remove(name);
        return true;
    }

    static void UnloadDependencies(string name)
    {
        if (!m_Dependencies.Remove(name, out var dependencies))
        {
            return;
        }

        foreach (var dependency in dependencies)
        {
            UnloadAssetBundleInternal(dependency);
        }
    }
}
