namespace Veltrane.Client;

// What lies over the game that is left alone, and the battle that goes on under it.
public sealed partial class ZVCPowerSaveMode
{
    const float ResumeInterval = 5;

    double nextResumeTime;

    static bool IsCovered => ZVCUIPowerSaveMode.IsInstanceOpen;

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

    static void Cover(Phase phase)
    {
        if (phase == Phase.Off)
        {
            ZVCUIPowerSaveMode.CheckInstanceAndClose();
            return;
        }

        if (phase == Phase.Awake || !IsCovered)
        {
            ZVCUIPowerSaveMode.Instance?.Open();
        }

        ZVCUIPowerSaveMode.OpenedInstance?.SetBlackScreen(phase != Phase.Awake);
    }
}
