namespace Veltrane.Model;

/// <summary>One page of the shop, with the products that have joined it.</summary>
public sealed partial class ShopTabTemplet
{
    public const string MainTabName = "TAB_MAIN";
    public const string CashTabName = "TAB_CASH";
    public const string NoneTabName = "TAB_NONE";
    public const string HomeLevelTabName = "TAB_HOME_LEVEL";
    public const string HomeLimitTabName = "TAB_HOME_LIMIT";
    public const string SupplyTabName = "TAB_SUPPLY";
    public const int MaxChainCount = 3;

    public string m_TabName = "";
    public ShopDisplayType m_ShopDisplay;
    public string m_TabImageSelect = "";
    public string m_TopBannerText = "";
    public string m_ImgBGSelected = "";
    public string m_ImgBGUnSelected = "";

    /// <summary>Hexadecimal, with or without "#".</summary>
    public string m_SpecialColorCode = "";

    /// <summary>The group of featured products that the tab shows.</summary>
    public string m_PackageGroupID = "";

    public bool m_HideWhenSoldOut;
    public bool m_Visible = true;
    public string? intervalId;
    public string? m_OpenTag;
    public ShopItemRibbon m_TagImage;

    // The resources shown at the top while it is open; 0 for none.
    public int m_ResourceTypeID_1;
    public int m_ResourceTypeID_2;
    public int m_ResourceTypeID_3;
    public int m_ResourceTypeID_4;
    public int m_ResourceTypeID_5;

    readonly List<ShopItemTemplet> goods = [];

    /// <summary>Days of the month, ascending.</summary>
    readonly List<int> resetDays = [];

    public static IEnumerable<ShopTabTemplet> Values => ShopTabTempletContainer.Values;

    public string TabType { get; private init; } = "";

    public int SubIndex { get; private init; }

    public TabId TabId => new(TabType, SubIndex);

    /// <summary>Its products are offered in steps, each once the one before is sold out.</summary>
    public bool IsChainTab { get; private init; }

    /// <summary>Its products can be bought all at once.</summary>
    public bool IsBundleTab { get; private init; }

    public bool IsCustomPackageTab => m_ShopDisplay == ShopDisplayType.CustomPackage;

    /// <summary>What all products of a bundle tab are paid with.</summary>
    public ZVMItemMiscTemplet? BundleTabPriceTemplet => IsBundleTab ? ZVMItemManager.GetItemMiscTempletByID(FirstPriceItemID) : null;

    /// <summary>In the order of their table.</summary>
    public IReadOnlyList<ShopItemTemplet> Goods => goods;

    /// <summary>Always open until the server has told its intervals.</summary>
    public ZVMIntervalTemplet EventIntervalTemplet { get; private set; } = ZVMIntervalTemplet.Invalid;

    public bool HasDateLimit => EventIntervalTemplet.IsValid;

    public DateTime EventDateStartUtc => EventIntervalTemplet.GetStartDateUtc();

    public DateTime EventDateEndUtc => EventIntervalTemplet.GetEndDateUtc();

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public bool IsCountResetType => resetDays.Count > 0;

    int FirstPriceItemID => goods.Find(static product => product.m_Price != 0)?.m_PriceItemID ?? -1;

    public static ShopTabTemplet? Find(string tabType, int subIndex) => ShopTabTempletContainer.Find(tabType, subIndex);

    /// <param name="chainIndex">1 to 3.</param>
    public List<ShopItemTemplet> GetChainGoods(int chainIndex) =>
        goods.FindAll(product => IsChainTab && product.m_ChainIndex == chainIndex);

    /// <summary>False without reset days. At the very moment of a reset, that one is the next.</summary>
    public bool CalcNextResetTime(DateTime current, TimeSpan resetHourSpan, out DateTime nextReset)
    {
        var month = current.Date.AddDays(1 - current.Day);
        DateTime[] months = [month, month.AddMonths(1)];
        nextReset = months
            .SelectMany(first => resetDays.Select(day => first.AddDays(day - 1) + resetHourSpan))
            .FirstOrDefault(reset => reset >= current);
        return IsCountResetType;
    }
}
