/*
 * Puts the shop's rules to ShopCustomer on behalf of the signed-in player and turns the answers
 * into what the screens need. Most questions build a fresh customer from User and fall back to a
 * fixed answer when nobody is signed in. CanBuyFixShop says whether a purchase is allowed,
 * IsProductAvailable whether a product is on offer, and CanExhibitItem adds the visibility flags
 * to the latter. The tab and buy-all methods filter a tab's goods through these.
 */
namespace Veltrane.Client;

// The model's rules, asked for the player who is signed in.
public static partial class ZVCShopManager
{
    static ShopCustomer? Customer => CustomerOf(User);

    public static ZVM_ERROR_CODE CanBuyFixShop(ZVMUserData? user_data, ShopItemTemplet? shop_templet) =>
        CanBuyFixShop(user_data, shop_templet, out _, out _);

    /// <param name="is_init">The count of purchases starts afresh.</param>
    /// <param name="next_reset_date">UTC ticks.</param>
    public static ZVM_ERROR_CODE CanBuyFixShop(
        ZVMUserData? user_data,
        ShopItemTemplet? shop_templet,
        out bool is_init,
        out long next_reset_date,
        bool bCheckChainIndex = true
    )
    {
        (is_init, next_reset_date) = (false, 0);
        // The user is checked before the product, and both before the rules. If either is missing,
        // the out values stay false and 0.
        return CustomerOf(user_data) is not { } customer ? ZVM_ERROR_CODE.NEC_FAIL_USER_DATA_NULL
            : shop_templet is null ? ZVM_ERROR_CODE.NEC_FAIL_INVALID_SHOP_ID
            : customer.CanBuy(shop_templet, out is_init, out next_reset_date, bCheckChainIndex);
    }

    public static bool CanBuy(ShopItemTemplet? product) => CanBuyFixShop(User, product) == ZVM_ERROR_CODE.NEC_OK;

    public static long GetNextResetDate(SHOP_RESET_TYPE limit_cond) => ShopCustomer.GetNextResetDate(limit_cond);

    /// <summary>How often the player can still buy it; -1 for as often as he likes, 0 also for what is not sold.</summary>
    public static int GetBuyCountLeft(int ProductID) =>
        ShopItemTemplet.Find(ProductID) is { } product ? Customer?.GetBuyCountLeft(product) ?? 0 : 0;

    public static bool OwnsTheOnlyOne(ShopItemTemplet product) => Customer?.OwnsTheOnlyOne(product) == true;

    /// <summary>
    /// Signed out, nothing counts as surplus.
    /// </summary>
    public static int GetItemOverCount(ZVM_REWARD_TYPE rewardType, int itemID, int gainCount) =>
        Customer?.GetOverCount(rewardType, itemID, gainCount) ?? 0;

    public static bool WillOverflowOnGain(ZVM_REWARD_TYPE rewardType, int itemID, int gainCount) =>
        GetItemOverCount(rewardType, itemID, gainCount) > 0;

    public static int GetCurrentTargetChainIndex(ShopTabTemplet? tabTemplet) =>
        tabTemplet is null ? 0 : Customer?.GetChainStep(tabTemplet) ?? 0;

    public static bool IsProductAvailable(
        ShopItemTemplet? shopTemplet,
        out bool bAdmin,
        bool bIncludeLockedItemWithReason = false,
        bool bIgnoreContentUnlock = false
    )
    {
        // Set here because the call below is skipped when there is no customer.
        bAdmin = false;
        if (shopTemplet is null)
        {
            Log.Error("ShopTemplet null!");
            return false;
        }

        // A product with a running instant offer also hands over the end of that offer; otherwise
        // this is null.
        var offerEnd = GetInstantProduct(shopTemplet.m_ProductID)?.endDate;
        return Customer?.IsAvailable(shopTemplet, offerEnd, out bAdmin, bIncludeLockedItemWithReason, bIgnoreContentUnlock) == true;
    }

    /// <summary>
    /// The pattern rejects null first, so a missing product is simply not shown and
    /// IsProductAvailable does not log it.
    /// </summary>
    public static bool CanExhibitItem(
        ShopItemTemplet? shopItemTemplet,
        bool bIncludeLockedItemWithReason = false,
        bool bIgnoreContentUnlock = false
    ) =>
        shopItemTemplet is { m_bVisible: true, EnableByTag: true, ItemEnableByTag: true }
        && IsProductAvailable(shopItemTemplet, out _, bIncludeLockedItemWithReason, bIgnoreContentUnlock);

    public static List<ShopItemTemplet> GetItemTempletListByTab(ShopTabTemplet? tabTemplet, bool bIncludeLockedItemWithReason = false) =>
        [.. (tabTemplet?.Goods ?? []).Where(product => CanExhibitItem(product, bIncludeLockedItemWithReason))];

    /// <summary>
    /// Locked products that are shown with a reason count too, so one that can still be bought
    /// keeps the tab from being sold out. A tab with nothing to show counts as sold out.
    /// </summary>
    public static bool IsTabSoldOut(ShopTabTemplet? tabTemplet) =>
        GetItemTempletListByTab(tabTemplet, bIncludeLockedItemWithReason: true)
            .TrueForAll(static product => GetBuyCountLeft(product.m_ProductID) == 0);

    /// <summary>What a buy-all would buy now.</summary>
    public static List<ShopItemTemplet> GetBundleItems(ShopTabTemplet tab) => GetItemTempletListByTab(tab).FindAll(CanBuy);

    /// <summary>
    /// Each product is priced for all the purchases left: with 3 left, for a count of 3. Signed
    /// out, CanBuy lets nothing through, so User is not read.
    /// </summary>
    public static int GetBundleItemPrice(ShopTabTemplet? tabTemplet) =>
        tabTemplet is not null && IsBundle(tabTemplet)
            ? GetBundleItems(tabTemplet).Sum(static product => User!.m_ShopData.GetRealPrice(product, GetBuyCountLeft(product.m_ProductID)))
            : 0;

    /// <summary>-1 for none.</summary>
    public static int GetBundleItemPriceItemID(ShopTabTemplet tabTemplet) =>
        IsBundle(tabTemplet) ? tabTemplet.BundleTabPriceTemplet?.m_ItemMiscID ?? -1 : -1;

    public static ShopItemTemplet? GetShopTempletBySkinID(int skinID) =>
        Products.FirstOrDefault(product =>
            product is { m_bEnabled: true, m_ItemType: ZVM_REWARD_TYPE.RT_SKIN } && product.m_ItemID == skinID
        );

    public static ShopItemTemplet? GetShopTempletByProductID(int productID) => ShopItemTemplet.Find(productID);

    public static bool IsPackageItem(int shopID) => ItemOf(shopID)?.IsPackageItem == true;

    public static bool IsCustomPackageItem(int shopID) => ItemOf(shopID)?.IsCustomPackageItem == true;

    /// <summary>
    /// No history, a purchase count of 0 and missing user data all count as a first buy.
    /// </summary>
    public static bool IsFirstBuy(int ProductID, ZVMUserData? userData) =>
        userData?.m_ShopData.histories.GetValueOrDefault(ProductID) is not { purchaseCount: not 0 };

    /// <summary>
    /// 0 for an episode that is not a daily mission.
    /// </summary>
    public static int GetDailyMissionTicketShopID(int episodeID) =>
        episodeID switch
        {
            ZVMConst.Episode.DAILYMISSION_ATTACK => ZVMMain.DAILY_TICKET_A_PRODUCT_ID,
            ZVMConst.Episode.DAILYMISSION_SEARCH => ZVMMain.DAILY_TICKET_C_PRODUCT_ID,
            ZVMConst.Episode.DAILYMISSION_DEFENCE => ZVMMain.DAILY_TICKET_B_PRODUCT_ID,
            _ => 0,
        };

    /// <summary>
    /// Goes by the unlock condition alone, so products hidden from the shop can be in the list.
    /// </summary>
    public static List<ShopItemTemplet> GetLockedProductList() =>
        [.. Products.Where(static product => product.m_bEnabled && !ZVMContentUnlockManager.IsContentUnlocked(User, product.m_UnlockInfo))];

    /// <summary>
    /// Sorts in descending order: index 5 comes before index 2.
    /// </summary>
    public static int CompareByLimitShowIndex(ShopItemTemplet left, ShopItemTemplet right) =>
        right.m_LimitShowIndex.CompareTo(left.m_LimitShowIndex);

    /// <summary>
    /// The emoticon check is passed as a function because ownership of those is asked of
    /// ZVCEmoticonManager and not of the user data.
    /// </summary>
    static ShopCustomer? CustomerOf(ZVMUserData? user) => user is null ? null : new(user, ZVCEmoticonManager.HasEmoticon);

    /// <summary>
    /// A tab of another type is logged, and the callers then answer 0 or -1 instead of failing.
    /// </summary>
    static bool IsBundle(ShopTabTemplet tab)
    {
        if (!tab.IsBundleTab)
        {
            Log.Error($"Bundle 타입이 아님 - {tab.m_ShopDisplay}");
        }

        return tab.IsBundleTab;
    }

    /// <summary>
    /// Only an unknown product is logged. A known one that is not a misc item quietly gives null,
    /// which callers read as no package.
    /// </summary>
    static ZVMItemMiscTemplet? ItemOf(int shopID)
    {
        var product = ShopItemTemplet.Find(shopID);
        if (product is null)
        {
            Log.Error("ShopTemplet not found. ID : " + shopID);
        }

        return product?.MiscProductTemplet;
    }
}
