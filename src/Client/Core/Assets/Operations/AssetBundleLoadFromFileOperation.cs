/*
 * Opens the file and starts reading in the constructor, then the base class's Update polls the
 * request and calls FinishDownload once. The bundle reads from the stream, so both share one
 * lifetime.
 */
namespace Veltrane.Client;

public sealed class AssetBundleLoadFromFileOperation : AssetBundleDownloadOperation
{
    readonly string m_Path;
    readonly Stream m_Stream;
    IRequest<IBundle>? m_Request;

    /// <summary>Throws where the file cannot be opened.</summary>
    public AssetBundleLoadFromFileOperation(string assetBundleName, string path)
        : base(assetBundleName)
    {
        m_Path = path;
        m_Stream = AssetBundleManager.OpenCryptoBundleFileStream(path);
        m_Request = AssetBundleManager.BundleLoader.LoadAsync(m_Stream);
    }

    public override string GetSourceURL() => m_Path;

    protected override bool downloadIsDone() => m_Request is { IsDone: true };

    protected override void FinishDownload()
    {
        if (m_Request?.Result is { } bundle)
        {
            // The stream changes owner here: LoadedAssetBundle.OnUnload disposes it after
            // unloading the bundle.
            assetBundle = new LoadedAssetBundle(bundle, m_Stream);
        }
        else
        {
            error = $"{assetBundleName} is not a valid asset bundle.";
            // Without a bundle nobody takes the stream over, so it is closed here.
            m_Stream.Dispose();
        }

        m_Request = null;
    }
}
