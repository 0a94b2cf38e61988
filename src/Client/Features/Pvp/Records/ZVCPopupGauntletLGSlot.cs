namespace Veltrane.Client;

/// <summary>A tier in the league guide: from which score, and what it brings.</summary>
public sealed class ZVCPopupGauntletLGSlot : Component
{
    public ZVCUILeagueTier m_ZVCUILeagueTier = null!;
    public Label m_lbTier = null!;
    public Label m_lbScore = null!;
    public List<ZVCUISlot> m_lstZVCUISlotReward = [];
    public SceneObject m_objMyLeague = null!;
    public SceneObject m_objDemoteImpossible = null!;

    public void SetUI(bool bSeason, PvpTier tier, bool bMyLeague)
    {
        m_ZVCUILeagueTier.SetUI(tier);
        m_lbTier.Text = tier.GetLeagueName();
        m_lbScore.Text = $"{tier.LeaguePointReq}+";
        m_objMyLeague.SetActive(bMyLeague);
        m_objDemoteImpossible.SetActive(!tier.LeagueDemote);
        var rewards = bSeason ? tier.RewardSeason : tier.RewardWeekly;
        foreach (var (index, slot) in m_lstZVCUISlotReward.Index())
        {
            var reward = ZVCUISlot.SlotData.MakeRewardTypeData(rewards.ElementAtOrDefault(index));
            slot.SetActive(reward is not null);
            if (reward is not null)
            {
                slot.SetData(reward);
            }
        }
    }
}
