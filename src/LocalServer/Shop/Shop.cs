using ClientPacket.Common;
using ClientPacket.Shop;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The products of the tables: who may buy them, what they cost, and the counts of purchases.</summary>
sealed class Shop : Feature
{
    public Shop(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_SHOP_FIXED_LIST_REQ>(static (player, _) => List(player));
        Change<ZVMPacket_SHOP_FIX_SHOP_BUY_REQ>(
            static (player, request) => Buy(player, request.productID, request.productCount, request.selectIndices)
        );
        Change<ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_REQ>(
            static (player, _) => new ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_ACK { list = RenewChains(player) }
        );
    }

    static IEnumerable<ShopItemTemplet> Products =>
        ZVMTempletContainer<ShopItemTemplet>.Values.Where(static product =>
            product is { m_bEnabled: true, EnableByTag: true, ItemEnableByTag: true }
        );

    public static ShopCustomer Customer(Player player) => new(player.User, id => player.State<OwnedEmoticons>().All.Contains(id));

    /// <summary>An instant product's time runs from the first list that finds it unlocked.</summary>
    static ZVMPacket_SHOP_FIXED_LIST_ACK List(Player player)
    {
        var offers = player.State<InstantOffers>().Ends;
        foreach (
            var product in Products.Where(product =>
                product.IsInstantProduct && ZVMContentUnlockManager.IsContentUnlocked(player.User, product.m_UnlockInfo)
            )
        )
        {
            offers.TryAdd(product.m_ProductID, ServiceTime.Now.AddMinutes(product.m_InstantProductLimit));
        }

        return new()
        {
            shopList = [.. Products.Select(static product => product.m_ProductID)],
            InstantProductList = [.. offers.Select(static offer => new InstantProduct { productId = offer.Key, endDate = offer.Value })],
        };
    }

    /// <summary>The record keeps what the client was last told; it asks again when one of the times has passed.</summary>
    static List<ShopChainTabNextResetData> RenewChains(Player player)
    {
        player.User.m_ShopData.SetChainTabResetData([
            .. ShopTabTemplet
                .Values.Where(static tab => tab.IsCountResetType)
                .Select(static tab => new ShopChainTabNextResetData
                {
                    tabType = tab.TabType,
                    subIndex = tab.SubIndex,
                    nextResetUtc = NextReset(tab),
                }),
        ]);
        return player.User.m_ShopData.m_lstChainTabResetData;
    }

    static DateTime NextReset(ShopTabTemplet tab)
    {
        var hour = DailyReset.CalcLastReset(ServiceTime.Now).TimeOfDay;
        tab.CalcNextResetTime(ServiceTime.Now, hour, out var reset);
        return ServiceTime.ToUtcTime(reset);
    }

    static ZVMPacket_SHOP_FIX_SHOP_BUY_ACK Buy(Player player, int productID, int count, List<int> selection)
    {
        var product =
            Products.FirstOrDefault(product => product.m_ProductID == productID) ?? throw new RefusedException(NEC_FAIL_INVALID_SHOP_ID);
        Check(player, product, count);
        var goods = ShopGoods.Of(player, product, count, selection);
        var left = player.Pay(product.m_PriceItemID, player.User.m_ShopData.GetRealPrice(product, count));
        var history = Count(player.User.m_ShopData, product, count);
        var reward = player.Grant(goods);
        player.Report(ZVM_MISSION_COND.SHOP_BUY, count, productID);
        return new()
        {
            productID = productID,
            rewardData = reward,
            histroy = history,

            // The client applies it after the reward, which may hold the same item.
            costItemData = player.User.m_InventoryData.GetItemMisc(product.m_PriceItemID) ?? left,
            subScriptionData = ShopPackages.Begin(player, product),
            totalPaidAmount = player.User.m_ShopData.totalPaidAmount,
        };
    }

    static void Check(Player player, ShopItemTemplet product, int count)
    {
        var customer = Customer(player);
        var isSoldSingly =
            product.m_PurchaseEventType
            is not (
                PURCHASE_EVENT_REWARD_TYPE.NONE
                or PURCHASE_EVENT_REWARD_TYPE.INCREACE_PRICE_PER_PURCHASE_COUNT
                or PURCHASE_EVENT_REWARD_TYPE.FIRST_PURCHASE_CHANGE_REWARD_VALUE
            );
        RefusedException.Unless(count >= 1 && count <= (isSoldSingly ? 1 : ShopCustomer.MostAtOnce), NEC_FAIL_INVALID_ITEM_COUNT);
        RefusedException.UnlessOk(customer.CanBuy(product, out _, out _));
        DateTime? offerEnd = player.State<InstantOffers>().Ends.TryGetValue(product.m_ProductID, out var end) ? end : null;
        RefusedException.Unless(customer.IsAvailable(product, offerEnd, out _), ZVE_FAIL_SHOP_NOT_EVENT_TIME);
        RefusedException.Unless(
            customer.GetBuyCountLeft(product) is var left && (left < 0 || left >= count),
            NEC_FAIL_LIMITED_SHOP_COUNT_FAIL
        );
    }

    static ZVMShopPurchaseHistory? Count(ZVMShopData shop, ShopItemTemplet product, int count)
    {
        var isChainStep = product is { m_ChainIndex: > 0, m_QuantityLimit: > 0 };
        if (!product.NeedHistory && !isChainStep)
        {
            return null;
        }

        return shop.histories[product.m_ProductID] = new()
        {
            shopId = product.m_ProductID,
            purchaseCount = shop.GetPurchasedCount(product) + count,
            nextResetDate = product.TabTemplet is { IsCountResetType: true } tab
                ? NextReset(tab).Ticks
                : ShopCustomer.GetNextResetDate(product.IsCountResetType() ? product.resetType : SHOP_RESET_TYPE.FIXED),
        };
    }
}
