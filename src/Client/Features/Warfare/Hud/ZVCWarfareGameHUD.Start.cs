namespace Veltrane.Client;

// Cost, entries and multiplying before the start.
public sealed partial class ZVCWarfareGameHUD
{
    public int m_CurrMultiplyRewardCount { get; private set; } = 1;

    public void SetAttackCost(int itemID, int count)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    /// <summary>After a change of the entries: start, or more entries.</summary>
    public void UpdateStagePlayState()
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void UpdateMultiplyUI()
    {
        // TODO(ZVCWarfareGameHUD)
    }
}
