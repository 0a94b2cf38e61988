namespace Veltrane.Model;

/// <summary>All tabs of the shop, by type. They need no join of their own: the products add themselves.</summary>
public static class ShopTabTempletContainer
{
    static readonly Dictionary<string, TabGroup> groups = [];

    /// <summary>The types in the order in which they were first read, each by sub-index.</summary>
    public static IEnumerable<ShopTabTemplet> Values => groups.Values.SelectMany(static group => group.List);

    public static ShopTabTemplet? Find(string tabType, int subIndex) => groups.GetValueOrDefault(tabType)?.Get(subIndex);

    public static ShopTabTemplet? Find(TabId tabId) => Find(tabId.Type ?? "", tabId.SubIndex);

    /// <summary>Null for an unknown type.</summary>
    public static IEnumerable<ShopTabTemplet>? GetAllSubtabs(string tabType) => groups.GetValueOrDefault(tabType)?.List;

    public static void Load()
    {
        Drop();
        string[] files = ["LUA_SHOP_TAB_TEMPLET_01", "LUA_SHOP_TAB_TEMPLET_02"];
        foreach (var tab in ZVMTempletLoader.LoadCommonPath(TableFiles.Scripts, files, "m_ShopTabTable", ShopTabTemplet.LoadFromLUA))
        {
            groups.TryAdd(tab.TabType, new(tab.TabType));
            groups[tab.TabType].Add(tab);
        }
    }

    public static void PostJoin()
    {
        foreach (var tab in Values)
        {
            tab.JoinIntervalTemplet();
        }
    }

    [DropsTables]
    public static void Drop() => groups.Clear();
}
