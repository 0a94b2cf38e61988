using static Veltrane.Client.ZVCShopProductSortSystem;
using CompareFunc = Veltrane.Client.ZVCDataComparerer<Veltrane.Model.ShopItemTemplet>.CompareFunc;

namespace Veltrane.Client;

/// <summary>The products of one tab, filtered by their theme and sorted.</summary>
public sealed class ZVCShopProductSortSystem
    : SortSystem<ZVCShopProductSortSystem, ShopItemTemplet, eSortCategory, eSortOption, eFilterOption>,
        ISortTable<eSortCategory, eSortOption>
{
    public static readonly IReadOnlyList<eSortOption> DEFAULT_SHOP_SORT_OPTION_LIST = [eSortOption.Default_First, eSortOption.ItemID_First];

    ShopProductListOptions m_Options;

    public ZVCShopProductSortSystem(IEnumerable<ShopItemTemplet> lstTargetProducts, ShopProductListOptions options)
        : base([
            [eFilterOption.Theme],
        ])
    {
        m_Options = options;
        foreach (var product in lstTargetProducts.Where(product => options.AdditionalExcludeFilterFunc?.Invoke(product) != false))
        {
            Admit(product);
        }
    }

    public enum eSortCategory
    {
        None,
        Default,
        ProductID,
        ItemID,
        Rarity,
        Custom1,
        Custom2,
        Custom3,
    }

    public enum eSortOption
    {
        None,
        Default_First,
        Default_Last,
        ProductID_First,
        ProductID_Last,
        ItemID_First,
        ItemID_Last,
        Rarity_High,
        Rarity_Low,
        CustomAscend1,
        CustomDescend1,
        CustomAscend2,
        CustomDescend2,
        CustomAscend3,
        CustomDescend3,
    }

    public enum eFilterOption
    {
        Nothing,
        Everything,
        Theme,
    }

    public static SortPairs<eSortCategory, eSortOption> Pairs { get; } =
        new(
            (eSortCategory.None, eSortOption.None, eSortOption.None),
            (eSortCategory.Default, eSortOption.Default_First, eSortOption.Default_Last),
            (eSortCategory.ProductID, eSortOption.ProductID_First, eSortOption.ProductID_Last),
            (eSortCategory.ItemID, eSortOption.ItemID_First, eSortOption.ItemID_Last),
            (eSortCategory.Rarity, eSortOption.Rarity_Low, eSortOption.Rarity_High),
            (eSortCategory.Custom1, eSortOption.CustomAscend1, eSortOption.CustomDescend1),
            (eSortCategory.Custom2, eSortOption.CustomAscend2, eSortOption.CustomDescend2),
            (eSortCategory.Custom3, eSortOption.CustomAscend3, eSortOption.CustomDescend3)
        );

    public List<ShopItemTemplet> SortedProductList => SortedList;

    /// <summary>0 for any theme. It counts from the next filtering on.</summary>
    public int FilterStatType_ThemeID
    {
        get => m_Options.m_filterThemeID;
        set => m_Options.m_filterThemeID = value;
    }

    protected override ref HashSet<eFilterOption>? ChosenFilter => ref m_Options.setFilterOption;
    protected override ref List<eSortOption>? ChosenOrder => ref m_Options.lstSortOption;
    protected override List<eSortOption> DefaultOrder => [.. m_Options.lstDefaultSortOption ?? [], eSortOption.Default_First];
    protected override Dictionary<eSortCategory, (string Name, CompareFunc Compare)>? CustomOrders => m_Options.lstCustomSortFunc;

    public void FilterList(HashSet<eFilterOption>? setFilter) => Refilter(setFilter);

    public override bool CheckFilter(ShopItemTemplet item, eFilterOption filterOption) =>
        filterOption == eFilterOption.Everything || (filterOption == eFilterOption.Theme && IsOfTheme(item));

    public override CompareFunc? GetDataComparer(eSortOption sortOption)
    {
        Func<ShopItemTemplet, int>? key = Pairs.CategoryOf(sortOption) switch
        {
            eSortCategory.None or eSortCategory.Default => static product => product.m_OrderList,
            eSortCategory.ProductID => static product => product.m_ProductID,
            eSortCategory.ItemID => static product => product.m_ItemID,
            eSortCategory.Rarity => static product => (int)ZVCShopManager.GetGrade(product),
            _ => null,
        };
        var sign = Pairs.IsDescending(sortOption) ? -1 : 1;
        return key is null ? GetCustomComparer(sortOption) : (lhs, rhs) => sign * key(lhs).CompareTo(key(rhs));
    }

    protected override long KeyOf(ShopItemTemplet item) => item.m_ProductID;

    protected override ZVCDataComparerer<ShopItemTemplet> StartChain() => m_Options.PreemptiveSortFunc is { } first ? new(first) : new();

    bool IsOfTheme(ShopItemTemplet product)
    {
        if (FilterStatType_ThemeID == 0)
        {
            return true;
        }

        if (ZVCThemeGroupTemplet.Find(FilterStatType_ThemeID) is not { } theme)
        {
            Log.Error($"Logic Error : theme templet not found. id : {FilterStatType_ThemeID}");
            return true;
        }

        return product.MiscProductTemplet is ZVMOfficeInteriorTemplet interior && theme.GroupID.Contains(interior.GroupID);
    }

    public struct ShopProductListOptions
    {
        public HashSet<eFilterOption>? setFilterOption;
        public List<eSortOption>? lstSortOption;
        public List<eSortOption>? lstDefaultSortOption;
        public CompareFunc? PreemptiveSortFunc;
        public Dictionary<eSortCategory, (string Name, CompareFunc Compare)>? lstCustomSortFunc;

        /// <summary>True lets a product in.</summary>
        public Predicate<ShopItemTemplet>? AdditionalExcludeFilterFunc;
        public int m_filterThemeID;
    }
}
