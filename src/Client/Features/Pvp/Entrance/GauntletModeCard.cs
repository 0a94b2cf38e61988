namespace Veltrane.Client;

/// <summary>One of the modes at the entrance, with its season and what that changes in battles.</summary>
public sealed class GauntletModeCard : Component
{
    public Label m_lbSeason = null!;
    public Image m_imgSeasonIcon = null!;
    public SceneObject m_objBattleCond = null!;
    public Image m_imgBattleCond = null!;
    public Label m_lbBattleCondTitle = null!;
    public Label m_lbBattleCondDesc = null!;
    public SceneObject m_objLocked = null!;
    public Label m_lbLocked = null!;

    public ZVCUIComStateButton Button => GetComponent<ZVCUIComStateButton>()!;

    /// <summary>Between seasons the name stays as it was.</summary>
    public void SetSeason(PvpSeason? season)
    {
        var icon = string.IsNullOrEmpty(season?.SeasonIcon) ? null : ZVCUtil.GetSpriteBattleConditionICon(season.SeasonIcon);
        m_imgSeasonIcon.Sprite = icon;
        m_imgSeasonIcon.Object.SetActive(icon is not null);
        SetBattleCondition(season);
        if (season is not null)
        {
            m_lbSeason.Text = NameOf(season);
        }
    }

    /// <summary>What opens the mode; null when it is open.</summary>
    public void SetLock(string? condition)
    {
        m_objLocked.SetActive(condition is not null);
        m_lbLocked.Text = condition ?? "";
    }

    /// <summary>A season without a lobby of its own is called by its number.</summary>
    static string NameOf(PvpSeason season) =>
        season.IsSeasonLobbyPrefab
            ? season.GetSeasonStrID()
            : ZVCStringTable.GetString("SI_DP_GAUNTLET_SEASON_NUMBERING_NAME", ZVCStringTable.GetString(season.SeasonLobbyName));

    void SetBattleCondition(PvpSeason? season)
    {
        var condition = season?.BattleConditiaon;
        m_objBattleCond.SetActive(condition is not null);
        if (condition is not null)
        {
            m_imgBattleCond.Sprite = ZVCUtil.GetSpriteBattleConditionICon(condition);
            (m_lbBattleCondTitle.Text, m_lbBattleCondDesc.Text) = (
                condition.BattleCondName_Translated,
                condition.BattleCondDesc_Translated
            );
        }
    }
}
