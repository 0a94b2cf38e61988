namespace Veltrane.Model;

/// <summary>The tabs of one type.</summary>
public sealed class TabGroup(string tabType)
{
    readonly SortedList<int, ShopTabTemplet> tabs = [];

    /// <summary>By sub-index, which may have gaps.</summary>
    public IEnumerable<ShopTabTemplet> List => tabs.Values;

    public ShopTabTemplet? Get(int subIndex) => tabs.GetValueOrDefault(subIndex);

    /// <summary>Of two with one sub-index the later stays.</summary>
    public void Add(ShopTabTemplet tab)
    {
        if (tabs.ContainsKey(tab.SubIndex))
        {
            Log.ErrorAndExit("[ShopTabGroup] subIndex duplicated. tabType:" + tabType);
        }

        tabs[tab.SubIndex] = tab;
    }
}
