/*
 * Asks ZVCAssetResourceManager anew on each call and gives null when no resource opens.
 */
namespace Veltrane.Client;

/// <summary>Still keeps nothing.</summary>
public static partial class ZVCResourceUtility
{
    public static void SwapResource()
    {
    }

    public static T? GetOrLoadAssetResource<T>(string bundleName, string assetName)
        where T : class => ZVCAssetResourceManager.OpenResource<T>(bundleName, assetName)?.GetAsset<T>();
}
