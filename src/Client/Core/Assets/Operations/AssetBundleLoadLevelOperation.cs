/*
 * Update looks for the bundle each frame and, once it is there, starts opening the scene and asks
 * for no more steps. From then on IsDone follows the scene request; before that, only an error
 * ends the wait.
 */
namespace Veltrane.Client;

/// <summary>Waits for a scene's bundle with all it needs, then opens the scene in place of the open ones or beside them.</summary>
public sealed class AssetBundleLoadLevelOperation(string assetbundleName, string levelName, bool isAdditive) : AssetBundleLoadOperation
{
    string? m_DownloadingError;
    SceneRequest? m_Request;

    /// <summary>
    /// Covers a bundle that failed to load or lacks the layout, not what happens later inside
    /// m_Request.
    /// </summary>
    public bool HasFailed => m_DownloadingError is not null;

    public override bool Update()
    {
        if (m_Request is not null)
        {
            return false;
        }

        if (AssetBundleManager.GetLoadedAssetBundle(assetbundleName, out m_DownloadingError)?.m_AssetBundle is not { } bundle)
        {
            // Neither bundle nor error means it is still loading, so true asks for another frame.
            return m_DownloadingError is null;
        }

        if (bundle.Contains(levelName))
        {
            m_Request = World.OpenScene(bundle.LoadAsync(levelName, typeof(Layout)), isAdditive);
        }
        else
        {
            m_DownloadingError = "Asset Request failed";
        }

        return false;
    }

    public override bool IsDone()
    {
        if (m_Request is not null)
        {
            return m_Request.IsDone;
        }

        if (m_DownloadingError is null)
        {
            return false;
        }

        EngineLog.Error(m_DownloadingError);
        return true;
    }
}
