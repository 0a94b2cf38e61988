/*
 * Asks the server to refresh charge points for one of two items. ProcessPVPPointCharge works out
 * the item's maximum and due time, and AskFor sends the request if all its conditions hold. Each
 * item has its own time of last asking, so one does not hold up the other.
 */
namespace Veltrane.Client;

// Points fill up by themselves: the server is asked when they are due, once a minute at most.
public sealed partial class ZVC_SCEN_GAUNTLET_LOBBY
{
    public const long CHARGE_POINT_REFRESH_PACKET_INTERVAL_TICK = TimeSpan.TicksPerMinute;

    /// <summary>
    /// Starts at the earliest DateTime, so the first request has no minute to wait for.
    /// </summary>
    DateTime m_lastPVPChargePacketSendTime;
    DateTime m_lastPVPPracticeChargePacketSendTime;

    public void ProcessPVPPointCharge(int itemID)
    {
        var (points, last) = (ZVMPvpCommonConst.Instance, new DateTime(ZVCPVPManager.GetLastUpdateChargePointTicks()));
        switch (itemID)
        {
            case ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE:
                // Practice points are due at the next daily reset after the last update, the
                // others a fixed interval after it.
                var renewal = ZVMTime.GetNextResetTime(last, ZVMTime.TimePeriod.Day);
                AskFor(itemID, points.CHARGE_POINT_MAX_COUNT_FOR_PRACTICE, renewal, ref m_lastPVPPracticeChargePacketSendTime);
                break;
            case ZVMMain.IMI_PVP_CHARGE_POINT:
                AskFor(itemID, points.CHARGE_POINT_MAX_COUNT, last + points.ChargePointRefreshInterval, ref m_lastPVPChargePacketSendTime);
                break;
        }
    }

    static void AskFor(int itemID, int maximum, DateTime due, ref DateTime lastAsked)
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        // Asked at 12:00:00, the same item can be asked for again only after 12:01:00. Without
        // user data the count is null, the comparison is false, and nothing is sent.
        if (
            now > lastAsked.AddTicks(CHARGE_POINT_REFRESH_PACKET_INTERVAL_TICK)
            && ZVCScenManager.CurrentUserData()?.m_InventoryData.GetCountMiscItem(itemID) < maximum
            && now > due
            && !ZVMPopUpBox.IsOpenedWaitBox()
        )
        {
            // Noted through the ref before sending, so the minute counts even if no answer comes.
            lastAsked = now;
            ZVCPacketSender.Send_ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ(itemID);
        }
    }
}
