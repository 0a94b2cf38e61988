/*
 * Keeps the player's equipment by uid and tells the listeners of dOnEquipUpdate about each change.
 * Adding, updating and removing all work on m_ItemEquipData first and raise the event afterwards,
 * so a listener that reads the stock sees the new state. A call that changes nothing raises no
 * event. The counting methods walk the same dictionary on each call.
 */
namespace Veltrane.Model;

public sealed partial class ZVMInventoryData
{
    public ZVMEquipItemData? GetItemEquip(long itemUID) => m_ItemEquipData.GetValueOrDefault(itemUID);

    /// <summary>Fills the stock without a notice.</summary>
    public void InitItemEquip(ZVMEquipItemData equipItem) => TryAddItemEquip(equipItem);

    public void AddItemEquip(ZVMEquipItemData equipItem)
    {
        if (TryAddItemEquip(equipItem))
        {
            dOnEquipUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Add, equipItem.m_ItemUid, equipItem);
        }
    }

    /// <summary>
    /// Raises one notice for each piece that was added; a duplicate is logged and the rest still go
    /// in.
    /// </summary>
    public void AddItemEquip(IEnumerable<ZVMEquipItemData> equipItems)
    {
        foreach (var equipItem in equipItems)
        {
            AddItemEquip(equipItem);
        }
    }

    public void UpdateItemEquip(ZVMEquipItemData? equipItem)
    {
        if (equipItem is null)
        {
            return;
        }

        // Only a known uid may be replaced. Without this test the indexer below would add the
        // piece and announce it as an update.
        if (!m_ItemEquipData.ContainsKey(equipItem.m_ItemUid))
        {
            Log.Error($"Tried to update nonexist item : {equipItem.m_ItemUid}");
            return;
        }

        m_ItemEquipData[equipItem.m_ItemUid] = equipItem;
        dOnEquipUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Update, equipItem.m_ItemUid, equipItem);
    }

    public void RemoveItemEquip(long equipItemUID)
    {
        // An unknown uid is passed over without a log entry or a notice.
        if (m_ItemEquipData.Remove(equipItemUID))
        {
            dOnEquipUpdate?.Invoke(ZVMUserData.eChangeNotifyType.Remove, equipItemUID, null);
        }
    }

    public void RemoveItemEquip(IEnumerable<long>? equipItemUIDs)
    {
        foreach (var uid in equipItemUIDs ?? [])
        {
            RemoveItemEquip(uid);
        }
    }

    public int GetCountEquipItemTypes() => m_ItemEquipData.Count;

    public int GetCountUnEquipedItem() => m_ItemEquipData.Values.Count(item => item.m_OwnerUnitUID == ZVMEquipItemData.NoOwner);

    /// <summary>
    /// The cap itself may be reached: with 98 pieces and a cap of 100, two more fit and three do
    /// not.
    /// </summary>
    public bool CanGetMoreEquipItem(int addCount) => m_ItemEquipData.Count + addCount <= m_MaxItemEqipCount;

    /// <summary>
    /// Counts pieces at this level or above, not only those exactly at it.
    /// </summary>
    public int GetEquipCountByEnchantLevel(int level) => m_ItemEquipData.Values.Count(item => item.m_EnchantLevel >= level);

    /// <summary>Set option 0 stands for any.</summary>
    public int GetSameKindEquipCount(int itemEquipID, int setOptionID = 0) =>
        m_ItemEquipData.Values.Count(item => item.m_ItemEquipID == itemEquipID && (setOptionID == 0 || item.m_SetOptionId == setOptionID));

    /// <summary>
    /// Keeps the piece already held when the uid repeats, and leaves the notice to the caller.
    /// </summary>
    bool TryAddItemEquip(ZVMEquipItemData equipItem)
    {
        if (m_ItemEquipData.TryAdd(equipItem.m_ItemUid, equipItem))
        {
            return true;
        }

        Log.Error($"AddEquipItem, duplicated equipItemUID : {equipItem.m_ItemUid}");
        return false;
    }
}
