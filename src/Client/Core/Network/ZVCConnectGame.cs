using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

/// <summary>The connection to the game server, which carries everything after the sign-in.</summary>
public sealed partial class ZVCConnectGame(IConnectionHost host, Type handlerType, ZVCConnectLogin login)
    : ZVCConnectBase(host, handlerType)
{
    const float ConnectCheckSeconds = 1;

    ZVC_CONNECT_LOBBY_STATE state = ZVC_CONNECT_LOBBY_STATE.NCLS_INIT;
    string accessToken = "";
    string m_ReconnectKey = "";
    bool m_bEnable = true;

    public enum ZVC_CONNECT_LOBBY_STATE
    {
        NCLS_INIT,
        NCLS_CONNECTING,
        NCLS_CONNECTED,
        NCLS_LOGGED_IN,
    }

    public bool HasLoggedIn => state == ZVC_CONNECT_LOBBY_STATE.NCLS_LOGGED_IN;

    protected override bool AwaitsAdmission => state == ZVC_CONNECT_LOBBY_STATE.NCLS_CONNECTED;

    /// <summary>Since the last join the connection has been lost while the player waited for an answer.</summary>
    public bool HasLostAnswer { get; private set; }

    /// <summary>While it is off, the connection neither joins nor reconnects.</summary>
    public void SetEnable(bool bSet) => m_bEnable = bSet;

    /// <summary>From the login reply; it admits to the game server.</summary>
    public void SetAccessToken(string? token) => accessToken = token ?? "";

    public void SetReconnectKey(string? key) => m_ReconnectKey = key ?? "";

    public string GetReconnectKey() => m_ReconnectKey;

    public void ChangeState(ZVC_CONNECT_LOBBY_STATE newState)
    {
        state = newState;
        Log.Info($"ZVCConnectLobby:StateChange {newState}");
    }

    /// <summary>Connects to the address set before, and joins once connected.</summary>
    public void ConnectToLobbyServer()
    {
        ChangeState(ZVC_CONNECT_LOBBY_STATE.NCLS_CONNECTING);
        Connect();
    }

    public void Send_JOIN_LOBBY_REQ()
    {
        if (!m_bEnable || !IsConnected)
        {
            return;
        }

        ChangeState(ZVC_CONNECT_LOBBY_STATE.NCLS_CONNECTED);
        if (Host.MakeGameServerLoginReqPacket(accessToken) is { } request)
        {
            Send(request, NOWBT_INVALID);
        }
    }

    /// <summary>Starts again at the login server, which takes the reconnect key in place of a sign-in.</summary>
    public void Reconnect()
    {
        if (!m_bEnable)
        {
            return;
        }

        Log.Info("disconnect all connection. trying reconnect to login server.");
        if (Host.IsDeveloperBattle)
        {
            return;
        }

        login.ResetConnection();
        ResetConnection();
        login.AuthToLoginServer(patiently: true);
    }

    public override void ResetConnection()
    {
        base.ResetConnection();
        ResetHeartbeat();
        ChangeState(ZVC_CONNECT_LOBBY_STATE.NCLS_INIT);
    }

    public override void LoginComplete()
    {
        base.LoginComplete();
        HasLostAnswer = false;
        ChangeState(ZVC_CONNECT_LOBBY_STATE.NCLS_LOGGED_IN);
    }

    public override void Update()
    {
        base.Update();
        if (!IsConnected)
        {
            return;
        }

        ZVCHeartbeatSupporter.Instance.Update(this);
        HeartBitProcess();
    }

    protected override void OnConnectedMainThread()
    {
        base.OnConnectedMainThread();
        if (state != ZVC_CONNECT_LOBBY_STATE.NCLS_CONNECTING)
        {
            return;
        }

        if (IsConnected)
        {
            Send_JOIN_LOBBY_REQ();
        }
        else
        {
            // It was lost again within the frame, and nobody would hear of it any more.
            OnConnectFailedMainThread();
        }
    }

    protected override void OnConnectFailedMainThread()
    {
        base.OnConnectFailedMainThread();
        Host.SetAppEnableConnectCheckTime(ConnectCheckSeconds);
    }

    protected override void OnDisconnectedMainThread()
    {
        if (state is not (ZVC_CONNECT_LOBBY_STATE.NCLS_CONNECTED or ZVC_CONNECT_LOBBY_STATE.NCLS_LOGGED_IN))
        {
            return;
        }

        NoteLoss();
        base.OnDisconnectedMainThread();
        Host.SetAppEnableConnectCheckTime(ConnectCheckSeconds);
    }

    void NoteLoss() => HasLostAnswer |= HasLoggedIn && Host.IsWaitBoxOpen;
}
