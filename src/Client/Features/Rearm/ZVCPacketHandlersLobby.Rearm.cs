/*
 * Applies the server's replies to a rearmament and an extraction: first the player's holdings are
 * brought up to date, then the confirming popups close and the result opens. A refused reply
 * leaves the holdings alone.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_REARMAMENT_UNIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || sPacket.rearmamentUnitData is not { } unit || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        user.m_ArmyData.UpdateUnitData(unit);
        user.m_ArmyData.TryCollectUnit(unit.m_UnitID);
        user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
        ZVCUIPopupRearmamentConfirmBox.CheckInstanceAndClose();
        ZVCUIPopupRearmamentConfirm.CheckInstanceAndClose();
        ZVCUIPopupRearmamentResult.Instance?.Open(unit);
    }

    public static void OnRecv(ZVMPacket_EXTRACT_UNIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        user.GetReward(sPacket.rewardItems);
        user.GetReward(sPacket.synergyItems);
        // The units go before OnRecv below, so that the open screen sees the army without them.
        user.m_ArmyData.RemoveUnit(sPacket.extractUnitUidList);
        ZVCUIPopupRearmamentExtractConfirm.CheckInstanceAndClose();
        ZVCUIRearmament.OpenedInstance?.OnRecv(sPacket);
        // The callback is passed only while a game event waits, so that the event can go on from
        // the result page.
        ZVCUIResult.Instance?.OpenRewardRearmExtract(
            sPacket.rewardItems,
            sPacket.synergyItems,
            ZVCUtilString.GET_STRING_REARM_EXTRACT_RESULT_TITLE,
            ZVCGameEventManager.IsWaiting() ? ZVCGameEventManager.WaitFinished : null
        );
    }
}
