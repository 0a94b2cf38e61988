namespace Veltrane.Client;

public abstract class AssetBundleLoadAssetOperation : AssetBundleLoadOperation
{
    /// <summary>None until it is there, and where it is of another type.</summary>
    public abstract T? GetAsset<T>()
        where T : class;
}
