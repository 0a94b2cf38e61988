namespace Veltrane.LocalServer;

/// <summary>Versions, login, reconnect and join.</summary>
sealed partial class SignIn : Feature
{
    const int ProtocolVersion = 819;
    const int LongestAccountId = 64;

    readonly AccessTokens tokens = new();
    readonly Worker hashing;

    public SignIn(GameServer server)
        : base(server)
    {
        hashing = server.Own(new Worker("passwords", server.Loop));
        AnswerAnybody<ZVMPacket_CONTENTS_VERSION_REQ>((_, _) => ContentsVersion());
        AnswerAnybody<ZVMPacket_LOGIN_REQ>(Login);
        AnswerPublishers();
        AnswerAnybody<ZVMPacket_RECONNECT_REQ>((_, request) => Reconnect(request));
        AnswerAnybody<ZVMPacket_JOIN_LOBBY_REQ>(Join);
    }

    public override void OnLeft(Player player) => player.User.m_ZVMUserDateData.m_LastLogOutTime = ServiceTime.UtcNow;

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
    ISerializable? Login(Session session, ZVMPacket_LOGIN_REQ request)
    {
        CheckProtocol(request.protocolVersion);
        var accountId = request.accountID ?? "";
        if (string.IsNullOrWhiteSpace(accountId) || accountId.Length > LongestAccountId)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_ID);
        }

        var password = request.password ?? "";
        if (Server.Players.Find(accountId) is { } player)
        {
            var stored = player.Record.PasswordHash;
            Server.Requests.AnswerAfter(
                session,
                request,
                hashing,
                () => stored != NoPassword && Passwords.Check(password, stored),
                isRight => isRight ? Admit(player) : throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_PASSWORD)
            );
            return null;
        }

        // Somebody else may have made the account meanwhile.
        Server.Requests.AnswerAfter(
            session,
            request,
            hashing,
            () => Passwords.Hash(password),
            hash => Server.Players.Find(accountId) is null ? Admit(Server.Players.Add(accountId, hash)) : Login(session, request)
        );
        return null;
    }

    ZVMPacket_LOGIN_ACK Admit(Player player, ZVM_PUBLISHER_TYPE publisher = ZVM_PUBLISHER_TYPE.NPT_DEV)
    {
        var kept = Server.Feature<AccountLinks>().Kept(player);
        NoteOrigin(kept, publisher);
        return new()
        {
            accessToken = tokens.Issue(kept, isReconnect: false),
            gameServerIP = "127.0.0.1",
            gameServerPort = Server.Port,
            contentsVersion = Contents.Version,
            contentsTag = Contents.Tags,
            openTag = OpenTags(kept),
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
            openTag = OpenTags(player),
        };
    }

    ISerializable? Join(Session session, ZVMPacket_JOIN_LOBBY_REQ request)
    {
        CheckProtocol(request.protocolVersion);
        RefusedException.Unless(session.Player is null, ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        if (tokens.Take(request.accessToken) is not { } ticket)
        {
            session.CloseSoon();
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN);
        }

        var player = ticket.Player;
        // The reply tells all, so what the new day and the features send before it goes to nobody.
        Dismiss(player, ticket.IsReconnect);
        Server.Changes.Make(() =>
        {
            Server.Changes.WhenSaved(null, failed: () => Leave(player, session));
            Server.Players.BeginDay(player);
            player.User.m_ZVMUserDateData.m_LastLogInTime = ServiceTime.Now;
            player.ReconnectKey = AccessTokens.NewSecret();
            var reply = State(player);
            (player.Session, session.Player) = (session, player);
            if (ticket.IsReconnect)
            {
                Server.Feature<Battles>().TellAgain(player);
            }

            player.Send(reply);
            Server.Features.ForEach(feature => feature.OnJoined(player));
        });
        return null;
    }

    ZVMPacket_JOIN_LOBBY_ACK State(Player player)
    {
        GameTables.RenewIntervals();
        var reply = player.Record.Lobby.DeepCopy();
        reply.userData = null;
        reply.intervalData = [.. ZVMTempletContainer<ZVMIntervalTemplet>.Values.Select(static interval => (ZVMIntervalData)interval)];
        reply.utcTime = ServiceTime.UtcNow;
        reply.utcOffset = ServiceTime.Clock.ServiceTimeOffset;
        reply.reconnectKey = player.ReconnectKey;
        Server.Features.ForEach(feature => feature.OnJoin(player, reply));
        player.User.FillJoin(reply);
        return reply;
    }

    static void Dismiss(Player player, bool isReconnect)
    {
        if (player.Session is not { } other)
        {
            return;
        }

        if (!isReconnect)
        {
            other.Tell(new ZVMPacket_DUPLICATED_CONNECTED_NOT());
        }

        Leave(player, other);
        other.CloseSoon();
    }

    static void Leave(Player player, Session session)
    {
        session.Player = null;
        if (player.Session == session)
        {
            player.Session = null;
        }
    }

    static void CheckProtocol(long version)
    {
        if (version != ProtocolVersion)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_LoginReq_PROTOCOL_VERSION_NOT_MATCH);
        }
    }
}
