namespace Veltrane.LocalServer;

/// <summary>Versions, login, reconnect and join.</summary>
sealed class SignIn : Feature
{
    const int ProtocolVersion = 819;
    const int LongestAccountId = 64;

    readonly AccessTokens tokens = new();

    public SignIn(GameServer server)
        : base(server)
    {
        AnswerAnybody<ZVMPacket_CONTENTS_VERSION_REQ>((_, _) => ContentsVersion());
        AnswerAnybody<ZVMPacket_LOGIN_REQ>((_, request) => Login(request));
        AnswerAnybody<ZVMPacket_RECONNECT_REQ>((_, request) => Reconnect(request));
        AnswerAnybody<ZVMPacket_JOIN_LOBBY_REQ>(Join);
    }

    ServerContents Contents => Server.Contents;

    ZVMPacket_CONTENTS_VERSION_ACK ContentsVersion() =>
        new()
        {
            contentsVersion = Contents.Version,
            contentsTag = Contents.Tags,
            utcTime = ServiceTime.UtcNow,
            utcOffset = ServiceTime.Clock.ServiceTimeOffset,
        };

    /// <summary>The first sign-in under a new id makes the account.</summary>
    ZVMPacket_LOGIN_ACK Login(ZVMPacket_LOGIN_REQ request)
    {
        CheckProtocol(request.protocolVersion);
        var accountId = request.accountID ?? "";
        if (string.IsNullOrWhiteSpace(accountId) || accountId.Length > LongestAccountId)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_ID);
        }

        var password = request.password ?? "";
        var player = Server.Players.Find(accountId) ?? Server.Players.Add(accountId, Passwords.Hash(password));
        if (!Passwords.Check(password, player.Record.PasswordHash))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_PASSWORD);
        }

        return new()
        {
            accessToken = tokens.Issue(player, isReconnect: false),
            gameServerIP = "127.0.0.1",
            gameServerPort = Server.Port,
            contentsVersion = Contents.Version,
            contentsTag = Contents.Tags,
            openTag = Contents.OpenTags,
        };
    }

    /// <summary>Keys last as long as the server runs. A client with an older one signs in afresh.</summary>
    ZVMPacket_RECONNECT_ACK Reconnect(ZVMPacket_RECONNECT_REQ request)
    {
        if (
            string.IsNullOrWhiteSpace(request.reconnectKey)
            || Server.Players.All.FirstOrDefault(player => player.ReconnectKey == request.reconnectKey) is not { } player
        )
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_RECONNECT_PRESENCE_NOT_FOUND);
        }

        return new()
        {
            accessToken = tokens.Issue(player, isReconnect: true),
            gameServerIp = "127.0.0.1",
            gameServerPort = Server.Port,
            contentsVersion = Contents.Version,
            contentsTag = Contents.Tags,
            openTag = Contents.OpenTags,
        };
    }

    ISerializable? Join(Session session, ZVMPacket_JOIN_LOBBY_REQ request)
    {
        CheckProtocol(request.protocolVersion);
        if (tokens.Take(request.accessToken) is not { } ticket)
        {
            session.CloseSoon();
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN);
        }

        var player = ticket.Player;
        Server.Players.Change(player, () => player.User.m_ZVMUserDateData.m_LastLogInTime = ServiceTime.Now);
        TakeOver(player, session, ticket.IsReconnect);
        player.ReconnectKey = AccessTokens.NewSecret();
        SendState(player);
        EventPass.Announce(player);
        return null;
    }

    static void SendState(Player player)
    {
        var state = player.Record.Lobby;
        GameTables.RenewIntervals();
        state.intervalData = [.. ZVMTempletContainer<ZVMIntervalTemplet>.Values.Select(static interval => (ZVMIntervalData)interval)];
        state.utcTime = ServiceTime.UtcNow;
        state.utcOffset = ServiceTime.Clock.ServiceTimeOffset;
        state.reconnectKey = player.ReconnectKey;
        player.Send(state);
        // What stays in the record gets into the player's file.
        state.reconnectKey = null;
    }

    static void TakeOver(Player player, Session session, bool isReconnect)
    {
        if (player.Session is { } other && other != session)
        {
            if (!isReconnect)
            {
                other.Send(new ZVMPacket_DUPLICATED_CONNECTED_NOT());
            }

            other.Player = null;
            other.CloseSoon();
        }

        player.Session = session;
        session.Player = player;
    }

    static void CheckProtocol(long version)
    {
        if (version != ProtocolVersion)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_LoginReq_PROTOCOL_VERSION_NOT_MATCH);
        }
    }
}
