namespace Veltrane.Client;

/// <summary>The plate that follows a squad: level, hit points, supplies, and what it is to the player.</summary>
public sealed class ZVCWarfareGameUnitInfo : Component
{
    public WarfareUnitData Data { get; private set; } = new();

    /// <summary>It is the flagship.</summary>
    public bool m_bFlag { get; set; }

    public bool m_bTarget { get; set; }

    public void SetZVMWarfareUnitData(WarfareUnitData data) => Data = data;

    public void SetUnitInfoUI()
    {
        // TODO(ZVCWarfareGameUnitInfo)
    }

    public void PlayFlagAni()
    {
        // TODO(ZVCWarfareGameUnitInfo)
    }

    public void PlayAni(ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION animation)
    {
        // TODO(ZVCWarfareGameUnitInfo)
    }

    /// <summary>It would help in the battle that is being considered.</summary>
    public void SetBattleAssistIcon(bool bActive)
    {
        // TODO(ZVCWarfareGameUnitInfo)
    }
}
