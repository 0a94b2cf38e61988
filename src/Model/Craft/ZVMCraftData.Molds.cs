namespace Veltrane.Model;

public sealed partial class ZVMCraftData
{
    public Dictionary<int, ZVMMoldItemData> GetDicMoldItemData() => m_dicMoldItem;

    public ZVMMoldItemData? GetMoldItemDataByID(int id) => m_dicMoldItem.GetValueOrDefault(id);

    /// <summary>In the order in which the molds were first added.</summary>
    public ZVMMoldItemData? GetMoldItemDataByIndex(int index) =>
        index < 0 || index >= m_dicMoldItem.Count ? null : m_dicMoldItem.Values.ElementAt(index);

    /// <summary>Kinds of mold, whatever their counts.</summary>
    public int GetTotalMoldCount() => m_dicMoldItem.Count;

    public long GetMoldCount(int moldID) => GetMoldItemDataByID(moldID)?.m_Count ?? 0;

    public void AddMoldItem(int moldID, long count) => UpdateMoldItem(moldID, GetMoldCount(moldID) + count);

    public void AddMoldItem(ZVMMoldItemData moldItemData) => AddMoldItem(moldItemData.m_MoldID, moldItemData.m_Count);

    public void AddMoldItem(List<ZVMMoldItemData> moldItemDataList) => moldItemDataList.ForEach(AddMoldItem);

    /// <summary>Never below 0; a mold that is used up keeps its record.</summary>
    public void DecMoldItem(int moldID, long count)
    {
        if (GetMoldItemDataByID(moldID) is { } mold)
        {
            mold.m_Count = Math.Max(0, mold.m_Count - count);
        }
    }

    public void DecMoldItem(ZVMMoldItemData moldItemData) => DecMoldItem(moldItemData.m_MoldID, moldItemData.m_Count);

    public void UpdateMoldItem(int moldID, long count)
    {
        if (GetMoldItemDataByID(moldID) is { } mold)
        {
            mold.m_Count = count;
        }
        else
        {
            m_dicMoldItem.Add(moldID, new(moldID, count));
        }
    }

    public void UpdateMoldItem(List<ZVMMoldItemData> moldItemDataList) =>
        moldItemDataList.ForEach(mold => UpdateMoldItem(mold.m_MoldID, mold.m_Count));

    public void ClearMoldItem() => m_dicMoldItem.Clear();
}
