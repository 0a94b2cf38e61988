/*
 * Shows the chosen piece on the card beside the list and carries out its buttons. SetEquipInfo
 * stores the piece in m_LatestOpenZVMEquipItemData, fills the card and asks ButtonsFor which
 * buttons fit the current opening. The button handlers then act on that stored piece, so whoever
 * changes the choice must go through SetEquipInfo to keep the card and the buttons in step.
 */
using static Veltrane.Client.EquipButtons;
using static Veltrane.Client.ZVCPopupItemEquipBox.EQUIP_BOX_BOTTOM_MENU_TYPE;

namespace Veltrane.Client;

// The card beside the list, and what can be done with its piece.
public sealed partial class ZVCUIInventory
{
    ZVMEquipItemData? m_LatestOpenZVMEquipItemData;

    /// <summary>0: the list is not open for a unit.</summary>
    long m_LatestTargetUnitUIDToEquip;

    public SceneObject m_objEquipNotSelected = null!;
    public ZVCUIInvenEquipSlot m_slotEquipInfo = null!;
    public EquipButtons m_Buttons = null!;

    /// <summary>
    /// Stores the piece without redrawing the card, since the unit selection opens at once and
    /// reads it from the field.
    /// </summary>
    public void SetLatestOpenZVMEquipItemDataAndOpenUnitSelect(ZVMEquipItemData item)
    {
        m_LatestOpenZVMEquipItemData = item;
        OpenUnitSelect();
    }

    void InitCard()
    {
        ZVCUtil.SetBindFunction(m_Buttons.m_EquipButton, OpenUnitSelect);
        ZVCUtil.SetBindFunction(m_Buttons.m_ChangeButton, OpenUnitSelect);
        ZVCUtil.SetBindFunction(m_Buttons.m_ReinforceButton, OnClickEquipEnhance);
        ZVCUtil.SetBindFunction(m_Buttons.m_UnEquipButton, OnClickUnEquip);
        ZVCUtil.SetBindFunction(m_Buttons.m_OkButton, OnClickOkButton);
    }

    void SetEquipInfo(ZVMEquipItemData? item)
    {
        m_LatestOpenZVMEquipItemData = item;
        m_objEquipNotSelected.SetActive(item is null);
        m_slotEquipInfo.SetActive(item is not null);
        m_slotEquipInfo.SetData(item);
        // Buttons act on one piece, so none are shown when nothing is chosen, when a click is for
        // locking, or when several pieces can be marked.
        m_Buttons.Show(
            item is null || m_currentOption.bEnableLockEquipSystem || m_currentOption.bMultipleSelect ? Shown.None : ButtonsFor(item)
        );
    }

    /// <summary>
    /// The first arm that fits wins, so their order matters: the piece to take off gets UnEquip
    /// whatever the menu type. With EBBMT_CHANGE and target unit 7, a piece worn by unit 7 gets
    /// UnEquip, while one worn by unit 8 or by nobody gets Ok.
    /// </summary>
    Shown ButtonsFor(ZVMEquipItemData item) =>
        m_currentOption.m_ButtonMenuType switch
        {
            _ when item == PieceToTakeOff => Shown.UnEquip,
            EBBMT_NONE => Shown.None,
            EBBMT_CHANGE => item.IsWorn && item.m_OwnerUnitUID == m_LatestTargetUnitUIDToEquip ? Shown.UnEquip : Shown.Ok,
            EBBMT_PRESET_CHANGE => Shown.Enhance | Shown.Ok,
            EBBMT_OK when m_currentOption.bShowEquipUpgradeState => ZVMItemManager.CanUpgradeEquipByCoreID(item)
            == ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE
                ? Shown.Ok
                : Shown.Enhance,
            EBBMT_OK => Shown.Ok,
            _ when item.IsEnchantModule && m_currentOption.m_dOnSelectedEquipSlot is null => Shown.None,
            _ => UsualFor(item),
        };

    void OpenUnitSelect() => EquipChange.OpenUnitSelect(m_LatestOpenZVMEquipItemData);

    void OnClickEquipEnhance() => Enhance(m_LatestOpenZVMEquipItemData, m_currentOption.setFilterOption);

    void OnClickUnEquip()
    {
        if (m_LatestOpenZVMEquipItemData is not { } item)
        {
            return;
        }

        if (item == PieceToTakeOff)
        {
            // The callback cannot be null here, because PieceToTakeOff is null without it. The
            // opener decides what taking off means, for instance for a preset.
            m_currentOption.m_dOnClickEmptySlot!(CellOf(item), item);
        }
        else
        {
            ZVMItemManager.UnEquip(item.m_ItemUid);
        }
    }

    void OnClickOkButton()
    {
        if (m_LatestOpenZVMEquipItemData is not { } item)
        {
            return;
        }

        var options = m_currentOption;
        // The preset goes first, then the opener's callback, then the unit. Index 0 is a preset
        // too; -1 means none. If there is no unit either, the click does nothing.
        if (options.iPresetIndex >= 0)
        {
            EquipChange.OpenPresetChangeBoxOrChangeDirectIfEmpty(
                item,
                options.iPresetIndex,
                options.equipChangeTargetPosition,
                options.presetUnitStyeType
            );
        }
        else if (options.m_dOnSelectedEquipSlot is { } onSelected)
        {
            // CellOf may scroll the list to find the cell, and falls back to the first shown one,
            // so the callback should rely on the item and not on what the cell holds.
            onSelected(CellOf(item), item);
        }
        else if (Holdings.Unit(m_LatestTargetUnitUIDToEquip) is { } unit)
        {
            EquipChange.OpenChangeBoxOrChangeDirectIfEmpty(item, unit, options.equipChangeTargetPosition);
        }
    }

    /// <summary>The player may have scrolled away from it.</summary>
    ZVCUISlotEquip CellOf(ZVMEquipItemData item) =>
        GetInvenEquipSlot(item.m_ItemUid) ?? ScrollToUnitAndGetRect(item.m_ItemUid)?.GetComponent<ZVCUISlotEquip>() ?? equipCells!.Shown[0];
}
