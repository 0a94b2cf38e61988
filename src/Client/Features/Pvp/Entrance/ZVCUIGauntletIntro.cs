/*
 * Shows the arena's modes and leads from each into the lobby. InitUI settles which strategy card
 * is used and binds the buttons; ShowModes fills the cards, both on opening and when a period
 * changes. A click goes through Enter, which reserves the lobby tab and then changes the scene.
 * Rank and league stay visible while locked and explain themselves when clicked, whereas modes
 * switched off by an open tag are hidden.
 */
using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;

namespace Veltrane.Client;

/// <summary>The arena's modes, each with its season, and what opens those that are closed.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_INTRO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletIntro : SingleScreen<ZVCUIGauntletIntro>
{
    static readonly int[] resources = [ZVMMain.IMI_PVP_POINT, ZVMMain.IMI_QUARTZ];

    public GauntletModeCard m_csbtnRank = null!;

    /// <summary>The cards of the old strategy mode and of the new one.</summary>
    public GauntletModeCard m_csbtnAsync = null!;
    public GauntletModeCard m_csbtnAsyncV2 = null!;
    public GauntletModeCard m_csbtnLeague = null!;
    public GauntletModeCard m_csbtnPrivatePvp = null!;

    /// <summary>How many one could fight a friendly match with.</summary>
    public Label m_lbFriends = null!;
    public SceneObject m_objLeagueOpenCond = null!;
    public Label m_lbLeagueOpenDaysOfWeek = null!;
    public Label m_lbLeagueOpenTime = null!;
    public SceneObject m_objBGFallBack = null!;

    /// <summary>
    /// Read once in InitUI. Visibility and ShowModes both go by this value, so the card that is
    /// shown is also the one that gets the season.
    /// </summary>
    bool m_bOpenAsyncNewMode;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override string GuideTempletID => "ARTICLE_PVP_RANK";

    public override IReadOnlyList<int> UpsideMenuShowResourceList => resources;

    static ZVMPvpCommonConst Rules => ZVMPvpCommonConst.Instance;

    /// <summary>
    /// Asked anew at each use, so a redraw or a click goes by the tag as it is then.
    /// </summary>
    static bool IsLeagueOffered => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_LEAGUE_MODE);

    static bool IsFriendlyOffered => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_FRIENDLY_MODE);

    public void Open()
    {
        UIOpened();
        ShowModes();
        // The still background stands in while the film isn't on.
        m_objBGFallBack.SetActive(!GauntletFilm.IsOn);
        TutorialCheck();
    }

    /// <summary>
    /// A new period can bring another season, so all cards are filled again and not just their
    /// times.
    /// </summary>
    public override void OnPeriodChange() => ShowModes();

    public static void TutorialCheck() => ZVCTutorialManager.TutorialRequired(TutorialPoint.Gauntlet);

    public override void CloseInternal()
    {
        GauntletFilm.CleanUp();
        base.CloseInternal();
    }

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME);

    protected override void InitUI()
    {
        m_bOpenAsyncNewMode = ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_ASYNC_NEW_MODE);
        m_csbtnAsyncV2.Object.SetActive(m_bOpenAsyncNewMode);
        m_csbtnAsync.Object.SetActive(!m_bOpenAsyncNewMode);
        (m_csbtnRank.Button.m_bGetCallbackWhileLocked, m_csbtnLeague.Button.m_bGetCallbackWhileLocked) = (true, true);
        ZVCUtil.SetBindFunction(m_csbtnRank.Button, OnClickRank);
        ZVCUtil.SetBindFunction(m_csbtnAsync.Button, OnClickAsync);
        ZVCUtil.SetBindFunction(m_csbtnAsyncV2.Button, OnClickAsync);
        ZVCUtil.SetBindFunction(m_csbtnLeague.Button, OnClickLeague);
        ZVCUtil.SetBindFunction(m_csbtnPrivatePvp.Button, OnClickPrivatePvp);
    }

    static string Text(string key, int score) => ZVCStringTable.GetString(key, score);

    static void Enter(ZVC_GAUNTLET_LOBBY_TAB tab)
    {
        // Reserved before the scene changes, so that the lobby opens on the chosen tab.
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(tab);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
    }

    static void OnClickAsync() => Enter(NGLT_ASYNC);

    void OnClickRank()
    {
        // InitUI lets this button call back while locked; without that, a locked click would not
        // get here to name the points needed.
        if (m_csbtnRank.Button.m_bLock)
        {
            ZVCPopupMessageManager.AddPopupMessage(Text("SI_DP_GAUNTLET_NOT_OPEN_RANK_MODE", Rules.RANK_PVP_OPEN_POINT));
        }
        else
        {
            Enter(NGLT_RANK);
        }
    }

    /// <summary>
    /// Three outcomes, in this order: the league is switched off, the player may enter, or he is
    /// told the points he lacks. The tag goes first, since points are of no use while the mode is
    /// off.
    /// </summary>
    static void OnClickLeague()
    {
        if (!IsLeagueOffered)
        {
            Prompts.Say("SI_PF_GAUNTLET_LEAGUE_TAG_CLOSE_MESSAGE");
        }
        else if (ZVCPVPManager.IsPvpLeagueUnlocked())
        {
            Enter(NGLT_LEAGUE);
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(Text("SI_DP_GAUNTLET_NOT_OPEN_LEAGUE_MODE", Rules.LEAGUE_PVP_OPEN_POINT));
        }
    }

    static void OnClickPrivatePvp()
    {
        // ShowModes hides the card by the same tag; this check also covers a tag that changed
        // after the last redraw.
        if (IsFriendlyOffered)
        {
            Enter(NGLT_PRIVATE);
        }
    }

    void ShowModes()
    {
        // Taken once, so that the cards filled below judge their seasons by the same moment.
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        m_csbtnPrivatePvp.Object.SetActive(IsFriendlyOffered);
        m_lbFriends.Text = ZVCStringTable.GetString("SI_PF_GAUNTLET_FRIENDS_TO_ASK", ZVCFriendManager.FriendList.Count);
        m_csbtnRank.SetSeason(ZVM_GAME_TYPE.NGT_PVP_RANK, now);
        var isRankOpen = ZVCPVPManager.IsPvpRankUnlocked();
        // The lock on the button decides what OnClickRank does, while the lock on the card below
        // shows the condition. Both come from the same answer and must be set together.
        m_csbtnRank.Button.SetLock(!isRankOpen);
        // Follows SetSeason, which may have shown the standing that a locked card has to hide.
        m_csbtnRank.SetLock(isRankOpen ? null : Text("SI_DP_GAUNTLET_OPEN_RANK_MODE", Rules.RANK_PVP_OPEN_POINT));
        (m_bOpenAsyncNewMode ? m_csbtnAsyncV2 : m_csbtnAsync).SetSeason(ZVM_GAME_TYPE.NGT_ASYNC_PVP, now);
        m_csbtnLeague.Object.SetActive(IsLeagueOffered);
        if (IsLeagueOffered)
        {
            ShowLeague(now);
        }
    }

    /// <summary>Days and hours are only shown in red while the league is closed: its lobby keeps people out.</summary>
    void ShowLeague(DateTime now)
    {
        // One reading of the service time serves both the day and the hour, so the two colours
        // can't speak of different moments.
        var (isOpen, league, service) = (ZVCPVPManager.IsPvpLeagueUnlocked(), Rules.LeaguePvp, ServiceTime.Recent);
        m_csbtnLeague.SetSeason(ZVM_GAME_TYPE.NGT_PVP_LEAGUE, now);
        // SetSeason may just have shown this block, so hiding it must come after. The league card
        // never shows a battle condition.
        m_csbtnLeague.m_objBattleCond.Hide();
        m_csbtnLeague.SetLock(isOpen ? null : Text("SI_DP_GAUNTLET_OPEN_LEAGUE_MODE", Rules.LEAGUE_PVP_OPEN_POINT));
        // Days and hours appear only to those who have unlocked the league; others see the points
        // they need instead.
        m_objLeagueOpenCond.SetActive(isOpen);
        m_lbLeagueOpenDaysOfWeek.Text = ZVCPVPManager.GetLeagueOpenDaysString();
        // Day and hour are judged apart: on a closed day at an open hour the days are red and the
        // time white.
        m_lbLeagueOpenDaysOfWeek.Color = ColorOf(league.OpenDaysOfWeek.Contains(service.DayOfWeek));
        m_lbLeagueOpenTime.Text = ZVCPVPManager.GetLeagueOpenTimeString();
        // The start belongs to the open time and the end doesn't: open from 10:00 to 22:00, 10:00
        // is white and 22:00 is red.
        m_lbLeagueOpenTime.Color = ColorOf(service.TimeOfDay >= league.OpenTimeStart && service.TimeOfDay < league.OpenTimeEnd);
    }

    /// <summary>
    /// The parts run from 0 to 1, so 0x26, which is 38, becomes about 0.15 for green and blue
    /// beside full red.
    /// </summary>
    static Color ColorOf(bool isOpen) => isOpen ? Color.White : new(1, 0x26 / 255f, 0x26 / 255f, 1);
}
