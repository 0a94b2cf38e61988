/*
 * Keeps the counts of interiors that lie outside the rooms and raises an event for each change
 * made here. The update methods overwrite an entry, while the add methods sum into it. Their list
 * forms hand over one element at a time, so listeners hear of each element separately, and a null
 * list does nothing.
 */
namespace Veltrane.Model;

/// <summary>The player's headquarters.</summary>
public sealed partial class ZVCOfficeData
{
    /// <summary>Owned and not placed in a room, by item id.</summary>
    readonly Dictionary<int, ZVMInteriorData> m_dicInteriors = [];

    public delegate void OnInteriorInventoryUpdate(ZVMInteriorData interiorData, bool bAdded);

    public event OnInteriorInventoryUpdate? dOnInteriorInventoryUpdate;

    public long GetFreeInteriorCount(int itemID) => m_dicInteriors.GetValueOrDefault(itemID)?.count ?? 0;

    /// <summary>Stored and placed together.</summary>
    public long GetInteriorCount(int itemID) =>
        GetFreeInteriorCount(itemID) + m_lstRooms.Sum(room => room.furnitures.Count(furniture => furniture.itemId == itemID));

    public long GetInteriorCount(ZVMOfficeInteriorTemplet templet) => GetFreeInteriorCount(templet.Id);

    public IEnumerable<ZVMInteriorData> GetAllInteriorData() => m_dicInteriors.Values;

    public void UpdateInteriorData(List<ZVMInteriorData>? lstData) => lstData?.ForEach(UpdateInteriorData);

    /// <summary>Replaces the count, to which a reward adds.</summary>
    public void UpdateInteriorData(ZVMInteriorData data)
    {
        var isNew = !m_dicInteriors.ContainsKey(data.itemId);
        // The passed object itself is stored, so a later AddInteriorData raises the count in that
        // same instance.
        m_dicInteriors[data.itemId] = data;
        dOnInteriorInventoryUpdate?.Invoke(data, isNew);
    }

    public void AddInteriorData(IEnumerable<ZVMInteriorData>? lstData)
    {
        foreach (var data in lstData ?? [])
        {
            AddInteriorData(data);
        }
    }

    public void AddInteriorData(ZVMInteriorData data)
    {
        var isNew = m_dicInteriors.TryAdd(data.itemId, data);
        if (!isNew)
        {
            m_dicInteriors[data.itemId].count += data.count;
        }

        // For an item already held, listeners get the gain and not the new total: 3 held plus 2
        // added sends a count of 2, while the stored entry says 5.
        dOnInteriorInventoryUpdate?.Invoke(data, isNew);
    }
}
