/*
 * Handles choosing pieces, by click or automatically, and the dismantling mode built on it. A
 * click reaches OnSelectedSlot, which asks for a lock change or toggles the piece in
 * m_hsCurrentSelectedEquips; ShowSelection then redraws the list, the count and the expected
 * returns. OnRemoveMode swaps m_currentOption for the dismantling options and back, and the rest
 * follows whatever option is current. The finish button hands the chosen ids to the option's
 * callback, which for dismantling is RemoveItemList.
 */
using static Veltrane.Client.ZVC_INVENTORY_OPEN_TYPE;

namespace Veltrane.Client;

// What a click on a piece does: it shows it, and by the mode also locks it or adds it to those that are chosen.
public sealed partial class ZVCUIInventory
{
    /// <summary>
    /// Becomes iMaxMultipleSelect while dismantling; Choose is where the limit takes effect.
    /// </summary>
    public const int REMOVE_EQUIP_MAX = 100;

    /// <summary>In the order of choosing.</summary>
    List<long> m_hsCurrentSelectedEquips = [];

    /// <summary>Set aside while pieces are chosen for dismantling.</summary>
    EquipSelectListOptions? m_prevOption;

    public ZVCUIComToggle m_ZVM_UI_INVENTORY_MENU_LOCK = null!;
    public ZVCUIComStateButton m_ZVM_UI_INVENTORY_MENU_DELETE = null!;
    public SceneObject m_ZVM_UI_INVENTORY_MENU_CHOICE = null!;
    public Label m_ZVM_UI_INVENTORY_MENU_CHOICE_NUMBER_TEXT = null!;
    public List<ZVCUISlot> m_lstBotZVCUISlot = [];
    public ZVCUIComStateButton m_cbtnFinishMultiSelect = null!;
    public Label m_lbFinish = null!;
    public ZVCUIComStateButton ZVM_UI_INVENTORY_MENU_AUTO_BUTTON = null!;
    public ZVCUIComStateButton m_ZVM_UI_INVENTORY_MENU_CANCEL_BUTTON = null!;

    /// <summary>
    /// A new set for each call, so a caller may change it without touching the selection. The order
    /// of choosing is lost in it.
    /// </summary>
    public HashSet<long> GetSelectedEquips() => [.. m_hsCurrentSelectedEquips];

    /// <summary>
    /// With true, the option in force is set aside; a second true keeps the one already set aside,
    /// so the dismantling options can't become their own way back. With false and nothing set
    /// aside, the current option stays.
    /// </summary>
    public void OnRemoveMode(bool bValue)
    {
        (m_currentOption, m_prevOption) = bValue
            ? (DismantleOptions(), m_prevOption ?? m_currentOption)
            : (m_prevOption ?? m_currentOption, null);
        // Lock mode would win over choosing in OnSelectedSlot, so neither the new nor the restored
        // option may bring it along.
        m_currentOption.bEnableLockEquipSystem = false;
        m_hsCurrentSelectedEquips.Clear();
        // Comes after the swap and the clearing, because it redraws the buttons and rebuilds the
        // list under the option now in force.
        OnSelectTab(m_ZVC_INVENTORY_TAB);
        UpdateUpsideMenu();
    }

    /// <summary>
    /// NIOT_EQUIP_SELECT hides the item tab and the lock and dismantle buttons. bShowRemoveItem
    /// makes the cancel button lead back instead of closing, and has the expected returns worked
    /// out.
    /// </summary>
    static EquipSelectListOptions DismantleOptions() =>
        new(NIOT_EQUIP_SELECT, _bMultipleSelect: true)
        {
            m_EquipListOptions = new()
            {
                lstSortOption = ZVCEquipSortSystem.DEFAULT_EQUIP_SORT_LIST,
                AdditionalExcludeFilterFunc = static item => ZVMItemManager.CanRemoveItem(item) == ZVM_ERROR_CODE.NEC_OK,
            },
            bShowRemoveItem = true,
            iMaxMultipleSelect = REMOVE_EQUIP_MAX,
            m_dOnFinishMultiSelection = RemoveItemList,
            strUpsideMenuName = ZVCUtilString.GET_STRING_EQUIP_BREAK_UP,
            strEmptyMessage = ZVCStringTable.GetString("SI_DP_EQUIP_BREAK_UP_NO_EXIST_EQUIP"),
        };

    /// <summary>
    /// An empty choice sends nothing. One piece above NIG_R is enough to put a question first, and
    /// the request is then sent only from that question's action. Ids without a held piece or
    /// templet compare as null and raise no warning.
    /// </summary>
    internal static void RemoveItemList(List<long> uids)
    {
        if (uids.Count == 0)
        {
            Prompts.Tell("SI_DP_NO_EXIST_SELECTED_EQUIP");
        }
        else if (uids.Exists(static uid => Holdings.Equip(uid)?.Templet?.m_ZVM_ITEM_GRADE > ZVM_ITEM_GRADE.NIG_R))
        {
            var warning = ZVCStringTable.GetString("SI_DP_EQUIP_BREAK_UP_WARNING");
            Prompts.AskForGoodText(warning, () => ZVCPacketSender.Send_ZVMPacket_REMOVE_EQUIP_ITEM_REQ(uids));
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_REMOVE_EQUIP_ITEM_REQ(uids);
        }
    }

    /// <summary>Lets only those pieces pass that nobody would miss.</summary>
    static bool AutoSelectFilter(ZVMEquipItemData item) =>
        item is { IsWorn: false, m_EnchantLevel: 0, m_bLock: false, Templet.m_ZVM_ITEM_GRADE: <= ZVM_ITEM_GRADE.NIG_R };

    void InitSelection()
    {
        m_lstBotZVCUISlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetToggleValueChangedDelegate(m_ZVM_UI_INVENTORY_MENU_LOCK, OnLockModeToggle);
        ZVCUtil.SetBindFunction(m_ZVM_UI_INVENTORY_MENU_DELETE, () => OnRemoveMode(true));
        ZVCUtil.SetBindFunction(m_cbtnFinishMultiSelect, FinishMultiSelection);
        ZVCUtil.SetBindFunction(ZVM_UI_INVENTORY_MENU_AUTO_BUTTON, OnTouchAutoSelect);
        ZVCUtil.SetBindFunction(m_ZVM_UI_INVENTORY_MENU_CANCEL_BUTTON, OnTouchMultiCancel);
    }

    void ShowMode()
    {
        m_ZVM_UI_INVENTORY_MENU_LOCK.Object.SetActive(OpenType == NIOT_NORMAL);
        m_ZVM_UI_INVENTORY_MENU_LOCK.Select(m_currentOption.bEnableLockEquipSystem, bForce: true, bImmediate: true);
        m_ZVM_UI_INVENTORY_MENU_DELETE.Object.SetActive(OpenType == NIOT_NORMAL);
        // The dismantle button is locked for as long as clicks change locks.
        m_ZVM_UI_INVENTORY_MENU_DELETE.SetLock(m_currentOption.bEnableLockEquipSystem);
        m_ZVM_UI_INVENTORY_MENU_CHOICE.SetActive(m_currentOption.bMultipleSelect);
        m_cbtnFinishMultiSelect.UseRed(m_currentOption.bShowRemoveItem);
        m_lbFinish.Text = m_currentOption.bShowRemoveItem
            ? ZVCUtilString.GET_STRING_EQUIP_BREAK_UP
            : ZVCStringTable.GetString("SI_DP_CONFIRM");
        ShowPoster();
    }

    void OnLockModeToggle(bool bValue)
    {
        // Must change before ShowMode, which sets the toggle, the dismantle button and the poster
        // from it.
        m_currentOption.bEnableLockEquipSystem = bValue;
        ShowMode();
        SetEquipInfo(m_LatestOpenZVMEquipItemData);
        m_EquipList.Refresh();
    }

    void OnSelectedSlot(ZVCUISlotEquip cell, ZVMEquipItemData? item)
    {
        if (item is null)
        {
            return;
        }

        // Lock mode is tested first, so a click then changes no choice even where several can be
        // chosen. The request asks for the opposite of the present lock: a locked piece sends
        // false.
        if (m_currentOption.bEnableLockEquipSystem)
        {
            ZVCPacketSender.Send_ZVMPacket_LOCK_ITEM_REQ(item.m_ItemUid, !item.m_bLock);
        }
        else if (m_currentOption.bMultipleSelect)
        {
            ToggleSelectedState(item);
        }

        SetEquipInfo(item);
        ShowSelection();
    }

    void ToggleSelectedState(ZVMEquipItemData item)
    {
        // Remove gives false for a piece that wasn't chosen, so one call both tests and unselects.
        // Unselecting therefore works at the limit too.
        if (!m_hsCurrentSelectedEquips.Remove(item.m_ItemUid))
        {
            Choose([item]);
        }
    }

    /// <summary>
    /// The callback gets a copy, because RemoveItemList may keep its list until a question is
    /// answered, and the selection can be cleared in the meantime.
    /// </summary>
    void FinishMultiSelection() => m_currentOption.m_dOnFinishMultiSelection?.Invoke([.. m_hsCurrentSelectedEquips]);

    void OnTouchMultiCancel()
    {
        if (m_currentOption.bShowRemoveItem)
        {
            OnRemoveMode(false);
        }
        else
        {
            Close();
        }
    }

    void OnTouchAutoSelect()
    {
        // Adds to what was picked by hand instead of replacing it, so the notice below appears
        // only if nothing at all is chosen afterwards.
        Choose(m_lstEquipData.Where(AutoSelectFilter));
        if (m_hsCurrentSelectedEquips.Count == 0)
        {
            Prompts.Say("SI_EQUIP_NONE_TO_SPARE");
        }

        ShowSelection();
        // The poorest stand at the end of the usual order.
        m_EquipList.JumpTo(Math.Max(0, m_lstEquipData.FindIndex(item => m_hsCurrentSelectedEquips.Contains(item.m_ItemUid))));
    }

    /// <summary>
    /// Union keeps earlier choices in front and drops ids already there; Take then cuts at the
    /// limit. With 98 chosen, a limit of 100 and 5 new pieces, the first 2 get in. At 100, a click
    /// on another piece adds nothing.
    /// </summary>
    void Choose(IEnumerable<ZVMEquipItemData> items) =>
        m_hsCurrentSelectedEquips = [
            .. m_hsCurrentSelectedEquips.Union(items.Select(static item => item.m_ItemUid)).Take(m_currentOption.iMaxMultipleSelect),
        ];

    void ShowSelection()
    {
        m_EquipList.Refresh();
        UpdateSelectedEquipCountUI();
        UpdateSelectedEquipBreakupResult();
    }

    void UpdateSelectedEquipCountUI() =>
        m_ZVM_UI_INVENTORY_MENU_CHOICE_NUMBER_TEXT.Text = $"{m_hsCurrentSelectedEquips.Count} / {m_currentOption.iMaxMultipleSelect}";

    void UpdateSelectedEquipBreakupResult()
    {
        // OfType drops ids for which no held piece is found. Outside dismantling an empty list
        // goes in, as a plain multiple choice breaks nothing up.
        var returns = ZVMItemManager.GetRemoveRewards(
            m_currentOption.bShowRemoveItem ? m_hsCurrentSelectedEquips.Select(Holdings.Equip).OfType<ZVMEquipItemData>() : []
        );
        ZVCUISlot.SetSlotListData(
            m_lstBotZVCUISlot,
            [.. returns.Select(static item => ZVCUISlot.SlotData.MakeMiscItemData(item))],
            bShowName: false,
            bShowNumber: true,
            bEnableLayoutElement: false,
            null,
            ZVCUISlot.SlotClickType.ItemBox
        );
    }
}
