/*
 * Draws a column of mission tabs and, for the chosen one, what a subclass puts into SetUIByTab and
 * a footer for the mission that finishes the tab. Open calls Redraw at once; TurnTo, server news
 * and a change of period reach it through Draw, which on an inactive screen only leaves
 * m_bRefreshReserved set for UnHide to act on. Redraw lists the tabs, settles the choice, then
 * draws widgets, content and alarms in that order. A click on a tab draws the content alone.
 * keptTab lasts for one redraw and tells Fill whether a list keeps its scroll position.
 */
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>What the missions and the guide share: a column of tabs, a chain of missions, and the reward for finishing a tab.</summary>
public abstract class MissionScreen<T> : SingleScreen<T>, IMissionScreen
    where T : MissionScreen<T>
{
    public ZVCUIMissionAchieveTab m_pfbTab = null!;
    public SceneObject m_trTabParent = null!;
    public ZVCUIComToggleGroup m_tglGroup = null!;
    public ZVCUIMissionAchieveSlotGrowth m_pfbGrowthSlot = null!;
    public LoopingList m_LoopScrollRectGrowth = null!;

    /// <summary>The footer of a tab that ends with a mission of its own.</summary>
    public SceneObject m_objBottom = null!;
    public List<ZVCUISlot> m_lstReceiveSlots = [];
    public ZVCUIComStateButton m_csbtnQuick = null!;
    public ZVCUIComStateButton m_csbtnReceive = null!;
    public Slider m_imgReceiveGauge = null!;
    public Label m_lbReceiveGauge = null!;

    protected int m_ZVM_MISSION_TAB_ID;
    protected List<ZVMMissionTabTemplet> m_lstMissionTabTemplet = [];
    protected List<ZVMMissionTemplet> m_lstGrowthMissionList = [];

    /// <summary>
    /// Widgets match m_lstMissionTabTemplet by position, which the Zip in
    /// SetCompletableMissionAlarm relies on; Zip stops at the shorter list, so surplus widgets are
    /// passed over.
    /// </summary>
    readonly List<ZVCUIMissionAchieveTab> tabs = [];
    bool m_bRefreshReserved;

    /// <summary>The tab whose list stays where the player reads it; 0 for none.</summary>
    int keptTab;

    public int ChosenTab => m_ZVM_MISSION_TAB_ID;

    protected static ZVMUserData? User => ZVCScenManager.CurrentUserData();
    protected ZVMMissionTabTemplet? CurrentTab => GetMissionTabTemplet(m_ZVM_MISSION_TAB_ID);
    protected ZVMMissionTemplet? FinishingMission => GetMissionTemplet(CurrentTab?.m_completeMissionID ?? 0);

    /// <param name="tabID">One that is not listed, such as 0, leaves the choice to the screen.</param>
    public virtual void Open(int tabID = 0)
    {
        m_ZVM_MISSION_TAB_ID = tabID;
        Object.SetActive(true);
        Redraw();
        UIOpened();
    }

    /// <inheritdoc cref="Open"/>
    public void TurnTo(int tabID)
    {
        // Goes through Draw, unlike Open, so on a covered screen the new tab waits for UnHide.
        m_ZVM_MISSION_TAB_ID = tabID;
        SetUIByCurrTab();
    }

    /// <summary>Draws the current tab at once, or when the screen is uncovered.</summary>
    public void SetUIByCurrTab() => Draw(kept: 0);

    void Draw(int kept)
    {
        (m_bRefreshReserved, keptTab) = (true, kept);
        if (Object.IsActive)
        {
            Redraw();
        }
    }

    /// <summary>While the screen is covered, only news of its tab is worth a new list: the player finds the rest where he left it.</summary>
    public void OnUpdated(IEnumerable<ZVMMissionData> records)
    {
        if (Object.IsActive || records.Any(record => GetMissionTemplet(record.mission_id)?.m_MissionTabId == m_ZVM_MISSION_TAB_ID))
        {
            SetUIByCurrTab();
        }
        else
        {
            // Marks the tabs without rebuilding anything, so the scroll position survives.
            SetCompletableMissionAlarm();
        }
    }

    public void SetCompletableMissionAlarm()
    {
        foreach (var (widget, tab) in tabs.Zip(m_lstMissionTabTemplet))
        {
            // A locked or completed tab gets no mark, even when HasCompletable finds something in
            // it.
            widget.SetNewObject(!widget.GetLocked() && !widget.GetCompleted() && HasCompletable(tab));
        }
    }

    public override void UnHide()
    {
        base.UnHide();
        if (m_bRefreshReserved)
        {
            Redraw();
        }
    }

    /// <summary>Also when something has been finished that has nothing to do with missions.</summary>
    public override void OnPeriodChange() => Draw(m_bRefreshReserved ? keptTab : m_ZVM_MISSION_TAB_ID);

    public virtual void OnRecv(ZVMPacket_MISSION_COMPLETE_ACK sPacket) => ShowRewards(sPacket.rewardDate, sPacket.additionalReward);

    public void OnRecv(ZVMPacket_MISSION_COMPLETE_ALL_ACK sPacket) => ShowRewards(sPacket.rewardDate, sPacket.additionalReward);

    /// <summary>The mission that closes a tab may stand in another, which is not listed.</summary>
    protected static bool HasCompletable(ZVMMissionTabTemplet tab) =>
        User is { } user
        && (
            user.m_MissionData.CheckCompletableMission(user, tab.m_tabID)
            || GetMissionStateData(GetMissionTemplet(tab.m_completeMissionID), user).IsMissionCanClear
        );

    /// <summary>
    /// The count must be the length of the list that the cells index into, so assign that list
    /// before calling this; a larger count would make a cell read past its end.
    /// </summary>
    protected void Fill(LoopingList list, int count, int jumpTo)
    {
        list.TotalCount = count;
        list.Refresh(force: true);
        if (keptTab != m_ZVM_MISSION_TAB_ID)
        {
            list.StopMovement();
            // An index of -1, meaning nothing was found, becomes 0 and leads to the top.
            list.JumpTo(Math.Max(jumpTo, 0));
        }
    }

    protected override void InitUI()
    {
        // The cell callback reads m_lstGrowthMissionList when it runs, so a list assigned later by
        // ShowChain is picked up without a new pool.
        _ = new CellPool<ZVCUIMissionAchieveSlotGrowth>(
            m_LoopScrollRectGrowth,
            m_pfbGrowthSlot,
            (row, index) => row.SetData(m_lstGrowthMissionList[index]),
            static row => row.Init(static row => row.GetZVMMissionTemplet()?.Follow(), static row => row.GetZVMMissionTemplet()?.Claim())
        );
        m_lstReceiveSlots.ForEach(static slot => slot.Init());
        // The button is locked until the reward can be claimed, yet OnClickReceive must still run
        // then to say what is missing.
        m_csbtnReceive.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_csbtnReceive, OnClickReceive);
        ZVCUtil.SetBindFunction(m_csbtnQuick, OnClickGrowthMoveToCenter);
        ZVCUtil.SetScrollHotKey(m_LoopScrollRectGrowth, this);
    }

    protected abstract List<ZVMMissionTabTemplet> RefreshTabTempletList(ZVMUserData user);

    /// <summary>Chooses a tab when the current one is not among those listed.</summary>
    protected abstract int ChooseTab();

    /// <summary>
    /// Called with keptTab still in force during a redraw, so lists filled through Fill here can
    /// keep their place.
    /// </summary>
    protected abstract void SetUIByTab(ZVMMissionTabTemplet tab, ZVMUserData user);

    protected virtual void OnClickTab(int tabID, bool bSet)
    {
        // The toggle that goes off may report too; only the one turned on draws its content.
        if (bSet)
        {
            m_ZVM_MISSION_TAB_ID = tabID;
            DrawTab();
        }
    }

    protected void ShowChain()
    {
        m_lstGrowthMissionList = MissionLists.BuildGrowthMissionTempletByTab(m_ZVM_MISSION_TAB_ID);
        Fill(m_LoopScrollRectGrowth, m_lstGrowthMissionList.Count, IndexOfRunning());
    }

    protected void Redraw()
    {
        m_bRefreshReserved = false;
        // Without a user the list is empty, so the current tab is not found and ChooseTab decides.
        m_lstMissionTabTemplet = User is { } user ? RefreshTabTempletList(user) : [];
        if (!m_lstMissionTabTemplet.Exists(tab => tab.m_tabID == m_ZVM_MISSION_TAB_ID))
        {
            m_ZVM_MISSION_TAB_ID = ChooseTab();
        }

        ShowTabs();
        DrawTab();
        // Must follow ShowTabs: SetData on a widget clears its mark and works out the locked and
        // completed flags that the alarm reads.
        SetCompletableMissionAlarm();
        // Cleared only after DrawTab, whose Fill calls compare it with the current tab. From here
        // on a fill jumps again.
        keptTab = 0;
    }

    void ShowTabs()
    {
        foreach (var (widget, tab) in tabs.ShowCopies(m_lstMissionTabTemplet, m_pfbTab, m_trTabParent))
        {
            widget.Object.Name = $"{tab.m_tabID:D3}";
            widget.SetData(tab, m_tglGroup, OnClickTab);
            // Must follow SetData, which locks a finished tab by way of RefreshTab; this call
            // opens a finished guide tab again.
            widget.SetLockObject(bSkipCompletLock: tab.IsGuide);
            widget.GetToggle().Select(tab.m_tabID == m_ZVM_MISSION_TAB_ID, bForce: true);
        }
    }

    void DrawTab()
    {
        if (CurrentTab is { } tab && User is { } user)
        {
            SetUIByTab(tab, user);
            SetAllClearMissionBottomUI(tab);
        }
    }

    void SetAllClearMissionBottomUI(ZVMMissionTabTemplet tab)
    {
        var last = FinishingMission;
        m_objBottom.SetActive(last is not null);
        SetGameobjectActive(m_csbtnReceive, last is not null);
        SetGameobjectActive(m_csbtnQuick, last is not null && MissionLists.IsChain(tab));
        if (last is null)
        {
            return;
        }

        var (state, chain) = (GetMissionStateData(last), GetMissionTempletListByType(tab.m_tabID));
        // A chain counts steps: with the third of five done last, IndexOf gives 2 and the gauge
        // reads 3 / 5. With none done, the lookup of null gives -1 and so 0. Other tabs show the
        // finishing mission's own count against m_Times.
        var (done, all) = MissionLists.IsChain(tab)
            ? (chain.IndexOf(GetLastCompletedMissionTempletByTab(tab.m_tabID)!) + 1, chain.Count)
            : (state.progressCount, last.m_Times);
        m_lbReceiveGauge.Text = $"{last.GetDesc()} {done} / {all}";
        // The cast avoids whole-number division, and the floor of 1 avoids dividing by zero when
        // the chain is empty.
        m_imgReceiveGauge.Value = (float)done / Math.Max(all, 1);
        MissionRow.ShowRewards(m_lstReceiveSlots, last);
        m_csbtnReceive.SetLock(!state.IsMissionCanClear);
    }

    /// <summary>
    /// Gives -1 when no step is running, because the lookup then searches for null.
    /// </summary>
    int IndexOfRunning() => m_lstGrowthMissionList.IndexOf(GetGrowthMissionIngTempletByTab(m_ZVM_MISSION_TAB_ID, out _)!);

    /// <summary>
    /// With no running step it goes to the last one, index 4 of five. In an empty list that is -1,
    /// which Fill raises to 0. Between redraws keptTab is 0, so Fill does jump.
    /// </summary>
    void OnClickGrowthMoveToCenter() =>
        Fill(
            m_LoopScrollRectGrowth,
            m_lstGrowthMissionList.Count,
            IndexOfRunning() is >= 0 and var index ? index : m_lstGrowthMissionList.Count - 1
        );

    void OnClickReceive()
    {
        // Three outcomes: a claimable mission is claimed, an unfinished one brings a prompt, and
        // one already claimed does nothing.
        var state = GetMissionStateData(FinishingMission);
        if (state.IsMissionCanClear)
        {
            FinishingMission?.Claim();
        }
        else if (!state.IsMissionCompleted)
        {
            Prompts.Say("SI_DP_MISSION_NEED_GROWTH_ALL_COMPLETE");
        }
    }

    void ShowRewards(ZVMRewardData? reward, ZVMAdditionalReward? additional)
    {
        // The redraw is handed to the reward window as its callback. If a game event is waiting,
        // WaitFinished is appended and so runs after the redraw.
        Action closed = SetUIByCurrTab;
        if (ZVCGameEventManager.IsWaiting())
        {
            closed += ZVCGameEventManager.WaitFinished;
        }

        ZVCUIResult.Instance?.OpenRewardGain(reward, additional, ZVCStringTable.GetString("SI_DP_RESULT_MISSION"), closed);
    }
}
