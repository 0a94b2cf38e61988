namespace Veltrane.Client;

/// <summary>Base of the operations that load a bundle.</summary>
public abstract class AssetBundleDownloadOperation(string assetBundleName) : AssetBundleLoadOperation
{
    bool done;

    public string assetBundleName { get; } = assetBundleName;

    public LoadedAssetBundle? assetBundle { get; protected set; }

    public string? error { get; protected set; }

    /// <summary>The bundle was needed at once and has been loaded in another way: the result goes to waste.</summary>
    public bool bForceFlush { get; set; }

    public override bool Update()
    {
        if (done)
        {
            return false;
        }

        if (!downloadIsDone())
        {
            return true;
        }

        FinishDownload();
        done = true;
        return false;
    }

    public override bool IsDone() => done;

    public abstract string GetSourceURL();

    protected abstract bool downloadIsDone();

    protected abstract void FinishDownload();
}
