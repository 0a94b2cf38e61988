namespace Veltrane.Client;

/// <summary>Opens assets by bundle and name, still without counting them.</summary>
public static class ZVCAssetResourceManager
{
    public static ZVCAssetResourceData? OpenResource<T>(string bundleName, string assetName, bool bAsync = false)
        where T : class
    {
        var name = new ZVMAssetName(bundleName.ToLowerInvariant(), assetName.ToUpperInvariant());
        return new ZVCAssetResourceData(name, AssetSource.Load<T>(name.m_BundleName, name.m_AssetName));
    }

    public static int CloseResource(ZVCAssetResourceData resourceData) => 0;

    public static int CloseResource(string bundleName, string assetName) => 0;

    public static string RemapLocBundle(string bundleName, string assetName) => bundleName.ToLowerInvariant();

    public static string GetBundleName(string fileName) => "";

    public static bool IsAssetExists(string bundleName, string assetName, bool loadUnloadedBundle) => true;
}
