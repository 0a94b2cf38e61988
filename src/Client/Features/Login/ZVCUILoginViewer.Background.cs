/*
 * Loads the title's background picture, fits it to the camera and releases it again. LoadBack
 * tries the season's picture first and the default one second, both through OpenBack, which leaves
 * m_objBack null when it fails. The picture and the resource it was made from are held as a pair,
 * and CloseBack gives up both.
 */
using System.Numerics;

namespace Veltrane.Client;

// The picture behind the title, by the season. It lies on the canvas that the main camera sees.
public sealed partial class ZVCUILoginViewer
{
    const string DefaultBackground = "AB_LOGIN_SCREEN_ZVM_LS_202001_OPEN";

    ZVCAssetResourceData? m_BackResource;
    SceneObject? m_objBack;

    void LoadBack()
    {
        // A picture that still lives is kept, so a second call does not open the resource twice.
        if (m_objBack is { IsDestroyed: false })
        {
            return;
        }

        if (
            ZVCLoginBackgroundTemplet.GetNowTemplet() is { } season
            && ZVCAssetResourceManager.IsBundleExists(season.BundleName, season.AssetName)
        )
        {
            OpenBack(season.BundleName, season.AssetName);
        }

        // Reached with null when there is no season, when its bundle is missing, or when OpenBack
        // could not build its picture.
        if (m_objBack is null)
        {
            OpenBack(DefaultBackground, DefaultBackground);
        }
    }

    void OpenBack(string bundleName, string assetName)
    {
        m_BackResource = ZVCAssetResourceManager.OpenResource<Layout>(bundleName, assetName, false);
        m_objBack = m_BackResource?.GetAsset<Layout>()?.Create(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas));
        if (m_objBack is null)
        {
            // The resource may have opened although no picture came of it, so it is released here
            // before another one takes its field.
            CloseBack();
            return;
        }

        foreach (var figure in m_objBack.GetComponentsBelow<SkeletonGraphic>())
        {
            figure.State?.GetCurrent(0)?.StartAnywhere();
        }
    }

    void RescaleBack() =>
        ZVCCamera.RescaleRectToCameraFrustrum(m_objBack, ZVCCamera.GetCamera(), Vector2.Zero, ZVC_SCEN_LOGIN.GetCameraDistance());

    void CloseBack()
    {
        m_objBack?.Destroy();
        m_objBack = null;
        if (m_BackResource is { } resource)
        {
            ZVCAssetResourceManager.CloseResource(resource);
            m_BackResource = null;
        }
    }
}
