namespace Veltrane.Client;

public static partial class ZVCCamera
{
    static readonly CamCrashControl m_CamCrashUp = new();
    static readonly CamCrashControl m_CamCrashDown = new();
    static readonly CamCrashControl m_CamCrashUpDown = new();

    public static void UpCrashCamera(float fSpeed, float fAccel) => m_CamCrashUp.Push(fSpeed, fAccel);

    public static void DownCrashCamera(float fSpeed, float fAccel) => m_CamCrashDown.Push(fSpeed, fAccel);

    public static void UpDownCrashCamera(float fGap, float fTime, float fCrashTimeGapOrg = 0.05f) =>
        m_CamCrashUpDown.StartTremble(fGap, fTime, fCrashTimeGapOrg);

    /// <summary>Keeps the rhythm of the tremble that runs.</summary>
    public static void UpDownCrashCameraNoReset(float fGap, float fTime) => m_CamCrashUpDown.GoOnTrembling(fGap, fTime);

    public static void TurnOffCrashUpDown() => m_CamCrashUpDown.Stop();

    public static void InitCrashCamera()
    {
        m_CamCrashUp.Stop();
        m_CamCrashDown.Stop();
        m_CamCrashUpDown.Stop();
    }

    static void UpdateShakes()
    {
        m_CamCrashUp.StepPush(m_fDeltaTime, 1);
        m_CamCrashDown.StepPush(m_fDeltaTime, -1);
        m_CamCrashUpDown.StepTremble(m_fDeltaTime);
    }

    /// <summary>The shaking's offset upward, as strong as the player wants it.</summary>
    static float GetShake()
    {
        var strength = ZVCScenManager.GetScenManager()?.GetGameOptionData()?.CameraShakeLevel switch
        {
            GameOptionCameraShake.Low => 0.5f,
            GameOptionCameraShake.Normal => 1,
            _ => 0,
        };
        return strength * (m_CamCrashUp.m_fCrashGap + m_CamCrashDown.m_fCrashGap + m_CamCrashUpDown.Tremble);
    }
}
