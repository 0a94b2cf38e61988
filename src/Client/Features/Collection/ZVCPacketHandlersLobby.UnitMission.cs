namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_UNIT_MISSION_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && sPacket.missionData is { } step)
        {
            CompleteUnitMissions([step], sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_MISSION_REWARD_ALL_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && sPacket.missionData.Count > 0)
        {
            CompleteUnitMissions(sPacket.missionData, sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_UNIT_MISSION_UPDATED_NOT sPacket)
    {
        ZVCUnitMissionManager.UpdateRewardEnableMissionData(sPacket.rewardEnableMissions);
        ShowUnitMissions();
    }

    static void ShowUnitMissions()
    {
        ZVCUIPopupCollectionAchievement.OpenedInstance?.Refresh();
        ZVCUICollectionUnitInfo.OpenedInstance?.UpdateUnitMissionRedDot();
    }

    static void CompleteUnitMissions(List<ZVMUnitMissionData> steps, ZVMRewardData? reward)
    {
        ZVCUnitMissionManager.UpdateCompletedUnitMissionData(steps);
        ShowUnitMissions();
        if (reward is not null)
        {
            ZVCScenManager.CurrentUserData()?.GetReward(reward);
            ZVCPopupMessageToastSimple.Instance?.Open(reward, null);
        }
    }
}
