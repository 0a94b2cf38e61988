namespace Veltrane.Client;

/// <summary>Loads the platform's manifest and hands it to the manager.</summary>
public sealed class AssetBundleLoadManifestOperation(string bundleName, string assetName, Type type)
    : AssetBundleLoadAssetOperationFull(bundleName, assetName, type)
{
    bool isHandedOver;

    /// <summary>The reading ends on another thread, at any moment of a frame: done is only what the manager has got.</summary>
    public override bool IsDone() => (m_Request is null || isHandedOver) && base.IsDone();

    public override bool Update()
    {
        var isWaiting = base.Update();
        if (m_Request is not { IsDone: true })
        {
            return isWaiting || m_Request is not null;
        }

        AssetBundleManager.AssetBundleManifestObject = GetAsset<AssetBundleManifest>();
        isHandedOver = true;
        return false;
    }
}
