namespace Veltrane.Client;

// The two buttons of the item popups: watch, and nothing left to watch today.
public static partial class ZVCAdManager
{
    /// <summary>Only a popup that offers ways to get the item (<paramref name="isMoveToShop"/>) shows them.</summary>
    public static void SetItemRewardAdButtonState(
        bool isMoveToShop,
        int itemID,
        ZVCUIComStateButton? watch,
        ZVCUIComStateButton? watchedOut,
        Label? remaining
    )
    {
        var isOffered = isMoveToShop && IsAdRewardItem(itemID);
        var left = GetAdItemRewardRemainDailyCount(itemID);
        ZVCUtil.SetGameobjectActive(watch, isOffered && left > 0);
        ZVCUtil.SetGameobjectActive(watchedOut, isOffered && left <= 0);
        if (isOffered && left > 0)
        {
            ZVCUtil.SetLabelText(remaining, $"({left}/{GetAdItemRewardMaxDailyCount(itemID)})");
            watch?.SetLock(!AdItemRewardCoolTimeFinished(itemID));
        }
    }

    /// <summary>Every frame while the popup is open.</summary>
    public static void UpdateItemRewardAdCoolTime(
        int itemID,
        ZVCUIComStateButton? watch,
        ZVCUIComStateButton? watchedOut,
        Label? coolTime,
        Label? remaining
    )
    {
        var isCooling = watch is { Object.ActiveSelf: true, m_bLock: true };
        if (!ZVCAdBase.Instance.IsAdvertiseEnabled() || !(isCooling || watchedOut is { Object.ActiveSelf: true }))
        {
            return;
        }

        var left = GetAdItemRewardCoolTime(itemID);
        if (left == TimeSpan.Zero)
        {
            SetItemRewardAdButtonState(isMoveToShop: true, itemID, watch, watchedOut, remaining);
        }
        else if (isCooling)
        {
            ZVCUtil.SetLabelText(coolTime, ZVCSynchronizedTime.GetTimeSpanString(left));
        }
    }
}
