namespace Veltrane.LocalServer;

/// <summary>
/// Stands in for the publishers' servers, which would say who a ticket belongs to. Only whoever started this server can have one, each
/// is good for one sign-in, and it is written nowhere.
/// </summary>
sealed class PublisherTickets : Feature
{
    static readonly TimeSpan lifetime = TimeSpan.FromMinutes(5);

    readonly Dictionary<string, Issued> tickets = new(StringComparer.Ordinal);

    public PublisherTickets(GameServer server)
        : base(server) { }

    /// <summary>Answers a ticket for the account in that publisher's edition.</summary>
    [Command]
    static string Ticket(GameServer server, PublisherEdition edition, string account) =>
        server.Feature<PublisherTickets>().Issue(edition, account);

    /// <summary>Whose ticket it is; none for one that is unknown, used, too old or from another edition. It is used up in any case.</summary>
    public string? Take(PublisherEdition edition, string? ticket) =>
        ticket is not null && tickets.Remove(ticket, out var issued) && issued.Edition == edition && issued.EndsAt >= ServiceTime.UtcNow
            ? issued.AccountId
            : null;

    string Issue(PublisherEdition edition, string accountId)
    {
        foreach (var (old, _) in tickets.Where(static one => one.Value.EndsAt < ServiceTime.UtcNow).ToList())
        {
            tickets.Remove(old);
        }

        var ticket = AccessTokens.NewSecret();
        tickets.Add(ticket, new(edition, accountId, ServiceTime.UtcNow + lifetime));
        return ticket;
    }

    sealed record Issued(PublisherEdition Edition, string AccountId, DateTime EndsAt);
}

/// <summary>Those whose sign-in messages this server takes.</summary>
enum PublisherEdition
{
    Pirrek,
    Jppc,
    Steam,
}
