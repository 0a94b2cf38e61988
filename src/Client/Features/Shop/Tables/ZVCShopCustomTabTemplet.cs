/*
 * Holds the entries of hand-arranged tabs, grouped by tab and sub-index. Either Find reads the
 * table on first use through LoadOnce, and Drop clears the groups so that the next use reads it
 * again.
 */
namespace Veltrane.Client;

/// <summary>An entry of a tab that is arranged by hand: a layout, and the products that it shows.</summary>
public sealed class ZVCShopCustomTabTemplet
{
    static ILookup<TabId, ZVCShopCustomTabTemplet>? groups;

    public string m_TabID = ShopTabTemplet.CashTabName;
    public int m_TabSubIndex;
    public int m_OrderList;
    public string m_UsePrefabName = "";
    public List<int> m_UseProductID = [];

    public TabId TabId => new(m_TabID, m_TabSubIndex);

    /// <summary>Null for a tab without such entries. The table is read on first use.</summary>
    public static List<ZVCShopCustomTabTemplet>? Find(string? tabType, int subIndex)
    {
        LoadOnce();
        // A lookup gives an empty sequence for an unknown key, which becomes null here. ToList
        // makes a new list for each call, so a caller can reorder it without touching the groups.
        return groups![new(tabType, subIndex)].ToList() is { Count: > 0 } rows ? rows : null;
    }

    public static ZVCShopCustomTabTemplet? Find(string? tabType, int subIndex, int index) =>
        Find(tabType, subIndex)?.ElementAtOrDefault(index);

    /// <summary>
    /// Sorting has to come before grouping: ToLookup keeps the order of its input, so the rows of
    /// each tab stay in m_OrderList order and an index means the same entry.
    /// </summary>
    public static void LoadOnce() =>
        groups ??= ZVMTempletLoader
            .LoadCommonPath(TableFiles.Scripts, "LUA_SHOP_TAB_CUSTOM_TEMPLET", "SHOP_TAB_CUSTOM_TEMPLET", LoadFromLUA)
            .OrderBy(static row => row.m_OrderList)
            .ToLookup(static row => row.TabId);

    [DropsTables]
    public static void Drop() => groups = null;

    static ZVCShopCustomTabTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVCShopCustomTabTemplet();
        var isWhole =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("m_TabID", ref row.m_TabID)
            && lua.GetData("m_TabSubIndex", ref row.m_TabSubIndex)
            && lua.GetData("m_OrderList", ref row.m_OrderList)
            && lua.GetData("m_UsePrefabName", ref row.m_UsePrefabName)
            && lua.GetData("m_UseProductID", row.m_UseProductID);
        return isWhole ? row : null;
    }
}
