namespace Veltrane.Client;

public sealed partial class ZVCWarfareGameHUD
{
    /// <summary>The banner; where it says so, the screen's OnStartUserPhase follows.</summary>
    public void TriggerPlayerTurnUI()
    {
        // TODO(ZVCWarfareGameHUD)
        CallLater(() => m_ZVCWarfareGame?.OnStartUserPhase(), 1);
    }

    /// <summary>The banner; where it says so, the screen's OnStartEnemyPhase follows.</summary>
    public void TriggerEnemyTurnUI()
    {
        // TODO(ZVCWarfareGameHUD)
        CallLater(() => m_ZVCWarfareGame?.OnStartEnemyPhase(), 1);
    }

    public void TriggerCompleteUI()
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void TriggerFailUI()
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void DeActivateAllTriggerUI()
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public bool CheckVisibleWarfareStateEffectUI() => false; // TODO(ZVCWarfareGameHUD): a banner is still there

    public void SetPauseState(bool bPause)
    {
        // TODO(ZVCWarfareGameHUD): the banners stand still
    }
}
