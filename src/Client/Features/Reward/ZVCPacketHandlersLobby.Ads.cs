using ClientPacket.Event;

namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_AD_INFO_NOT sPacket)
    {
        ZVCAdManager.SetItemRewardInfo(sPacket.itemRewardInfos);
        ZVCAdManager.SetInventoryExpandRewardInfo(sPacket.inventoryExpandRewardInfos);
    }

    public static void OnRecv(ZVMPacket_AD_ITEM_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCAdjustManager.OnCustomEvent("34_AD_zeroduze");
            ZVCAdManager.UpdateItemRewardInfo(sPacket.itemRewardInfo);
            ZVCScenManager.CurrentUserData()?.GetReward(sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_AD_INVENTORY_EXPAND_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        ZVCAdjustManager.OnCustomEvent("35_AD_ch_inventory");
        ZVCAdManager.UpdateInventoryRewardInfo(sPacket.inventoryExpandType);
        if (ZVCScenManager.CurrentUserData() is { } user)
        {
            ZVMInventoryManager.UpdateInventoryCount(sPacket.inventoryExpandType, sPacket.expandedCount, user);
            ZVCUIManager.OnInventoryExpanded(sPacket.inventoryExpandType);
        }
    }
}
