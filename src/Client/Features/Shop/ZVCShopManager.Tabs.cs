/*
 * Finds the tabs a player can open and chooses what the front pages advertise. Categories group
 * tabs by type, and GetShopMoveTab leads from an item to the tab that sells it. Featured products
 * and home banners are filtered by their own conditions and by the shop's purchase rules.
 * MakeShopTabResourceList and GetUpsideMenuItemList decide which currencies are shown above a tab
 * or a product.
 */
namespace Veltrane.Client;

// Tabs, and what the front pages advertise.
public static partial class ZVCShopManager
{
    static readonly int[] PACKAGE_RESOURCE_LIST = [.. ZVCUIBase.DEFAULT_RESOURCE_LIST, ZVMMain.IMI_PACKAGE_MEDAL];

    /// <summary>
    /// PACKAGE is 0 and COUNT equals the number of real categories, 4, as long as it stays last.
    /// </summary>
    public enum ShopTabCategory
    {
        NONE = -1,
        PACKAGE,
        SEASON,
        EXCHANGE,
        SKIN,
        COUNT,
    }

    public static ZVCShopCategoryTemplet? GetCategoryFromTab(string? type) =>
        ZVMTempletContainer<ZVCShopCategoryTemplet>.Values.FirstOrDefault(category => category.HasTab(type));

    public static List<ShopTabTemplet> GetUseTabList(ShopTabCategory category)
    {
        if (ZVCShopCategoryTemplet.Find(category) is not { } row)
        {
            Log.Error($"Category Templet for {category} not found!");
            return [];
        }

        return [.. ShopTabTemplet.Values.Where(tab => tab.m_Visible && row.HasTab(tab.TabType))];
    }

    /// <summary>
    /// With UseTabVisible false, hidden subtabs count as well. An unknown type gives false.
    /// </summary>
    public static bool CanDisplayTab(string tabType, bool UseTabVisible) =>
        ShopTabTempletContainer
            .GetAllSubtabs(tabType)
            ?.Any(tab =>
                tab is { m_ShopDisplay: not ShopDisplayType.None, EnableByTag: true }
                && (tab.m_Visible || !UseTabVisible)
                && ShopCustomer.IsOpen(tab)
            ) == true;

    public static TabId GetShopMoveTab(int itemID) =>
        ZVMItemMiscTemplet.Find(itemID) is { } item ? new(item.m_ShortCutShopTabID, item.m_ShortCutShopIndex) : default;

    /// <summary>
    /// A recommended product is enough, on sale or not. Otherwise the item's tab must belong to a
    /// category and also exist.
    /// </summary>
    public static bool IsMoveToShopDefined(int itemID) =>
        RecommendedFor(itemID).Count > 0
        || (GetShopMoveTab(itemID) is var tab && GetCategoryFromTab(tab.Type) is not null && ShopTabTempletContainer.Find(tab) is not null);

    public static bool CanUsePopupShopBuy(int itemID) =>
        RecommendedFor(itemID).Exists(static id => CanExhibitItem(ShopItemTemplet.Find(id)));

    public static List<ZVCShopFeaturedTemplet> GetFeaturedList(ZVMUserData userData, string packageGroupID)
    {
        // The rows must be loaded before the container is read below.
        ZVCShopFeaturedTemplet.LoadOnce();
        // Players who have paid at least the threshold see expensive products first, others cheap
        // ones.
        Comparison<ZVCShopFeaturedTemplet> byPrice =
            userData.m_ShopData.totalPaidAmount >= ZVMCommonConst.FeaturedListTotalPaymentThreshold
                ? ZVCShopFeaturedTemplet.CompareHighPriceFirst
                : ZVCShopFeaturedTemplet.CompareLowPriceFirst;
        // CanFeature drops rows without a product, which is why the sort may rely on Product. Rows
        // that compare equal by price are ordered by the stronger dot, and the cut to the exhibit
        // count comes last so that it keeps the best placed.
        return
        [
            .. ZVMTempletContainer<ZVCShopFeaturedTemplet>
                .Values.Where(row =>
                    row.m_PackageGroupID.Equals(packageGroupID, StringComparison.OrdinalIgnoreCase)
                    && row.CheckCondition(userData)
                    && CanFeature(row)
                )
                .Order(Comparer<ZVCShopFeaturedTemplet>.Create(byPrice))
                .ThenByDescending(static row => GetReddotType(row.Product!))
                .Take(ZVMCommonConst.FeaturedListExhibitCount),
        ];
    }

    /// <summary>
    /// A banner with a product ID below 1 advertises no product and skips the purchase check.
    /// </summary>
    public static List<ZVCShopBannerTemplet> GetHomeBannerTemplet() =>
        [
            .. ZVMTempletContainer<ZVCShopBannerTemplet>.Values.Where(static banner =>
                ZVCSynchronizedTime.IsEventTime(banner.m_DateStrID)
                && banner is { m_Enable: true, EnableByTag: true }
                && CheckRecommendCond(banner.m_DisplayCond, banner.m_DisplayCondValue)
                && (banner.m_ProductID < 1 || CanBuy(ShopItemTemplet.Find(banner.m_ProductID)))
            ),
        ];

    /// <param name="value">Products, of which one must be on sale.</param>
    public static bool CheckRecommendCond(SHOP_RECOMMEND_COND cond, string value) =>
        cond is not (SHOP_RECOMMEND_COND.PURCHASE_ABLE or SHOP_RECOMMEND_COND.PURCHASE_ABLE_TIME)
        || value
            .Split(',', ' ')
            .Any(static piece =>
                int.TryParse(piece, out var id)
                && ShopItemTemplet.Find(id) is { } product
                && IsProductAvailable(product, out _)
                && CanBuy(product)
            );

    public static List<int> MakeShopTabResourceList(ShopTabTemplet? tabTemplet)
    {
        List<int> own = tabTemplet is { } tab
            ? [tab.m_ResourceTypeID_1, tab.m_ResourceTypeID_2, tab.m_ResourceTypeID_3, tab.m_ResourceTypeID_4, tab.m_ResourceTypeID_5]
            : [];
        // An ID of 0 or less is an unused slot.
        own.RemoveAll(static id => id <= 0);
        // The fallback is copied, so a caller changing its list does not alter the shared array.
        return own.Count > 0 ? own : [.. PACKAGE_RESOURCE_LIST];
    }

    public static List<int> GetUpsideMenuItemList(ShopItemTemplet? shopTemplet)
    {
        var shown = MakeShopTabResourceList(shopTemplet?.TabTemplet);
        // With 1 and 2 shown, a price in item 3 gives 1, 2, 3, while a price in item 2 or no price
        // item leaves the list alone. A product without a tab gets a short list ending in its
        // price item.
        return shopTemplet is not { m_PriceItemID: not 0 and var price } || shown.Contains(price) ? shown
            : shopTemplet.TabTemplet is null ? [ZVMMain.IMI_QUARTZ, ZVMMain.IMI_PACKAGE_MEDAL, price]
            : [.. shown, price];
    }

    static bool CanFeature(ZVCShopFeaturedTemplet row)
    {
        if (row.Product is not { } product)
        {
            Log.Error($"피쳐드 템플릿에 지정된 상품 {row.m_PackageID}이 존재하지 않음");
            return false;
        }

        // Reads the product's configured dot and not GetReddotType, so having looked at a product
        // does not remove it from the featured list.
        var hasDot = product.m_Reddot != ShopReddotType.NONE && product.m_hsReddotAllow.Contains(ZVMContentsVersionManager.GetCountryTag());
        return (hasDot || !row.m_ReddotRequired) && CanExhibitItem(product) && GetBuyCountLeft(product.m_ProductID) != 0;
    }
}
