namespace Veltrane.LocalServer;

// What made-up companies do by themselves: they answer requests, and now and then one asks.
sealed partial class Friends
{
    /// <summary>More would only fill the list of somebody who does not care.</summary>
    const int MostUnprompted = 5;

    public override DateTime NextDue => Server.State<Relations>().Intentions is [var next, ..] ? next.Due : DateTime.MaxValue;

    public override void OnNewDay(Player player, DateTime lastDay)
    {
        if (!Server.State<Relations>().Intentions.Exists(one => one.Player == player.Uid && one.Company == 0))
        {
            IntendVisit(player, ServiceTime.UtcNow);
        }
    }

    public override void OnDue(DateTime due)
    {
        var relations = Server.State<Relations>();
        var intention = relations.Intentions[0];
        relations.Intentions.RemoveAt(0);
        if (Server.Players.Find(intention.Player) is not { } player)
        {
            return;
        }

        if (Server.People.Find(intention.Company) is Company company)
        {
            var hasRoom = Rules.Of(player).Friends.Count < ZVMMain.MAX_FRIEND_ADD_COUNT;
            Rules.Answer(company, player, hasRoom && CompanyManners.Accepts(company, player));
        }
        else
        {
            AskUnprompted(player);
            IntendVisit(player, due);
        }
    }

    public override void OnSample(Player player, SamplePlayer sample)
    {
        var (friends, requests, blocked) = sample switch
        {
            SamplePlayer.Rookie => (0, 2, 0),
            SamplePlayer.Veteran => (12, 3, 1),
            _ => (ZVMMain.MAX_FRIEND_ADD_COUNT, ZVMMain.MAX_FRIEND_RES_COUNT, ZVMMain.MAX_FRIEND_BAN_COUNT),
        };
        var strangers = new Queue<Company>(Server.People.Companies.OrderBy(static company => company.Draw("sample")));
        for (var left = requests; left > 0; left--)
        {
            Rules.Ask(strangers.Dequeue(), player);
        }

        // The player asks the friend: if the friends asked, the last ones would find no room for their requests.
        for (var left = friends; left > 0; left--)
        {
            var friend = strangers.Dequeue();
            Rules.Ask(player, friend);
            Rules.Answer(friend, player, accepts: true);
        }

        for (var left = blocked; left > 0; left--)
        {
            Rules.Block(player, strangers.Dequeue());
        }
    }

    void AskUnprompted(Player player)
    {
        var ties = Rules.Of(player);
        if (
            ties.AskedBy.Count >= MostUnprompted
            || ties.Friends.Count >= ZVMMain.MAX_FRIEND_ADD_COUNT
            || !player.HasOpened(ContentsType.FRIENDS)
        )
        {
            return;
        }

        var strangers = Server.People.Companies.Where(company => ties.IsStranger(company.Uid));
        if (strangers.MinBy(company => Math.Abs(company.Level - player.Level) + (30 * company.Draw("asks", ties.Visits))) is { } asker)
        {
            Rules.Ask(asker, player);
        }
    }

    /// <summary>Plans when a company next thinks of asking the player: once or twice a day.</summary>
    void IntendVisit(Player player, DateTime after)
    {
        var wait = 8 + (24 * Server.People.Companies[0].Draw("next visit", player.Uid + ++Rules.Of(player).Visits));
        Server.State<Relations>().Intend(new(after.AddHours(wait), player.Uid));
    }
}
