/*
 * Holds the two sides of the house, shows one at a time and moves the camera over the background
 * as either is scrolled. Init moves the background to the middle canvas, measures how far the
 * camera may go and connects both sides to MoveCameraByScroll. Release undoes the move and the
 * connection.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Both sides of the house, and the night behind it, over which the camera moves as the house is scrolled.</summary>
public sealed class ZVCUIOfficeMinimap : Component
{
    Rect m_rtCamBoundRect;

    /// <summary>How far the camera may move.</summary>
    public float m_fBgScrollRange;

    public SceneObject m_background = null!;
    public SceneObject m_rtBgImage = null!;
    public ZVCUIOfficeMinimapFacility m_ZVCUIMinimapFacility = null!;
    public ZVCUIOfficeMinimapRoom m_ZVCUIMinimapRoom = null!;

    public void Init()
    {
        m_background.SetParent(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIMidCanvas), keepWorld: false);
        CalcCamMoveBoundRect();
        // Connected before the sides are initialised, so that a scroll event from then on finds
        // its receiver.
        m_ZVCUIMinimapFacility.m_dOnScrollCamMove = MoveCameraByScroll;
        m_ZVCUIMinimapRoom.m_dOnScrollCamMove = MoveCameraByScroll;
        m_ZVCUIMinimapFacility.Init();
        m_ZVCUIMinimapRoom.Init();
    }

    public void Release()
    {
        m_background.SetParent(Object, keepWorld: false);
        (m_ZVCUIMinimapFacility.m_dOnScrollCamMove, m_ZVCUIMinimapRoom.m_dOnScrollCamMove) = (null, null);
    }

    public void SetAcive(bool value)
    {
        Object.SetActive(value);
        // After Init the background no longer hangs below this object, so it has to be switched
        // separately.
        m_background.SetActive(value);
        if (!value)
        {
            return;
        }

        ZVCCamera.GetCamera()?.Orthographic = false;
        // Only the side in view has its dots refreshed.
        if (m_ZVCUIMinimapRoom.Object.ActiveSelf)
        {
            m_ZVCUIMinimapRoom.UpdateRedDotAll();
        }
        else
        {
            m_ZVCUIMinimapFacility.UpdateRedDotAll();
        }
    }

    public void CalcCamMoveBoundRect()
    {
        var depth = ZVCCamera.GetPosNowZ();
        // The image is first fitted to the camera with the scroll range added, and only then
        // measured; the other way round, the bounds would belong to the old size.
        ZVCCamera.RescaleRectToCameraFrustrum(
            m_rtBgImage,
            ZVCCamera.GetCamera(),
            new Vector2(m_fBgScrollRange, 0),
            depth,
            ZVCCamera.FitMode.FitAuto,
            ZVCCamera.ScaleMode.RectSize
        );
        m_rtCamBoundRect = ZVCCamera.GetCameraBoundRect(m_rtBgImage, depth);
    }

    public void SetActiveRoom(bool value)
    {
        m_ZVCUIMinimapRoom.SetActive(value);
        // Exactly one side is active afterwards, and only that one sets the camera.
        m_ZVCUIMinimapFacility.SetActive(!value);
    }

    public void SetActiveFacility(bool value) => SetActiveRoom(!value);

    void MoveCameraByScroll(Vector2 normalizedPosition)
    {
        // Bounds of -100 and 100 turn a position of 0.75 into 50. The clamp holds the camera at
        // the edge when the list is pulled past its end, so 1.2 gives 100.
        var x = float.Lerp(m_rtCamBoundRect.Left, m_rtCamBoundRect.Right, Math.Clamp(normalizedPosition.X, 0, 1));
        ZVCCamera.SetPos(x, ZVCCamera.GetPosNowY(), ZVCCamera.GetPosNowZ(), bTrackingStop: true, bForce: true);
    }
}
