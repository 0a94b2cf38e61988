namespace Veltrane.Client;

/// <summary>An event's missions, in several tabs if there are many. One mission may stand apart from them.</summary>
public partial class ZVCUIEventSubUIMission : EventMissionList
{
    public ZVCUIEventSubUIMissionTab? m_pfbCategory;
    public SceneObject? m_srCategory;

    /// <summary>Where the tabs stand, one beside the other.</summary>
    public ZVCUIComToggleGroup? m_tgCategory;

    public ZVCUIMissionAchieveSlot m_pfbMissionSlot = null!;
    public LoopingList m_LoopScrollRect = null!;

    readonly Dictionary<int, ZVCUIEventSubUIMissionTab> m_dicTab = [];
    List<ZVMMissionTemplet> m_lstCurrentList = [];

    /// <summary>0 until the first is chosen. The choice outlives the closing of the window.</summary>
    int m_SelectedTabID;

    protected override int ShownTabID => m_SelectedTabID;

    public override void Init()
    {
        base.Init();
        _ = new CellPool<ZVCUIMissionAchieveSlot>(
            m_LoopScrollRect,
            m_pfbMissionSlot,
            (row, index) => SetData(row, m_lstCurrentList[index]),
            static row => row.Init()
        );
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
        m_SpecialMissionSlot?.Init();
    }

    public override void Refresh()
    {
        foreach (var (tabID, widget) in m_dicTab)
        {
            SetTabData(widget, tabID);
        }

        SelectTab(m_SelectedTabID);
        SetSpecialMissionData();
    }

    public override void UnHide() => Refresh();

    protected override void ShowMissions(ZVCEventMissionTemplet missions)
    {
        PrepareMissionTab(missions);
        Refresh();
    }

    void PrepareMissionTab(ZVCEventMissionTemplet missions)
    {
        ZVCUtil.SetGameobjectActive(m_srCategory, missions.m_lstMissionTab.Count > 1);
        if (missions.m_lstMissionTab is [var only])
        {
            m_SelectedTabID = only;
            return;
        }

        if (m_pfbCategory is null || m_tgCategory is null)
        {
            Log.Error($"event {missions.m_EventID} has several tabs of missions, and a page without a place for them");
            return;
        }

        var tabIDs = missions.m_lstMissionTab.Order().ToList();
        foreach (var tabID in tabIDs.Where(id => !m_dicTab.ContainsKey(id)))
        {
            m_dicTab.Add(tabID, m_pfbCategory.Copy(m_tgCategory.Object));
        }

        foreach (var tabID in tabIDs)
        {
            SetTabData(m_dicTab[tabID], tabID);
        }

        if (m_SelectedTabID == 0)
        {
            m_SelectedTabID = ChooseTab(tabIDs) ?? missions.m_lstMissionTab[0];
        }
    }

    int? ChooseTab(List<int> tabIDs)
    {
        var open = tabIDs.Where(id => m_dicTab[id] is { Locked: false, Completed: false }).Select(static id => (int?)id).ToList();
        return open.Find(static id => User is { } user && user.m_MissionData.CheckCompletableMission(user, id!.Value))
            ?? open.FirstOrDefault();
    }

    void SetTabData(ZVCUIEventSubUIMissionTab widget, int tabID)
    {
        if (ZVMMissionManager.GetMissionTabTemplet(tabID) is { } tab)
        {
            widget.SetData(tab, m_tgCategory!, OnSelectTab);
        }
    }

    void OnSelectTab(int tabID, bool bSet)
    {
        if (bSet)
        {
            SelectTab(tabID);
        }
    }

    void SelectTab(int tabID)
    {
        m_dicTab.GetValueOrDefault(tabID)?.m_tglButton.Select(true, bForce: true);
        m_SelectedTabID = tabID;
        var missions = ZVMMissionManager.GetMissionTempletListByType(tabID);
        m_lstCurrentList = m_tabTemplet?.m_EventType == ZVM_EVENT_TYPE.MISSION ? ZVMMissionManager.Sorted(missions) : missions;
        m_LoopScrollRect.TotalCount = m_lstCurrentList.Count;
        m_LoopScrollRect.JumpTo(0);
        ShowCompleteAll();
    }
}
