namespace Veltrane.Client;

/// <summary>Loads the platform's manifest and hands it to the manager.</summary>
public sealed class AssetBundleLoadManifestOperation(string bundleName, string assetName, Type type)
    : AssetBundleLoadAssetOperationFull(bundleName, assetName, type)
{
    public override bool Update()
    {
        var isWaiting = base.Update();
        if (m_Request is not { IsDone: true })
        {
            return isWaiting || m_Request is not null;
        }

        AssetBundleManager.AssetBundleManifestObject = GetAsset<AssetBundleManifest>();
        return false;
    }
}
