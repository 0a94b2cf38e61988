using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

/// <summary>The connection on which the player signs in.</summary>
public sealed class ZVCConnectLogin(IConnectionHost host, Type handlerType) : ZVCConnectBase(host, handlerType)
{
    ZVC_CONNECT_LOGIN_STATE state = ZVC_CONNECT_LOGIN_STATE.NCLS_INIT;
    bool m_bEnable = true;

    public enum ZVC_CONNECT_LOGIN_STATE
    {
        NCLS_INIT,
        NCLS_CONNECTING_FOR_LOGIN,
        NCLS_CONNECTED_AND_LOGIN,
        NCLS_CONNECTED_AND_READY_TO_JOIN_LOBBY,
    }

    protected override bool AwaitsAdmission => state == ZVC_CONNECT_LOGIN_STATE.NCLS_CONNECTED_AND_LOGIN;

    /// <summary>While it is off, no login request goes out, and an attempt to sign in fails.</summary>
    public void SetEnable(bool bSet) => m_bEnable = bSet;

    /// <summary>Connects to the address set before, and signs in once connected.</summary>
    public void AuthToLoginServer(bool patiently = false)
    {
        StateChange(ZVC_CONNECT_LOGIN_STATE.NCLS_CONNECTING_FOR_LOGIN);
        Connect(patiently);
    }

    public void StateChange(ZVC_CONNECT_LOGIN_STATE newState)
    {
        Log.Info($"{TypeName} StateChange {state} -> {newState}");
        state = newState;
    }

    public void Send_LOGIN_REQ()
    {
        if (!IsConnected)
        {
            return;
        }

        if (!m_bEnable)
        {
            GiveUp("SI_DP_ERROR", "SI_DP_ERROR_FAIL_CONNECT");
            return;
        }

        if (Host.MakeLoginServerLoginReqPacket() is { } request)
        {
            StateChange(ZVC_CONNECT_LOGIN_STATE.NCLS_CONNECTED_AND_LOGIN);
            Send(request, NOWBT_INVALID);
            return;
        }

        GiveUp("SI_DP_NOTICE", "SI_DP_TRY_AGAIN");
    }

    public override void ResetConnection()
    {
        base.ResetConnection();
        StateChange(ZVC_CONNECT_LOGIN_STATE.NCLS_INIT);
    }

    public override void LoginComplete()
    {
        if (!IsConnected)
        {
            return;
        }

        base.LoginComplete();
        StateChange(ZVC_CONNECT_LOGIN_STATE.NCLS_CONNECTED_AND_READY_TO_JOIN_LOBBY);
    }

    protected override void OnConnectedMainThread()
    {
        base.OnConnectedMainThread();
        if (state == ZVC_CONNECT_LOGIN_STATE.NCLS_CONNECTING_FOR_LOGIN)
        {
            Send_LOGIN_REQ();
        }
    }

    protected override void OnConnectFailedMainThread()
    {
        base.OnConnectFailedMainThread();
        OpenErrorBox("SI_DP_ERROR_FAIL_CONNECT");
    }

    protected override void OnDisconnectedMainThread()
    {
        base.OnDisconnectedMainThread();
        OpenErrorBox("SI_DP_ERROR_DECONNECT");
    }

    void GiveUp(string titleKey, string textKey)
    {
        Host.CloseWaitBox();
        ResetConnection();
        Host.OpenOKBox(titleKey, textKey);
    }

    void OpenErrorBox(string textKey) =>
        Host.OpenOKBox("SI_DP_ERROR", textKey, Host.NowScenID == ZVM_SCEN_ID.NSI_LOGIN ? null : Host.GoToLoginScen);
}
