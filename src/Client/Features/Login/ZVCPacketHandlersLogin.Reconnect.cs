using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// The reply to a reconnect key, and the way back in when the server has forgotten the player.
public static partial class ZVCPacketHandlersLogin
{
    static ZVM_ERROR_CODE s_LastReconnectFailErrorCode = ZVM_ERROR_CODE.NEC_OK;

    public static void OnRecv(ZVMPacket_RECONNECT_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        if (sPacket.errorCode != ZVM_ERROR_CODE.NEC_OK)
        {
            ScenManager.GetConnectGame().SetReconnectKey("");
        }

        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_RECONNECT_PRESENCE_NOT_FOUND && Auth.IsTryAuthWhenSessionExpired())
        {
            if (ZVCDefineManager.DEFINE_TL_GB)
            {
                OnLogoutComplete(ZVC_PUBLISHER_RESULT_CODE.NPRC_OK, "");
            }
            else
            {
                Auth.Logout(OnLogoutComplete);
            }

            return;
        }

        OnReconnect(
            sPacket.errorCode,
            new(
                sPacket.accessToken,
                sPacket.gameServerIp,
                sPacket.gameServerPort,
                sPacket.contentsVersion,
                sPacket.contentsTag,
                sPacket.openTag
            )
        );
    }

    static void OnReconnect(ZVM_ERROR_CODE errorCode, GameServerInfo server)
    {
        if (errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            OnLoginSuccess(server);
            return;
        }

        s_LastReconnectFailErrorCode = errorCode;
        Log.Warn($"OnReconnect failed. result:{errorCode}");
        ResetConnections();
        Auth.OnReconnectFail(OnReconnectFailComplete);
    }

    static void OnReconnectFailComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (resultCode != ZVC_PUBLISHER_RESULT_CODE.NPRC_OK)
        {
            // The connections are gone, whatever the publisher says.
            ZVCPopupOKCancel.OpenOKBox(resultCode, additionalError, IsLoginScen ? null : MoveToLoginScen);
        }
        else if (IsLoginScen)
        {
            ZVCPopupOKCancel.OpenOKBox(s_LastReconnectFailErrorCode);
        }
        else
        {
            OpenWayToLoginScen();
        }
    }

    // Signed out, signed in at the publisher, prepared, and then a login like the first: each step begins when the last has succeeded.
    static void OnLogoutComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (Process_TryAuthFailedWhenSessionExpired(resultCode, additionalError))
        {
            Auth.LoginToPublisher(OnSyncAccountComplete);
        }
    }

    static void OnSyncAccountComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (Process_TryAuthFailedWhenSessionExpired(resultCode, additionalError))
        {
            Auth.PrepareVTLogin(OnLoginReady);
        }
    }

    static void OnLoginReady(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (Process_TryAuthFailedWhenSessionExpired(resultCode, additionalError))
        {
            ScenManager.OnLoginReady();
        }
    }

    /// <returns>Whether to go on.</returns>
    static bool Process_TryAuthFailedWhenSessionExpired(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (resultCode == ZVC_PUBLISHER_RESULT_CODE.NPRC_OK)
        {
            return true;
        }

        Log.Warn($"ProcessReconnectFail. result:{resultCode}");
        ResetConnections();
        if (IsLoginScen)
        {
            Prompts.Fail("SI_DP_DECONNECT_AND_GO_TITLE", StartAgain);
        }
        else
        {
            ZVCPopupOKCancel.OpenOKBox(resultCode, additionalError, StartAgain);
        }

        return false;
    }

    static void StartAgain()
    {
        Auth.ResetConnection();
        ResetConnections();
        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);
    }

    /// <summary>For the publisher module whose logout ends the session.</summary>
    public static void OnLogoutByGamebase(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        if (!string.IsNullOrEmpty(additionalError))
        {
            Log.Debug($"### additionalError : {additionalError}");
        }

        if (resultCode != ZVC_PUBLISHER_RESULT_CODE.NPRC_OK)
        {
            Log.Warn("OnLogoutByGamebase => Logout fail");
            return;
        }

        Prompts.Tell("SI_DP_QOB_LOGOUT_SUCCESS", ZVCPacketHandlersLobby.MoveToLogin);
    }
}
