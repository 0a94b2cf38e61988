/*
 * Runs the event window: its list of tabs, and the calls that the page in view has to hear. Open
 * has outdated events fetched first, then sorts the running ones, picks a tab and hands it to
 * OnSelectTab, which brings up the page. Replies, inventory changes, hiding, the back button and
 * closing are passed on to the shown pages afterwards. Fill draws a cell from m_lstEventTabTemplet
 * and m_SelectedTabID, so both must be set before the list is.
 */
namespace Veltrane.Client;

/// <summary>What goes on now: a tab for each event, and beside them the page of the one that is chosen.</summary>
[ScreenLayout(ASSET_BUNDLE_NAME, UI_ASSET_NAME, ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIEvent : SingleScreen<ZVCUIEvent>
{
    const string ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_event";
    const string UI_ASSET_NAME = "ZVM_UI_EVENT";

    public ZVCUIEventSlot m_pfbMenuSlot = null!;
    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIComToggleGroup m_tglGroup = null!;
    public SceneObject m_objSubUIParent = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;

    /// <summary>
    /// The index of a cell is an index into this list, so its count and order must match what
    /// m_LoopScrollRect was last told.
    /// </summary>
    List<ZVMEventTabTemplet> m_lstEventTabTemplet = [];
    CellPool<ZVCUIEventSlot> cells = null!;
    IReadOnlyList<int> RESOURCE_LIST = [];
    int m_SelectedTabID;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;
    public override string MenuName => ZVCUtilString.GET_STRING_EVENT_MENU;
    public override IReadOnlyList<int> UpsideMenuShowResourceList => RESOURCE_LIST;

    public ZVMEventTabTemplet? Chosen => ZVMEventTabTemplet.Find(m_SelectedTabID);

    /// <param name="reserved">The tab to begin with; the first one if it is over, or none is given.</param>
    public void Open(ZVMEventTabTemplet? reserved = null)
    {
        // True means that a reconnect has begun. The home scene has been told which tab to open,
        // so nothing more may be shown now.
        if (FetchNewEvents(reserved))
        {
            Object.Hide();
            return;
        }

        // OrderBy is stable: tabs with the same m_OrderList keep the order in which they were
        // found.
        m_lstEventTabTemplet = [.. GetActiveEventTabList().OrderBy(static tab => tab.m_OrderList)];
        if (m_lstEventTabTemplet.Count == 0)
        {
            Object.Hide();
            ZVCPopupOKCancel.OpenOKBox(
                ZVM_ERROR_CODE.NEC_FAIL_EVENT_END,
                static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, true)
            );
            return;
        }

        Object.Show();
        // A reserved tab that no longer runs isn't in the list, so Find gives null and the first
        // tab is taken. The list is not empty here, as the check above has returned otherwise.
        var first = m_lstEventTabTemplet.Find(tab => tab == reserved) ?? m_lstEventTabTemplet[0];
        m_SelectedTabID = first.m_EventID;
        m_LoopScrollRect.TotalCount = m_lstEventTabTemplet.Count;
        m_LoopScrollRect.JumpTo(m_lstEventTabTemplet.IndexOf(first));
        OnSelectTab(first);
        // Every running event counts as seen once the window is open, not only the chosen one.
        RememberSeen(m_lstEventTabTemplet);
        UIOpened();
    }

    /// <summary>After a reply. Whichever event it was about, only the page in view needs it.</summary>
    public void RefreshUI()
    {
        ShownPages.ForEach(static page => page.Refresh());
        CheckRedDots();
    }

    /// <summary>
    /// Reaches a kept page even when another one is in view. If the event's page was never loaded,
    /// nothing happens, and the board has to draw the tiles when it opens.
    /// </summary>
    public void MarkBingo(int eventID, List<ZVMBingoTile> tiles, bool bRandom)
    {
        foreach (var board in GetEverOpenedEventSubUI(eventID)?.GetSubUIs<ZVCUIEventSubUIBingo>() ?? [])
        {
            board.MarkBingo(tiles, bRandom);
        }
    }

    public override void OnInventoryChange(ZVMItemMiscData itemData)
    {
        ShownPages.ForEach(page => page.OnInventoryChange(itemData));
        CheckRedDots();
    }

    public override void OnPeriodChange() => RefreshUI();

    public override void Hide()
    {
        base.Hide();
        ShownPages.ForEach(static page => page.Hide());
    }

    public override void UnHide()
    {
        base.UnHide();
        ShownPages.ForEach(static page => page.UnHide());
    }

    public override void OnBackButton()
    {
        // A page that had a use for the key answers true, and then the base class must not get it.
        if (!ShownPages.Exists(static page => page.OnBackButton()))
        {
            base.OnBackButton();
        }
    }

    public override void CloseInternal()
    {
        // ShownPages goes by what is active, so the pages are told before the base class does its
        // part.
        ShownPages.ForEach(static page => page.Close());
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        cells = new(m_LoopScrollRect, m_pfbMenuSlot, Fill);
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
    }

    /// <summary>The dates of the next events come with a sign-in, as does what the player has in them. The window opens after it.</summary>
    static bool FetchNewEvents(ZVMEventTabTemplet? reserved)
    {
        // Only the home scene can hold the reservation. Anywhere else the window opens with the
        // events known so far.
        if (
            !ZVMEventManager.AreEventsOutdated
            || ZVCScenManager.GetScenManager() is not { } scenes
            || scenes.GetNowScenID() != ZVM_SCEN_ID.NSI_HOME
        )
        {
            return false;
        }

        // Reserved before the reconnect starts. An ID of 0 means that no particular tab was asked
        // for.
        scenes.Get_SCEN_HOME()?.SetReservedOpenUI(ZVC_SCEN_HOME.RESERVE_OPEN_TYPE.ROT_EVENT, reserved?.m_EventID ?? 0);
        scenes.GetConnectGame().Reconnect();
        return true;
    }

    void Fill(ZVCUIEventSlot cell, int index)
    {
        var tab = m_lstEventTabTemplet[index];
        cell.SetData(tab, m_tglGroup, m_SelectedTabID == tab.m_EventID, OnSelectTab);
        cell.CheckRedDot();
    }

    void CheckRedDots()
    {
        // Only cells in view are checked here; the others get their dot from Fill when they scroll
        // in.
        foreach (var cell in cells.Shown)
        {
            cell.CheckRedDot();
        }
    }
}
