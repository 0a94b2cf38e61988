using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_CHANGE_NICKNAME_REQ(string nickname) =>
        Send(new ZVMPacket_CHANGE_NICKNAME_REQ { nickname = nickname });

    public static void Send_ZVMPacket_SURVEY_COMPLETE_REQ(long id) => Send(new ZVMPacket_SURVEY_COMPLETE_REQ { surveyId = id });

    public static void Send_ZVMPacket_ACCOUNT_LINK_REQ() => Send(new ZVMPacket_ACCOUNT_LINK_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_ACCOUNT_LEAVE_STATE_REQ(bool bLeave) =>
        Send(new ZVMPacket_ACCOUNT_LEAVE_STATE_REQ { leave = bLeave }, NOWBT_INVALID);

    public static void Send_ZVMPacket_UPDATE_MARKET_REVIEW_REQ(string reviewDesc) =>
        Send(new ZVMPacket_UPDATE_MARKET_REVIEW_REQ { description = reviewDesc }, NOWBT_INVALID);

    public static void Send_ZVMPacket_UI_SCEN_CHANGED_REQ(ZVM_SCEN_ID scenID) =>
        Send(new ZVMPacket_UI_SCEN_CHANGED_REQ { scenID = scenID }, NOWBT_INVALID);

    public static void Send_ZVMPacket_ZVMPacket_CONNECT_CHECK_REQ() =>
        Host.GameConnection.Send(m_ZVMPacket_CONNECT_CHECK_REQ, NOWBT_NORMAL, bSendFailBox: false);
}
