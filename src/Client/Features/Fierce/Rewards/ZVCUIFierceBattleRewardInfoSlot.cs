namespace Veltrane.Client;

/// <summary>A band of ranks, and what it gets.</summary>
public sealed class ZVCUIFierceBattleRewardInfoSlot : Component
{
    public Label m_Desc = null!;
    public List<ZVCUISlot> m_lstReward = [];

    public void SetData(ZVMFierceRankRewardTemplet band)
    {
        m_Desc.Text = ZVCStringTable.GetString(band.RankDescStrID, band.RankValue);
        m_lstReward.Show(band.Rewards);
    }
}
