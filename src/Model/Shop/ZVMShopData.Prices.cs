namespace Veltrane.Model;

public sealed partial class ZVMShopData
{
    /// <summary>The price of so many units, with the running discount; -1, which nobody can pay, for one too large to tell.</summary>
    public int GetRealPrice(ShopItemTemplet shopTemplet, int count = 1, bool useSteamPrice = false)
    {
        var price = useSteamPrice ? shopTemplet.m_PriceSteam : shopTemplet.m_Price;
        if (shopTemplet.m_DiscountRate > 0 && shopTemplet.IsDiscountRunning())
        {
            price -= (int)(shopTemplet.m_DiscountRate / 100 * price);
        }

        if (shopTemplet.m_PurchaseEventType != PURCHASE_EVENT_REWARD_TYPE.INCREACE_PRICE_PER_PURCHASE_COUNT)
        {
            return Checked((Int128)count * price);
        }

        // The k-th purchase costs k times the price.
        Int128 bought = GetPurchasedCount(shopTemplet);
        var total = bought + count;
        return Checked(price * ((total * (total + 1)) - (bought * (bought + 1))) / 2);

        static int Checked(Int128 sum) => sum >= 0 && sum <= int.MaxValue ? (int)sum : -1;
    }

    /// <summary>0 once the count's reset time has passed, even before the server says so.</summary>
    public int GetPurchasedCount(ShopItemTemplet shopTemplet)
    {
        if (histories.GetValueOrDefault(shopTemplet.m_ProductID) is not { } history)
        {
            return 0;
        }

        return shopTemplet.IsCountResetType() && ServerClock.HasPassed(new(history.nextResetDate)) ? 0 : history.purchaseCount;
    }

    public void SetTotalPayment(double totalPaid) => totalPaidAmount = totalPaid;

    public double GetTotalPayment() => totalPaidAmount;

    public void SetChainTabResetData(List<ShopChainTabNextResetData> lstChainTabResetData) => m_lstChainTabResetData = lstChainTabResetData;

    public DateTime GetChainTabResetTime(string tabType, int subIndex) =>
        m_lstChainTabResetData.Find(tab => tab.tabType == tabType && tab.subIndex == subIndex)?.nextResetUtc ?? default;
}
