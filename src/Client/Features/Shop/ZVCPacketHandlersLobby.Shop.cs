/*
 * Takes the server's answers about the shop and brings the user's data and the open screens up to
 * date. Fixed-product purchases go through CommonProcessBuy, which stores reward, subscription and
 * history, then refreshes the open shops and leaves the result to ShowPurchase. Random-shop
 * purchases mark the held entry as bought and show their own result. The handlers need a current
 * user to store anything, and the notices without an error code change only that user's data.
 */
using ClientPacket.Shop;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    static List<ZVCUIShop> OpenShops => ZVCUIManager.GetOpenedUIsByType<ZVCUIShop>();

    public static void OnRecv(ZVMPacket_SHOP_FIXED_LIST_ACK sPacket)
    {
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCShopManager.SetShopItemList(sPacket.shopList, sPacket.InstantProductList);
        }
        else
        {
            Log.Error("Server Error Code : " + sPacket.errorCode);
        }
    }

    public static void OnRecv(ZVMPacket_SHOP_FIX_SHOP_BUY_ACK sPacket)
    {
        Log.Debug($"[Inapp] ZVMPacket_SHOP_FIX_SHOP_BUY_ACK - productID[{sPacket.productID}]");
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            // The bundle has to hear of a refusal too, since ShowPurchase, which takes bought
            // products off it, isn't reached.
            ZVCShopManager.OnBundleItemRefused();
            return;
        }

        ZVCPopupShopBuyShortcut.CheckInstanceAndClose();
        CommonProcessBuy(sPacket.rewardData, sPacket.productID, sPacket.histroy, sPacket.subScriptionData);
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        // A total of 0 leaves the held total as it is.
        if (sPacket.totalPaidAmount > 0)
        {
            user.m_ShopData.SetTotalPayment(sPacket.totalPaidAmount);
        }

        // Comes last, so that the exchange popup is refreshed after the cost and the payment total
        // are stored.
        ZVCPopupPointExchange.OpenedInstance?.RefreshProduct();
    }

    public static void OnRecv(ZVMPacket_SHOP_RANDOM_SHOP_BUY_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // Looked up before anything is paid out, so a slot that isn't in the held random shop
        // changes neither the inventory nor an entry.
        if (user.m_ShopData.randomShop?.datas.GetValueOrDefault(sPacket.slotIndex) is not { } entry)
        {
            Log.Error("Bad random shop index from server");
            return;
        }

        entry.isBuy = true;
        user.GetReward(sPacket.rewardData);
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        if (entry.itemType is ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_OPERATOR)
        {
            ZVCUIGameResultGetUnit.ShowNewUnitGetUI(sPacket.rewardData);
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GetShopItemBuyMessage(entry), bShowFX: true);
        }

        OpenShops.ForEach(static shop => shop.RefreshRandomShopItem());
    }

    public static void OnRecv(ZVMPacket_SHOP_REFRESH_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is { } user)
        {
            user.m_ShopData.randomShop = sPacket.randomShopData;
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
            OpenShops.ForEach(static shop => shop.RandomShopItemUpdateComplete());
        }
    }

    public static void OnRecv(ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // Without a user the data is skipped, but the open shops are still told that the reset
            // times have come.
            ZVCScenManager.CurrentUserData()?.m_ShopData.SetChainTabResetData(sPacket.list);
            OpenShops.ForEach(shop => shop.ChainRefreshComplete(sPacket.list));
        }
    }

    /// <summary>
    /// Does nothing when there is no user, no subscription list or no entry for the product; a new
    /// subscription enters through KeepSubscription.
    /// </summary>
    public static void OnRecv(ZVMPacket_SHOP_SUBSCRIPTION_NOT sPacket) =>
        ZVCScenManager
            .CurrentUserData()
            ?.m_ShopData.subscriptions?.GetValueOrDefault(sPacket.productId)
            ?.lastUpdateDate = sPacket.lastUpdateDate;

    public static void OnRecv(ZVMPacket_CONSUMER_PACKAGE_UPDATED_NOT sPacket) =>
        ZVCScenManager.CurrentUserData()?.UpdateConsumerPackageData(sPacket.list);

    public static void OnRecv(ZVMPacket_CONSUMER_PACKAGE_REMOVED_NOT sPacket) =>
        ZVCScenManager.CurrentUserData()?.RemoveConsumerPackageData(sPacket.productIds);

    public static void OnRecv(ZVMPacket_PIRREK_USE_COUPON_ACK sPacket)
    {
        Log.Info("OnRecv - cZVMPacket_PIRREK_USE_COUPON_ACK - ZVCPacketHandlersLobby");
        // This code is caught before Check because its message needs pirrekInfoCode as well: an
        // info code of 7 gives a text that ends in _7. The wait box is closed explicitly on this
        // path.
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_PIRREK_COUPON_API_RETURN_ERROR)
        {
            ZVMPopUpBox.CloseWaitBox();
            Prompts.Fail($"{sPacket.errorCode}_{sPacket.pirrekInfoCode}");
        }
        else if (Check(sPacket.errorCode))
        {
            ZVCPopupCoupon.CheckInstanceAndClose();
            ZVCScenManager.CurrentUserData()?.GetReward(sPacket.rewardData);
            ZVCUIResult.Instance?.OpenComplexResult(sPacket.rewardData, null);
        }
    }

    /// <param name="rewardData">Null when the goods have gone into the mail.</param>
    public static void CommonProcessBuy(
        ZVMRewardData? rewardData,
        int productID,
        ZVMShopPurchaseHistory? history,
        ZVMShopSubscriptionData? subScriptionData
    )
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        user.GetReward(rewardData);
        KeepSubscription(user.m_ShopData, subScriptionData);
        if (history is not null)
        {
            user.m_ShopData.histories[history.shopId] = history;
        }

        // An unknown product stops here: the reward, subscription and history are stored, but
        // nothing is tracked or shown.
        if (ShopItemTemplet.Find(productID) is not { } product)
        {
            return;
        }

        ZVCAdjustManager.OnTrackPurchase(product);
        foreach (var shop in OpenShops)
        {
            shop.RefreshShopItem(productID);
            shop.RefreshShopRedDot();
            shop.OnProductBuy(product);
        }

        ZVCUIShopSkinPopup.CheckInstanceAndClose();
        ShowPurchase(product, rewardData);

        // Goods sent by mail bring no skin list to show. The cutscene is handed to the skin screen
        // as a callback rather than started here.
        if (product.m_ItemType == ZVM_REWARD_TYPE.RT_SKIN && rewardData is not null)
        {
            ZVCUICollectionUnitInfo.OpenedInstance?.OnSkinBuy(product.m_ItemID);
            ZVCUIGameResultGetUnit.ShowNewSkinGetUI(rewardData.skinIdList, () => ZVCUIShopSkinPopup.PlayCutScene(product.m_ItemID));
        }
    }

    static void KeepSubscription(ZVMShopData shop, ZVMShopSubscriptionData? subscription)
    {
        if (subscription is null)
        {
            return;
        }

        shop.subscriptions ??= [];
        if (shop.subscriptions.TryGetValue(subscription.productId, out var held))
        {
            // HeadStart is taken off only when an entry is added, so a renewal moves the end and
            // leaves the start alone.
            held.endDate = subscription.endDate;
        }
        else
        {
            subscription.startDate -= ZVMShopSubscriptionData.HeadStart;
            shop.subscriptions[subscription.productId] = subscription;
        }
    }

    static void ShowPurchase(ShopItemTemplet product, ZVMRewardData? reward)
    {
        // In a bundle the product is taken off the list, and its reward is handed along rather
        // than shown alone. Goods sent by mail have no reward, so they go on to the message at the
        // end.
        if (ZVCShopManager.GetBundleCount() > 0)
        {
            ZVCShopManager.RemoveBundleItemId(product.m_ProductID, reward);
            if (reward is not null)
            {
                return;
            }
        }

        // The pattern joins both types before && applies, so a null reward enters neither this
        // branch nor the next, and ends in the message with bItemToMail true.
        if (reward is not null && product.m_ItemType is ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_OPERATOR)
        {
            ZVCUIGameResultGetUnit.ShowNewUnitGetUI(reward);
        }
        else if (reward is not null && product.MiscProductTemplet is { IsPackageItem: true } or { IsCustomPackageItem: true })
        {
            ZVCUIResult.Instance?.OpenBoxGain([reward], product.GetItemName());
        }
        else
        {
            ZVCPopupMessageManager.AddPopupMessage(
                ZVCUtilString.GetShopItemBuyMessage(product, bItemToMail: reward is null),
                bShowFX: true
            );
        }
    }
}
