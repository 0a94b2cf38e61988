using System.Numerics;

namespace Veltrane.Client;

// What the cameras do to the finished picture.
public static partial class ZVCCamera
{
    /// <summary>Megabytes. Smaller devices do without the bloom.</summary>
    const int LeastMemoryForBloom = 3000;
    const float FocusSeconds = 0.3f;
    const float FocusStrength = 0.1f;

    static readonly ZVMTrackingFloat m_FocusFactor = new();
    static readonly ZVMTrackingFloat m_tracScreenWaterSpeed = new();
    static readonly ZVMTrackingFloat m_tracScreenWaterIntens = new();

    static bool m_bBloomEnable;
    static bool m_bBloomEnableNow;
    static Bloom? m_SCEN_MAIN_Camera_Bloom;
    static float m_fBloomIntensityOrg = 0.7f;
    static float m_fBloomThreshHoldOrg = 0.5f;
    static RadialBlur? m_CoolMotionBlur;
    static float m_fFocusTime;
    static Blur? m_BlurOptimized;
    static ScreenWater? m_ScreenWater;
    static Sepia? m_SepiaTone_SUB_UI_LOW_CAMERA;

    public static bool m_bBloomEnableGame { get; set; }

    public static bool m_bBloomEnableUI { get; set; }

    public static void EnableBloom(bool bEnable) => m_bBloomEnable = bEnable;

    public static bool GetEnableBloom() => m_bBloomEnable;

    public static void SetBloomEnableUI(bool bEnable) => m_bBloomEnableUI = bEnable;

    public static void SetBloomEnableGame(bool bEnable) => m_bBloomEnableGame = bEnable;

    public static void SetBloomIntensity(float fIntensity) => m_SCEN_MAIN_Camera_Bloom?.bloomIntensity = fIntensity;

    public static void SetBloomThreshHold(float fThreshHold) => m_SCEN_MAIN_Camera_Bloom?.bloomThreshold = fThreshHold;

    public static float GetBloomIntensityOrg() => m_fBloomIntensityOrg;

    public static float GetBloomThreshHoldOrg() => m_fBloomThreshHoldOrg;

    /// <summary>Draws the eye to a point of the world. A call while it runs moves the point and renews the time.</summary>
    public static void SetFocusBlur(float fFocusTime, float fX, float fY, float fZ)
    {
        if (
            ZVCScenManager.GetScenManager()?.GetGameOptionData() is { UseGameEffect: false }
            || m_CoolMotionBlur is not { IsDestroyed: false } blur
        )
        {
            return;
        }

        blur.Enabled = true;
        if (m_fFocusTime <= 0)
        {
            m_FocusFactor.SetTracking(FocusStrength, FocusSeconds, TRACKING_DATA_TYPE.TDT_NORMAL);
        }

        m_fFocusTime = fFocusTime;
        var point = GetCamera()?.WorldToScreen(new Vector3(fX, fY, fZ)) ?? default;
        blur.Material.Set("_Center", new Vector4(OnScreen(point.X / Screen.Width), OnScreen(point.Y / Screen.Height), 0, 0));
    }

    public static void DisableFocusBlur() => m_CoolMotionBlur?.Enabled = false;

    public static void EnableBlur(bool bEnable, float blurSize = 3, int blurIteration = 2)
    {
        if (m_BlurOptimized is { IsDestroyed: false } blur)
        {
            (blur.blurSize, blur.blurIterations, blur.Enabled) = (blurSize, blurIteration, bEnable);
        }
    }

    /// <summary>Drops that run down the lens.</summary>
    public static void EnableScreenWater(bool bEnable, float fSpeed = 0, float fIntens = 0, float fTime = 0)
    {
        m_ScreenWater?.Enabled = bEnable;
        m_tracScreenWaterSpeed.SetTracking(fSpeed, fTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_tracScreenWaterIntens.SetTracking(fIntens, fTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        if (!bEnable)
        {
            DryScreen();
        }
    }

    public static bool IsTrackingWater() => m_tracScreenWaterSpeed.IsTracking() || m_tracScreenWaterIntens.IsTracking();

    public static void SetEnableSepiaToneSubUILowCam(bool bEnable) => m_SepiaTone_SUB_UI_LOW_CAMERA?.Enabled = bEnable;

    static void InitEffects()
    {
        m_SCEN_MAIN_Camera_Bloom = m_SCEN_MAIN_Camera?.GetComponent<Bloom>();
        if (m_SCEN_MAIN_Camera_Bloom is { } bloom)
        {
            m_bBloomEnable = m_bBloomEnableNow = bloom.Enabled;
            (m_fBloomIntensityOrg, m_fBloomThreshHoldOrg) = (bloom.bloomIntensity, bloom.bloomThreshold);
        }

        m_CoolMotionBlur = m_SCEN_MAIN_Camera?.GetComponent<RadialBlur>();
        DisableFocusBlur();
        m_BlurOptimized = m_SCEN_MAIN_Camera?.GetComponent<Blur>();
        m_ScreenWater = m_SCEN_MAIN_Camera?.GetComponent<ScreenWater>();
        m_SepiaTone_SUB_UI_LOW_CAMERA = GetSubUILowCamera()?.GetComponent<Sepia>();
        DryScreen();
    }

    static void UpdateFocusBlur()
    {
        if (m_fFocusTime > 0)
        {
            m_fFocusTime -= m_fDeltaTime;
            if (m_fFocusTime <= 0)
            {
                m_fFocusTime = 0;
                m_FocusFactor.SetTracking(0, FocusSeconds, TRACKING_DATA_TYPE.TDT_NORMAL);
            }
        }

        if (m_CoolMotionBlur is not { IsDestroyed: false, Enabled: true } blur)
        {
            return;
        }

        m_FocusFactor.Update(m_fDeltaTime);
        blur.Material.Set("_SampleDist", m_FocusFactor.GetNowValue());
        if (m_fFocusTime <= 0 && m_FocusFactor.GetNowValue() <= 0)
        {
            DisableFocusBlur();
        }
    }

    static void UpdateScreenWater()
    {
        m_tracScreenWaterSpeed.Update(m_fDeltaTime);
        m_tracScreenWaterIntens.Update(m_fDeltaTime);
        if (IsTrackingWater() && m_ScreenWater is { IsDestroyed: false } water)
        {
            (water.Speed, water.Intens) = (m_tracScreenWaterSpeed.GetNowValue(), m_tracScreenWaterIntens.GetNowValue());
        }
    }

    static void DryScreen()
    {
        m_tracScreenWaterSpeed.SetNowValue(0);
        m_tracScreenWaterIntens.SetNowValue(0);
        if (m_ScreenWater is { IsDestroyed: false } water)
        {
            (water.Speed, water.Intens) = (0, 0);
        }
    }

    static void UpdateBloom()
    {
        if (ZVCScenManager.GetScenManager()?.GetSystemMemorySize() < LeastMemoryForBloom)
        {
            m_bBloomEnableNow = false;
            return;
        }

        var isWanted = m_bBloomEnable && (m_BattleCam ? m_bBloomEnableGame : m_bBloomEnableUI);
        if (isWanted != m_bBloomEnableNow)
        {
            m_bBloomEnableNow = isWanted;
            m_SCEN_MAIN_Camera_Bloom?.Enabled = isWanted;
        }
    }

    static float OnScreen(float part) => part is >= 0 and <= 1 ? part : 0.5f;
}
