/*
 * Sizes a background once in Init, and from then on moves its own object along with the main
 * camera in OnFrame. Init has to run first, since m_bFollowCam is false until then. Fitting and
 * following are independent: a wide screen skips the first and can still have the second.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Fits a background to narrow screens, and stays before the main camera.</summary>
public sealed class ZVCUIFollowCamera : Component
{
    bool m_bFollowCam;

    /// <summary>Screens of at least this width to height need no fitting.</summary>
    public float m_fScreenRateActiveValue = 2;

    public float m_fDistanceToCameraZ = 1100;
    public SceneObject m_rtBackground = null!;
    public Vector2 m_vecAddValue;

    public void Init(SceneObject rt)
    {
        if (Screen.Aspect < m_fScreenRateActiveValue)
        {
            m_rtBackground.SizeDelta = rt.SizeDelta + m_vecAddValue;
            m_rtBackground.LocalPosition = rt.LocalPosition;
            var camera = ZVCCamera.GetCamera();
            ZVCCamera.RescaleRectToCameraFrustrum(
                m_rtBackground,
                camera,
                Vector2.Zero,
                -m_fDistanceToCameraZ,
                ZVCCamera.FitMode.FitToWidth
            );
        }

        Log.Info($"check ScreenRatio : {Screen.Aspect}");
        // Read once: a later change of the pause goes unnoticed until Init runs again.
        m_bFollowCam = ZVCCamera.GetTrackingPos().GetPause();
    }

    protected override void OnFrame()
    {
        if (m_bFollowCam && ZVCCamera.GetCamera() is { } camera)
        {
            Object.Position = camera.Object.Position + new Vector3(0, 0, m_fDistanceToCameraZ);
        }
    }
}
