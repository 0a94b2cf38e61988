/*
 * Runs the lobby's screen: InitUI binds the toggles once, and Open prepares the tabs, sets the
 * locks and chooses a toggle. The toggle's handler leads to OnLeftMenuTabChanged, which remembers
 * the tab, shows its view through ResetUIByCurrTab and asks for a due reward. The current tab is
 * the shared state from which the game type, resources, guide article and period are derived.
 * GoOnToNewPeriod repeats the last two steps when a season or week changes under an open screen.
 */
using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;
using static Veltrane.Client.ZVCUIGauntletLobbyAsyncV2;

namespace Veltrane.Client;

/// <summary>The arena's lobby: a list of modes, and the view of one of them.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LOBBY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIGauntletLobby : SingleScreen<ZVCUIGauntletLobby>
{
    static readonly int[] resources = [ZVMMain.IMI_PVP_POINT, ZVMMain.IMI_QUARTZ];
    /// <summary>
    /// The ticket comes first, followed by the same two resources as on the other tabs.
    /// </summary>
    static readonly int[] strategyResources = [ZVMMain.IMI_ASYNC_PVP_TICKET, .. resources];

    public ZVCUIComToggle m_ctglRank = null!;
    public ZVCUIComToggle m_ctglAsync = null!;
    public ZVCUIComToggle m_ctglAsyncV2 = null!;
    public ZVCUIComToggle m_ctglReplay = null!;
    public ZVCUIComToggle m_ctglCustom = null!;
    public ZVCUIComToggle m_ctglLeague = null!;
    public ZVCUIComStateButton m_csbtnPVPShop = null!;
    public Animator m_amtorLeft = null!;
    public ZVCUIGauntletLobbyRank m_ZVCUIGauntletLobbyRank = null!;
    public ZVCUIGauntletLobbyAsync m_ZVCUIGauntletLobbyAsync = null!;
    public ZVCUIGauntletLobbyAsyncV2 m_ZVCUIGauntletLobbyAsyncV2 = null!;
    public ZVCUIGauntletLobbyReplay m_ZVCUIGauntletLobbyReplay = null!;
    public ZVCUIGauntletLobbyCustom m_ZVCUIGauntletLobbyCustom = null!;
    public ZVCUIGauntletLobbyLeague m_ZVCUIGauntletLobbyLeague = null!;
    public SceneObject m_objBGFallBack = null!;

    /// <summary>
    /// Written by Open before the first view is shown, and by OnLeftMenuTabChanged at each switch
    /// after that.
    /// </summary>
    ZVC_GAUNTLET_LOBBY_TAB m_ZVC_GAUNTLET_LOBBY_TAB;

    /// <summary>The season of the tab that is shown, null between two of them, and its week.</summary>
    (PvpSeason? Season, int Week) shownPeriod;

    /// <summary>Chosen when the screen is made, for as long as it lives.</summary>
    bool m_bOpenAsyncNewMode;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override string GuideTempletID =>
        m_ZVC_GAUNTLET_LOBBY_TAB switch
        {
            NGLT_PRIVATE => "ARTICLE_PVP_FRIENDLY",
            NGLT_ASYNC => "ARTICLE_PVP_ASYNC",
            _ => "ARTICLE_PVP_RANK",
        };

    public override IReadOnlyList<int> UpsideMenuShowResourceList => m_ZVC_GAUNTLET_LOBBY_TAB == NGLT_ASYNC ? strategyResources : resources;

    /// <summary>
    /// Both versions of the strategy tab are in the layout; this picks the one in use, and
    /// ctglAsync picks its toggle by the same flag. Go through these two, or a view and its toggle
    /// may come from different versions.
    /// </summary>
    public GauntletTab UIGauntletLobbyAsync => m_bOpenAsyncNewMode ? m_ZVCUIGauntletLobbyAsyncV2 : m_ZVCUIGauntletLobbyAsync;

    public ZVCUIComToggle ctglAsync => m_bOpenAsyncNewMode ? m_ctglAsyncV2 : m_ctglAsync;

    /// <summary>The tabs of the modes in use.</summary>
    IEnumerable<GauntletTab> Tabs =>
        [
            m_ZVCUIGauntletLobbyRank,
            UIGauntletLobbyAsync,
            m_ZVCUIGauntletLobbyReplay,
            m_ZVCUIGauntletLobbyCustom,
            m_ZVCUIGauntletLobbyLeague,
        ];

    public RANK_TYPE GetCurrRankType() =>
        m_ZVC_GAUNTLET_LOBBY_TAB switch
        {
            NGLT_LEAGUE => m_ZVCUIGauntletLobbyLeague.m_RANK_TYPE,
            NGLT_ASYNC => m_ZVCUIGauntletLobbyAsync.m_RANK_TYPE,
            _ => m_ZVCUIGauntletLobbyRank.m_RANK_TYPE,
        };

    public ZVC_GAUNTLET_LOBBY_TAB GetCurrentLobbyTab() => m_ZVC_GAUNTLET_LOBBY_TAB;

    /// <summary>
    /// Tabs without a game type of their own, such as the replays, give NGT_INVALID.
    /// </summary>
    public static ZVM_GAME_TYPE GetGameType(ZVC_GAUNTLET_LOBBY_TAB tab) =>
        tab switch
        {
            NGLT_RANK => ZVM_GAME_TYPE.NGT_PVP_RANK,
            NGLT_ASYNC => ZVM_GAME_TYPE.NGT_ASYNC_PVP,
            NGLT_PRIVATE => ZVM_GAME_TYPE.NGT_PVP_PRIVATE,
            NGLT_LEAGUE => ZVM_GAME_TYPE.NGT_PVP_LEAGUE,
            _ => ZVM_GAME_TYPE.NGT_INVALID,
        };

    /// <summary>
    /// The tab, the reserved strategy tab and the ranking are set before UIOpened and Choose,
    /// because the views built from there on read them. The locks must also be set before Choose,
    /// whose argument depends on them: a locked NGLT_RANK, for example, turns into NGLT_ASYNC.
    /// </summary>
    public void Open(ZVC_GAUNTLET_LOBBY_TAB tab, RANK_TYPE rankType, PVP_ASYNC_TYPE asyncTab)
    {
        m_ZVC_GAUNTLET_LOBBY_TAB = tab;
        m_ZVCUIGauntletLobbyAsyncV2.m_reservedAsyncTab = asyncTab;
        m_ZVCUIGauntletLobbyRank.m_RANK_TYPE = rankType;
        // The still stands in only where the film is switched off in the options.
        m_objBGFallBack.SetActive(!GauntletFilm.IsOn);
        UIOpened();
        m_amtorLeft.Play("ZVM_UI_GAUNTLET_LOBBY_CONTENT_INTRO_LEFT");
        SetLock(m_ctglRank, !ZVCPVPManager.IsPvpRankUnlocked());
        // The league has two conditions: the player must have unlocked it, and its tag must be
        // open. OnLeague tells them apart to give the right message.
        SetLock(m_ctglLeague, !ZVCPVPManager.IsPvpLeagueUnlocked() || !IsTagOpen(SystemOpenTagType.PVP_LEAGUE_MODE));
        // Strategy matches are open to everybody; a closed tab would leave the lobby empty.
        Choose(tab is NGLT_RANK && m_ctglRank.m_bLock || tab is NGLT_LEAGUE && m_ctglLeague.m_bLock ? NGLT_ASYNC : tab);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.GauntletLobby);
    }

    /// <summary>
    /// Tabs holds only the strategy tab in use, so the other version gets no Init, Close or
    /// ClearCacheData from here.
    /// </summary>
    public override void CloseInternal()
    {
        base.CloseInternal();
        foreach (var tab in Tabs)
        {
            tab.Close();
        }
    }

    public override void OnCloseInstance()
    {
        foreach (var tab in Tabs)
        {
            tab.ClearCacheData();
        }
    }

    /// <summary>
    /// GoOnToNewPeriod does nothing while another screen lies on top, so a change that came
    /// meanwhile is caught up with here.
    /// </summary>
    public override void UnHide()
    {
        base.UnHide();
        GoOnToNewPeriod();
    }

    public override void OnPeriodChange() => GoOnToNewPeriod();

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO);

    protected override void InitUI()
    {
        // Must come first: ctglAsync and Tabs below depend on this flag, and would otherwise bind
        // and initialise the old version.
        m_bOpenAsyncNewMode = IsTagOpen(SystemOpenTagType.PVP_ASYNC_NEW_MODE);
        (m_ctglRank.m_bGetCallbackWhileLocked, m_ctglLeague.m_bGetCallbackWhileLocked) = (true, true);
        // These two have handlers of their own instead of Bind, since they are also called while
        // locked and then have to say why the tab stays shut.
        ZVCUtil.SetToggleValueChangedDelegate(m_ctglRank, OnRank);
        ZVCUtil.SetToggleValueChangedDelegate(m_ctglLeague, OnLeague);
        Bind(ctglAsync, NGLT_ASYNC);
        Bind(m_ctglReplay, NGLT_REPLAY);
        Bind(m_ctglCustom, NGLT_PRIVATE);
        m_ctglAsyncV2.Object.SetActive(m_bOpenAsyncNewMode);
        m_ctglAsync.Object.SetActive(!m_bOpenAsyncNewMode);
        m_ctglReplay.Object.SetActive(ZVCReplayMgr.IsReplayLobbyTabOpened());
        m_ctglLeague.Object.SetActive(IsTagOpen(SystemOpenTagType.PVP_LEAGUE_MODE));
        m_ctglCustom.Object.SetActive(IsTagOpen(SystemOpenTagType.PVP_FRIENDLY_MODE));
        ZVCUtil.SetBindFunction(m_csbtnPVPShop, static () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, "TAB_PVP"));
        foreach (var tab in Tabs)
        {
            tab.Init();
        }

        // Replays are read on their own tag, apart from the check that decides whether their tab
        // is shown.
        if (IsTagOpen(SystemOpenTagType.PVP_REPLAY))
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.ReadReplayData();
        }
    }

    static bool IsTagOpen(SystemOpenTagType tag) => ZVMOpenTagManager.IsSystemOpened(tag);

    static void SetLock(ZVCUIComToggle toggle, bool isLocked)
    {
        if (isLocked)
        {
            toggle.Lock();
        }
        else
        {
            toggle.UnLock();
        }
    }

    void Bind(ZVCUIComToggle toggle, ZVC_GAUNTLET_LOBBY_TAB tab) =>
        ZVCUtil.SetToggleValueChangedDelegate(
            toggle,
            isOn =>
            {
                // The toggle that goes off reports too; without this test, one switch could open
                // two tabs in turn.
                if (isOn)
                {
                    OnLeftMenuTabChanged(tab);
                }
            }
        );

    /// <summary>
    /// A tab without a toggle, such as NGLT_2VS2, gives null, and then nothing is selected and no
    /// view is built.
    /// </summary>
    void Choose(ZVC_GAUNTLET_LOBBY_TAB tab)
    {
        var toggle = tab switch
        {
            NGLT_RANK => m_ctglRank,
            NGLT_ASYNC => ctglAsync,
            NGLT_REPLAY => m_ctglReplay,
            NGLT_PRIVATE => m_ctglCustom,
            NGLT_LEAGUE => m_ctglLeague,
            _ => null,
        };
        // Switched off first: a toggle that is on already would not run its handler.
        toggle?.Select(false, bForce: true);
        toggle?.Select(true);
    }

    void OnRank(bool isOn)
    {
        // The lock is tested before isOn, so a press is answered with the score needed whichever
        // way the toggle reports.
        if (m_ctglRank.m_bLock)
        {
            Refuse("SI_DP_GAUNTLET_NOT_OPEN_RANK_MODE", ZVMPvpCommonConst.Instance.RANK_PVP_OPEN_POINT);
        }
        else if (isOn)
        {
            OnLeftMenuTabChanged(NGLT_RANK);
        }
    }

    void OnLeague(bool isOn)
    {
        // The closed tag is tested before the lock, because Open locks the toggle for either
        // reason, and a score would be the wrong answer for a mode that is closed to everybody.
        if (!IsTagOpen(SystemOpenTagType.PVP_LEAGUE_MODE))
        {
            Prompts.Say("SI_DP_COMING_SOON_SYSTEM");
        }
        else if (m_ctglLeague.m_bLock)
        {
            Refuse("SI_DP_GAUNTLET_NOT_OPEN_LEAGUE_MODE", ZVMPvpCommonConst.Instance.LEAGUE_PVP_OPEN_POINT);
        }
        else if (isOn)
        {
            OnLeftMenuTabChanged(NGLT_LEAGUE);
        }
    }

    (PvpSeason? Season, int Week) FindPeriod()
    {
        // Week 0 stands for no season, so the pair between two seasons is (null, 0).
        var (type, now) = (GetGameType(m_ZVC_GAUNTLET_LOBBY_TAB), ZVCSynchronizedTime.GetServerUTCTime());
        var season = ZVMPVPManager.FindSeason(type, now);
        return (season, season is null ? 0 : ZVCPVPManager.GetWeekID(type, now, season.Key));
    }

    /// <summary>
    /// A season or week that begins before the player's eyes begins as any other: with the last one's reward, without which no match is to be
    /// had.
    /// </summary>
    void GoOnToNewPeriod()
    {
        // If the view was built in week 3 and the server's time has reached week 4 of the same
        // season, the pairs differ and the view is rebuilt. ResetUIByCurrTab then stores week 4,
        // so the next call does nothing. Between seasons, the view stays as it is.
        if (ZVCUIManager.IsTopmostUI(this) && FindPeriod() is { Season: not null } period && period != shownPeriod)
        {
            ResetUIByCurrTab();
            TryGetRewardREQ();
        }
    }

    static void Refuse(string key, int score) => ZVCPopupMessageManager.AddPopupMessage(ZVCStringTable.GetString(key, score));

    void OnLeftMenuTabChanged(ZVC_GAUNTLET_LOBBY_TAB tab)
    {
        m_ZVC_GAUNTLET_LOBBY_TAB = tab;
        // The scene passes this tab to Open when it next starts, so the lobby comes back to the
        // tab last chosen.
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(tab);
        ResetUIByCurrTab();
        TryGetRewardREQ();
    }

    void ResetUIByCurrTab()
    {
        // A tab whose mode is closed gives null: every view in Tabs is then hidden and none is set
        // up, but the upside menu is still brought up to date.
        GauntletTab? current = m_ZVC_GAUNTLET_LOBBY_TAB switch
        {
            NGLT_RANK => m_ZVCUIGauntletLobbyRank,
            NGLT_ASYNC => UIGauntletLobbyAsync,
            NGLT_REPLAY when ZVCReplayMgr.IsReplayLobbyTabOpened() => m_ZVCUIGauntletLobbyReplay,
            NGLT_PRIVATE when IsTagOpen(SystemOpenTagType.PVP_FRIENDLY_MODE) => m_ZVCUIGauntletLobbyCustom,
            NGLT_LEAGUE when IsTagOpen(SystemOpenTagType.PVP_LEAGUE_MODE) => m_ZVCUIGauntletLobbyLeague,
            _ => null,
        };
        foreach (var tab in Tabs)
        {
            tab.Object.SetActive(tab == current);
        }

        // Taken each time a view is built, so that GoOnToNewPeriod compares with what the player
        // is looking at.
        shownPeriod = FindPeriod();
        current?.SetUI();
        UpdateUpsideMenu();
    }
}
