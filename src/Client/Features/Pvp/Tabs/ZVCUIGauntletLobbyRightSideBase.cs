namespace Veltrane.Client;

/// <summary>The player's own season in one of the modes.</summary>
public abstract class ZVCUIGauntletLobbyRightSideBase : Component
{
    public ZVCUILeagueTier m_ZVCUILeagueTierMy = null!;
    public Label m_lbSeason = null!;
    public Label m_lbScore = null!;
    public Label m_lbTier = null!;
    public Label m_lbLeagueRank = null!;
    public SceneObject? m_objNoRecord;
    public Label m_lbWinCount = null!;
    public Label m_lbMaxWinStreak = null!;
    public Label m_lbMaxScore = null!;
    public Label m_lbMaxLeagueTierId = null!;
    public ZVCUIComStateButton? m_csbtnLeagueGuide;
    public ZVCUIComStateButton? m_csbtnBattleHistory;
    public ZVCUIComStateButton? m_csbtnEmoticonSetting;
    public SceneObject m_objBattleCond = null!;
    public Image m_imgBattleCond = null!;
    public Label m_lbBattleCondTitle = null!;
    public Label m_lbBattleCondDesc = null!;
    public GauntletPoints m_Points = null!;

    ZVM_GAME_TYPE m_ZVM_GAME_TYPE;

    protected abstract PvpState? GetPvpData();

    /// <summary>The row of the running season.</summary>
    protected PvpSeason? GetSeasonTemplet() => ZVMPVPManager.FindSeason(m_ZVM_GAME_TYPE, ZVCSynchronizedTime.GetServerUTCTime());

    public virtual void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnLeagueGuide, OpenLeagueGuide);
        ZVCUtil.SetBindFunction(m_csbtnEmoticonSetting, ZVCPopupEmoticonSetting.AskAndOpen);
        ZVCUtil.SetBindFunction(
            m_csbtnBattleHistory,
            () => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.OpenBattleRecord(m_ZVM_GAME_TYPE)
        );
    }

    public virtual void UpdateNowSeasonPVPInfoUI(ZVM_GAME_TYPE gameType)
    {
        m_ZVM_GAME_TYPE = gameType;
        if (GetPvpData() is not { } state || GetSeasonTemplet() is not { } season)
        {
            return;
        }

        var (_, tier, score, isCurrent) = ArenaStanding.Of(gameType, state);
        m_lbSeason.Text = season.GetSeasonStrID();
        m_ZVCUILeagueTierMy.SetUI(tier);
        m_lbTier.Text = tier?.GetLeagueName() ?? "";
        m_lbScore.Text = ZVCUtilString.GetArenaScore(score);
        // Nobody has a rank before the first points.
        m_lbLeagueRank.Text =
            isCurrent && state.Rank > 0
                ? ZVCStringTable.GetString("SI_DP_TOTAL_RANK_ONE_PARAM", state.Rank)
                : ZVCUtilString.GET_STRING_GAUNTLET_RANK_NO_JOIN;
        m_objNoRecord?.SetActive(!isCurrent);
        m_lbWinCount.Text = isCurrent ? $"{state.WinCount}" : "-";
        m_lbMaxWinStreak.Text = isCurrent ? $"{state.MaxWinStreak}" : "-";
        m_lbMaxScore.Text = isCurrent ? $"{state.MaxScore:N0}" : "-";
        m_lbMaxLeagueTierId.Text = isCurrent ? season.GetTier(state.MaxLeagueTierID)?.GetLeagueName() ?? "-" : "-";
        UpdateBattleCondition();
    }

    public void UpdateBattleCondition()
    {
        var condition = GetSeasonTemplet()?.BattleConditiaon;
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

    void OpenLeagueGuide()
    {
        if (GetPvpData() is { } state && ZVCUIGauntletLobby.OpenedInstance is { } lobby)
        {
            ZVCPopupGauntletLeagueGuide.Instance?.Open(lobby.GetCurrentLobbyTab(), state, GetSeasonTemplet());
        }
    }
}
