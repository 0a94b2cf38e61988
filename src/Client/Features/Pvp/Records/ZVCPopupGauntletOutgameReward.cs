namespace Veltrane.Client;

/// <summary>The reward of a week or a season, with the standing that earned it. After a season's, the new one is announced.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_RANK_REWARD_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGauntletOutgameReward : Popup<ZVCPopupGauntletOutgameReward>
{
    readonly List<ZVCUISlot> m_lstZVCUISlot = [];
    bool m_bSeason;
    ZVM_GAME_TYPE type;

    public Label m_lbTitle = null!;
    public ZVCUILeagueTier m_ZVCUILeagueTier = null!;
    public Label m_lbTierText = null!;
    public Label m_lbScore = null!;
    public Label m_lbSeasonRemainTime = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public SceneObject m_objChangeScoreMessage = null!;
    public SceneObject m_ParentOfSlots = null!;

    /// <summary>The standing that was rewarded. Set by whoever opens the popup.</summary>
    public static PvpState? m_ZVMPVPData { get; set; }

    public override string MenuName => "PopupGauntletOutgameReward";

    public void Open(bool bWeeklyReward, ZVMRewardData? cZVMRewardData, bool bRank, bool bChangeScore)
    {
        (m_bSeason, type) = (!bWeeklyReward, bRank ? ZVM_GAME_TYPE.NGT_PVP_RANK : ZVM_GAME_TYPE.NGT_ASYNC_PVP);
        m_objChangeScoreMessage.SetActive(bChangeScore);
        Show(cZVMRewardData);
    }

    /// <summary>Presented as a season's, also the week's.</summary>
    public void OpenForLeague(ZVMRewardData? cZVMRewardData)
    {
        (m_bSeason, type) = (true, ZVM_GAME_TYPE.NGT_PVP_LEAGUE);
        m_objChangeScoreMessage.Hide();
        Show(cZVMRewardData);
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        if (!m_bSeason || ZVCScenManager.GetScenManager()?.GetNowScenID() != ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY)
        {
            return;
        }

        if (type == ZVM_GAME_TYPE.NGT_PVP_LEAGUE)
        {
            ZVCPopupGauntletNewSeasonAlarm.Instance?.OpenForLeague();
        }
        else
        {
            ZVCPopupGauntletNewSeasonAlarm.Instance?.Open(type == ZVM_GAME_TYPE.NGT_PVP_RANK);
        }
    }

    protected override void InitUI() => Bind(m_csbtnOK, Close, HotkeyEventType.Confirm);

    [DropsPlayer]
    static void Forget() => m_ZVMPVPData = null;

    void Show(ZVMRewardData? reward)
    {
        if (m_ZVMPVPData is { } state)
        {
            var tier = ZVMPVPManager.GetSeason(type, state.SeasonID)?.GetTier(state.LeagueTierID);
            m_lbScore.Text = ZVCUtilString.GetArenaScore(state.Score);
            m_ZVCUILeagueTier.SetUI(tier);
            m_lbTierText.Text = tier?.GetLeagueName() ?? m_lbTierText.Text;
        }

        m_lbTitle.Text = m_bSeason ? ZVCUtilString.GET_STRING_GAUNTLET_SEASON_REWARD : ZVCUtilString.GET_STRING_GAUNTLET_WEEKLY_REWARD;
        m_lbSeasonRemainTime.Text = m_bSeason ? "" : TimeLeft();
        if (m_bSeason)
        {
            ZVCSoundManager.PlaySound("FX_UI_PVP_RESULT_PROMOTE", 1, 0, 0);
        }

        ShowRewards(ZVCUISlot.MakeSlotDataListFromReward(reward));
        UIOpened();
    }

    string TimeLeft() =>
        ZVMPVPManager.FindSeason(type, ZVCSynchronizedTime.GetServerUTCTime()) is not { } season ? ""
        : ZVCSynchronizedTime.IsFinished(season.EndDateUTC) ? ZVCStringTable.GetString("SI_DP_SEASON_TIME_CLOSING_FULL_TEXT")
        : ZVCStringTable.GetString("SI_DP_SEASON_TIME_UP_TO_END_FULL_TEXT_ONE_PARAM", ZVCUtilString.GetTimeString(season.EndDateUTC));

    void ShowRewards(List<ZVCUISlot.SlotData> rewards)
    {
        while (m_lstZVCUISlot.Count < rewards.Count && ZVCUISlot.GetNewInstance(m_ParentOfSlots) is { } slot)
        {
            m_lstZVCUISlot.Add(slot);
        }

        foreach (var (slot, reward) in m_lstZVCUISlot.ShowFor(rewards))
        {
            slot.SetData(reward);
        }
    }
}
