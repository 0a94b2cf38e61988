namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_RANDOM_ITEM_BOX_OPEN_ACK sPacket)
    {
        // TODO(ZVCGameEventManager): an event that collects box results takes the reward in place of the screen, and none after a failure
        if (Check(sPacket.errorCode) && TakeBoxReward(sPacket.costItemData, sPacket.rewardData) && sPacket.rewardData is { } reward)
        {
            ZVCUIResult.Instance?.OpenBoxGain([reward], sPacket.costItemData?.ItemID ?? 0);
        }
    }

    public static void OnRecv(ZVMPacket_CHOICE_ITEM_USE_ACK sPacket)
    {
        // TODO(ZVCGameEventManager): after a failure a playing event gets an empty result
        if (Check(sPacket.errorCode) && TakeBoxReward(sPacket.costItemData, sPacket.rewardData))
        {
            ZVCUISelection.CheckInstanceAndClose();
            ZVCUISelectionEquip.CheckInstanceAndClose();
            ZVCUISelectionMisc.CheckInstanceAndClose();
            ZVCUISelectionOperator.CheckInstanceAndClose();
            ZVCUIResult.Instance?.OpenComplexResult(sPacket.rewardData, null);
        }
    }

    static bool TakeBoxReward(ZVMItemMiscData? boxesLeft, ZVMRewardData? reward)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return false;
        }

        ZVCUIGameResultGetUnit.AddFirstGetUnit(reward);
        user.m_InventoryData.UpdateItemInfo(boxesLeft);
        user.GetReward(reward);
        return true;
    }
}
