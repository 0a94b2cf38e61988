namespace Veltrane.LocalServer;

/// <summary>Lets anybody act, so that a road can begin where it needs to.</summary>
static class GuildCommands
{
    /// <summary>Without asking anybody: <c>enrol veteran NightTram</c>.</summary>
    [Command]
    static void Enrol(GameServer server, IPerson person, string guild) => server.Feature<Guilds>().Enrol(person, guild);

    /// <summary>The guild's master wants to dissolve it, whoever that is: <c>disbandguild veteran</c>.</summary>
    [Command]
    static void DisbandGuild(GameServer server, IPerson member) => server.Feature<Guilds>().BeginClosing(member);
}
