/*
 * Runs one popup in two modes: a storeroom where the player picks something to install, and a
 * plain list of given items with their counts. Both public openers end in the private Open, which
 * sets the mode, builds the lists and selects a tab; the scroll list then gets its cells filled by
 * ProvideData. A choice leaves through OnInstallFuniture, which closes the popup and calls the
 * delegate stored at opening. Inventory changes either rebuild the lists or just refresh the
 * scroll list.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>The storeroom: furniture, finishes and themes to choose from. Or the list of what a preset or a package is made of.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_POPUP_OFFICE_FNC_LIST", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCUIPopupOfficeInteriorSelect : Popup<ZVCUIPopupOfficeInteriorSelect>
{
    const int MIN_COLUMN_COUNT = 3;

    /// <summary>What the list shows instead of the storeroom: how many of each.</summary>
    Dictionary<int, int> m_dicFurnitureListView = [];

    Mode m_eMode;
    CellPool<ZVCUISlot>? cells;
    OnSelectInterior? dOnSelectInterior;
    OnSelectPreset? dOnSelectPreset;

    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnInstall = null!;
    public LoopingList m_ScrollRect = null!;
    public ZVCUISlot m_pfbSlot = null!;
    public SceneObject m_objEmptyList = null!;
    public Label m_lbEmptyList = null!;
    public SceneObject m_objNoneSelected = null!;
    public Label m_lbNoneSelected = null!;

    public delegate void OnSelectInterior(int id);

    public delegate void OnSelectPreset(int index);

    enum Mode
    {
        FurnitureEdit,
        Listview,
    }

    public override string MenuName => "창고";

    static ZVCOfficeData? Office => ZVCScenManager.CurrentUserData()?.OfficeData;

    public void Open(OnSelectInterior onSelectInterior, OnSelectPreset onSelectPreset)
    {
        (dOnSelectInterior, dOnSelectPreset) = (onSelectInterior, onSelectPreset);
        // m_eCurrentCategory is passed on, so the storeroom comes back on the tab used last; a
        // list view in between sets that to furniture.
        Open(
            Mode.FurnitureEdit,
            "SI_PF_OFFICE_ROOM_UI_FRONT_WAREHOUSE",
            "SI_PF_POPUP_OFFICE_FNC_LIST_SELECT_NONE",
            "SI_PF_POPUP_OFFICE_FNC_LIST_NONE",
            m_eCurrentCategory
        );
    }

    /// <param name="dicFurniture">How many of each.</param>
    public void OpenForListView(Dictionary<int, int> dicFurniture)
    {
        (m_dicFurnitureListView, m_ssActive) = (dicFurniture, null);
        // The sort system is dropped beforehand so that a filter set in the storeroom cannot hide
        // entries of this list.
        Open(Mode.Listview, "SI_PF_SHOP_BANNER_INTERIOR_VIEW_TEXT", "SI_PF_SHOP_INTERIOR_02", "SI_PF_SHOP_INTERIOR_01", Category.FURNITURE);
    }

    /// <summary>The slot that a tutorial points at.</summary>
    public SceneObject? GetTutorialItemSlot(int itemID)
    {
        // On the themes' tab there is no sort system, and the result is null, as for an item that
        // is not in the sorted list.
        var place = m_ssActive?.SortedMiscList.FindIndex(item => item.Key == itemID) ?? -1;
        if (place < 0)
        {
            return null;
        }

        // Scrolled first, because the search below covers shown cells only.
        m_ScrollRect.JumpTo(place);
        return cells?.Shown.FirstOrDefault(cell => cell.GetSlotData()?.ID == itemID)?.Object;
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        if (m_eMode == Mode.Listview)
        {
            // Filters set in the list view must not reach the storeroom, while the storeroom's own
            // are kept for its next opening.
            m_ssActive = null;
        }

        (m_lstThemePreset, m_dicFurnitureListView) = (null, []);
        m_Preview.Clear();
    }

    public override void OnInventoryChange(ZVMItemMiscData itemData)
    {
        if (ZVMItemMiscTemplet.FindInterior(itemData.ItemID) is not null)
        {
            ShowAnew();
        }
    }

    public override void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded)
    {
        // An added item may need a new entry, so the lists are rebuilt, which also clears the
        // selection; otherwise the list is refreshed and the selection stays.
        if (bAdded)
        {
            ShowAnew();
        }
        else
        {
            m_ScrollRect.Refresh();
        }
    }

    protected override void InitUI()
    {
        BindTab(m_tglTabFuniture, Category.FURNITURE);
        BindTab(m_tglTabBackground, Category.DECO);
        BindTab(m_tglTabThemePreset, Category.THEME);
        Bind(m_csbtnInstall, OnInstallFuniture, HotkeyEventType.Confirm);
        Bind(m_csbtnClose, Close);
        cells = new(m_ScrollRect, m_pfbSlot, ProvideData, static cell => cell.Init());
        m_ScrollRect.MinColumns = MIN_COLUMN_COUNT;
        m_SortOptions?.Init(OnSorted);
        ZVCUtil.SetScrollHotKey(m_ScrollRect, this);
    }

    void Open(Mode mode, string title, string noneSelected, string emptyList, Category category)
    {
        m_eMode = mode;
        m_lbTitle.Text = ZVCStringTable.GetString(title);
        m_lbNoneSelected.Text = ZVCStringTable.GetString(noneSelected);
        m_lbEmptyList.Text = ZVCStringTable.GetString(emptyList);
        // Reads m_eMode and, in the list view, the dictionary, so both have to be set by now;
        // SelectTab below needs the finished lists.
        BuildFunitureList();
        m_tglTabThemePreset.Object.SetActive(mode == Mode.FurnitureEdit);
        m_csbtnInstall.Object.SetActive(mode == Mode.FurnitureEdit);
        UIOpened();
        SelectTab(category);
    }

    void ShowAnew()
    {
        BuildFunitureList();
        SelectTab(m_eCurrentCategory);
    }

    void ProvideData(ZVCUISlot cell, int index)
    {
        if (m_eCurrentCategory == Category.THEME)
        {
            // The list is not null here, since SelectTab makes it before ShowList passes on its
            // length.
            var theme = m_lstThemePreset![index];
            cell.SetEtcData(new() { eType = eSlotMode.Etc, ID = theme.IDX }, theme.Picture, "", "", OnSlotSelected);
            cell.SetSelected(theme.IDX == m_SelectedThemeID);
            return;
        }

        var item = m_ssActive!.SortedMiscList[index];
        var isFurniture = m_eCurrentCategory == Category.FURNITURE;
        var free =
            m_eMode == Mode.Listview ? m_dicFurnitureListView.GetValueOrDefault(item.Key) : Office?.GetFreeInteriorCount(item.Key) ?? 0;
        cell.SetData(
            SlotData.MakeMiscItemData(item.Key, free),
            bShowName: false,
            bShowNumber: isFurniture,
            bEnableLayoutElement: true,
            OnSlotSelected
        );
        if (isFurniture && m_eMode == Mode.FurnitureEdit)
        {
            // With 2 free of 5 owned it reads 2/5; with none free a red 0 stands before the slash.
            cell.SetSlotItemCountString(true, free > 0 ? $"{free}/{CountOwned(item)}" : $"<color=#ff0000>0</color>/{CountOwned(item)}");
        }

        cell.SetSelected(item.Key == m_SelectedFunitureID);
    }

    void OnInstallFuniture()
    {
        if (m_eCurrentCategory == Category.THEME)
        {
            // The lambda reads the chosen id when it runs, not at the click; this works since
            // CloseInternal leaves both selected ids alone.
            CloseThen(() => dOnSelectPreset?.Invoke(m_SelectedThemeID));
        }
        else if (Office?.GetFreeInteriorCount(m_SelectedFunitureID) > 0)
        {
            CloseThen(() => dOnSelectInterior?.Invoke(m_SelectedFunitureID));
        }
        else
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_OFFICE_FURNITURE_NOT_REMAINS);
        }
    }
}
