using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>What one player may buy now. The client asks before it offers a product, the server before it sells one.</summary>
/// <param name="hasEmoticon">The player's record does not hold the emoticons.</param>
public sealed partial class ShopCustomer(ZVMUserData user, Predicate<int> hasEmoticon)
{
    /// <summary>The most products that one request can buy: the server makes each of them.</summary>
    public const int MostAtOnce = 9999;

    const int LifetimeYears = 100;

    /// <summary>When the count of purchases starts again, in UTC ticks; 0 for a count that never does.</summary>
    public static long GetNextResetDate(SHOP_RESET_TYPE type) =>
        type switch
        {
            SHOP_RESET_TYPE.DAY => Ticks(DailyReset.CalcNextReset(ServiceTime.Now)),
            >= SHOP_RESET_TYPE.WEEK and <= SHOP_RESET_TYPE.WEEK_SAT => Ticks(WeeklyReset.CalcNextReset(ServiceTime.Now, DayOfWeek.Monday)),
            SHOP_RESET_TYPE.MONTH => Ticks(MonthlyReset.CalcNextReset(ServiceTime.Now)),
            SHOP_RESET_TYPE.FIXED => ServerClock.UtcNow.AddYears(LifetimeYears).Ticks,
            _ => 0,
        };

    public static bool IsOpen(ShopTabTemplet tab) => Holds(tab.EventIntervalTemplet, ServerClock.UtcNow);

    /// <param name="isCountedAnew">There is no record of purchases yet, or its reset has passed.</param>
    /// <param name="nextResetDate">The reset that applies to this purchase; 0 where the check did not get that far.</param>
    public ZVM_ERROR_CODE CanBuy(ShopItemTemplet product, out bool isCountedAnew, out long nextResetDate, bool checksChain = true)
    {
        (isCountedAnew, nextResetDate) = (false, 0);
        var answer = CheckOffer(product, checksChain);
        if (answer == NEC_OK && product.HasLimit())
        {
            answer = CheckLimit(product, out isCountedAnew, out nextResetDate);
        }

        return answer != NEC_OK ? answer
            : !product.m_bEnabled ? ZVE_FAIL_SHOP_NOT_EVENT_TIME
            : product.IsInAppProduct ? NEC_FAIL_INVALID_SHOP_ID
            : user.GetConsumerPackageData(product.m_ProductID, out _) ? NEC_FAIL_CONSUMER_PACKAGE_ALREADY_PURCHASED
            : NEC_OK;
    }

    /// <summary>The step, 1 to 3, that a chain tab has on sale: the first with something left, else the last. 0 without steps.</summary>
    public int GetChainStep(ShopTabTemplet tab)
    {
        var step = 0;
        while (step < ShopTabTemplet.MaxChainCount && tab.GetChainGoods(step + 1) is { Count: > 0 } goods)
        {
            step++;
            if (goods.Exists(IsLeftInChain))
            {
                break;
            }
        }

        return step;
    }

    /// <summary>-1 for as often as the player likes.</summary>
    public int GetBuyCountLeft(ShopItemTemplet product)
    {
        if (OwnsTheOnlyOne(product))
        {
            return 0;
        }

        if (
            product.resetType == SHOP_RESET_TYPE.Unlimited
            && product.TabTemplet is { } tab
            && (!tab.IsChainTab || product.m_QuantityLimit < 1)
        )
        {
            return -1;
        }

        if (HistoryOf(product) is not null)
        {
            return Math.Max(0, product.m_QuantityLimit - user.m_ShopData.GetPurchasedCount(product));
        }

        return product.MiscProductTemplet is ZVMOfficeInteriorTemplet interior
            ? (int)Math.Clamp(interior.MaxStack - user.OfficeData.GetInteriorCount(interior), 0, product.m_QuantityLimit)
            : product.m_QuantityLimit;
    }

    /// <param name="instantEnd">Service time at which the server's offer of an instant product ends; null without an offer.</param>
    /// <param name="isAdmin">It is on sale only because of the player's authority.</param>
    /// <param name="includesLocked">A locked product counts if it can say why it is locked.</param>
    public bool IsAvailable(
        ShopItemTemplet product,
        DateTime? instantEnd,
        out bool isAdmin,
        bool includesLocked = false,
        bool ignoresUnlock = false
    )
    {
        var isInWindow = IsInWindow(product);
        isAdmin = !isInWindow && product.IsReturningProduct && user.IsSuperUser();
        if (
            !(isInWindow || isAdmin)
            || IsPastNewbie(product)
            || (product.resetType.ToDayOfWeek(out var day) && day != ServiceTime.Now.DayOfWeek)
        )
        {
            return false;
        }

        if (!ignoresUnlock)
        {
            var isUnlocked = ZVMContentUnlockManager.IsContentUnlocked(user, product.m_UnlockInfo, out var byAuthority);
            isAdmin |= byAuthority;
            var isOfferOver = product.IsInstantProduct && (instantEnd is { } end ? end < ServiceTime.Now : isUnlocked);
            if (isOfferOver || !(isUnlocked || (includesLocked && product.m_UnlockReqStrID.Length > 0)))
            {
                return false;
            }
        }

        return product.m_bEnabled && !product.IsInAppProduct;
    }

    static long Ticks(DateTime serviceTime) => ServiceTime.ToUtcTime(serviceTime).Ticks;

    static bool Holds(ZVMIntervalTemplet interval, DateTime utc) => interval.IsValidTime(ServiceTime.FromUtcTime(utc));

    ZVMShopPurchaseHistory? HistoryOf(ShopItemTemplet product) => user.m_ShopData.histories.GetValueOrDefault(product.m_ProductID);

    bool IsPastNewbie(ShopItemTemplet product) => product.IsNewbieProduct && !user.IsNewbieUser(product.m_NewbieDate);

    bool IsInWindow(ShopItemTemplet product) =>
        product.IsReturningProduct
            ? user.IsReturnUser() && Holds(product.EventIntervalTemplet, user.GetReturnStartDate(product.m_ReturningUserType))
            : Holds(product.EventIntervalTemplet, ServerClock.UtcNow);

    bool IsLeftInChain(ShopItemTemplet product) =>
        CanBuy(product, out _, out _, checksChain: false) == NEC_OK
        && (
            HistoryOf(product) is not { } history
            || history.purchaseCount < product.m_QuantityLimit
            || ServerClock.HasPassed(new(history.nextResetDate))
        );

    ZVM_ERROR_CODE CheckOffer(ShopItemTemplet product, bool checksChain) =>
        IsPastNewbie(product) ? ZVE_FAIL_SHOP_NOT_EVENT_TIME
        : !ZVMContentUnlockManager.IsContentUnlocked(user, product.m_UnlockInfo) ? NEC_FAIL_INVALID_LIMITED_ITEM_UNLOCK
        : !IsInWindow(product) || (product.TabTemplet is { } tab && !IsOpen(tab)) ? ZVE_FAIL_SHOP_NOT_EVENT_TIME
        : checksChain && product is { m_ChainIndex: > 0, TabTemplet: { } chain } && GetChainStep(chain) != product.m_ChainIndex
            ? ZVE_FAIL_SHOP_INVALID_CHAIN_TAB
        : GetOverCount(product.m_ItemType, product.m_ItemID, product.TotalValue) > 0 ? WhyOwned(product)
        : NEC_OK;

    ZVM_ERROR_CODE CheckLimit(ShopItemTemplet product, out bool isCountedAnew, out long nextResetDate)
    {
        var history = HistoryOf(product);
        isCountedAnew = history is null || (product.IsCountResetType() && ServerClock.HasPassed(new(history.nextResetDate)));
        nextResetDate = isCountedAnew ? GetNextResetDate(product.resetType) : history!.nextResetDate;
        return !isCountedAnew && history!.purchaseCount >= product.m_QuantityLimit ? NEC_FAIL_LIMITED_SHOP_COUNT_FAIL
            : user.m_ShopData.totalPaidAmount < product.m_paidAmountRequired ? NEC_FAIL_SHOP_NOT_ENOUGH_PAID_AMOUNT
            : NEC_OK;
    }
}
