namespace Veltrane.LocalServer;

// Somebody who plays alone has no second device: these commands stand in for it.
sealed partial class AccountLinks
{
    readonly HashSet<Player> played = [];

    /// <summary>Signs the account in on a second device, of a phone's edition, and answers its friend code.</summary>
    [Command]
    static long SecondDevice(GameServer server, string account)
    {
        var player = server.Players.Find(account) ?? server.Players.Add(account, SignIn.NoPassword);
        server.Feature<AccountLinks>().played.Add(player);
        return player.Uid;
    }

    /// <summary>There somebody asks to be linked with the one who plays here, and this answers the code that is shown there.</summary>
    [Command]
    static string AskToLink(GameServer server, string account, IPerson other)
    {
        var (self, player) = (server.Feature<AccountLinks>(), server.Players.Find(account)!);
        self.Begin(player, new() { friendCode = other.Uid });
        return self.Mine(player).Code;
    }

    /// <summary>Types the code that the player is shown into the second device.</summary>
    [Command]
    static void TypeLinkCode(GameServer server, string account)
    {
        var (self, player) = (server.Feature<AccountLinks>(), server.Players.Find(account)!);
        self.Prove(player, new() { linkCode = self.Mine(player).Code });
    }

    /// <summary>Chooses on the second device which company is kept.</summary>
    [Command]
    static void ChooseCompany(GameServer server, string account, IPerson kept) =>
        server.Feature<AccountLinks>().Choose(server.Players.Find(account)!, new() { selectedUserUid = kept.Uid });

    [Command]
    static void StopLinking(GameServer server, string account) =>
        server.Feature<AccountLinks>().Cancel(server.Players.Find(account)!, new());

    bool IsHere(Player player) => player.Session is not null || played.Contains(player);
}
