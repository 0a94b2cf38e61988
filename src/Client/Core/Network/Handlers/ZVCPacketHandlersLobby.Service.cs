/*
 * Keeps the session alive, moves it to another server or ends it, as the game server's messages
 * demand. The handlers reach both connections and the login scene through ScenManager. Where the
 * session ends, the connections are dropped first, then the login scene is given the reason to
 * show, and only then does the fade to it begin. MoveToServer instead points the game connection
 * elsewhere and connects again.
 */
namespace Veltrane.Client;

// Heartbeat, clock, reconnects, and what ends a session.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_HEART_BIT_ACK sPacket)
    {
        var game = ScenManager.GetConnectGame();
        game.ResetHeartbitTimeout();
        game.SetPingTime(sPacket.time);
        // Comes last, since a pooled object may be handed out again: nothing may read sPacket
        // after this.
        ZVCPacketObjectPool.CloseObject(sPacket);
    }

    public static void OnRecv(ZVMPacket_CONNECT_CHECK_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        // The answer has come, so the armed check that would reconnect is called off.
        ScenManager.SetAppEnableConnectCheckTime(ZVCScenManager.NoConnectCheck);
        if (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            ScenManager.Get_SCEN_HOME()?.OnReturnApp();
        }
    }

    public static void OnRecv(ZVMPacket_SERVER_TIME_ACK sPacket)
    {
        ZVCSynchronizedTime.OnRecv(sPacket);
        ZVCPacketObjectPool.CloseObject(sPacket);
    }

    /// <summary>The game goes on at another server.</summary>
    public static void OnRecv(ZVMPacket_RECONNECT_SERVER_INFO_NOT sPacket) =>
        MoveToServer(sPacket.serverIp, sPacket.port, sPacket.accessToken);

    internal static void MoveToServer(string? serverIp, int port, string? accessToken)
    {
        var game = ScenManager.GetConnectGame();
        // Address and token are set before the connection is reset and reopened, so that the new
        // connection already uses them. A null address becomes empty, while a null token is passed
        // on as it is.
        game.SetRemoteAddress(serverIp ?? "", port);
        game.SetAccessToken(accessToken);
        game.ResetConnection();
        game.ConnectToLobbyServer();
    }

    public static void OnRecv(ZVMPacket_UPDATE_RECONNECT_KEY_NOT sPacket) =>
        ScenManager.GetConnectGame().SetReconnectKey(sPacket.reconnectKey);

    public static void OnRecv(ZVMPacket_DUPLICATED_CONNECTED_NOT sPacket)
    {
        // Only reset, not disabled as in EndSession, so that the player can sign in again.
        ResetConnections();
        ScenManager.Get_SCEN_LOGIN()?.SetDuplicateConnectPopup();
        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);
    }

    public static void OnRecv(ZVMPacket_GAME_LAW_SHUTDOWN_NOT sPacket)
    {
        // With ten minutes left the player only reads a warning and plays on; at zero or below the
        // session ends.
        if (sPacket.remainSpan > TimeSpan.Zero)
        {
            ZVCUIPopupMessageServer.Announce(ZVCStringTable.GetString("SI_DP_SHUTDOWN_ALARM"));
            return;
        }

        EndSession();
        ScenManager.Get_SCEN_LOGIN()?.SetShutdownPopup();
        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);
    }

    public static void OnRecv(ZVMPacket_EXIT_APP_NOT sPacket)
    {
        EndSession();
        ScenManager.Get_SCEN_LOGIN()?.SetExitReason(sPacket.errorCode);
        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);
    }

    public static void OnRecv(ZVMPacket_MARQUEE_MESSAGE_NOT sPacket)
    {
        foreach (var message in sPacket.message ?? [])
        {
            ZVCUIPopupMessageServer.Announce(ZVCPublisherModule.Localization.GetTranslationIfJson(message));
        }
    }

    public static void OnRecv(ZVMPacket_INQUIRY_RESPONDED_NOT sPacket) =>
        ZVCUIPopupMessageServer.Announce(ZVCStringTable.GetString("SI_DP_QOB_CUSTOMER_CENTER_RESPOND"));

    /// <summary>It may say why a battle has been broken off. The game is leaving that then, so the player reads it where he arrives.</summary>
    public static void OnRecv(ZVMPacket_COMMON_FAIL_ACK sPacket)
    {
        if (ScenManager.IsLeaving)
        {
            // Deferring the whole check also defers its closing of the wait box.
            ZVCScenManager.OnArrival(() => Check(sPacket.errorCode));
        }
        else
        {
            Check(sPacket.errorCode);
        }
    }

    /// <summary>No connection works again until the program is started anew.</summary>
    static void EndSession()
    {
        // Disabling comes first, so that nothing can reopen a connection once it is reset.
        DisableConnections();
        ResetConnections();
    }

    static void DisableConnections()
    {
        ScenManager.GetConnectLogin().SetEnable(false);
        ScenManager.GetConnectGame().SetEnable(false);
    }
}
