/*
 * Builds the equipment list and keeps it in step with the card, the chosen pieces and the capacity
 * bar. InitEquipList has to run first, as it makes the cells and ties the sort bar to OnSorted.
 * BuildEquipList puts the pieces into a new sorter; it and OnSorted both end in
 * ProcessUIFromCurrentDisplayedSortData, which copies the sorted order to m_lstEquipData, from
 * which the cells are filled by index. OnEquipChange either patches that copy in place or asks for
 * a rebuild through m_bNeedRefresh.
 */
using static Veltrane.Client.ZVC_INVENTORY_OPEN_TYPE;
using static Veltrane.Client.ZVCEquipSortSystem;
using static Veltrane.Client.ZVCUIInvenEquipSlot;

namespace Veltrane.Client;

// The list of equipment, and the room for it.
public sealed partial class ZVCUIInventory
{
    ZVCEquipSortSystem? m_ssActive;
    CellPool<ZVCUISlotEquip>? equipCells;

    /// <summary>The sorted list, after the piece that can be taken off.</summary>
    List<ZVMEquipItemData> m_lstEquipData = [];

    public LoopingList m_EquipList = null!;
    public ZVCUISlotEquip m_pfbEquipSlot = null!;
    public ZVCUIComEquipSortOptions m_SortOptions = null!;
    public Label m_ZVM_UI_INVENTORY_NUMBER_TEXT = null!;
    public Image m_imgCapacity = null!;
    public ZVCUIComStateButton m_ZVM_UI_INVENTORY_ADD = null!;
    public SceneObject m_ZVM_UI_INVENTORY_EQUIPMENTS_UNLOCK = null!;

    /// <summary>
    /// Looked up at each use: it is null when the opener gave no callback for taking off, or when
    /// the piece in that place is no longer held.
    /// </summary>
    ZVMEquipItemData? PieceToTakeOff =>
        m_currentOption.m_dOnClickEmptySlot is null ? null : Holdings.Equip(m_currentOption.lastSelectedItemUID);

    /// <summary>To be called after changes that may alter the order.</summary>
    public void ResetEquipSlotList() => m_bNeedRefresh = true;

    /// <summary>
    /// Searches the cells on screen, so null can also mean that the piece is in the list but
    /// scrolled away.
    /// </summary>
    public ZVCUISlotEquip? GetInvenEquipSlot(long uid) => equipCells?.Shown.FirstOrDefault(cell => cell.GetEquipItemUID() == uid);

    /// <summary>For tutorials, which point at the cell.</summary>
    public SceneObject? ScrollToUnitAndGetRect(long uid)
    {
        var index = m_lstEquipData.FindIndex(item => item.m_ItemUid == uid);
        if (index < 0)
        {
            Log.Error("Target unit not found!!");
            return null;
        }

        // The jump must come first, since a cell for the index may not exist until the list has
        // moved there.
        m_EquipList.JumpTo(index);
        return m_EquipList.CellAt(index);
    }

    /// <summary>A piece that only changes keeps its place, so that nothing moves under the pointer.</summary>
    public override void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem)
    {
        var index = ShowsEquipment ? m_lstEquipData.FindIndex(item => item.m_ItemUid == equipUID) : -1;
        // A piece that is new, gone or not in the list changes the list itself, which patching one
        // entry cannot do; a hidden screen can wait as well.
        if (index < 0 || equipItem is null || Holdings.Equip(equipUID) is null || IsHidden)
        {
            // The |= keeps a refresh that was asked for earlier, even if equipment is not on show
            // now.
            m_bNeedRefresh |= ShowsEquipment;
            return;
        }

        // Both the shown list and the sorter get the new data; otherwise the next sort would bring
        // the old piece back.
        m_lstEquipData[index] = equipItem;
        m_ssActive?.UpdateEquipData(equipItem);
        m_EquipList.Refresh();
        SetEquipInfo(m_LatestOpenZVMEquipItemData?.m_ItemUid == equipUID ? equipItem : m_LatestOpenZVMEquipItemData);
    }

    public override void OnInventoryExpanded(ZVM_INVENTORY_EXPAND_TYPE kind)
    {
        SetCurrentEquipCountUI();
        OnInventoryAdd();
    }

    static void OnExpandInventoryPopup()
    {
        if (!ZVCUtil.TryOfferMoreRoom(ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP, showResource: true))
        {
            Prompts.Tell("NEC_FAIL_CANNOT_EXPAND_INVENTORY");
        }
    }

    void InitEquipList()
    {
        equipCells = new(m_EquipList, m_pfbEquipSlot, FillEquipCell, static cell => cell.Init());
        ZVCUtil.SetScrollHotKey(m_EquipList, this);
        ZVCUtil.SetBindFunction(m_ZVM_UI_INVENTORY_ADD, OnExpandInventoryPopup);
        m_SortOptions.Init(OnSorted);
        m_SortOptions.RegisterCategories(
            [.. Enum.GetValues<eFilterCategory>().Except([eFilterCategory.Have, eFilterCategory.Upgrade])],
            ZVCPopupEquipSort.CategoriesOf(ZVCPopupEquipSort.SORT_OPEN_TYPE.NORMAL)
        );
    }

    void BuildEquipList(bool bResetScroll)
    {
        var user = ZVCScenManager.CurrentUserData();
        var pieces =
            OpenType == NIOT_EQUIP_DEV
                ? ZVMTempletContainer<ZVMEquipTemplet>.Values.Select(static templet => MakeTempEquipData(templet.Key))
                : user?.m_InventoryData.EquipItems.Values ?? [];
        m_currentOption.setExcludeFilterOption ??= [];
        // A null or empty order falls back to the default, while an order the player chose earlier
        // is kept.
        m_currentOption.lstSortOption = m_currentOption.lstSortOption is { Count: > 0 } order ? order : DEFAULT_EQUIP_SORT_LIST;
        m_ssActive = new(user, m_currentOption.m_EquipListOptions, pieces);
        // Pieces that have left the inventory since they were marked, such as dismantled ones,
        // must not be handed on as chosen.
        m_hsCurrentSelectedEquips.RemoveAll(static uid => Holdings.Equip(uid) is null);
        ProcessUIFromCurrentDisplayedSortData(bResetScroll);
        m_SortOptions.RegisterEquipSort(m_ssActive);
    }

    /// <summary>What a new filter hides must not stay chosen unseen.</summary>
    void OnSorted(bool isNewFilter)
    {
        if (isNewFilter)
        {
            m_hsCurrentSelectedEquips.Clear();
        }

        // Without a stored piece, the next step puts the first of the new order on the card, or
        // none when several can be marked.
        m_LatestOpenZVMEquipItemData = null;
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: true);
    }

    void ProcessUIFromCurrentDisplayedSortData(bool bResetScroll)
    {
        var sorted = m_ssActive!.SortedEquipList;
        // Takes the order and filter back from the sorter, so that the next BuildEquipList starts
        // from what the player set.
        m_currentOption.m_EquipListOptions = m_ssActive.m_EquipListOptions;
        // The piece to take off leads the list even if the filter hides it, and is removed from
        // the rest so that it does not appear twice: A, B, C with B worn becomes B, A, C.
        m_lstEquipData = PieceToTakeOff is { } worn ? [worn, .. sorted.Where(item => item != worn)] : [.. sorted];
        // The opener gets a copy in sorted order, without the worn piece moved to the front, so
        // changes to it do not reach the list.
        m_currentOption.m_dOnGetItemListAfterSelected?.Invoke([.. sorted]);
        // Matched by uid and not by object, since the data may have been replaced after a change.
        var shown = m_lstEquipData.Find(item => item.m_ItemUid == m_LatestOpenZVMEquipItemData?.m_ItemUid);
        SetEquipInfo(shown ?? (m_currentOption.bMultipleSelect ? null : m_lstEquipData.FirstOrDefault()));
        // Overrides what SetEquipInfo has just set: with an empty list the hint to choose
        // something stays off, as Show brings up the empty notice.
        m_objEquipNotSelected.SetActive(m_LatestOpenZVMEquipItemData is null && m_lstEquipData.Count > 0);
        Show(m_EquipList, m_lstEquipData.Count, bResetScroll);
        SetCurrentEquipCountUI();
        ShowSelection();
        if (shown is not null && m_lstEquipData.IndexOf(shown) is var place && m_EquipList.CellAt(place) is null)
        {
            // A better level has moved it elsewhere.
            m_EquipList.JumpTo(place);
        }
    }

    void FillEquipCell(ZVCUISlotEquip cell, int index)
    {
        var (item, options) = (m_lstEquipData[index], m_currentOption);
        // The worn piece gets the cell for taking off, and still passes through the marks and lock
        // below.
        if (item == PieceToTakeOff)
        {
            cell.SetEmpty(OnSelectedSlot, item);
        }
        else
        {
            var isInPreset = ZVCEquipPresetDataManager.HSPresetEquipUId.Contains(item.m_ItemUid);
            cell.SetData(item, OnSelectedSlot, options.m_EquipListOptions.bLockMaxItem, options.bShowFierceUI, isInPreset);
        }

        // With multiple choice the set of marked uids counts; otherwise it is the piece on the
        // card.
        var isChosen = options.bMultipleSelect ? m_hsCurrentSelectedEquips.Contains(item.m_ItemUid) : item == m_LatestOpenZVMEquipItemData;
        cell.SetSlotState(
            !isChosen ? EQUIP_SLOT_STATE.ESS_NONE
            : options.bShowRemoveItem ? EQUIP_SLOT_STATE.ESS_DELETE
            : EQUIP_SLOT_STATE.ESS_SELECTED
        );
        cell.SetCompleteMark(isChosen && options is { bMultipleSelect: true, bShowRemoveItem: false });
        cell.SetLock(item.m_bLock, options.bEnableLockEquipSystem);
        if (options.bShowEquipUpgradeState)
        {
            cell.SetUpgradeSlotState(ZVMItemManager.CanUpgradeEquipByCoreID(item));
        }
    }

    void SetCurrentEquipCountUI()
    {
        if (ZVCScenManager.CurrentUserData()?.m_InventoryData is { } inventory)
        {
            var (count, room) = (inventory.GetCountEquipItemTypes(), inventory.m_MaxItemEqipCount);
            m_ZVM_UI_INVENTORY_NUMBER_TEXT.Text = $"{count}/{room}";
            // The lower bound of 1 avoids a division by zero, and the bar stops at full: 30 of 120
            // gives 0.25, and 130 of 120 gives 1.
            ZVCUtil.SetImageFillAmount(m_imgCapacity, Math.Min(1, (float)count / Math.Max(room, 1)));
            m_imgCapacity.Color = count >= room ? Palette.Harm : Palette.Info;
        }
    }

    void OnInventoryAdd()
    {
        // Hiding first makes it go from hidden to shown again, even if it is still up from the
        // last expansion.
        m_ZVM_UI_INVENTORY_EQUIPMENTS_UNLOCK.Hide();
        m_ZVM_UI_INVENTORY_EQUIPMENTS_UNLOCK.Show();
    }
}
