namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>A new season has begun, or the player has just joined.</summary>
    public static void OnRecv(ZVMPacket_EVENT_PASS_NOT sPacket)
    {
        ScenManager.GetEventPassDataManager().SetEventPass(sPacket.eventPassId);
        ZVCUIEventPass.ClearRedDots();
        ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_REQ(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        ScenManager.GetEventPassDataManager().SetEventPassData(sPacket);
        ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.VeltranePass);
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_DOT_NOT sPacket) =>
        (ZVCUIEventPass.RewardRedDot, ZVCUIEventPass.DailyMissionRedDot, ZVCUIEventPass.WeeklyMissionRedDot) = (
            sPacket.passLevelDot,
            sPacket.dailyMissionDot,
            sPacket.weeklyMissionDot
        );
}
