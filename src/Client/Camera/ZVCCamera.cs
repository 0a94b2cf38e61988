using System.Numerics;

namespace Veltrane.Client;

/// <summary>The cameras of the main scene, as far as screens ask for them.</summary>
public static class ZVCCamera
{
    public static Camera? GetSubUICamera() => null;

    public static Camera? GetSubUILowCamera() => null;

    public static bool IsTrackingCameraPos() => false;

    public static void TrackingPos(float fTrackingTime, float fX, float fY, float fZ)
    {
    }

    public static float GetPosNowX(bool bUseEdge = false) => 0;

    public static float GetPosNowY(bool bUseEdge = false) => 0;

    public static bool m_bBloomEnableGame { get; set; }

    public static bool m_bBloomEnableUI { get; set; }

    public static void Init()
    {
    }

    public static void Update(float deltaTime)
    {
    }

    public static Vector3 GetScreenPosToWorldPos(float x, float y) => default;

    public static void EnableBloom(bool bEnable)
    {
    }

    public static void SetBloomIntensity(float fIntensity)
    {
    }

    /// <summary>The main camera at once.</summary>
    public static void SetPos(float fX, float fY, float fZ, bool bTrackingStop, bool bForce)
    {
    }
}
