namespace Veltrane.Client;

/// <summary>Waits for the bundle with all it needs, then loads the asset from it.</summary>
public class AssetBundleLoadAssetOperationFull(string bundleName, string assetName, Type type) : AssetBundleLoadAssetOperation
{
    string? m_DownloadingError;
    IWait? preload;

    protected IRequest<object>? m_Request { get; private set; }

    public override bool Update()
    {
        if (m_Request is not null)
        {
            return false;
        }

        if (AssetBundleManager.GetLoadedAssetBundle(bundleName, out m_DownloadingError)?.m_AssetBundle is not { } bundle)
        {
            return m_DownloadingError is null;
        }

        m_Request = bundle.LoadAsync(assetName, type);
        return false;
    }

    public override bool IsDone()
    {
        if (m_Request is not null)
        {
            return m_Request.IsDone && IsPreloaded(m_Request.Result);
        }

        if (m_DownloadingError is null)
        {
            return false;
        }

        EngineLog.Error(m_DownloadingError);
        return true;
    }

    public override T? GetAsset<T>()
        where T : class => m_Request is { IsDone: true } ? m_Request.Result as T : null;

    /// <summary>Whoever waits for a layout wants to make objects of it at once.</summary>
    bool IsPreloaded(object? asset) => asset is not Layout layout || (preload ??= layout.Preload()).IsDone;
}
