using System.Collections;
using ClientPacket.Shop;

namespace Veltrane.Client;

/// <summary>What the client knows of the shop: the server's list, and what may be shown and bought of it.</summary>
public static partial class ZVCShopManager
{
    const float ListWaitTime = 5;

    static bool m_bReserveForceRefreshShop;

    /// <summary>The only products that can have a red dot.</summary>
    static List<ShopItemTemplet> m_lstSpecialItemTemplet = [];

    public delegate void OnWaitComplete(bool bSuccess);

    /// <summary>Null until the server has sent it, and while it is asked for anew.</summary>
    public static List<int>? ShopItemList { get; set; }
    public static Dictionary<int, InstantProduct>? InstantProducts { get; set; }
    public static long ShopItemUpdatedTimestamp { get; set; }
    public static bool IsShopItemListReady => ShopItemList is not null;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();
    static IEnumerable<ShopItemTemplet> Products => ZVMTempletContainer<ShopItemTemplet>.Values;

    public static void SetShopItemList(List<int> lstShopItem, List<InstantProduct> lstInstantProduct)
    {
        ShopItemList = lstShopItem;
        InstantProducts = lstInstantProduct.DistinctBy(static one => one.productId).ToDictionary(static one => one.productId);
        ShopItemUpdatedTimestamp = ServerClock.UtcNow.Ticks;
    }

    public static void InvalidateShopItemList() => (ShopItemList, m_lstSpecialItemTemplet, m_totalBundleCount) = (null, [], 0);

    [DropsPlayer]
    static void DropInstantProducts() => (InstantProducts, ShopItemUpdatedTimestamp) = (null, 0);

    public static void SetReserveRefreshShop() => m_bReserveForceRefreshShop = true;

    public static InstantProduct? GetInstantProduct(int id) => InstantProducts?.GetValueOrDefault(id);

    public static void RequestShopItemList(ZVC_OPEN_WAIT_BOX_TYPE waitBoxType, bool bForceRefreshServerItemList = false)
    {
        if (bForceRefreshServerItemList || !IsShopItemListReady)
        {
            ShopItemList = null;
            ZVCPacketSender.Send_ZVMPacket_SHOP_FIXED_LIST_REQ(waitBoxType);
        }
    }

    /// <summary>Calls back once the list and the player's emoticons are there, which may be before it returns.</summary>
    public static void FetchShopItemList(
        ZVC_OPEN_WAIT_BOX_TYPE waitBoxType,
        OnWaitComplete? onWaitComplete,
        bool bForceRefreshServerItemList = false
    )
    {
        var isForced = bForceRefreshServerItemList || m_bReserveForceRefreshShop;
        m_bReserveForceRefreshShop = false;
        if (isForced || !IsShopItemListReady || !ZVCEmoticonManager.m_bReceivedEmoticonData)
        {
            ZVCScenManager.GetScenManager()?.StartRoutine(WaitForShopItemList(waitBoxType, onWaitComplete, isForced));
        }
        else
        {
            Log.Debug("Skip fecth shop item list...");
            onWaitComplete?.Invoke(true);
        }
    }

    public static List<ShopItemTemplet> GetLimitedCountSpecialItems() =>
        [
            .. Products
                .Where(static product => !product.HasDateLimit || !ZVCSynchronizedTime.IsFinished(product.EventDateEndUtc))
                .Where(static product =>
                    product is { m_TagImage: ShopItemRibbon.SPECIAL, resetType: not SHOP_RESET_TYPE.Unlimited }
                    || User?.m_ShopData.GetRealPrice(product) == 0
                    // The row's kind, not today's: a dot that has been seen comes back with the next reset.
                    || product.m_Reddot != ShopReddotType.NONE
                ),
        ];

    [DropsTables]
    public static void Drop()
    {
        m_lstSpecialItemTemplet = [];
        ClearLinkedItemCache();
    }

    static IEnumerator WaitForShopItemList(ZVC_OPEN_WAIT_BOX_TYPE waitBoxType, OnWaitComplete? onWaitComplete, bool isForced)
    {
        Log.Debug("Fecthing shop item list...");
        RequestShopItemList(waitBoxType, isForced);
        if (isForced || !ZVCEmoticonManager.m_bReceivedEmoticonData)
        {
            ZVCPacketSender.Send_ZVMPacket_EMOTICON_DATA_REQ(waitBoxType);
        }

        for (var elapsed = 0f; !HasArrived() && elapsed <= ListWaitTime; elapsed += Time.UnscaledDelta)
        {
            if (!ZVMPopUpBox.IsOpenedWaitBox())
            {
                ZVMPopUpBox.OpenWaitBox(waitBoxType);
            }

            yield return Wait.NextFrame;
        }

        m_lstSpecialItemTemplet = GetLimitedCountSpecialItems();
        ZVMPopUpBox.CloseWaitBox();
        onWaitComplete?.Invoke(HasArrived());

        static bool HasArrived() => IsShopItemListReady && ZVCEmoticonManager.m_bReceivedEmoticonData;
    }
}
