using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>A ladder on which one meets whoever looks for a match at the same time.</summary>
abstract class LiveMatches(GameServer server, ZVM_GAME_TYPE type) : Feature(server)
{
    protected Matches Matches => Server.Feature<Matches>();

    /// <summary>Why the player cannot play now.</summary>
    protected abstract ZVM_ERROR_CODE Check(Player player);

    /// <summary>Opens the match, after both have been found able to play. Of two players, the one who waited is the first.</summary>
    protected abstract void Open(Player first, IPerson second);

    /// <summary>Tells a client that its search has found nothing.</summary>
    protected abstract ISerializable NoMatch(ZVM_ERROR_CODE reason);

    /// <summary>Sends the reply and begins the search. The reply has to go first, as a match may be found at once.</summary>
    protected ISerializable? BeginSearch(Player player, ISerializable reply)
    {
        Server.Feature<Battles>().RefuseWhileFighting(player);
        RefusedException.UnlessOk(Check(player));
        player.Send(reply);
        Server.Feature<Matchmaking>().Begin(player, type, Found);
        return null;
    }

    /// <summary>Refused once there is a match, or the client would go back to its squad while the battle begins.</summary>
    protected TReply Cancel<TReply>(Player player)
        where TReply : new()
    {
        RefusedException.Unless(Server.Feature<Matchmaking>().Cancel(player), NEC_FAIL_MATCH_GAME_CANCEL_FAIL);
        return new();
    }

    ZVM_ERROR_CODE CheckNow(Player player) =>
        Server.Feature<Battles>().SeatOf(player) is { Battle.IsDecided: false } ? NEC_FAIL_GAME_LOAD_INVALID_STATE : Check(player);

    /// <summary>Called with an opponent. Both are checked again: much can have changed since the search began.</summary>
    void Found(Player first, IPerson second)
    {
        List<Player> players = [first, .. second is Player other ? [other] : Array.Empty<Player>()];
        var reason = players.Select(CheckNow).FirstOrDefault(static code => code != NEC_OK);
        if (reason != NEC_OK)
        {
            players.ForEach(player => player.Send(NoMatch(reason)));
            return;
        }

        Open(first, second);
    }
}
