namespace Veltrane.Client;

/// <summary>The choice of a dive, or the start of the one that a city has found.</summary>
public sealed class ZVC_SCEN_DIVE_READY() : ScreenScene<ZVCUIDiveReady>(ZVM_SCEN_ID.NSI_DIVE_READY)
{
    bool m_bGetResetTicketChargeDate;
    DateTime m_ResetTicketChargeDate = DateTime.MinValue;

    /// <summary>0 for the list of all dives.</summary>
    int m_reservedCityID;
    int m_reservedEventDiveID;

    public void SetTargetEventID(int cityID, int eventDiveID) => (m_reservedCityID, m_reservedEventDiveID) = (cityID, eventDiveID);

    /// <param name="date">UTC.</param>
    public void SetResetTicketChargeDate(DateTime date) => (m_ResetTicketChargeDate, m_bGetResetTicketChargeDate) = (date, true);

    public void DoAfterGettingResetTicketChargeDate() =>
        ZVCUIDiveReady.Instance?.Open(m_reservedCityID, m_reservedEventDiveID, m_ResetTicketChargeDate);

    public static void Refresh() => ZVCUIDiveReady.OpenedInstance?.Refresh();

    public override void ScenStart()
    {
        base.ScenStart();
        if (m_bGetResetTicketChargeDate)
        {
            DoAfterGettingResetTicketChargeDate();
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_REQ();
        }
    }

    public override void ScenUpdate()
    {
        base.ScenUpdate();
        WanderingCamera.Drift();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIDeckViewer.CheckInstanceAndClose();
    }

    public override void DoAfterLogout()
    {
        (m_bGetResetTicketChargeDate, m_ResetTicketChargeDate) = (false, DateTime.MinValue);
        SetTargetEventID(0, 0);
    }

    /// <summary>Also a refusal: the screen then opens with the date that it last had.</summary>
    public void OnRecv(ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_ACK _)
    {
        if (Get_ZVC_SCEN_STATE() == ZVC_SCEN_STATE.NSS_START)
        {
            DoAfterGettingResetTicketChargeDate();
        }
    }

    public static void OnRecv(ZVMPacket_DIVE_RESET_ACK sPacket) => ZVCUIDiveReady.OpenedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_RESET_TICKET_CHARGE_NOT sPacket) => ZVCUIDiveReady.OpenedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_GIVE_UP_ACK sPacket) => ZVCUIDiveReady.OpenedInstance?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket) => ZVCUIDiveReady.OpenedInstance?.OnRecv(sPacket);
}
