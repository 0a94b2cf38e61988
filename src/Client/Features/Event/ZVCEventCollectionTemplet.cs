/*
 * Holds the rows of the collection event table: texts, music, prefab names, and the IDs for
 * contract, missions, merging and shop. Find reads the table on first use, and LoadFromLUA turns
 * each row into an object, or into null if the version doesn't fit or a required column can't be
 * read. Rows are found by event ID.
 */
namespace Veltrane.Client;

/// <summary>The pages of a collection event. Its rows have the columns of the collection index.</summary>
public sealed class ZVCEventCollectionTemplet : IZVMTemplet
{
    /// <summary>
    /// Filled from the column EventID and used as the key, so it is an event's ID and not a
    /// position in the table.
    /// </summary>
    public int m_Idx;
    public string m_OpenTag = "";
    public string DateStrID = "";
    public string EventBannerStrID = "";
    public string EventBannerTitleStrID = "";
    public string EventPrefabID = "";
    public string BgmAssetID = "";
    public int BgmVolume;
    public int EventContractID;
    public string EventContractPrefabID = "";
    public string EventMissionPrefabID = "";
    /// <summary>
    /// Null if the row has no such list, which does not reject the row. Readers have to allow for
    /// that.
    /// </summary>
    public HashSet<int>? EventMissionTabID;
    public string EventMergePrefabID = "";
    public int CollectionMergeID;
    public string EventCollectionPrefabID = "";
    public int EventCollectionGroupID;
    public string EventShopPrefabID = "";
    public string ShopShortCutType = "";
    public string ShopShortCut = "";

    public int Key => m_Idx;

    /// <summary>
    /// Loading doesn't look at the tag, so Find also returns rows whose tag is closed. Callers that
    /// care must ask here.
    /// </summary>
    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    /// <summary>The table is read when it is first asked.</summary>
    public static ZVCEventCollectionTemplet? Find(int index)
    {
        if (!ZVMTempletContainer<ZVCEventCollectionTemplet>.HasValue)
        {
            TableFiles.Rows(LoadFromLUA, "LUA_EVENT_COLLECTION_INDEX_TEMPLET", "EVENT_COLLECTION_INDEX_TEMPLET");
        }

        return ZVMTempletContainer<ZVCEventCollectionTemplet>.Find(index);
    }

    public static ZVCEventCollectionTemplet? LoadFromLUA(ZVMLua lua)
    {
        // The list is read outside the chain below because it is optional. A set drops repeats: 3,
        // 3, 5 becomes 3 and 5.
        var row = new ZVCEventCollectionTemplet
        {
            EventMissionTabID = lua.GetDataList("EventMissionTabID", out List<int> tabs) ? [.. tabs] : null,
        };
        // The chain stops at the first column that can't be read, and the half-filled row is then
        // dropped. A column added here becomes required: every row without it disappears.
        var isComplete =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("EventID", ref row.m_Idx)
            && lua.GetData("OpenTag", ref row.m_OpenTag)
            && lua.GetData("DateStrID", ref row.DateStrID)
            && lua.GetData("EventBannerStrID", ref row.EventBannerStrID)
            && lua.GetData("EventPrefabID", ref row.EventPrefabID)
            && lua.GetData("BgmAssetID", ref row.BgmAssetID)
            && lua.GetData("BgmVolume", ref row.BgmVolume)
            && lua.GetData("EventContractID", ref row.EventContractID)
            && lua.GetData("EventContractPrefabID", ref row.EventContractPrefabID)
            && lua.GetData("EventMissionPrefabID", ref row.EventMissionPrefabID)
            && lua.GetData("EventMergePrefabID", ref row.EventMergePrefabID)
            && lua.GetData("CollectionMergeID", ref row.CollectionMergeID)
            && lua.GetData("EventCollectionPrefabID", ref row.EventCollectionPrefabID)
            && lua.GetData("EventCollectionGroupID", ref row.EventCollectionGroupID)
            && lua.GetData("EventShopPrefabID", ref row.EventShopPrefabID)
            && lua.GetData("ShopShortCutType", ref row.ShopShortCutType)
            && lua.GetData("ShopShortCut", ref row.ShopShortCut);
        return isComplete ? row : null;
    }
}
