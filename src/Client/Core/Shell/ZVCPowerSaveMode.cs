namespace Veltrane.Client;

/// <summary>
/// For a game that is left alone: an overlay covers it, no sound plays, and after some seconds without input nothing is drawn at all.
/// </summary>
public sealed partial class ZVCPowerSaveMode
{
    const float TIME_UNTIL_MAX_POWER_SAVE_MODE = 5;

    Phase phase;
    double m_fLastKeyInputTime;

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

    /// <summary>Whether power saving silences the game. The jukebox plays on.</summary>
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
        else if (phase != Phase.Off && !IsCovered)
        {
            // Whoever closes all overlays must not leave the player without the way out.
            Enter(phase);
        }
    }

    void Enter(Phase phase)
    {
        var draws = phase != Phase.CamerasOff;
        ZVCCamera.GetCamera()?.Enabled = draws;
        ZVCCamera.GetSubUICamera()?.Enabled = draws;
        ZVCCamera.SetBlackCameraEnable(!draws);
        ZVCCamera.GetSubUICameraVideoPlayer()?.SetCamera(phase == Phase.Off ? ZVCCamera.GetSubUICamera() : null);
        if (!m_bJukeBoxMode)
        {
            // The jukebox is also listened to from behind other windows, where everything else is silent.
            ZVCSoundManager.SetMute(ZVCScenManager.GetScenManager()!.GetGameOptionData().SoundMute);
        }

        Cover(phase);
    }
}
