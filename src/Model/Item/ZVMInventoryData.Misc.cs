/*
 * Keeps free and paid counts of the player's items and announces their changes. Adding and
 * removing work out new totals and hand them to UpdateItemInfo, which stores them and then raises
 * the events; InitItemMisc writes to the dictionary directly and stays silent. Records are changed
 * in place, so whoever holds one sees the new counts.
 */
namespace Veltrane.Model;

public sealed partial class ZVMInventoryData
{
    /// <summary>Fills the stock without a notice. Counts of a repeated id add up.</summary>
    public void InitItemMisc(ZVMItemMiscData itemData)
    {
        if (m_ItemMiscData.TryAdd(itemData.ItemID, itemData))
        {
            return;
        }

        // The record stored first is the one that grows; the later one is only read.
        var held = m_ItemMiscData[itemData.ItemID];
        held.CountFree += itemData.CountFree;
        held.CountPaid += itemData.CountPaid;
    }

    /// <summary>
    /// Sets both counts to the given totals, not by a difference, and creates the record if the
    /// item is new.
    /// </summary>
    public void UpdateItemInfo(int itemID, long countFree, long countPaid)
    {
        var item = GetOrAddItemMisc(itemID);
        item.CountFree = countFree;
        item.CountPaid = countPaid;
        if (itemID == ZVMMain.IMI_ZERODUZE)
        {
            ModelCallbacks.PlayerChanged?.Invoke(PlayerChange.Zeroduze);
        }

        dOnMiscInventoryUpdate?.Invoke(item);
    }

    /// <summary>
    /// Takes over the counts only; the record passed in is not stored itself.
    /// </summary>
    public void UpdateItemInfo(ZVMItemMiscData? itemData)
    {
        if (itemData is not null)
        {
            UpdateItemInfo(itemData.ItemID, itemData.CountFree, itemData.CountPaid);
        }
    }

    /// <summary>
    /// Each entry goes through the overload for one record, so null entries are skipped and each
    /// item raises its own notice.
    /// </summary>
    public void UpdateItemInfo(List<ZVMItemMiscData>? itemDataList) => itemDataList?.ForEach(UpdateItemInfo);

    /// <summary>Sets the free or the paid count, and leaves the other.</summary>
    public void UpdateItemInfo(int itemID, long count, ZVM_ITEM_PAYMENT_TYPE paymentType)
    {
        var item = GetOrAddItemMisc(itemID);
        if (paymentType == ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE)
        {
            item.CountFree = count;
        }
        else
        {
            item.CountPaid = count;
        }

        dOnMiscInventoryUpdate?.Invoke(item);
    }

    /// <summary>
    /// Turns the increase into totals first. An item not yet held counts as 0 for both kinds.
    /// </summary>
    public void AddItemMisc(int itemID, long countFree, long countPaid) =>
        UpdateItemInfo(itemID, GetCountMiscItem(itemID, isPaid: false) + countFree, GetCountMiscItem(itemID, isPaid: true) + countPaid);

    public void AddItemMisc(ZVMItemMiscData? itemData)
    {
        if (itemData is not null)
        {
            AddItemMisc(itemData.ItemID, itemData.CountFree, itemData.CountPaid);
        }
    }

    public void AddItemMisc(List<ZVMItemMiscData>? itemDataList) => itemDataList?.ForEach(AddItemMisc);

    /// <summary>Takes nothing when less than the count is held.</summary>
    public void RemoveItemMisc(int itemID, long count)
    {
        if (GetItemMisc(itemID) is not { } item || item.TotalCount < count)
        {
            return;
        }

        // Holding 3 free and 5 paid, a spend of 4 splits into 3 free and 1 paid and leaves 0 and
        // 4. A record that falls to zero stays in the dictionary.
        GetUsableMiscItemCount(itemID, count, out var free, out var paid);
        UpdateItemInfo(itemID, item.CountFree - free, item.CountPaid - paid);
    }

    /// <summary>How a spend splits: free items go first.</summary>
    public void GetUsableMiscItemCount(int itemID, long count, out long freeCount, out long paidCount)
    {
        // Each part is capped by what is held, so a count above the stock yields less than was
        // asked: 10 against 3 free and 5 paid gives 3 and 5.
        freeCount = Math.Min(count, GetCountMiscItem(itemID, isPaid: false));
        paidCount = Math.Min(count - freeCount, GetCountMiscItem(itemID, isPaid: true));
    }

    /// <summary>
    /// A new record enters the dictionary with zero counts, and the caller fills them in before it
    /// raises a notice.
    /// </summary>
    ZVMItemMiscData GetOrAddItemMisc(int itemID)
    {
        if (!m_ItemMiscData.TryGetValue(itemID, out var item))
        {
            m_ItemMiscData.Add(itemID, item = new(itemID, 0, 0));
        }

        return item;
    }
}
