/*
 * Shows the mission screen tab by tab. SetUIByTab is the centre: it switches the panels for the
 * kind of tab, then either hands over to ShowChain or builds m_lstCurrentList and fills the
 * looping list from it. The row callback set up in InitUI reads that same list by index, so list
 * and cell count must change together. Clicks on tabs and rows first pass SayIfExpired, which
 * stops the action and offers a refresh to the default tab.
 */
using static Veltrane.Model.ZVM_MISSION_TYPE;
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>Daily and weekly missions, achievements and chains of growth.</summary>
[ScreenLayout("ab_ui_zvm_ui_mission", "ZVM_UI_MISSION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIMissionAchievement : MissionScreen<ZVCUIMissionAchievement>
{
    /// <summary>
    /// Serves as the first choice, as the goal of a refresh, and as the fallback when no tab
    /// follows the current one.
    /// </summary>
    const int DEFAULT_MISSION_TAB_ID = 2;

    public ZVCUIMissionAchieveSlot m_pfbSlot = null!;
    public SceneObject m_ZVM_UI_MISSION_LIST_ACHIEVE = null!;
    public LoopingList m_LoopScrollRect = null!;

    /// <summary>The head of a list that has no points of its own.</summary>
    public SceneObject m_objListTitle = null!;
    public Label m_lbListTitle = null!;
    public SceneObject m_ZVM_UI_MISSION_LIST_ACHIEVE_POINT = null!;
    public Label m_ZVM_UI_MISSION_ACHIEVE_POINT = null!;
    public ZVCUIComStateButton m_csbtnCompleteAll = null!;
    public SceneObject m_ZVM_UI_MISSION_GROWTH = null!;
    public SceneObject m_ZVM_UI_MISSION_GROWTH_BANNER = null!;
    public Label m_lbGrowthBannerTitle = null!;

    /// <summary>Where the unit of a chain stands.</summary>
    public SceneObject m_objGrowthUnit = null!;

    /// <summary>
    /// Backs the rows of m_LoopScrollRect. It is not replaced while a chain is shown, so it then
    /// still holds the missions of the last plain tab.
    /// </summary>
    List<ZVMMissionTemplet> m_lstCurrentList = [];
    ZVCASUIUnitIllust? m_unitIllust;
    /// <summary>
    /// The string ID last given to ShowUnit, empty for none. It lets a redraw of the same tab keep
    /// the illustration that is already open.
    /// </summary>
    string shownUnit = "";

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MISSION");
    public override string GuideTempletID => "ARTICLE_SYSTEM_MISSION";

    public override void Open(int tabID = 0)
    {
        base.Open(tabID);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Achieventment);
    }

    /// <summary>
    /// An empty ID makes ShowUnit give the open illustration back to the object pool.
    /// </summary>
    public override void OnCloseInstance() => ShowUnit("");

    public override void OnRecv(ZVMPacket_MISSION_COMPLETE_ACK sPacket)
    {
        // Claiming the mission that closes a chain moves on to the next tab. The tab ID changes
        // before the base handler runs, so that handler already meets the new one.
        if (GetMissionTemplet(sPacket.missionID)?.m_TabTemplet.m_MissionType == GROWTH_COMPLETE)
        {
            SelectNextTab();
        }

        base.OnRecv(sPacket);
    }

    /// <summary>
    /// Goes back to the default tab instead of redrawing the current one, since it follows the
    /// notice that a tab has expired.
    /// </summary>
    public void RefreshMissionUI()
    {
        m_ZVM_MISSION_TAB_ID = DEFAULT_MISSION_TAB_ID;
        SetUIByCurrTab();
    }

    /// <summary>Scrolls to a mission of the current tab, for the tutorial to point at.</summary>
    public SceneObject? GetRectTransformSlot(int missionID)
    {
        // The active panel tells which list is on screen. SetUIByTab sets that state, so a tab
        // must have been shown before this is called.
        var (list, missions) = m_ZVM_UI_MISSION_GROWTH.IsActive
            ? (m_LoopScrollRectGrowth, m_lstGrowthMissionList)
            : (m_LoopScrollRect, m_lstCurrentList);
        var index = missions.FindIndex(mission => mission.m_MissionID == missionID);
        if (index < 0)
        {
            return null;
        }

        // The list is refilled at the wanted index before its cell is asked for.
        Fill(list, missions.Count, index);
        return list.CellAt(index);
    }

    protected override void InitUI()
    {
        // The pool attaches itself to the list, so its reference is not kept. The callback looks
        // up m_lstCurrentList at each call, which is why a newly built list needs no new binding.
        _ = new CellPool<ZVCUIMissionAchieveSlot>(
            m_LoopScrollRect,
            m_pfbSlot,
            (row, index) =>
                row.SetData(
                    m_lstCurrentList[index],
                    row => UnlessExpired(row, MissionActions.Follow),
                    row => UnlessExpired(row, MissionActions.Claim)
                ),
            static row => row.Init()
        );
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect, this);
        ZVCUtil.SetBindFunction(m_csbtnCompleteAll, OnClickAchievementBundleFinish);
        InitJumps();
        base.InitUI();
    }

    protected override List<ZVMMissionTabTemplet> RefreshTabTempletList(ZVMUserData user) => MissionLists.Tabs(user);

    protected override int ChooseTab() => DEFAULT_MISSION_TAB_ID;

    protected override void OnClickTab(int tabID, bool bSet)
    {
        // Deselection is ignored, and an expired tab never reaches the base method that would open
        // it.
        if (bSet && !SayIfExpired(tabID))
        {
            base.OnClickTab(tabID, bSet);
        }
    }

    protected override void SetUIByTab(ZVMMissionTabTemplet tab, ZVMUserData user)
    {
        var (isChain, hasPoints) = (MissionLists.IsChain(tab), tab.m_MissionType is REPEAT_DAILY or REPEAT_WEEKLY);
        m_ZVM_UI_MISSION_GROWTH.SetActive(isChain);
        m_ZVM_UI_MISSION_LIST_ACHIEVE.SetActive(!isChain);
        m_ZVM_UI_MISSION_LIST_REPEAT_POINT.SetActive(hasPoints);
        m_objListTitle.SetActive(!hasPoints);
        m_ZVM_UI_MISSION_LIST_ACHIEVE_POINT.SetActive(tab.m_MissionType == ACHIEVE);
        m_objResetTime.SetActive(hasPoints);
        SetGameobjectActive(m_csbtnCompleteAll, hasPoints || MissionLists.IsShowCompleteAllButton(tab.m_MissionType));
        m_csbtnCompleteAll.SetLock(!HasCompletable(tab));
        // Stands before the early return for chains, so that changing to any other kind of tab
        // also closes the unit shown before.
        ShowUnit(tab.m_MissionType == GROWTH_UNIT ? tab.m_MainUnitStrID : "");
        if (isChain)
        {
            ShowChain();
            return;
        }

        m_lstCurrentList = MissionLists.BuildMissionTempletListByTab(tab, user);
        // Must follow the assignment above, because filling makes the row callback index into the
        // new list.
        Fill(m_LoopScrollRect, m_lstCurrentList.Count, 0);
        ShowJumps(isOffered: !hasPoints);
        m_lbListTitle.Text = tab.GetDesc();
        m_ZVM_UI_MISSION_ACHIEVE_POINT.Text = $"{user.GetMissionAchievePoint():N0}";
        if (hasPoints)
        {
            ShowPoints(tab);
        }
    }

    /// <summary>
    /// Only sets the ID; drawing the tab is left to the caller.
    /// </summary>
    void SelectNextTab() => m_ZVM_MISSION_TAB_ID = GetNextMissionTabTemplet(m_ZVM_MISSION_TAB_ID)?.m_tabID ?? DEFAULT_MISSION_TAB_ID;

    void OnClickAchievementBundleFinish() => ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ(m_ZVM_MISSION_TAB_ID);

    void ShowUnit(string unitStrID)
    {
        // Set before the comparison, so the banner is also hidden on the first call, when both the
        // given ID and shownUnit are empty.
        m_ZVM_UI_MISSION_GROWTH_BANNER.SetActive(unitStrID.Length > 0);
        if (unitStrID == shownUnit)
        {
            return;
        }

        // The old illustration is closed while m_unitIllust still refers to it; after the
        // assignment below it could no longer be given back.
        ZVCScenManager.GetScenManager()?.GetObjectPool()?.CloseObj(m_unitIllust);
        var unit = unitStrID.Length > 0 ? ZVMUnitManager.GetUnitTempletBase(unitStrID) : null;
        (shownUnit, m_unitIllust) = (unitStrID, unit is null ? null : ZVCResourceUtility.OpenSpineIllust(unit));
        m_lbGrowthBannerTitle.Text = unit?.GetUnitName() ?? "";
        m_unitIllust?.SetParent(m_objGrowthUnit, false);
    }

    /// <summary>
    /// Expiry is checked at the click, since a tab can run out while its rows are on screen.
    /// </summary>
    void UnlessExpired(MissionRow row, Action<ZVMMissionTemplet> act)
    {
        if (row.GetZVMMissionTemplet() is { } mission && !SayIfExpired(mission.m_MissionTabId))
        {
            act(mission);
        }
    }

    bool SayIfExpired(int tabID)
    {
        var isExpired = IsMissionTabExpired(tabID, User);
        if (isExpired)
        {
            Prompts.Tell("SI_DP_MISSION_EXPIRED", RefreshMissionUI);
        }

        return isExpired;
    }
}
