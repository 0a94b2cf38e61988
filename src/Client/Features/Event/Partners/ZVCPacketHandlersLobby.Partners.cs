namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_KAKAO_MISSION_REFRESH_STATE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.kakaoMissionData = sPacket.missionData;
            ZVCUIEvent.OpenedInstance?.RefreshUI();
        }
    }

    public static void OnRecv(ZVMPacket_WECHAT_COUPON_CHECK_ACK sPacket)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode, addErrorCode: sPacket.pirrekInfoCode))
        {
            ZVCUIEventSubUIWechatFollow.s_WechatCouponData = sPacket.data;
            ZVCUIEventSubUIWechatFollow.s_bSendPacketAfterRefresh = false;
            ZVCUIEvent.OpenedInstance?.RefreshUI();
        }
    }

    public static void OnRecv(ZVMPacket_WECHAT_COUPON_REWARD_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUIEventSubUIWechatFollow.s_WechatCouponData = sPacket.data;
            UserData?.GetReward(sPacket.rewardData);
            ZVCUIEvent.OpenedInstance?.RefreshUI();
            ZVCUIResult.Instance?.OpenComplexResult(sPacket.rewardData, onClose: null);
        }
    }
}
