namespace Veltrane.LocalServer;

// Players whom a publisher has signed in: its ticket stands for the password.
sealed partial class SignIn
{
    /// <summary>In place of a password's hash: only a publisher opens the account.</summary>
    internal const string NoPassword = "";

    void AnswerPublishers()
    {
        AnswerAnybody<ZVMPacket_PIRREK_LOGIN_REQ>(
            (session, request) => Enter(session, request, request.protocolVersion, request.tokenData, PublisherEdition.Pirrek)
        );
        AnswerAnybody<ZVMPacket_MVPC_LOGIN_REQ>(
            (session, request) => Enter(session, request, request.protocolVersion, request.morlenPassport, PublisherEdition.Jppc)
        );
        AnswerAnybody<ZVMPacket_STEAM_LOGIN_REQ>(
            (session, request) => Enter(session, request, request.protocolVersion, request.accessToken, PublisherEdition.Steam)
        );
    }

    /// <summary>The first sign-in makes the account. One that has a password stays closed to publishers.</summary>
    ISerializable? Enter(Session session, ISerializable request, long protocolVersion, string? ticket, PublisherEdition edition)
    {
        CheckProtocol(protocolVersion);
        var accountId =
            Server.Feature<PublisherTickets>().Take(edition, ticket)
            ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN);
        if (Server.Players.Find(accountId) is not { } player)
        {
            return Admit(Server.Players.Add(accountId, NoPassword), edition);
        }

        var stored = player.Record.PasswordHash;
        Server.Requests.AnswerAfter(
            session,
            request,
            hashing,
            () => stored == NoPassword || Passwords.Check("", stored),
            isFree => isFree ? Admit(player, edition) : throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_ACCOUNT_INVALID_PASSWORD)
        );
        return null;
    }

    ISerializable Admit(Player player, PublisherEdition edition)
    {
        var admission = Admit(player, Publisher(edition));
        return edition == PublisherEdition.Pirrek
            ? new ZVMPacket_PIRREK_LOGIN_ACK
            {
                accessToken = admission.accessToken,
                gameServerIP = admission.gameServerIP,
                gameServerPort = admission.gameServerPort,
                contentsVersion = admission.contentsVersion,
                contentsTag = admission.contentsTag,
                openTag = admission.openTag,
            }
            : admission;
    }

    /// <summary>Some publishers' players are offered more than others.</summary>
    List<string> OpenTags(Player player) =>
        player.Peek<AccountOrigin>().Publisher switch
        {
            ZVM_PUBLISHER_TYPE.NPT_STEAM => [.. Contents.OpenTags, nameof(SystemOpenTagType.STEAM_ACCOUNT_LINK)],
            ZVM_PUBLISHER_TYPE.NPT_PIRREK_CHINA => [.. Contents.OpenTags, nameof(SystemOpenTagType.SNS_SHARE_BUTTON), "OLD_RECEIPTS_EVENT"],
            ZVM_PUBLISHER_TYPE.NPT_MORLEN_KOREA => [.. Contents.OpenTags, "STICKER_SHEET_EVENT"],
            _ => Contents.OpenTags,
        };

    static ZVM_PUBLISHER_TYPE Publisher(PublisherEdition edition) =>
        edition switch
        {
            PublisherEdition.Pirrek => ZVM_PUBLISHER_TYPE.NPT_PIRREK_CHINA,
            PublisherEdition.Jppc => ZVM_PUBLISHER_TYPE.NPT_MORLEN_KOREA,
            _ => ZVM_PUBLISHER_TYPE.NPT_STEAM,
        };

    /// <summary>Keeps the publisher for the comparison of two accounts that are to be linked.</summary>
    void NoteOrigin(Player player, ZVM_PUBLISHER_TYPE publisher)
    {
        if (player.Peek<AccountOrigin>().Publisher != publisher)
        {
            Server.Changes.Make(() => player.State<AccountOrigin>().Publisher = publisher);
        }
    }
}
