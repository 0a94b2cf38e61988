/*
 * Takes in what the server says about the event bar. An answer with an error changes nothing;
 * otherwise costs and rewards are booked first and the open event window is redrawn through
 * RefreshBar. Result windows only show what has been booked already.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EVENT_BAR_DAILY_INFO_NOT sPacket)
    {
        // This notice has no error code, so its values are taken over directly.
        ZVCEventBarManager.DailyCocktailItemID = sPacket.dailyCocktailItemId;
        ZVCEventBarManager.RemainDeliveryLimitValue = sPacket.remainDeliveryLimitValue;
        RefreshBar();
    }

    public static void OnRecv(ZVMPacket_EVENT_BAR_GET_REWARD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItems);
        UserData?.GetReward(sPacket.rewardData);
        ZVCEventBarManager.RemainDeliveryLimitValue = sPacket.remainDeliveryLimitValue;
        RefreshBar();
        ZVCUIResult.Instance?.OpenRewardGainWithUnitSD(
            sPacket.rewardData,
            null,
            ZVCEventBarManager.RewardPopupUnitID,
            ZVCUtilString.GET_STRING_RIRADAZ_DAILY_REWARD
        );
    }

    public static void OnRecv(ZVMPacket_EVENT_BAR_CREATE_COCKTAIL_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItems);
        UserData?.GetReward(sPacket.rewardData);
        // Needs at least one misc item and a loaded bar with a result scene. Without them the
        // reward is still booked, just not shown.
        if (sPacket.rewardData?.miscItemDataList is [var drink, ..] && ZVCUIEventSubUIBar.Loaded?.m_eventBarResult is { } scene)
        {
            // Added before the scene opens, so that the reward window follows once the scene
            // closes.
            scene.AddOnClose(() =>
                ZVCUIResult.Instance?.OpenRewardGain(
                    sPacket.rewardData,
                    null,
                    ZVCUtilString.GET_STRING_RIRADAZ_CREATE_RESULT,
                    static () => ZVCUIEventSubUIBar.Loaded?.ActivateCreateFx()
                )
            );
            scene.Open(drink.ItemID);
        }

        RefreshBar();
    }

    static void RefreshBar()
    {
        // The flag goes up before the redraw that is meant to see it. With no window open, neither
        // happens.
        if (ZVCUIEvent.OpenedInstance is { } window)
        {
            ZVCUIEventSubUIBar.RefreshUI = true;
            window.RefreshUI();
        }
    }
}
