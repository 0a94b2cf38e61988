namespace Veltrane.Client;

/// <summary>Still without bundles.</summary>
public static class AssetBundleManager
{
    public static void LoadAssetBundle(string assetBundleName, bool bAsync)
    {
    }

    public static string[]? GetAllAssetNameInBundle(string bundleName) => null;

    public static string[] ActiveVariants { get; set; } = [];

    public static void UnloadAllAndCleanup()
    {
    }
}
