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
            ShowKillReward(sPacket.rewardData);
        }
    }

    public static void OnRecv(ZVMPacket_KILL_COUNT_SERVER_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            KeepKillCounts(sPacket.killCountData, sPacket.rewardData);
            ShowKillReward(sPacket.rewardData, ShowClaimed);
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

    static void ShowKillReward(ZVMRewardData? reward, Action? onClose = null) =>
        ZVCUIResult.Instance?.OpenRewardGain(reward, null, ZVCStringTable.GetString("SI_DP_RESULT_MISSION"), onClose);
}
