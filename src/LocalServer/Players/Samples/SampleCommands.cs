namespace Veltrane.LocalServer;

static class SampleCommands
{
    /// <summary>Makes the account of that name, without a password.</summary>
    [Command]
    static void Sample(GameServer server, SamplePlayer sample) => Another(server, sample, sample.ToString().ToLowerInvariant());

    /// <summary>The same under a name of its own, where two of a kind meet: <c>another veteran mara</c>.</summary>
    [Command]
    static void Another(GameServer server, SamplePlayer sample, string account)
    {
        var player = server.Players.Add(account, Passwords.Hash(""));
        SampleGoods.Fill(player, sample);
        server.Features.ForEach(feature => feature.OnSample(player, sample));
    }

    /// <summary>The client learns of it at its next sign-in.</summary>
    [Command]
    static void Give(Player player, ZVM_REWARD_TYPE type, int id, int count) => player.Grant(type, id, count);

    /// <summary>Puts an operator that the player owns into the first squad: OPR_VIGIL.</summary>
    [Command]
    static void Seat(Player player, string name)
    {
        var (army, id) = (player.User.m_ArmyData, ZVMUnitManager.GetUnitID($"ZVM_UNIT_{name}"));
        army.SetDeckOperatorByIndex(ZVM_DECK_TYPE.NDT_DAILY, 0, army.m_dicMyOperator.Values.First(each => each.id == id).uid);
    }

    /// <summary>The names of all players, companies and guilds.</summary>
    [Command]
    static string Names(GameServer server) =>
        string.Join(
            ' ',
            server
                .People.All.Select(static one => one.Nickname)
                .Concat(server.Feature<Guilds>().Uids.Select(server.Feature<Guilds>().NameOf))
        );
}
