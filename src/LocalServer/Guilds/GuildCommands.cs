namespace Veltrane.LocalServer;

/// <summary>Lets anybody act, so that a road can begin where it needs to.</summary>
static class GuildCommands
{
    /// <summary>Without asking anybody: <c>enrol veteran NightTram</c>.</summary>
    [Command]
    static void Enrol(GameServer server, IPerson person, string guild) => server.Feature<Guilds>().Enrol(person, guild);
}
