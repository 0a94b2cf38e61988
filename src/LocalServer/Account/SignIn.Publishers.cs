namespace Veltrane.LocalServer;

// Players whom a publisher has signed in: its ticket stands for the password.
sealed partial class SignIn
{
    /// <summary>In place of a password's hash: only a publisher opens the account.</summary>
    const string NoPassword = "";

    void AnswerPublishers()
    {
        AnswerAnybody<ZVMPacket_PIRREK_LOGIN_REQ>(
            (session, request) =>
                Login(
                    session,
                    request,
                    request.protocolVersion,
                    Publisher(PublisherEdition.Pirrek, request.tokenData),
                    player =>
                    {
                        var admission = Admit(player);
                        return new ZVMPacket_PIRREK_LOGIN_ACK
                        {
                            accessToken = admission.accessToken,
                            gameServerIP = admission.gameServerIP,
                            gameServerPort = admission.gameServerPort,
                            contentsVersion = admission.contentsVersion,
                            contentsTag = admission.contentsTag,
                            openTag = admission.openTag,
                        };
                    }
                )
        );
        AnswerAnybody<ZVMPacket_MVPC_LOGIN_REQ>(
            (session, request) =>
                Login(session, request, request.protocolVersion, Publisher(PublisherEdition.Jppc, request.morlenPassport), Admit)
        );
        AnswerAnybody<ZVMPacket_STEAM_LOGIN_REQ>(
            (session, request) =>
                Login(session, request, request.protocolVersion, Publisher(PublisherEdition.Steam, request.accessToken), Admit)
        );
    }

    string? Publisher(PublisherEdition edition, string? ticket) => Server.Feature<PublisherTickets>().Take(edition, ticket);

    /// <summary>The first sign-in makes the account. One that has a password stays closed to publishers.</summary>
    ISerializable? Login(Session session, ISerializable request, long protocolVersion, string? accountId, Func<Player, ISerializable> admit)
    {
        CheckProtocol(protocolVersion);
        if (accountId is null)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN);
        }

        if (Server.Players.Find(accountId) is not { } player)
        {
            return admit(Server.Players.Add(accountId, NoPassword));
        }

        var stored = player.Record.PasswordHash;
        Server.Requests.AnswerAfter(
            session,
            request,
            hashing,
            () => stored == NoPassword || Passwords.Check("", stored),
            isFree => isFree ? admit(player) : throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_PASSWORD)
        );
        return null;
    }
}
