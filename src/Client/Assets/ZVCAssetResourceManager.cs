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

    public static void Init()
    {
    }

    public static void Update()
    {
    }

    public static bool IsLoadEnd() => true;

    public static float GetLoadProgress() => 1;

    public static bool IsAssetExists(string bundleName, string assetName, bool loadUnloadedBundle) => false;

    public static void UnloadAllResources()
    {
    }
}
