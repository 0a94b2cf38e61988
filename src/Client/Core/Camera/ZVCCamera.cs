using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The cameras of the main scene. The main one moves, zooms and turns along eased tracks; in battle it keeps within the map, and it
/// carries the shakes and the image effects.
/// </summary>
public static partial class ZVCCamera
{
    static SceneObject? m_SCEN_MAIN_Camera;
    static Camera? m_SCEN_MAIN_Camera_Camera;
    static Camera? m_SCEN_SUB_UI_LOW_Camera_Camera;
    static Camera? m_SCEN_SUB_UI_Camera_Camera;
    static Camera? m_SCEN_BLACK_Camera;
    static float m_fCameraAspect = 1;
    static float m_fDeltaTime;

    /// <summary>Where the camera goes in this frame: the tracked position, after limits and shakes.</summary>
    static Vector3 m_CamPosTemp;

    public static Camera? GetCamera() => Living(m_SCEN_MAIN_Camera_Camera);

    public static Camera? GetSubUILowCamera() => Living(m_SCEN_SUB_UI_LOW_Camera_Camera);

    public static Camera? GetSubUICamera() => Living(m_SCEN_SUB_UI_Camera_Camera);

    /// <summary>The player for films that fill the screen.</summary>
    public static ZVCUIComVideoCamera? GetSubUICameraVideoPlayer() => GetSubUICamera()?.GetComponent<ZVCUIComVideoCamera>();

    public static float GetCameraAspect() => m_fCameraAspect;

    /// <summary>Called for each main scene, since each brings its own cameras.</summary>
    public static void Init()
    {
        m_SCEN_MAIN_Camera = World.Find("SCEN_MAIN_Camera");
        m_SCEN_MAIN_Camera_Camera = m_SCEN_MAIN_Camera?.GetComponent<Camera>();
        m_SCEN_SUB_UI_LOW_Camera_Camera = World.Find("SCEN_SUB_UI_LOW_Camera")?.GetComponent<Camera>();
        m_SCEN_SUB_UI_Camera_Camera = World.Find("SCEN_SUB_UI_Camera")?.GetComponent<Camera>();
        MakeBlackCamera();
        InitEffects();
        m_rectCamMoveBound = null;
        ReadAspect();
        if (m_SCEN_MAIN_Camera?.Position is { } start)
        {
            m_ZVMTrackingPos.SetNowValue(start.X, start.Y, start.Z);
        }
    }

    public static void Update(float deltaTime)
    {
        m_fDeltaTime = deltaTime;
        UpdateFocusBlur();
        UpdateTracks();
        UpdateScreenWater();
        UpdateShakes();
        var tracked = m_ZVMTrackingPos.GetNowValue();
        m_CamPosTemp = new Vector3(tracked.x, tracked.y, tracked.z);
        if (m_BattleCam)
        {
            KeepWithinMap();
        }
        else
        {
            m_CamPosTemp.Y += GetShake();
        }

        UpdateBloom();
        KeepWithinBound();
        if (m_SCEN_MAIN_Camera is { IsDestroyed: false } camera)
        {
            var angles = m_ZVMTrackingRotation.GetNowValue();
            camera.Position = m_CamPosTemp;
            camera.LocalAngles = new Vector3(angles.x, angles.y, angles.z);
        }
    }

    /// <summary>The part of the screen that the main camera draws to.</summary>
    public static void SetCameraRect(Rect viewport)
    {
        if (GetCamera() is { } camera)
        {
            camera.Viewport = viewport;
        }
    }

    /// <summary>Covers everything with black: the power-save mode.</summary>
    public static void SetBlackCameraEnable(bool bEnable) => m_SCEN_BLACK_Camera?.Object?.SetActive(bEnable);

    public static float GetScreenRatio(bool bSafeRect)
    {
        var size = bSafeRect ? Screen.SafeArea.Size : Screen.Size;
        return size.X / Math.Max(size.Y, 1);
    }

    static Camera? Living(Camera? camera) => camera is { IsDestroyed: false } ? camera : null;

    static void ReadAspect() => m_fCameraAspect = GetCamera()?.Aspect ?? 1;

    static void MakeBlackCamera()
    {
        var black = new SceneObject("SCEN_BLACK_Camera", m_SCEN_MAIN_Camera?.Parent);
        black.Hide();
        m_SCEN_BLACK_Camera = black.AddComponent<Camera>();
        m_SCEN_BLACK_Camera.ClearColor = Color.Black;
        m_SCEN_BLACK_Camera.Mask = 0;
        m_SCEN_BLACK_Camera.Order = int.MaxValue;
    }
}
