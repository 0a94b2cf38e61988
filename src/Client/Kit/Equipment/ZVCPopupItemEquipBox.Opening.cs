/*
 * Opens the equipment popup for its different uses: to look, to confirm, to swap on a unit, to
 * swap within a preset, or to pick between two accessories. Each way in checks its piece first and
 * opens nothing if that is missing, then goes through Show, which resets the popup and binds the
 * buttons. Whatever departs from that reset, such as the cancel button, the second card or the
 * title, has to be set after Show.
 */
using static Veltrane.Client.EquipButtons;

namespace Veltrane.Client;

public sealed partial class ZVCPopupItemEquipBox
{
    /// <param name="dOnEquipButton">None: the player is asked who is to wear it.</param>
    public static void Open(
        ZVMEquipItemData? cZVMEquipItemData,
        EQUIP_BOX_BOTTOM_MENU_TYPE bottomMenuType = EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE,
        Action? dOnEquipButton = null
    )
    {
        if (cZVMEquipItemData is { } item)
        {
            // EBBMT_NONE alone is told apart from the rest. It leaves just the OK button, and
            // since no onOk is passed, OK has no further action to run.
            var buttons = bottomMenuType == EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE ? Shown.Ok : UsualFor(item);
            Instance?.Show(item, buttons, dOnEquipButton ?? (() => EquipChange.OpenUnitSelect(item)));
        }
    }

    public static void OpenForConfirm(ZVMEquipItemData? cZVMEquipItemData, Action? action, bool bShowCancel = true, Action? dOnClose = null)
    {
        if (cZVMEquipItemData is not null && Instance is { } popup)
        {
            // Show hides the cancel button through ShowSecondCard(false), so bShowCancel takes
            // effect only when applied after it.
            popup.Show(cZVMEquipItemData, Shown.Ok, onOk: action);
            popup.m_ZVM_UI_POPUP_OK_BOX_CANCEL.Object.SetActive(bShowCancel);
            popup.m_dOnClose = dOnClose;
        }
    }

    public static void OpenForChange(ZVMEquipItemData? cZVMEquipItemData, long unitUID, bool bShowFierceInfo = false)
    {
        if (cZVMEquipItemData is not { Templet: { } templet } item)
        {
            return;
        }

        // A worn piece is changed in the position it occupies now; one that nobody wears goes by
        // the position of its template.
        var position = item.IsWorn ? ZVMItemManager.GetItemEquipPosition(item) : templet.m_ItemEquipPosition;
        Instance?.Show(
            item,
            UsualFor(item),
            () => ZVCUtil.ChangeEquip(unitUID, position, (_, _) => ZVMItemManager.UnEquip(item.m_ItemUid), item.m_ItemUid, bShowFierceInfo)
        );
    }

    public static void OpenForPresetChange(
        long unitUID,
        long equipItemUId,
        ITEM_EQUIP_POSITION equipPosition,
        int presetIndex,
        List<long> presetEquipList,
        bool bShowFierceInfo = false
    )
    {
        if (Holdings.Equip(equipItemUId) is { Templet: { } templet } item)
        {
            Instance?.Show(item, Shown.UnEquip | Shown.Enhance | Shown.Change, Change, Clear);
        }

        // Registers 0 in place of a piece, which empties this position of the preset. Passed to
        // Show as onUnEquip, it replaces the default that would take the piece off its unit.
        void Clear() => ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_REGISTER_REQ(presetIndex, equipPosition, 0);

        void Change() =>
            ZVCUtil.ChangePresetEquip(
                unitUID,
                presetIndex,
                equipItemUId,
                presetEquipList,
                equipPosition,
                templet.m_EquipUnitStyleType,
                bShowFierceInfo,
                (_, _) => Clear()
            );
    }

    /// <summary>Asks which of a unit's two accessories is to go.</summary>
    public static void OpenForSelectItem(long itemUID1, long itemUID2, Action func1, Action func2)
    {
        if (Holdings.Equip(itemUID1) is { } first && Holdings.Equip(itemUID2) is { } second && Instance is { } popup)
        {
            popup.Show(first, Shown.None);
            popup.m_ZVCUIInvenEquipSlot2.SetData(second);
            popup.ShowSecondCard(true);
            // ShowSecondCard(true) has just turned the unit panel on. It stays on only if the
            // first piece is worn, because the unit drawn there is that piece's wearer.
            popup.m_ZVM_UI_POPUP_ITEM_EQUIP_UNIT.SetActive(first.IsWorn);
            if (first.Wearer is { } wearer)
            {
                popup.m_ZVM_UI_UNIT_SELECT_LIST_UNIT_SLOT.SetData(wearer, ZVMDeckIndex.None, bEnableLayoutElement: false, null);
            }

            ShowTitle(ZVCStringTable.GetString("SI_EQUIP_WHICH_ACCESSORY"));
            Bind(popup.m_ZVM_UI_POPUP_OK_BOX_SELECT_1, () => popup.CloseThen(func1));
            Bind(popup.m_ZVM_UI_POPUP_OK_BOX_SELECT_2, () => popup.CloseThen(func2));
        }
    }
}
