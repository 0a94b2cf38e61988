/*
 * Handles the server's answers to opening a random box and to using a choice box. Both handlers
 * first go through TakeBoxReward, which books the boxes left and the reward, and show a result
 * only if that succeeds.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_RANDOM_ITEM_BOX_OPEN_ACK sPacket)
    {
        if (!TakeBoxReward(sPacket.errorCode, sPacket.costItemData, sPacket.rewardData))
        {
            return;
        }

        // While an event is collecting, the reward goes to it in place of the result screen, even
        // when it is null.
        if (ZVCGameEventManager.RandomBoxDataCollecting)
        {
            ZVCGameEventManager.CollectResultData(sPacket.rewardData);
        }
        else if (sPacket.rewardData is { } reward)
        {
            ZVCUIResult.Instance?.OpenBoxGain([reward], sPacket.costItemData?.ItemID ?? 0);
        }
    }

    public static void OnRecv(ZVMPacket_CHOICE_ITEM_USE_ACK sPacket)
    {
        if (TakeBoxReward(sPacket.errorCode, sPacket.costItemData, sPacket.rewardData))
        {
            // The choice screens close only on success, so after an error the player still has the
            // offer open.
            ZVCUISelection.CheckInstanceAndClose();
            ZVCUISelectionEquip.CheckInstanceAndClose();
            ZVCUISelectionMisc.CheckInstanceAndClose();
            ZVCUISelectionOperator.CheckInstanceAndClose();
            ZVCUIResult.Instance?.OpenComplexResult(sPacket.rewardData, null);
        }
    }

    static bool TakeBoxReward(ZVM_ERROR_CODE errorCode, ZVMItemMiscData? boxesLeft, ZVMRewardData? reward)
    {
        // Check comes first, so it sees the error code even when there is no user.
        if (!Check(errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            // A scripted event that waits for the box would wait for good.
            if (ZVCGameEventManager.IsEventPlaying())
            {
                ZVCGameEventManager.CollectResultData(null);
            }

            return false;
        }

        user.m_InventoryData.UpdateItemInfo(boxesLeft);
        user.GetReward(reward);
        return true;
    }
}
