namespace Veltrane.LocalServer;

/// <summary>
/// Brings together who looks for a live opponent. Another player who searches comes first; after some seconds a made-up company of about
/// the same score does. Searches are in memory only.
/// </summary>
public sealed class Matchmaking(GameServer server) : Feature(server)
{
    const int ShortestWait = 3;
    const int LongestWait = 8;

    /// <summary>The opponent is drawn from this many of the nearest, or the same one would come each time.</summary>
    const int Nearest = 6;

    /// <summary>The opponents of this many last matches do not come again yet.</summary>
    const int Rested = 3;

    /// <summary>How strong the first opponents are, beside the newcomer's own squad.</summary>
    const double NewcomersOdds = 0.65;

    /// <summary>Added for each win in a row: whoever finds it too easy meets equals soon, not only when his score has caught up.</summary>
    const double OddsPerWin = 0.07;

    readonly List<Search> searches = [];

    public override DateTime NextDue => searches.Count == 0 ? DateTime.MaxValue : searches.Min(static search => search.Until);

    public bool IsSearching(Player player) => searches.Exists(search => search.Player == player);

    /// <summary>
    /// Around which score a player finds a fair fight: his own, but a good squad that is new to the ladder begins among companies of nearly
    /// its strength, not at the foot, and goes on to its equals while it wins.
    /// </summary>
    public int FairScore(Player player, ZVM_GAME_TYPE type)
    {
        var standing = Standings.Of(player, type);
        var (own, odds) = (standing.Score, Math.Min(1, NewcomersOdds + (OddsPerWin * standing.WinStreak)));
        var above = Server
            .People.Companies.Select(company => (Company: company, Standings.Of(company, type).Score))
            .Where(one => one.Score > own)
            .OrderBy(static one => one.Score)
            .ToList();
        // Strength rises with the score, so that few squads have to be put together for the comparison.
        var (wanted, weaker, end) = (StrategyTargets.PowerOf(player) * odds, 0, above.Count);
        while (weaker < end)
        {
            var middle = (weaker + end) / 2;
            (weaker, end) = StrategyTargets.PowerOf(above[middle].Company) < wanted ? (middle + 1, end) : (weaker, middle);
        }

        return weaker == 0 ? own : above[weaker - 1].Score;
    }

    /// <summary>Within a change. A second search of the same player takes the place of the first.</summary>
    /// <param name="found">Opens the match, within the change in which both are known. Of two players, the one who waited is passed first.</param>
    public void Begin(Player player, ZVM_GAME_TYPE type, Action<Player, IPerson> found)
    {
        Cancel(player);
        if (searches.Find(other => other.Type == type && other.Player.Session is not null) is { } waiting)
        {
            End(waiting);
            waiting.Found(waiting.Player, player);
            return;
        }

        var seconds = PerThreadRandom.Instance.Next(ShortestWait, LongestWait + 1);
        var search = new Search(player, type, ServiceTime.UtcNow.AddSeconds(seconds), found);
        searches.Add(search);
        Server.Changes.WhenSaved(null, failed: () => searches.Remove(search));
    }

    /// <returns>False when there was no search, or no longer: the match may have been made meanwhile.</returns>
    public bool Cancel(Player player)
    {
        if (searches.Find(search => search.Player == player) is not { } search)
        {
            return false;
        }

        End(search);
        return true;
    }

    /// <summary>Finds a company for players whose search has taken too long, unless they have left in the meantime.</summary>
    public override void OnDue(DateTime due)
    {
        foreach (var search in searches.FindAll(search => search.Until <= due))
        {
            End(search);
            if (search.Player.Session is not null)
            {
                search.Found(search.Player, Equal(search.Player, search.Type));
            }
        }
    }

    /// <summary>A client that comes back to its search goes on waiting.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) =>
        player.User.m_UserState = IsSearching(player) ? UserState.PVPReady : default;

    void End(Search search)
    {
        searches.Remove(search);
        Server.Changes.WhenSaved(null, failed: () => searches.Add(search));
    }

    /// <summary>A made-up company with which the player finds a fair fight.</summary>
    public Company Equal(Player player, ZVM_GAME_TYPE type)
    {
        var score = FairScore(player, type);
        var matches = type == ZVM_GAME_TYPE.NGT_PVP_LEAGUE ? player.Sheet.m_LeaguePvpHistory : player.Sheet.m_SyncPvpHistory;
        var met = matches.list.Take(Rested).Select(static match => match.TargetFriendCode).ToHashSet();
        var near = Server
            .People.Companies.Where(company => Standings.Of(company, type).Score > 0 && !met.Contains(company.Uid))
            .OrderBy(company => Math.Abs(Standings.Of(company, type).Score - score))
            .Take(Nearest)
            .ToList();
        return near[PerThreadRandom.Instance.Next(near.Count)];
    }

    sealed record Search(Player Player, ZVM_GAME_TYPE Type, DateTime Until, Action<Player, IPerson> Found);
}
