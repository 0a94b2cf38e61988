namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    public static void ExitToGuildCoop()
    {
        var isMember = ZVCGuildManager.MyData.guildUid > 0;
        if (!isMember)
        {
            // Expelled in mid-battle, which then has counted for nothing.
            Prompts.TellOnArrival("SI_PF_CONFORTIUM_FAIL_GUILD_NOT_BELONG_AT_PRESENT_POPUP_TEXT");
        }

        ExitGame(isMember ? ZVM_SCEN_ID.NSI_GUILD_COOP : ZVM_SCEN_ID.NSI_HOME);
    }
}
