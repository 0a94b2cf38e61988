/*
 * Applies the server's answer to a recall: the history is recorded, the recalled unit or ship
 * leaves the army, and the reward is added and shown. Closing the result also closes the recall
 * popup and the info screens, which still show what was removed.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_RECALL_UNIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        if (sPacket.historyInfo is { } history)
        {
            // Keyed by unit id, so a newer entry replaces the older one.
            user.m_RecallHistoryData[history.unitId] = history;
        }

        var reward = new ZVMRewardData
        {
            miscItemDataList = sPacket.rewardList,
            unitDataList = sPacket.exchangeUnitData is { } unit ? [unit] : [],
        };
        user.m_ArmyData.RemoveUnitOrShip(sPacket.removeUnitUid);
        user.GetReward(reward);
        ZVCUIResult.Instance?.OpenComplexResult(reward, OnCloseRecallReward);
    }

    static void OnCloseRecallReward()
    {
        ZVCPopupRecall.CheckInstanceAndClose();
        ZVCUIUnitInfo.CheckInstanceAndClose();
        ZVCUIShipInfo.CheckInstanceAndClose();
    }
}
