/*
 * Works out why a product is locked and which countdowns its slot shows. SetData calls ShowTerms,
 * which stores up to three future dates and then picks a reason for ShowLock. OnFrame redraws the
 * countdowns once a second and asks the owner for a refresh when a sale or lock date has passed.
 * Refusal uses the same state to answer a press on a locked slot.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// Locks and countdowns. All times are UTC.
public abstract partial class ZVCUIShopSlotBase
{
    /// <summary>
    /// Each date is null unless it lay ahead when ShowTerms ran.
    /// </summary>
    DateTime? m_tEndDateEventTime;
    DateTime? m_tEndDateSubscriptionTime;
    DateTime? m_tEndDateLockedTime;

    public Label? m_txtEventTime;
    public Label? m_lbTimeLeft;

    /// <summary>Takes the place of the price, and says why, or for how long.</summary>
    public SceneObject? m_objLocked;
    public Label? m_lbLockedReason;

    /// <summary>It can be extended only in its last days.</summary>
    bool IsSubscribedForLong => m_tEndDateSubscriptionTime > ServerClock.UtcNow.AddDays(ZVMCommonConst.SubscriptionBuyCriteriaDate);

    protected override void OnFrame()
    {
        // Supply shop entries have no templet and so no countdowns.
        if (!ShopClock.Ticks || m_ProductTemplet is null)
        {
            return;
        }

        ShowTimes();
        // A comparison with null is false, so unset dates ask for nothing. A passed date keeps
        // asking each second until SetData runs again and IfAhead drops it.
        if (m_tEndDateEventTime < ServerClock.UtcNow || m_tEndDateLockedTime < ServerClock.UtcNow)
        {
            dOnRefreshRequired?.Invoke();
        }
    }

    /// <summary>
    /// The first matching kind decides, so a returning product with a date limit ends with the
    /// player's return period. A dated sale that has not begun has no end here; ShowTerms shows its
    /// start as a lock.
    /// </summary>
    static DateTime? SaleEnd(ShopItemTemplet product, ZVMUserData user) =>
        product switch
        {
            { IsReturningProduct: true } => user.GetReturnEndDate(product.m_ReturningUserType),
            { HasDateLimit: true } => ZVCSynchronizedTime.IsFinished(product.EventDateStartUtc) ? product.EventDateEndUtc : null,
            { IsNewbieProduct: true } => user.GetNewbieEndDate(product.m_NewbieDate),
            { IsInstantProduct: true } => ZVCShopManager.GetInstantProduct(product.m_ProductID) is { } offer
                ? ZVMTime.LocalToUTC(offer.endDate)
                : null,
            _ => product.resetType.ToDayOfWeek(out _) ? ZVCSynchronizedTime.GetStartOfServiceTime(1) : null,
        };

    static bool MeetsRequirements(ShopItemTemplet product, ZVMUserData user) =>
        user.m_ShopData.totalPaidAmount >= product.m_paidAmountRequired
        && ZVMContentUnlockManager.IsContentUnlocked(user, product.m_UnlockInfo);

    static string LockedReason(ShopItemTemplet product) =>
        product.m_UnlockReqStrID switch
        {
            "" => "",
            "AUTO" => ZVCContentManager.MakeUnlockConditionString(product.m_UnlockInfo, bSimple: true),
            var key => GetString(key),
        };

    static string GetUpdateTimeLeftString(DateTime end) =>
        ZVCSynchronizedTime.IsFinished(end) ? GetString("SI_DP_QUIT")
        : ZVCSynchronizedTime.GetTimeLeft(end).Days is > 0 and var days ? GetString("SI_DP_TIME_DAY_ONE_PARAM", days + 1)
        : GetString("SI_DP_TIME_REMAIN_SHOP_EXPIRE_TODAY");

    static DateTime? IfAhead(DateTime? time) => time > ServerClock.UtcNow ? time : null;

    void ClearTerms()
    {
        (m_tEndDateEventTime, m_tEndDateSubscriptionTime, m_tEndDateLockedTime) = (null, null, null);
        ShowLock(null);
    }

    /// <summary>
    /// The dates are set before the lock is chosen, since IsSubscribedForLong and ShowTimes read
    /// them.
    /// </summary>
    void ShowTerms(ShopItemTemplet product, ZVMUserData user, int left, bool isAvailable)
    {
        var reset = user.m_ShopData.histories.GetValueOrDefault(ProductID)?.nextResetDate;
        m_tEndDateEventTime = IfAhead(SaleEnd(product, user));
        m_tEndDateSubscriptionTime = IfAhead(user.m_ShopData.subscriptions?.GetValueOrDefault(ProductID)?.endDate);
        m_tEndDateLockedTime = IfAhead(
            left == 0 && product.IsCountResetType() && !ZVCShopManager.OwnsTheOnlyOne(product) ? new(reset ?? 0)
            : product.HasDateLimit ? product.EventDateStartUtc
            : null
        );
        // The order matters: unavailable without a return date, then unmet requirements while
        // stock remains, then a long subscription, then sold out or waiting. Null at the end
        // unlocks the slot.
        ShowLock(
            !isAvailable && m_tEndDateLockedTime is null ? GetString("SI_DP_SHOP_PRODUCT_PROHIBITED")
            : left != 0 && !MeetsRequirements(product, user) ? LockedReason(product)
            : IsSubscribedForLong ? GetString("SI_SHOP_SUBSCRIBED")
            : left == 0 || m_tEndDateLockedTime is not null ? GetString("SI_SHOP_BOUGHT")
            : null
        );
    }

    /// <summary>
    /// Lock and price exclude each other: null shows the price, and any text, even an empty one,
    /// shows the lock.
    /// </summary>
    void ShowLock(string? reason)
    {
        m_objLocked?.SetActive(reason is not null);
        m_objPriceRoot?.SetActive(reason is null);
        m_lbLockedReason?.Text = reason ?? "";
        // This comes after the reason is written, because a lock with a date replaces it with a
        // countdown.
        ShowTimes();
    }

    void ShowTimes()
    {
        ShopPrice.ShowBadge(m_txtEventTime, m_tEndDateEventTime is { } sale ? ShopPrice.TimeLeft(sale) : null);
        ShopPrice.ShowBadge(m_lbTimeLeft, m_tEndDateSubscriptionTime is { } subscription ? GetUpdateTimeLeftString(subscription) : null);
        if (m_tEndDateLockedTime is { } back)
        {
            m_lbLockedReason?.Text = GetString("SI_SHOP_BACK_IN", ZVCSynchronizedTime.GetTimeLeftString(back));
        }
    }

    /// <summary>
    /// Null lets the press go on to the buy callback. That covers unlocked slots, supply entries
    /// and locks without a message of their own, such as sold out.
    /// </summary>
    string? Refusal() =>
        m_ProductTemplet is not { } product || m_objLocked is not { ActiveSelf: true } ? null
        : IsSubscribedForLong ? GetString("SI_DP_SHOP_SUBSCRIBE_DAY_ENOUGH_DESC", ZVMCommonConst.SubscriptionBuyCriteriaDate)
        : ZVCScenManager.CurrentUserData() is { } user && !MeetsRequirements(product, user)
            ? ZVCUtilString.GET_STRING_SHOP_NOT_ENOUGH_REQUIREMENT
        : null;
}
