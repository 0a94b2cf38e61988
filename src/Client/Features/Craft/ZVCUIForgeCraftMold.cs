/*
 * Lists the molds of one tab at a time for the craft slot whose number Open receives. PrepareUI
 * makes the tab toggles once, and OnSelectTab gives each chosen tab a new sort system. Rebuild has
 * that system gather the molds, then UpdateLoopScroll drops expired ones and refreshes the list
 * and sort bar. A click on a mold opens ZVCPopupForgeCraft with the same slot number.
 */
namespace Veltrane.Client;

/// <summary>The molds to choose from for one craft slot, by tabs.</summary>
[ScreenLayout("ab_ui_zvm_ui_factory", "ZVM_UI_FACTORY_CRAFT_MOLD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIForgeCraftMold : SingleScreen<ZVCUIForgeCraftMold>
{
    readonly Dictionary<ZVM_CRAFT_TAB_TYPE, ZVCUIComToggle> m_dicTabToggle = [];
    ZVCMoldSortSystem m_MoldSortSystem = new();
    /// <summary>
    /// Null until a tab with at least one sort key has been selected.
    /// </summary>
    ZVCRandomMoldTabTemplet? shownTab;
    CellPool<ZVCUIForgeCraftMoldSlot> cells = null!;
    int m_Index;

    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIForgeCraftMoldSlot m_pfbSlot = null!;
    public ZVCUIComToggle m_pfbTab = null!;
    public ZVCUIComToggleGroup m_ctglGroup_FactoryCraftLeft = null!;

    /// <summary>Says that the tier of the equipment is random.</summary>
    public SceneObject m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_TEXT = null!;

    public SceneObject m_objNoneText = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_FORGE_CRAFT_MOLD;

    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVCUIForgeCraft.RESOURCE_LIST;

    /// <summary>
    /// The sort system's own list, not a copy: UpdateLoopScroll removes entries from it directly,
    /// and the cells index into it.
    /// </summary>
    List<ZVMMoldItemData> Molds => m_MoldSortSystem.lstSortedList;

    /// <summary>
    /// Falls back to equipment while no tab is shown.
    /// </summary>
    ZVM_CRAFT_TAB_TYPE m_eTapType => shownTab?.m_MoldTabID ?? ZVM_CRAFT_TAB_TYPE.MT_EQUIP;

    /// <param name="index">Of the craft slot.</param>
    public void Open(int index)
    {
        m_Index = index;
        Object.Show();
        // Must follow Show, since Rebuild does nothing while the object is inactive.
        Rebuild();
        UIOpened();
    }

    public void SelectCraftTab(ZVM_CRAFT_TAB_TYPE tabType) => m_dicTabToggle.GetValueOrDefault(tabType)?.Select(true);

    /// <summary>The mold's slot, to which the list scrolls.</summary>
    public ZVCUIForgeCraftMoldSlot? GetMoldSlot(int moldID)
    {
        // Scrolls first, because a looping list has cells only for the entries in view. A mold
        // that isn't in the current list causes no scrolling, and the search below then normally
        // finds nothing.
        if (Molds.FindIndex(mold => mold.m_MoldID == moldID) is >= 0 and var index)
        {
            m_LoopScrollRect.JumpTo(index);
        }

        return cells.Shown.FirstOrDefault(cell => cell.MoldID == moldID);
    }

    public override void RefreshPrices() => Rebuild();

    public override void CloseInternal()
    {
        // The count popup belongs to a mold chosen here, so it goes when this screen does.
        ZVCPopupForgeCraft.CheckInstanceAndClose();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        cells = new(m_LoopScrollRect, m_pfbSlot, (cell, i) => cell.SetData(Molds[i]), cell => cell.Init(OnClickMoldSlot));
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect, this);
        // The cells and the sort bar have to be ready before PrepareUI, which selects the first
        // tab and can thereby fill the list.
        InitSorting();
        PrepareUI();
    }

    void PrepareUI()
    {
        foreach (var tab in ZVMItemManager.MoldTapTemplet.Where(static tab => tab.EnableByTag).OrderBy(static tab => tab.m_TabOrder))
        {
            var toggle = m_pfbTab.Copy(m_ctglGroup_FactoryCraftLeft.Object);
            toggle.SetToggleGroup(m_ctglGroup_FactoryCraftLeft);
            toggle.SetTitleText(ZVCStringTable.GetString(tab.m_MoldTabName));
            var icon = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_ui_zvm_ui_factory_sprite", tab.m_MoldTabIconName);
            toggle.Object.Find("Icon")?.GetComponent<Image>()?.Sprite = icon;
            ZVCUtil.SetToggleValueChangedDelegate(toggle, _ => OnSelectTab(tab));
            // If two tabs share an ID, the first keeps the entry, and SelectCraftTab reaches only
            // that one.
            m_dicTabToggle.TryAdd(tab.m_MoldTabID, toggle);
            // Picks the first usable tab in order. If OnSelectTab rejects a tab for lack of sort
            // keys, shownTab stays null and the next tab gets its turn.
            if (shownTab is null)
            {
                toggle.Select(true, bForce: true);
                OnSelectTab(tab);
            }
        }
    }

    void OnSelectTab(ZVCRandomMoldTabTemplet tab)
    {
        // The first sort key decides the default order, so a tab without any is logged and the
        // previous tab's list stays.
        if (tab.m_MoldTab_Sort is not [var firstOrder, ..])
        {
            Log.Error("m_MoldTab_Sort 설정을 확인 해주세요");
            return;
        }

        (shownTab, m_MoldSortSystem) = (tab, new(ZVCMoldSortSystem.GetDefaultSortOption(firstOrder)));
        // The new sort system starts empty, so the list has to be gathered again for the new tab.
        Rebuild();
    }

    void Rebuild()
    {
        // Skips the work while the screen is hidden; Open calls this again after showing it.
        if (Object.IsActive)
        {
            m_MoldSortSystem.Update(m_eTapType);
            m_ZVM_UI_FACTORY_CRAFT_MOLD_SLOT_TEXT.SetActive(m_eTapType == ZVM_CRAFT_TAB_TYPE.MT_EQUIP);
            UpdateLoopScroll();
        }
    }

    void UpdateLoopScroll()
    {
        // Removes molds whose date limit doesn't include the present time. It runs on every
        // redraw, so a mold that expires while the screen is open goes at the next sort or filter.
        // Molds without a date limit stay.
        Molds.RemoveAll(static held =>
            ZVMItemMoldTemplet.Find(held.m_MoldID) is { HasDateLimit: true } mold && !mold.IntervalTemplet.IsValidTime(ServiceTime.Recent)
        );
        m_objNoneText.SetActive(Molds.Count == 0);
        // The count is set after the removal and before the jump, so that the list never asks for
        // an index beyond the end of Molds.
        m_LoopScrollRect.TotalCount = Molds.Count;
        m_LoopScrollRect.JumpTo(0);
        ShowSorting();
    }

    void OnClickMoldSlot(ZVMMoldItemData mold) => ZVCPopupForgeCraft.Instance?.Open(mold, m_Index);
}
