namespace Veltrane.Client;

/// <summary>
/// For a game that is left alone: an overlay covers it, no sound plays, and after some seconds without input nothing is drawn at all.
/// </summary>
public sealed class ZVCPowerSaveMode
{
    const float TIME_UNTIL_MAX_POWER_SAVE_MODE = 5;
    const float ResumeInterval = 5;

    Phase phase;
    double m_fLastKeyInputTime;
    double nextResumeTime;

    enum Phase
    {
        Off,
        Awake,

        /// <summary>For one frame, so that black is the last that the cameras draw.</summary>
        Black,
        CamerasOff,
    }

    public bool m_bEnable { get; private set; }

    public bool m_bJukeBoxMode { get; private set; }

    public static bool IsOn => ZVCScenManager.GetScenManager()?.GetZVCPowerSaveMode().m_bEnable == true;

    /// <summary>The jukebox plays on.</summary>
    public static bool IsSilent => ZVCScenManager.GetScenManager()?.GetZVCPowerSaveMode() is { m_bEnable: true, m_bJukeBoxMode: false };

    public bool GetEnable() => m_bEnable;

    public void SetEnable(bool bEnable) => (m_bEnable, m_fLastKeyInputTime) = (bEnable, Time.Now);

    public bool IsJukeBoxMode() => m_bJukeBoxMode;

    public void SetJukeBoxMode(bool bEnable) => m_bJukeBoxMode = bEnable;

    public void SetLastKeyInputTime(double fInputTime) => m_fLastKeyInputTime = fInputTime;

    public void Update(double fTime)
    {
        var next =
            !m_bEnable ? Phase.Off
            : fTime <= m_fLastKeyInputTime + TIME_UNTIL_MAX_POWER_SAVE_MODE ? Phase.Awake
            : phase >= Phase.Black ? Phase.CamerasOff
            : Phase.Black;
        if (next != phase)
        {
            Enter(phase = next);
        }
        else if (phase != Phase.Off && !ZVCUIPowerSaveMode.IsInstanceOpen)
        {
            // Whoever closes all overlays must not leave the player without the way out.
            Enter(phase);
        }
    }

    /// <summary>Nobody is there to end a pause, such as the one that comes with losing the focus.</summary>
    public void KeepGoing(ZVCGameClient game)
    {
        if (m_bEnable && Time.Now >= nextResumeTime)
        {
            nextResumeTime = Time.Now + ResumeInterval;
            if (game.IsPVE() && game.GetGameRuntimeData().m_bPause && !ZVMPopUpBox.IsOpenedWaitBox())
            {
                game.CancelPause();
            }
        }
    }

    static void Enter(Phase phase)
    {
        var draws = phase != Phase.CamerasOff;
        ZVCCamera.GetCamera()?.Enabled = draws;
        ZVCCamera.GetSubUICamera()?.Enabled = draws;
        ZVCCamera.SetBlackCameraEnable(!draws);
        ZVCCamera.GetSubUICameraVideoPlayer()?.SetCamera(phase == Phase.Off ? ZVCCamera.GetSubUICamera() : null);
        ZVCSoundManager.SetMute(Operations.Manager.GetGameOptionData().SoundMute);
        if (phase == Phase.Off)
        {
            ZVCUIPowerSaveMode.CheckInstanceAndClose();
            return;
        }

        if (phase == Phase.Awake || !ZVCUIPowerSaveMode.IsInstanceOpen)
        {
            ZVCUIPowerSaveMode.Instance?.Open();
        }

        ZVCUIPowerSaveMode.OpenedInstance?.SetBlackScreen(phase != Phase.Awake);
    }
}
