/*
 * Fills the list that items and moulds share. BuildItemList picks the source by tab and opening
 * type, applies the opener's filter and stores the result in m_lstMiscData, which FillItemCell
 * reads by index. A click on a usable item leads to OpenItemUsePopup, which opens the choice box
 * or asks for an amount and sends the request. The equipment list uses this Show as well.
 */
using static Veltrane.Client.ZVC_INVENTORY_OPEN_TYPE;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

// The list of items, and that of moulds.
public sealed partial class ZVCUIInventory
{
    List<SlotData> m_lstMiscData = [];

    public LoopingList m_ItemList = null!;
    public ZVCUISlot m_pfbUISlot = null!;

    /// <summary>
    /// Leaves out items with a count of zero, ids without a templet, which OfType drops as null,
    /// and items marked as hidden.
    /// </summary>
    static IEnumerable<ZVMItemMiscTemplet> HeldItems() =>
        (ZVCScenManager.CurrentUserData()?.m_InventoryData.MiscItems.Values ?? [])
            .Where(static held => held.TotalCount > 0)
            .Select(static held => ZVMItemMiscTemplet.Find(held.ItemID))
            .OfType<ZVMItemMiscTemplet>()
            .Where(static item => !item.IsHideInInven());

    static void OpenItemUsePopup(SlotData? slotData, bool bLocked)
    {
        if (slotData is null || ZVMItemMiscTemplet.Find(slotData.ID) is not { } item)
        {
            return;
        }

        // Choice items must be sorted out before the amount popup, because the player first has to
        // pick what to get.
        if (item.IsChoiceItem())
        {
            ZVCPopupItemBox.Instance?.Open(ZVCPopupItemBox.eMode.Choice, slotData);
            return;
        }

        ZVCPopupMiscUseCount.OnButton use = item.IsContractItem
            ? ZVCPacketSender.Send_ZVMPacket_MISC_CONTRACT_OPEN_REQ
            : ZVCPacketSender.Send_ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ;
        ZVCPopupMiscUseCount.Instance?.Open(ZVCPopupMiscUseCount.USE_ITEM_TYPE.Common, item.Key, slotData, use);
    }

    void InitItemList()
    {
        _ = new CellPool<ZVCUISlot>(m_ItemList, m_pfbUISlot, FillItemCell, static cell => cell.Init());
        ZVCUtil.SetScrollHotKey(m_ItemList, this);
    }

    void BuildItemList(bool bResetScroll)
    {
        // False sorts before true, so usable items come first and the key orders them within each
        // group: usable 30, usable 40, then unusable 10.
        var entries =
            m_ZVC_INVENTORY_TAB == ZVC_INVENTORY_TAB.NIT_MOLD
                ? ZVMItemMoldTemplet.Values.Select(static mold => SlotData.MakeMoldItemData(mold.Key, 1))
                : (OpenType == NIOT_ITEM_DEV ? ZVMItemMiscTemplet.Values : HeldItems())
                    .OrderBy(static item => (!item.IsUsable, item.Key))
                    .Select(item => SlotData.MakeMiscItemData(item.Key, IsForDevelopers ? 1 : Holdings.Count(item.Key)));
        // Comparing with false keeps every entry when there is no filter, since null is not false;
        // an entry goes when the filter returns false.
        m_lstMiscData = [.. entries.Where(entry => m_currentOption.AdditionalExcludeFilterFunc?.Invoke(entry.ID, OpenType) != false)];
        Show(m_ItemList, m_lstMiscData.Count, bResetScroll);
    }

    void Show(LoopingList list, int count, bool bResetScroll)
    {
        list.TotalCount = count;
        // Set on every call, so the empty notice also disappears once a later build finds
        // something.
        m_objEmpty.SetActive(count == 0);
        if (bResetScroll)
        {
            list.JumpTo(0);
        }
        else
        {
            list.Refresh();
        }
    }

    void FillItemCell(ZVCUISlot cell, int index)
    {
        var data = m_lstMiscData[index];
        var isUsable = !IsForDevelopers && ZVMItemMiscTemplet.Find(data.ID)?.IsUsable == true;
        // The mould tab is checked first, then the developers' list; both use the opener's
        // callback, which may be null. For the player's own items, one that cannot be used opens
        // its item box instead.
        var onClick =
            m_ZVC_INVENTORY_TAB == ZVC_INVENTORY_TAB.NIT_MOLD ? m_currentOption.m_dOnClickItemMoldSlot
            : IsForDevelopers ? m_currentOption.m_dOnClickItemSlot
            : isUsable ? OpenItemUsePopup
            : cell.OpenItemBox;
        cell.SetData(data, bShowName: true, bShowNumber: true, bEnableLayoutElement: true, onClick);
        // N0 groups the digits and drops decimals, so 1234567 appears as 1,234,567 in an English
        // culture.
        cell.SetSlotItemCountString(true, $"{data.Count:N0}");
        cell.SetUsable(isUsable);
    }
}
