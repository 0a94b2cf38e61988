namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_SERVER_KILL_COUNT_NOT sPacket)
    {
        ZVCKillCountManager.SetServerKillCountData(sPacket.serverKillCountDataList);
        ZVCUIEvent.OpenedInstance?.RefreshUI();
    }

    public static void OnRecv(ZVMPacket_KILL_COUNT_USER_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            KeepKillCounts(sPacket.killCountData, sPacket.rewardData);
            ZVCUIEvent.OpenedInstance?.RefreshUI();
            ShowMissionRewards(sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_KILL_COUNT_SERVER_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            KeepKillCounts(sPacket.killCountData, sPacket.rewardData);
            ShowMissionRewards(sPacket.rewardData, onClose: ShowClaimed);
        }

        static void ShowClaimed()
        {
            ZVCPopupEventKillCountReward.OpenedInstance?.SetData();
            if (ZVCUIEvent.OpenedInstance is { } window)
            {
                ZVCUIEventSubUIHorizon.RewardGet = true;
                window.RefreshUI();
            }
        }
    }

    static void KeepKillCounts(List<ZVMKillCountData> counts, ZVMRewardData? reward)
    {
        ZVCKillCountManager.SetKillCountData(counts);
        UserData?.GetReward(reward);
    }
}
