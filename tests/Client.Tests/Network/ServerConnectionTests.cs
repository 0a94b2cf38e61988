/*
 * Tests the login and game connections together with their host: sign-in, heartbeat, loss, reset,
 * time limits and reconnecting. Network work runs in the background, but its results are acted on
 * in Update, so the helpers call Update while they wait. Peer connects and returns the server's
 * end once the first message is there; Run moves the game's clock forward in small steps. What the
 * connections ask for lands in host.Events, and handled messages in a static list, which the
 * constructor clears along with onMessage.
 */
namespace Veltrane.Client.Tests;

public sealed class ServerConnectionTests : IDisposable
{
    /// <summary>
    /// Seconds of game time in one step of Run. A quarter is exact in binary, so 12 seconds are
    /// exactly 48 steps.
    /// </summary>
    const float LongestFrame = 0.25f;

    static readonly List<string> handled = [];
    /// <summary>
    /// Lets a test act from inside a message handler, in the middle of Update. It is null when a
    /// test starts.
    /// </summary>
    static Action? onMessage;

    readonly LoopbackServer server = new();
    readonly NotingConnectionHost host = new();
    readonly ZVCConnectLogin login;
    readonly ZVCConnectGame game;

    public ServerConnectionTests()
    {
        handled.Clear();
        onMessage = null;
        login = new ZVCConnectLogin(host, typeof(Handlers));
        game = new ZVCConnectGame(host, typeof(Handlers), login);
        login.SetRemoteAddress("127.0.0.1", server.Port);
        game.SetRemoteAddress("127.0.0.1", server.Port);
    }

    public void Dispose()
    {
        login.ResetConnection();
        game.ResetConnection();
        server.Dispose();
    }

    [Fact]
    public void The_sign_in_goes_out_once_connected_and_the_heartbeat_once_joined()
    {
        var request = Peer(login, () => login.AuthToLoginServer()).Received.First();
        Assert.Equal("player", Assert.IsType<ZVMPacket_LOGIN_REQ>(request).accountID);

        game.SetAccessToken("token");
        var peer = Peer(game, game.ConnectToLobbyServer);
        Assert.Equal("token", Assert.IsType<ZVMPacket_JOIN_LOBBY_REQ>(peer.Received.First()).accessToken);

        game.LoginComplete();
        host.Events.Clear();
        // Within 12 seconds of game time a heartbeat goes out, making two messages with the join
        // request. The server does not answer it, but that is not yet taken as a loss. Two more
        // seconds are enough for that, and the check is then asked for.
        Run(seconds: 12);
        Spin.Until(() => peer.Received.Count == 2, "the heartbeat");
        Assert.IsType<ZVMPacket_HEART_BIT_REQ>(peer.Received.Last());
        Assert.DoesNotContain("check in 1", host.Events);

        Run(seconds: 2);
        Assert.Contains("check in 1", host.Events);
    }

    [Fact]
    public void A_loss_is_told_after_the_last_messages_and_a_reset_is_no_loss()
    {
        var peer = ConnectGame();
        peer.Send(new ZVMPacket_HEART_BIT_ACK());
        peer.CloseConnection();
        AwaitLoss();
        Assert.Equal(["message", "close wait", "check in 1"], handled.Concat(host.Events));

        game.ResetConnection();
        ConnectGame();
        game.ResetConnection();
        // The reset came from this side, so the next Update must not report a loss.
        game.Update();
        Assert.Empty(host.Events);

        ConnectGame();
        game.SimulateDisconnect();
        AwaitLoss();
        // One more Update shows that a loss is told only once.
        game.Update();
        Assert.Equal(["close wait", "check in 1"], host.Events);
    }

    [Fact]
    public void A_loss_before_the_game_has_joined_is_no_wait_without_end()
    {
        game.ConnectToLobbyServer();
        // No Update runs between connecting and losing the line, so the game has not got as far as
        // joining. The first Update afterwards must still close the wait box and ask for the
        // check.
        Spin.Until(() => game.IsConnected, "the connection");
        game.SimulateDisconnect();
        Spin.Until(() => !game.IsConnected, "its end");
        host.Events.Clear();
        game.Update();
        Assert.Equal(["close wait", "check in 1"], host.Events);
    }

    /// <summary>A login server that refuses may hang up at once: the refusal must not be followed by a lost connection.</summary>
    [Fact]
    public void A_server_that_hangs_up_after_its_last_word_is_no_loss_when_that_resets_the_connection()
    {
        var peer = Peer(login, () => login.AuthToLoginServer());
        host.Events.Clear();
        // The handler resets the connection while Update is still delivering messages.
        onMessage = login.ResetConnection;
        peer.Send(new ZVMPacket_HEART_BIT_ACK());
        peer.CloseConnection();
        // Waiting without Update leaves both the message and the loss pending, so the single
        // Update below meets them together. The reset in the handler must then silence the loss.
        Spin.Until(() => !login.IsConnected, "the end of the connection");
        login.Update();
        Assert.Equal(["message"], handled);
        Assert.Empty(host.Events);
    }

    [Fact]
    public void A_loss_is_no_news_once_the_connection_has_been_reset()
    {
        Peer(login, () => login.AuthToLoginServer());
        login.SimulateDisconnect();
        // The loss has happened but has not been told, as no Update has run since. The reset must
        // drop it.
        login.ResetConnection();
        host.Events.Clear();
        login.Update();
        Assert.Empty(host.Events);
    }

    [Fact]
    public void A_connection_made_too_late_is_not_taken()
    {
        game.Connect();
        // The reset overtakes the attempt, which may still succeed afterwards. The server then
        // sees a peer, and this side must close it instead of adopting it.
        game.ResetConnection();
        Spin.Until(() => server.Peers.LastOrDefault() is { IsClosed: true }, "the end of the late connection");
        game.Update();
        Assert.False(game.IsConnected);
    }

    [Theory]
    [InlineData(ZVM_SCEN_ID.NSI_HOME, new[] { "SI_DP_ERROR_RECONNECT", "check in 4" })]
    [InlineData(ZVM_SCEN_ID.NSI_LOGIN, new[] { "SI_DP_ERROR_DECONNECT" })]
    public void Sending_without_a_connection_says_so(ZVM_SCEN_ID scene, string[] expected)
    {
        host.NowScenID = scene;
        // Without the fail box the send only returns false. With it, the scene decides: at home
        // the reconnect text appears and a check is set for 4 seconds, at the login scene there is
        // only the text.
        Assert.False(game.Send(new ZVMPacket_CONNECT_CHECK_REQ(), ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL, bSendFailBox: false));
        Assert.Empty(host.Events);
        Assert.False(game.Send(new ZVMPacket_CONNECT_CHECK_REQ(), ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL));
        Assert.Equal(expected, host.Events);
    }

    [Fact]
    public void A_login_server_that_is_not_there_is_told_in_a_box()
    {
        login.SetRemoteAddress("127.0.0.1", FreePort.Find());
        login.AuthToLoginServer();
        Spin.Until(
            () =>
            {
                login.Update();
                return host.Events.Contains("SI_DP_ERROR_FAIL_CONNECT and go");
            },
            "the box"
        );
    }

    [Fact]
    public void A_sign_in_that_is_switched_off_is_told_in_place_of_a_wait_without_end()
    {
        // The connection is switched off before the sign-in, so the wait box opened for it has to
        // be closed again and a box without an action has to follow.
        login.SetEnable(false);
        login.AuthToLoginServer();
        Spin.Until(
            () =>
            {
                login.Update();
                return host.Events.Count == 3;
            },
            "the answer"
        );
        Assert.Equal(["wait NOWBT_NORMAL", "close wait", "SI_DP_ERROR_FAIL_CONNECT"], host.Events);
        Assert.False(login.IsConnected);
    }

    /// <summary>A lost line may stay connected.</summary>
    [Fact]
    public void A_sign_in_that_nobody_answers_is_no_wait_without_end()
    {
        // The server here receives the first message and never replies, so the connection stays up
        // and only the time limit can end the wait.
        host.IsWaitBoxOpen = true;
        GiveUp(login, () => login.AuthToLoginServer(), "SI_DP_ERROR_DECONNECT and go");
        GiveUp(game, game.ConnectToLobbyServer, "check in 1");

        void GiveUp(ZVCConnectBase connection, Action connect, string expected)
        {
            Peer(connection, connect);
            var usual = ZVCConnectBase.ConnectTimeout;
            // Shortened only after the connection is made, so the limit falls on the wait for the
            // answer. The field is static and is put back below, before the second call connects.
            ZVCConnectBase.ConnectTimeout = TimeSpan.Zero;
            Spin.Until(
                () =>
                {
                    connection.Update();
                    return host.Events.Contains(expected);
                },
                "the way on"
            );
            ZVCConnectBase.ConnectTimeout = usual;
        }
    }

    [Fact]
    public void A_server_that_restarts_is_found_again_without_a_word()
    {
        var port = FreePort.Find();
        login.SetRemoteAddress("127.0.0.1", port);
        var (log, isRefused) = (ModelCallbacks.Log, false);
        // The log is the only sign of the refusal that the test watches. The flag, once set, stays
        // set whatever is logged later.
        ModelCallbacks.Log = (_, text, _) => isRefused |= text.Contains("connection failed", StringComparison.Ordinal);
        // The new sign-in goes through the login connection, which is why its address is set above
        // and its Update is called below.
        game.Reconnect();
        Spin.Until(() => isRefused, "the first refusal");
        ModelCallbacks.Log = log;
        // The server appears on the same port only after one attempt has been refused, so a later
        // attempt has to find it. The error box must not have opened in between.
        using var restarted = new LoopbackServer(port: port);
        Spin.Until(
            () =>
            {
                login.Update();
                return restarted.Peers.Any(static peer => !peer.Received.IsEmpty);
            },
            "the sign-in"
        );
        Assert.DoesNotContain("SI_DP_ERROR_FAIL_CONNECT and go", host.Events);
    }

    [Fact]
    public void The_supporting_heartbeat_leaves_out_wakes_after_other_traffic()
    {
        var peer = ConnectGame();
        var supporter = new ZVCHeartbeatSupporter();
        supporter.Wake(game);
        supporter.StartSupport();
        supporter.Wake(game);
        supporter.Wake(game);
        // Three wakes, one of them before the support starts, must lead to a single heartbeat: the
        // peer has the join request and one more message.
        Spin.Until(() => peer.Received.Count == 2, "one heartbeat after the join request");

        // Four seconds of updates are enough for the support to switch itself off.
        Run(seconds: 4, _ => supporter.Update(game));
        Assert.False(supporter.IsActivated);
    }

    /// <summary>
    /// Moves the clock first and then calls the step, so each step sees the time already advanced.
    /// </summary>
    static void Run(float seconds, Action<float> step)
    {
        for (; seconds > 0; seconds -= LongestFrame)
        {
            World.Step(LongestFrame);
            step(LongestFrame);
        }
    }

    void Run(float seconds) => Run(seconds, _ => game.Update());

    /// <summary>
    /// A loss of the game connection leaves two events, "close wait" and a check. The wait ends at
    /// exactly two, so Events must be empty beforehand.
    /// </summary>
    void AwaitLoss() =>
        Spin.Until(
            () =>
            {
                game.Update();
                return host.Events.Count == 2;
            },
            "the loss"
        );

    LoopbackServer.Peer ConnectGame()
    {
        var peer = Peer(game, game.ConnectToLobbyServer);
        // Drops the events of connecting, so a test sees only what comes after.
        host.Events.Clear();
        return peer;
    }

    /// <summary>The server's end of a new connection, once the first message has arrived there.</summary>
    LoopbackServer.Peer Peer(ZVCConnectBase connection, Action connect)
    {
        // Counting first keeps the wait from being satisfied by a peer of an earlier connection.
        // The last peer is the right one as long as only one connection is being made at a time.
        var before = server.Peers.Count;
        connect();
        Spin.Until(
            () =>
            {
                connection.Update();
                return server.Peers.Count > before && !server.Peers.Last().Received.IsEmpty;
            },
            "the first message"
        );
        return server.Peers.Last();
    }

    static class Handlers
    {
        public static void OnRecv(ZVMPacket_HEART_BIT_ACK message)
        {
            // Noted before the callback runs, so the message counts as handled even when the
            // callback resets the connection.
            handled.Add("message");
            onMessage?.Invoke();
        }
    }
}
