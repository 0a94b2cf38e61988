namespace Veltrane.Client;

/// <summary>The own season in ranked matches, and the way into one.</summary>
public sealed class ZVCUIGauntletLobbyRightSideRank : ZVCUIGauntletLobbyRightSideBase
{
    public ZVCUIComStateButton m_csbtnRankMatchReady = null!;

    /// <summary>Takes its place while nobody may fight, and says why.</summary>
    public ZVCUIComStateButton m_csbtnRankMatchReadyDisable = null!;
    public ZVCUIComStateButton m_csbtnRankPVPPoint = null!;

    protected override PvpState? GetPvpData() => ZVCScenManager.CurrentUserData()?.m_PvpData;

    // TODO(ZVCPopupGauntletBanList): m_csbtnBanList and m_csbtnBanListOld open the lists of the week
    // TODO(ZVCPopupGauntletCastingBan): m_csbtnRankCastingBan opens the vote, with a dot until the player has voted
    public override void InitUI()
    {
        base.InitUI();
        ZVCUtil.SetBindFunction(m_csbtnRankMatchReady, OnClickMatchReady);
        ZVCUtil.SetBindFunction(m_csbtnRankMatchReadyDisable, OnClickMatchReady);
        ZVCUtil.SetBindFunction(m_csbtnRankPVPPoint, static () => ZVCUIPopupTutorialImagePanel.Instance?.Open("ARTICLE_PVP_RANK", null));
    }

    public void UpdateReadyButton()
    {
        var canPlay = CanPlay() == ZVM_ERROR_CODE.NEC_OK;
        m_csbtnRankMatchReady.Object.SetActive(canPlay);
        m_csbtnRankMatchReadyDisable.Object.SetActive(!canPlay);
    }

    static ZVM_ERROR_CODE CanPlay()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_INVALID_PVP_SEASON_DATA;
        }

        var now = ZVCSynchronizedTime.GetServerUTCTime();
        var season = ZVCUtil.FindPVPSeasonIDForRank(now);
        return ZVCPVPManager.CanPlayPVPRankGame(user, season, ZVCPVPManager.GetWeekIDForRank(now, season), now);
    }

    void OnClickMatchReady()
    {
        if (!m_csbtnRankMatchReady.Object.ActiveSelf)
        {
            if (CanPlay() is not ZVM_ERROR_CODE.NEC_OK and var reason)
            {
                Prompts.FailText(ZVCStringTable.GetString(reason));
            }

            return;
        }

        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_GAUNTLET_MATCH_READY()?.SetReservedGameType(ZVM_GAME_TYPE.NGT_PVP_RANK);
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY);
    }
}
