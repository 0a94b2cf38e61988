using System.Numerics;

namespace Veltrane.Client;

// The eased tracks. A coordinate of -1 stays as it is.
public static partial class ZVCCamera
{
    const float Keep = -1;
    const float ZoomBackSeconds = 0.1f;

    static readonly ZVMTrackingVector3 m_ZVMTrackingPos = new();
    static readonly ZVMTrackingVector3 m_ZVMTrackingRotation = new();
    static readonly ZVMTrackingFloat m_ZVMTrackingZoom = new();

    public static ZVMTrackingVector3 GetTrackingPos() => m_ZVMTrackingPos;

    public static ZVMTrackingVector3 GetTrackingRotation() => m_ZVMTrackingRotation;

    public static bool IsTrackingCamera() => m_ZVMTrackingPos.IsTracking() || m_ZVMTrackingZoom.IsTracking();

    public static bool IsTrackingCameraPos() => m_ZVMTrackingPos.GetDeltaTime() < m_ZVMTrackingPos.GetTime();

    /// <param name="bUseEdge">Where the camera really is, after limits and shakes, instead of where it is wanted.</param>
    public static float GetPosNowX(bool bUseEdge = false) => PositionNow(bUseEdge).X;

    public static float GetPosNowY(bool bUseEdge = false) => PositionNow(bUseEdge).Y;

    public static float GetPosNowZ(bool bUseEdge = false) => PositionNow(bUseEdge).Z;

    public static void TrackingPos(float fTrackingTime, float fX, float fY, float fZ)
    {
        var target = Replace(fX, fY, fZ);
        m_ZVMTrackingPos.SetTracking(target.X, target.Y, target.Z, fTrackingTime, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    public static void TrackingPosRel(float fTrackingTime, float fX, float fY, float fZ)
    {
        var target = PositionNow(bUseEdge: false) + new Vector3(fX, fY, fZ);
        m_ZVMTrackingPos.SetTracking(target.X, target.Y, target.Z, fTrackingTime, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    public static void TrackingZoom(float fTrackingTime, float fSize) =>
        m_ZVMTrackingZoom.SetTracking(fSize, fTrackingTime, TRACKING_DATA_TYPE.TDT_SLOWER);

    public static void StopTrackingCamera()
    {
        m_ZVMTrackingPos.StopTracking();
        m_ZVMTrackingRotation.StopTracking();
        TrackingZoom(ZoomBackSeconds, m_CameraSizeOrg);
    }

    /// <summary>Changes nothing while a track runs, unless it is stopped for it.</summary>
    /// <param name="bForce">Moves the camera now and not in the next frame step.</param>
    public static void SetPos(Vector3 pos, bool bTrackingStop, bool bForce)
    {
        JumpTo(pos, bTrackingStop);
        if (bForce && m_SCEN_MAIN_Camera is { IsDestroyed: false } camera)
        {
            camera.Position = PositionNow(bUseEdge: false);
        }
    }

    public static void SetPos(float fX, float fY, float fZ, bool bTrackingStop, bool bForce) =>
        SetPos(Replace(fX, fY, fZ), bTrackingStop, bForce);

    public static void SetPosRel(Vector3 offset, bool bTrackingStop) => JumpTo(PositionNow(bUseEdge: false) + offset, bTrackingStop);

    public static void SetPosRel(float fX, float fY, float fZ, bool bTrackingStop) => SetPosRel(new Vector3(fX, fY, fZ), bTrackingStop);

    /// <summary>Moves the camera by an offset from where it is now.</summary>
    public static void SetPosRel(Vector2 offset, bool bTrackingStop) =>
        JumpTo(PositionNow(bUseEdge: true) + new Vector3(offset, 0), bTrackingStop);

    public static void SetZoom(float fSize, bool bTrackingStop)
    {
        if (bTrackingStop)
        {
            m_ZVMTrackingZoom.StopTracking();
        }

        m_ZVMTrackingZoom.SetNowValue(fSize);
    }

    static void JumpTo(Vector3 pos, bool stopsTrack)
    {
        if (stopsTrack)
        {
            m_ZVMTrackingPos.StopTracking();
        }

        if (!m_ZVMTrackingPos.IsTracking())
        {
            m_ZVMTrackingPos.SetNowValue(pos.X, pos.Y, pos.Z);
        }
    }

    static void UpdateTracks()
    {
        m_ZVMTrackingPos.Update(m_fDeltaTime);
        m_ZVMTrackingZoom.Update(m_fDeltaTime);
        m_ZVMTrackingRotation.Update(m_fDeltaTime);
    }

    static Vector3 PositionNow(bool bUseEdge)
    {
        if (bUseEdge && m_SCEN_MAIN_Camera is { IsDestroyed: false } camera)
        {
            return camera.Position;
        }

        var tracked = m_ZVMTrackingPos.GetNowValue();
        return new Vector3(tracked.x, tracked.y, tracked.z);
    }

    static Vector3 Replace(float fX, float fY, float fZ)
    {
        var now = PositionNow(bUseEdge: false);
        return new Vector3(fX == Keep ? now.X : fX, fY == Keep ? now.Y : fY, fZ == Keep ? now.Z : fZ);
    }
}
