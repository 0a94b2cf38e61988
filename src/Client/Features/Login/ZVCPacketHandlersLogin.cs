using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>The login server's replies: where to play, and whether this client's data fits the server.</summary>
public static partial class ZVCPacketHandlersLogin
{
    const int NoStatus = int.MinValue;

    public static void OnRecv(ZVMPacket_LOGIN_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        OnLogin(
            sPacket.errorCode,
            new(
                sPacket.accessToken,
                sPacket.gameServerIP,
                sPacket.gameServerPort,
                sPacket.contentsVersion,
                sPacket.contentsTag,
                sPacket.openTag
            )
        );
    }

    public static void OnRecv(ZVMPacket_PIRREK_LOGIN_ACK sPacket)
    {
        ZVMPopUpBox.CloseWaitBox();
        OnLogin(
            sPacket.errorCode,
            new(
                sPacket.accessToken,
                sPacket.gameServerIP,
                sPacket.gameServerPort,
                sPacket.contentsVersion,
                sPacket.contentsTag,
                sPacket.openTag
            ),
            sPacket.status
        );
    }

    public static void OnRecv(ZVMPacket_GAMEBASE_LOGIN_ACK sPacket)
    {
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_UNDER_MAINTENANCE)
        {
            ScenManager.Get_SCEN_LOGIN()?.LoginViewerUI?.SetLoginTouchDelay();
        }

        ZVMPopUpBox.CloseWaitBox();
        OnLogin(
            sPacket.errorCode,
            new(
                sPacket.accessToken,
                sPacket.gameServerIP,
                sPacket.gameServerPort,
                sPacket.contentsVersion,
                sPacket.contentsTag,
                sPacket.openTag
            ),
            sPacket.resultCode
        );
    }

    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    static bool IsLoginScen => ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_LOGIN;

    static void OnLogin(ZVM_ERROR_CODE errorCode, GameServerInfo server, int status = NoStatus)
    {
        if (errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            OnLoginSuccess(server);
            return;
        }

        Log.Warn($"Login failed. result:{errorCode}");
        ResetConnections();
        Auth.ResetConnection();
        if (IsLoginScen)
        {
            OpenLoginErrorPopup(errorCode, status);
            ScenManager.Get_SCEN_LOGIN()?.UpdateLoginMsgUI();
        }
        else
        {
            OpenWayToLoginScen();
        }
    }

    static void OpenLoginErrorPopup(ZVM_ERROR_CODE errorCode, int status)
    {
        if (PublisherType == ePublisherType.Pirrek && errorCode == ZVM_ERROR_CODE.NEC_FAIL_PIRREK_LOGIN_INVALID_STATUS)
        {
            Prompts.Fail($"{errorCode}_{status}");
            return;
        }

        if (PublisherType is ePublisherType.TL_Gamebase or ePublisherType.STEAM)
        {
            ZVCPopupOKCancel.OpenOKBox(errorCode, static () => Notice.OpenNotice(null));
        }
        else
        {
            ZVCPopupOKCancel.OpenOKBox(errorCode);
        }
    }

    static void OnLoginSuccess(GameServerInfo server)
    {
        if (!IsDataOfServer(server))
        {
            StoreContentsOf(server);
            Prompts.Tell("SI_DP_CONTENTS_VERSION_CHANGE", ScenManager.MoveToPatchScene);
            return;
        }

        ZVMOpenTagManager.SetTagList(server.OpenTag);
        // Their ranges are known only after a check, which needs the tags.
        ZVMTempletContainer<ZVMPotentialOptionGroupTemplet>.Validate();
        ScenManager.SetAppEnableConnectCheckTime(ZVCScenManager.NoConnectCheck, true);
        ScenManager.GetConnectLogin().LoginComplete();
        ZVCAdjustManager.OnCustomEvent("06_login_complete");
        JoinGameServer(server);
    }

    /// <summary>Tables hold only the rows of one version and one set of tags, so any difference means another set of tables.</summary>
    static bool IsDataOfServer(GameServerInfo server)
    {
        var current = ZVMContentsVersionManager.CurrentVersion?.Literal;
        var sameTag = ZVCContentsVersionManager.CheckSameTagList(server.ContentsTag);
        Log.Info($"OnLoginSucces LocalCV[{current}] -> LoginCV[{server.ContentsVersion}], CheckSameTag[{sameTag}]");
        if (ZVCDefineManager.DEFINE_CHECKVERSION && ZVCMain.m_ranAsSafeMode)
        {
            Log.Info($"OnLoginSucces RanAsSafeMode VersionAckReceived[{ContentsVersionChecker.VersionAckReceived}]");
            return false;
        }

        return current == server.ContentsVersion && sameTag;
    }

    static void StoreContentsOf(GameServerInfo server)
    {
        StoredSettings.Store.SetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_VERSION_KEY, server.ContentsVersion);
        ZVCContentsVersionManager.SetTagList(server.ContentsTag);
        ZVCContentsVersionManager.SaveTagToLocal();
        StoredSettings.Store.Save();
        ZVCPatchDownloader.Instance?.ForgetCheck();
    }

    static void JoinGameServer(GameServerInfo server)
    {
        Log.Debug($"target server {server.Address}");
        var game = ScenManager.GetConnectGame();
        game.SetRemoteAddress(server.Address, server.Port);
        game.SetAccessToken(server.AccessToken);
        ResetConnections();
        game.ConnectToLobbyServer();
    }

    static void ResetConnections()
    {
        ScenManager.GetConnectLogin().ResetConnection();
        ScenManager.GetConnectGame().ResetConnection();
    }

    static void OpenWayToLoginScen() => Prompts.Fail("SI_DP_DECONNECT_AND_GO_TITLE", MoveToLoginScen);

    static void MoveToLoginScen() => ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);
}
