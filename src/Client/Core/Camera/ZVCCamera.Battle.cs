namespace Veltrane.Client;

// In battle the view stays within the map. A zoomed-in camera may move further up and down, since it shows less.
public static partial class ZVCCamera
{
    static bool m_BattleCam;
    static float m_CameraMinX;
    static float m_CameraMaxX;

    /// <summary>How far the middle of the picture may go down and up at the map's own zoom.</summary>
    static float m_fCamMinYGap;
    static float m_fCamMaxYGap;
    static float m_CameraSizeOrg;
    static float m_CameraSizeMax = 512;

    public static void InitBattle(float fCamMinX, float fCamMaxX, float fCamMinY, float fCamMaxY, float fCamSize, float fCamSizeMax)
    {
        m_BattleCam = true;
        (m_CameraMinX, m_CameraMaxX, m_fCamMinYGap, m_fCamMaxYGap) = (fCamMinX, fCamMaxX, fCamMinY, fCamMaxY);
        (m_CameraSizeOrg, m_CameraSizeMax) = (fCamSize, fCamSizeMax);
        m_ZVMTrackingZoom.SetNowValue(fCamSize);
        var now = PositionNow(bUseEdge: true);
        m_ZVMTrackingPos.SetNowValue(now.X, now.Y, now.Z);
        ReadAspect();
    }

    public static void BattleEnd()
    {
        m_BattleCam = false;
        GetCamera()?.Target = null;
        GetSubUICamera()?.Target = null;
        InitCrashCamera();
    }

    public static float GetZoomRate() => m_CameraSizeOrg == 0 ? 1 : m_ZVMTrackingZoom.GetNowValue() / m_CameraSizeOrg;

    public static float GetCameraSizeNow() => Math.Min(m_CameraSizeMax, m_ZVMTrackingZoom.GetNowValue());

    public static float GetCameraSizeOrg() => m_CameraSizeOrg;

    /// <summary>Along the lane.</summary>
    public static float GetDist(float fPosX) => MathF.Abs(GetPosNowX() - fPosX);

    static void KeepWithinMap()
    {
        // The window may be resized in a fight.
        ReadAspect();
        var size = GetCameraSizeNow();
        GetCamera()?.Size = size;
        KeepWithinWidth(size);
        KeepWithinHeight(m_CameraSizeOrg - size);
        m_CamPosTemp.Y += GetShake();
        KeepWithinHeight(m_CameraSizeMax - size);
    }

    /// <summary>The track itself is moved as well: the next order would otherwise start from outside the map.</summary>
    static void KeepWithinWidth(float size)
    {
        var half = size * m_fCameraAspect * 0.5f;
        var wanted = m_CamPosTemp.X;
        m_CamPosTemp.X =
            2 * half > m_CameraMaxX - m_CameraMinX
                ? (m_CameraMinX + m_CameraMaxX) / 2
                : Math.Clamp(wanted, m_CameraMinX + half, m_CameraMaxX - half);
        if (m_CamPosTemp.X != wanted)
        {
            var tracked = PositionNow(bUseEdge: false);
            m_ZVMTrackingPos.SetNowValue(m_CamPosTemp.X, tracked.Y, tracked.Z);
        }
    }

    static void KeepWithinHeight(float spare)
    {
        if (m_CamPosTemp.Y > m_fCamMaxYGap + spare)
        {
            m_CamPosTemp.Y = m_fCamMaxYGap + spare;
        }
        else if (m_CamPosTemp.Y < m_fCamMinYGap - spare)
        {
            m_CamPosTemp.Y = m_fCamMinYGap - spare;
        }
    }
}
