namespace Veltrane.Model;

public sealed partial class ShopItemTemplet
{
    public int TotalValue => m_FreeValue + m_PaidValue;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public bool ItemEnableByTag => ZVMRewardTemplet.IsOpenedReward(m_ItemType, m_ItemID, isRandomContract: true);

    public bool IsLimitedItem => m_LimitShowIndex > 0;

    public bool IsReturningProduct => m_ReturningUserType != ReturningUserType.None;

    public bool IsNewbieProduct => m_NewbieDate > 0;

    public TimeSpan LimitSaleTime => TimeSpan.FromDays(m_NewbieDate);

    public bool IsInstantProduct => m_InstantProductLimit > 0;

    public bool IsInAppProduct => m_PriceItemID == 0;

    /// <summary>The interval of a product for returning players says when they may return, not when it is sold.</summary>
    public bool HasDateLimit => !IsReturningProduct && EventIntervalTemplet.IsValid;

    public bool HasDiscountDateLimit => DiscountIntervalTemplet.IsValid;

    public bool HasDiscountDuration => HasDiscountDateLimit;

    /// <summary>Whether its purchases are counted for each player.</summary>
    public bool NeedHistory => m_PurchaseEventType != PURCHASE_EVENT_REWARD_TYPE.NONE || resetType != SHOP_RESET_TYPE.Unlimited;

    public DateTime EventDateStartUtc => EventIntervalTemplet.GetStartDateUtc();

    public DateTime EventDateEndUtc => EventIntervalTemplet.GetEndDateUtc();

    public DateTime DiscountStartDateUtc => DiscountIntervalTemplet.GetStartDateUtc();

    public DateTime DiscountEndDateUtc => DiscountIntervalTemplet.GetEndDateUtc();

    /// <summary>In a tab with reset days the tab decides, and only its last step may be endless. Null elsewhere.</summary>
    bool? LimitByTab =>
        TabTemplet is { IsCountResetType: true } ? m_ChainIndex < ShopTabTemplet.MaxChainCount || m_QuantityLimit > 0 : null;

    public bool IsSubscribeItem() => m_PurchaseEventType.ToSucscriptionDays() > 0;

    public bool IsDiscountTime(DateTime serviceTime) => DiscountIntervalTemplet.IsValidTime(serviceTime);

    /// <summary>A discount that names no interval always runs.</summary>
    public bool IsDiscountRunning() => ZVMIntervalTemplet.Named(discountIntervalId).IsValidTime(ServiceTime.Now);

    public bool HasLimit() => LimitByTab ?? resetType != SHOP_RESET_TYPE.Unlimited;

    /// <summary>Whether the count of purchases starts again at some time.</summary>
    public bool IsCountResetType() => LimitByTab ?? resetType is not (SHOP_RESET_TYPE.Unlimited or SHOP_RESET_TYPE.FIXED);

    /// <param name="startTime">When it was unlocked for the player.</param>
    public bool CanInstantProductPurchase(DateTime current, DateTime startTime) =>
        !IsInstantProduct || (current - startTime).TotalMinutes <= m_InstantProductLimit;

    /// <summary>False for a reset that names no day of the week.</summary>
    public bool CalcNextResetDayOfWeek(DateTime current, TimeSpan resetHourSpan, out DateTime nextReset)
    {
        var namesDay = resetType.ToDayOfWeek(out var day);
        nextReset = namesDay ? WeeklyReset.CalcNextReset(current, day, resetHourSpan) : default;
        return namesDay;
    }
}
