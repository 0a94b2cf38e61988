using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client.Tests;

/// <summary>The real road from the title screen to the lobby, against a server that answers over sockets.</summary>
public sealed class SignInTests : IDisposable
{
    readonly ShellStage stage = new();
    readonly LoopbackServer server;

    /// <summary>What the login server says of its data.</summary>
    string contentsVersion = ZVMContentsVersionManager.CurrentVersion!.Literal;
    ZVM_ERROR_CODE loginResult = ZVM_ERROR_CODE.NEC_OK;
    int joins;

    public SignInTests()
    {
        server = new LoopbackServer(Answer);
        ZVMContentsVersionManager.Drop();
        ZVMContentsVersionManager.AddTag("KOR");
        ZVCConnectionInfo.SetLoginServerInfo(ZVCConnectionInfo.LOGIN_SERVER_TYPE.Default, "127.0.0.1", server.Port, null);
    }

    public void Dispose()
    {
        stage.Dispose();
        server.Dispose();
        ZVMContentsVersionManager.Drop();
    }

    [Fact]
    public void A_touch_on_the_title_screen_leads_to_the_lobby()
    {
        SignIn();
        stage.UntilScen(NSI_HOME);

        Assert.Equal("Tess", ZVCScenManager.CurrentUserData()?.m_UserNickName);
        Assert.Equal("key", stage.Manager.GetConnectGame().GetReconnectKey());
        ShellStage.Until(() => !ZVMPopUpBox.IsOpenedWaitBox(), "the end of the wait box");
        ShellStage.Until(() => ZVCUIManager.GetOpenedUIsByType<ZVCUILobby>().Count == 1, "the lobby");
    }

    [Fact]
    public void A_lost_connection_comes_back_by_itself_and_the_player_stays_where_he_is()
    {
        SignIn();
        stage.UntilScen(NSI_HOME);
        stage.Manager.ScenChangeFade(NSI_SHOP);
        stage.UntilScen(NSI_SHOP);

        stage.Manager.GetConnectGame().SimulateDisconnect();
        ShellStage.Until(() => joins == 2 && stage.Manager.GetConnectGame().HasLoggedIn, "the second join");
        stage.UntilScen(NSI_SHOP);
        Assert.Equal(1, Received<ZVMPacket_RECONNECT_REQ>());
    }

    [Fact]
    public void A_connection_that_died_while_the_program_slept_is_found_out()
    {
        SignIn();
        stage.UntilScen(NSI_HOME);

        stage.Manager.SetApplicaitonPause(true);
        stage.Manager.SetApplicaitonPause(false);
        ShellStage.Until(() => Received<ZVMPacket_CONNECT_CHECK_REQ>() == 1, "the question whether the server is there");
        ShellStage.Until(() => joins == 2, "the second join");
    }

    [Fact]
    public void A_refused_sign_in_leaves_the_title_screen_usable()
    {
        stage.UntilScen(NSI_LOGIN);
        loginResult = ZVM_ERROR_CODE.NEC_FAIL_UNDER_MAINTENANCE;
        Touch();
        ShellStage.Until(ZVCPopupOKCancel.isOpen, "the reason");
        Assert.False(ZVMPopUpBox.IsOpenedWaitBox());

        ZVCPopupOKCancel.ClosePopupBox();
        loginResult = ZVM_ERROR_CODE.NEC_OK;
        Touch();
        stage.UntilScen(NSI_HOME);
    }

    [Fact]
    public void Another_version_on_the_server_is_stored_and_leads_to_the_patch_scene()
    {
        stage.UntilScen(NSI_LOGIN);
        contentsVersion = "9.9.z";
        Touch();
        ShellStage.Until(ZVCPopupOKCancel.isOpen, "the notice");
        Assert.Equal("9.9.z", StoredSettings.Store.GetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_VERSION_KEY));
        Assert.Equal(0, joins);
    }

    int Received<T>() => server.Peers.Sum(static peer => peer.Received.OfType<T>().Count());

    void SignIn()
    {
        stage.UntilScen(NSI_LOGIN);
        Touch();
    }

    void Touch() => stage.Manager.Get_SCEN_LOGIN()!.LoginViewerUI!.TouchLogin();

    void Answer(LoopbackServer.Peer peer, ISerializable request)
    {
        switch (request)
        {
            case ZVMPacket_LOGIN_REQ:
                peer.Send(
                    new ZVMPacket_LOGIN_ACK
                    {
                        errorCode = loginResult,
                        accessToken = "token",
                        gameServerIP = "127.0.0.1",
                        gameServerPort = server.Port,
                        contentsVersion = contentsVersion,
                        contentsTag = ["KOR"],
                    }
                );
                break;
            case ZVMPacket_RECONNECT_REQ:
                peer.Send(
                    new ZVMPacket_RECONNECT_ACK
                    {
                        accessToken = "token",
                        gameServerIp = "127.0.0.1",
                        gameServerPort = server.Port,
                        contentsVersion = contentsVersion,
                        contentsTag = ["KOR"],
                    }
                );
                break;
            case ZVMPacket_JOIN_LOBBY_REQ { accessToken: "token" }:
                joins++;
                peer.Send(
                    new ZVMPacket_JOIN_LOBBY_ACK
                    {
                        userData = new ZVMUserData
                        {
                            m_UserUID = 7,
                            m_UserNickName = "Tess",
                            m_UserLevel = 2,
                        },
                        reconnectKey = "key",
                        utcTime = DateTime.UtcNow,
                    }
                );
                break;
            case ZVMPacket_HEART_BIT_REQ beat:
                peer.Send(new ZVMPacket_HEART_BIT_ACK { time = beat.time });
                break;
            case ZVMPacket_POST_LIST_REQ:
                peer.Send(new ZVMPacket_POST_LIST_ACK());
                break;
            case ZVMPacket_FRIEND_LIST_REQ:
                peer.Send(new ZVMPacket_FRIEND_LIST_ACK());
                break;
            case ZVMPacket_GREETING_MESSAGE_REQ:
                peer.Send(new ZVMPacket_GREETING_MESSAGE_ACK());
                break;
        }
    }
}
