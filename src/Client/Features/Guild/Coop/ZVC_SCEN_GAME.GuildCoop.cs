namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    public static void ExitToGuildCoop() => ExitGame(ZVM_SCEN_ID.NSI_GUILD_COOP);
}
