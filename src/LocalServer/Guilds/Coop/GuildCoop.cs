namespace Veltrane.LocalServer;

/// <summary>The session that a guild fights together.</summary>
// TODO(ZVC_SCEN_GUILD_COOP): sessions, fights, members and rewards; until then none runs
sealed class GuildCoop : Feature
{
    public GuildCoop(GameServer server)
        : base(server) => Answer<ZVMPacket_GUILD_DUNGEON_INFO_REQ>(static (_, _) => new ZVMPacket_GUILD_DUNGEON_INFO_ACK());
}
