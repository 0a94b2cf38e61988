namespace Veltrane.Client;

/// <summary>The ways from the lobby into the other scenes.</summary>
static class LobbyDoor
{
    /// <summary>A scene that has no screens yet would be an empty room: the player is told instead.</summary>
    public static void GoTo(ZVM_SCEN_ID scenID, bool force = false)
    {
        if (ZVCScenManager.GetScenManager() is not { } manager)
        {
            return;
        }

        if (manager.HasScreens(scenID))
        {
            manager.ScenChangeFade(scenID, force);
        }
        else
        {
            SayComingSoon();
        }
    }

    /// <summary>While it does not, nothing may call the player there: no dot, no clock and no announcement.</summary>
    public static bool LeadsSomewhere(ContentsType content) =>
        SceneBehind(content) is not { } scene || ZVCScenManager.GetScenManager()?.HasScreens(scene) != false;

    static ZVM_SCEN_ID? SceneBehind(ContentsType content) =>
        content switch
        {
            ContentsType.FRIENDS => ZVM_SCEN_ID.NSI_FRIEND,
            ContentsType.GUILD => ZVM_SCEN_ID.NSI_GUILD_INTRO,
            ContentsType.PVP => ZVM_SCEN_ID.NSI_GAUNTLET_INTRO,
            ContentsType.WORLDMAP => ZVM_SCEN_ID.NSI_WORLDMAP,
            ContentsType.DIMENSION_TRIM => ZVM_SCEN_ID.NSI_TRIM,
            ContentsType.SHADOW_PALACE => ZVM_SCEN_ID.NSI_SHADOW_PALACE,
            ContentsType.FIERCE => ZVM_SCEN_ID.NSI_FIERCE_BATTLE_SUPPORT,
            _ => null,
        };

    public static void SayComingSoon() => ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_COMING_SOON_SYSTEM);
}
