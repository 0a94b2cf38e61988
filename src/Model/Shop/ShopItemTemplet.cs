namespace Veltrane.Model;

public sealed partial class ShopItemTemplet : IZVMTemplet
{
    public int m_ProductID;
    public int m_Price;
    public int m_PriceSteam;
    public int m_PriceItemID;

    /// <summary>Percent.</summary>
    public float m_DiscountRate;

    public string? discountIntervalId;
    public PURCHASE_EVENT_REWARD_TYPE m_PurchaseEventType = PURCHASE_EVENT_REWARD_TYPE.NONE;
    public SHOP_RESET_TYPE resetType;

    /// <summary>What one player may buy, in each period if the count starts again.</summary>
    public int m_QuantityLimit;

    public int Key => m_ProductID;

    public static ShopItemTemplet? Find(int key) => ZVMTempletContainer<ShopItemTemplet>.Find(key);

    public DateTime DiscountStartDateUtc { get; set; }

    public DateTime DiscountEndDateUtc { get; set; }

    /// <summary>The dates count only where no interval is named.</summary>
    public bool IsDiscountRunning() =>
        string.IsNullOrEmpty(discountIntervalId)
            ? ServerClock.IsRunning(DiscountStartDateUtc, DiscountEndDateUtc)
            : ZVMIntervalTemplet.Find(discountIntervalId)?.IsValidTime(ServiceTime.Now) ?? false;

    /// <summary>Whether the count of purchases starts again at some time.</summary>
    public bool IsCountResetType() => resetType is not (SHOP_RESET_TYPE.Unlimited or SHOP_RESET_TYPE.FIXED);

    /// <summary>-1 for any number.</summary>
    public int GetBuyCountLeft(ZVMUserData? user)
    {
        if (resetType == SHOP_RESET_TYPE.Unlimited)
        {
            return -1;
        }

        var history = user?.m_ShopData.histories.GetValueOrDefault(m_ProductID);
        var isCountedAnew = history is null || (IsCountResetType() && history.nextResetDate < ServerClock.UtcNow.Ticks);
        return m_QuantityLimit - (isCountedAnew ? 0 : history!.purchaseCount);
    }
}
