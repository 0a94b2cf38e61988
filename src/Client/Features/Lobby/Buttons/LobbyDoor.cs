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

    public static void SayComingSoon() => ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_COMING_SOON_SYSTEM);
}
