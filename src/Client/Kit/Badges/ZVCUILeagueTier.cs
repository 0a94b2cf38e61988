namespace Veltrane.Client;

/// <summary>The badge of a league, with the number of the tier on it.</summary>
public sealed class ZVCUILeagueTier : Component
{
    /// <summary>From bronze to challenger, each with its label somewhere below it.</summary>
    public List<SceneObject> m_lstBadge = [];

    public void SetUI(LEAGUE_TIER_ICON tierIcon, int tierNumber)
    {
        foreach (var (i, badge) in m_lstBadge.Index())
        {
            badge.SetActive(LEAGUE_TIER_ICON.LTI_BRONZE + i == tierIcon);
            if (badge.ActiveSelf)
            {
                ZVCUtil.SetLabelText(badge.GetComponentBelow<Label>(withInactive: true), tierNumber > 0 ? $"{tierNumber}" : "");
            }
        }
    }

    public void SetUI(PvpTier? tier)
    {
        if (tier is not null)
        {
            SetUI(tier.LeagueTierIcon, tier.LeagueTierIconNumber);
        }
    }

    public void SetDisableNormalTier() => SetUI(LEAGUE_TIER_ICON.LTI_NONE, 0);
}
