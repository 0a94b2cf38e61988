using System.Numerics;
using static Veltrane.Client.ZVC_GAUNTLET_LOBBY_TAB;
using static Veltrane.Client.ZVCPopupGauntletLeagueGuide.ZVC_POPUP_GAUNTLET_LEAUGE_GUIDE_TAB;

namespace Veltrane.Client;

/// <summary>The tiers of a mode with what they bring at the end of a season and of a week, and how the mode is played.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_POPUP_LEAGUE_GUIDE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupGauntletLeagueGuide : SingleScreen<ZVCPopupGauntletLeagueGuide>
{
    static readonly int[] resources = [ZVMMain.IMI_PVP_POINT, ZVMMain.IMI_QUARTZ];

    readonly FrameTimer everySecond = new();

    /// <summary>How far the player has read in each list, until the popup opens again.</summary>
    readonly Dictionary<ZVC_POPUP_GAUNTLET_LEAUGE_GUIDE_TAB, Vector2> read = [];
    List<PvpTier> tiers = [];
    PvpTier? m_MyRankTemplet;
    PvpSeason season = null!;
    ZVC_GAUNTLET_LOBBY_TAB m_ZVC_GAUNTLET_LOBBY_TAB;
    ZVC_POPUP_GAUNTLET_LEAUGE_GUIDE_TAB tab;

    public SceneObject m_objSeasonWeekPage = null!;
    public SceneObject m_objHelpPage = null!;
    public Label m_lbLeftCenter = null!;
    public Label m_lbLeftBottomTitle = null!;
    public Label m_lbLeftBottomPeriod = null!;
    public Label m_lbLeftBottomDesc = null!;
    public Label m_lbRightHelpDesc = null!;

    /// <summary>Takes the mode's colour.</summary>
    public Image m_imgTierBG = null!;

    /// <summary>How the player stands.</summary>
    public ZVCUILeagueTier m_MyTier = null!;
    public Label m_lbMyTier = null!;
    public Label m_lbMyScore = null!;

    /// <summary>Season, week and help.</summary>
    public List<ZVCUIComToggle> m_lstTab = [];
    public LoopingList m_lvsrTiers = null!;
    public ZVCPopupGauntletLGSlot m_pfbLGSlot = null!;

    /// <summary>The last week pays the season's reward in place of its own.</summary>
    public SceneObject m_objWeeklyRewardLock = null!;

    public enum ZVC_POPUP_GAUNTLET_LEAUGE_GUIDE_TAB
    {
        NPGLGT_SEASON,
        NPGLGT_WEEK,
        NPGLGT_HELP,
    }

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET_LEAUGE_GUIDE;

    public override IReadOnlyList<int> UpsideMenuShowResourceList => resources;

    ZVM_GAME_TYPE Type => ZVCUIGauntletLobby.GetGameType(m_ZVC_GAUNTLET_LOBBY_TAB);

    /// <param name="running">Without a season or its tiers the player is led home.</param>
    public void Open(ZVC_GAUNTLET_LOBBY_TAB lobbyTab, PvpState pvpData, PvpSeason? running)
    {
        m_ZVC_GAUNTLET_LOBBY_TAB = lobbyTab;
        tiers = [.. TiersOf(running).OrderByDescending(static tier => tier.LeagueTier)];
        if (running is null || tiers.Count == 0)
        {
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, bForce: true);
            return;
        }

        // Left on the help page, the hidden list still has to show the last season's tiers, and does so as soon as it is active.
        m_lvsrTiers.TotalCount = tiers.Count;
        season = running;
        m_MyRankTemplet =
            running.Key == pvpData.SeasonID
                ? running.GetTier(pvpData.LeagueTierID)
                : running.GetTierByScore(ZVCUtil.GetScoreBySeason(running.Key, pvpData.SeasonID, pvpData.Score, Type));
        m_MyTier.SetUI(m_MyRankTemplet);
        m_lbMyTier.Text = m_MyRankTemplet?.GetLeagueName() ?? "";
        m_lbMyScore.Text = ZVCUtilString.GetArenaScore(ArenaStanding.Of(Type, pvpData).Score);
        m_imgTierBG.Color = lobbyTab switch
        {
            NGLT_ASYNC => Palette.ArenaStrategy,
            NGLT_LEAGUE => Palette.ArenaLeague,
            _ => Palette.ArenaRanked,
        };
        m_lbLeftCenter.Text = ZVCPopupGauntletBattleRecord.ModeOf(Type);
        m_lbRightHelpDesc.Text = GetDesc(NPGLGT_HELP);
        m_lstTab[(int)NPGLGT_WEEK].Object.SetActive(lobbyTab != NGLT_LEAGUE);
        UIOpened();
        tab = NPGLGT_HELP;
        read.Clear();
        m_lstTab[(int)NPGLGT_SEASON].Select(false, bForce: true);
        m_lstTab[(int)NPGLGT_SEASON].Select(true);
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCPopupGauntletLGSlot>(m_lvsrTiers, m_pfbLGSlot, Fill);
        ZVCUtil.SetScrollHotKey(m_lvsrTiers);
        foreach (var (index, toggle) in m_lstTab.Index())
        {
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    if (isOn)
                    {
                        if (tab != NPGLGT_HELP)
                        {
                            read[tab] = m_lvsrTiers.NormalizedPosition;
                        }

                        tab = (ZVC_POPUP_GAUNTLET_LEAUGE_GUIDE_TAB)index;
                        SetUIByTab();
                    }
                }
            );
        }
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue() && tab == NPGLGT_WEEK)
        {
            UpdateWeekPeriod();
        }
    }

    static IEnumerable<PvpTier> TiersOf(PvpSeason? season) =>
        season switch
        {
            ZVMPvpRankSeasonTemplet ladder when ZVMPVPManager.dicPvpRankTemplet.TryGetValue(ladder.RankGroup, out var steps) =>
                steps.Values,
            ZVMLeaguePvpRankSeasonTemplet { RankGroup.List: var steps } => steps,
            _ => [],
        };

    void Fill(ZVCPopupGauntletLGSlot slot, int index) => slot.SetUI(tab == NPGLGT_SEASON, tiers[index], tiers[index] == m_MyRankTemplet);

    void SetUIByTab()
    {
        m_objSeasonWeekPage.SetActive(tab != NPGLGT_HELP);
        m_objHelpPage.SetActive(tab == NPGLGT_HELP);
        m_objWeeklyRewardLock.Hide();
        m_lbLeftBottomDesc.Text = tab == NPGLGT_HELP ? "" : GetDesc(tab);
        if (tab == NPGLGT_WEEK)
        {
            m_lbLeftBottomTitle.Text = ZVCUtilString.GET_STRING_GAUNTLET_WEEK_LEAGUE;
            UpdateWeekPeriod();
        }
        else
        {
            m_lbLeftBottomTitle.Text = ZVCStringTable.GetString("SI_DP_GAUNTLET_SEASON_TITLE_ONE_PARAM", season.GetSeasonStrID());
            m_lbLeftBottomPeriod.Text = ZVCUtilString.GetTimeIntervalString(
                ZVMTime.UTCtoLocal(season.StartDateUTC),
                ZVMTime.UTCtoLocal(season.EndDateUTC),
                0,
                bDateOnly: true
            );
        }

        if (read.TryGetValue(tab, out var place))
        {
            m_lvsrTiers.Refresh(force: true);
            m_lvsrTiers.NormalizedPosition = place;
            return;
        }

        m_lvsrTiers.Show(tiers.Count, fromFirst: true);
        if (tab == NPGLGT_SEASON && m_MyRankTemplet is { } own)
        {
            m_lvsrTiers.ScrollTo(tiers.IndexOf(own), 0, centered: true);
        }
    }

    void UpdateWeekPeriod()
    {
        var isPaid = ZVMPVPManager.IsRewardWeek(season, ZVCPVPManager.WeekCalcStartDateUtc);
        m_objWeeklyRewardLock.SetActive(!isPaid);
        m_lbLeftBottomPeriod.Text = isPaid ? ZVCUtilString.GetRemainTimeStringForGauntletWeekly() : "-";
    }

    string GetDesc(ZVC_POPUP_GAUNTLET_LEAUGE_GUIDE_TAB page) =>
        (m_ZVC_GAUNTLET_LOBBY_TAB, page) switch
        {
            (NGLT_RANK, NPGLGT_SEASON) => ZVCUtilString.GET_STRING_GAUNTLET_SEASON_LEAUGE_DESC,
            (NGLT_RANK, NPGLGT_WEEK) => ZVCUtilString.GET_STRING_GAUNTLET_WEEK_LEAGUE_DESC,
            (NGLT_RANK, _) => ZVCUtilString.GET_STRING_GAUNTLET_RANK_HELP_DESC,
            (NGLT_ASYNC, NPGLGT_SEASON) => ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_SEASON_LEAGUE_DESC,
            (NGLT_ASYNC, NPGLGT_WEEK) => ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_WEEK_LEAGUE_DESC,
            (NGLT_ASYNC, _) => ZVCUtilString.GET_STRING_GAUNTLET_ASYNC_HELP_DESC,
            (NGLT_LEAGUE, NPGLGT_SEASON) => ZVCUtilString.GET_STRING_GAUNTLET_LEAGUE_SEASON_LEAGUE_DESC,
            (NGLT_LEAGUE, NPGLGT_HELP) => ZVCUtilString.GET_STRING_GAUNTLET_LEAGUE_HELP_DESC,
            _ => "",
        };
}
