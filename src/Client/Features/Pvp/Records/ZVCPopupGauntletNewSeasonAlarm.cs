namespace Veltrane.Client;

/// <summary>A new season has begun, and this is what is left of the old standing.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_RANK_NEWSEASON_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletNewSeasonAlarm : Popup<ZVCPopupGauntletNewSeasonAlarm>
{
    public ZVCUIComStateButton m_etBG = null!;
    public Label m_lbTitle = null!;
    public ZVCUILeagueTier m_ZVCUILeagueTier = null!;
    public Label m_lbTierText = null!;
    public Label m_lbScore = null!;
    public ZVCUILeagueTier m_ZVCUILeagueTierNew = null!;
    public Label m_lbTierTextNew = null!;
    public Label m_lbScoreNew = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;

    /// <summary>The standing of the season before. Set by whoever opens the popup.</summary>
    public static PvpState? m_PrevZVMPVPData { get; set; }

    public override string MenuName => "PopupGauntletNewSeasonAlarm";

    public void Open(bool bRank) => Show(bRank ? ZVM_GAME_TYPE.NGT_PVP_RANK : ZVM_GAME_TYPE.NGT_ASYNC_PVP);

    public void OpenForLeague() => Show(ZVM_GAME_TYPE.NGT_PVP_LEAGUE);

    protected override void InitUI()
    {
        Bind(m_etBG, Close);
        Bind(m_csbtnOK, Close, HotkeyEventType.Confirm);
    }

    [DropsPlayer]
    static void Forget() => m_PrevZVMPVPData = null;

    static void Fill(PvpSeason? season, PvpState state, ZVCUILeagueTier emblem, Label name, Label score)
    {
        score.Text = ZVCUtilString.GetArenaScore(state.Score);
        if (season?.GetTier(state.LeagueTierID) is { } tier)
        {
            emblem.SetUI(tier);
            name.Text = tier.GetLeagueName();
        }
    }

    void Show(ZVM_GAME_TYPE type)
    {
        var season = ZVMPVPManager.FindSeason(type, ZVCSynchronizedTime.GetServerUTCTime());
        if (season is not null)
        {
            m_lbTitle.Text = ZVCStringTable.GetString("SI_DP_SEASON_POPUP_NEW_SEASON_TITLE", season.GetSeasonStrID());
        }

        if (ZVCPVPManager.GetState(ZVCScenManager.CurrentUserData(), type) is { } now && m_PrevZVMPVPData is { } before)
        {
            Fill(ZVMPVPManager.GetSeason(type, before.SeasonID), before, m_ZVCUILeagueTier, m_lbTierText, m_lbScore);
            Fill(season, now, m_ZVCUILeagueTierNew, m_lbTierTextNew, m_lbScoreNew);
        }

        UIOpened();
    }
}
