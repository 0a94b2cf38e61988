namespace Veltrane.Hosting;

/// <summary>
/// Plays the publishers' services, which are not to be had here. The local server takes their players for real: it has issued the ticket.
/// </summary>
public static class PublisherStandIns
{
    public static StandInAnswers Answers { get; } = new();

    /// <summary>Whom the publisher signs in. A player may change that in its windows.</summary>
    public static string Account { get; set; } = "";

    public static void Attach(Edition edition, ServerProcess server, string account)
    {
        if (edition.Name == Edition.WithoutPublisher)
        {
            return;
        }

        Account = account.Length > 0 ? account : "player";
        PublisherServices.Regional = new RegionalStandIn(Answers, Ticket);
        PublisherServices.Store = new StoreStandIn(Answers, Ticket);
        PublisherServices.SignOn = new SignOnStandIn(Answers, Ticket);
        PublisherServices.Ads = new AdsStandIn(Answers);
        PublisherServices.Tracker = new TrackerStandIn();

        // Where there is no launcher, the passport is set here in its place.
        if (LauncherPassport.Current.Length == 0)
        {
            LauncherPassport.Current = SignOnStandIn.Passport;
        }

        string Ticket() => server.Tell($"ticket {edition.Name} {Account}")["ok ".Length..];
    }
}
