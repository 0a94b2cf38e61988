namespace Veltrane.Client;

/// <summary>The ways from the lobby into the other scenes.</summary>
static class LobbyDoor
{
    public static void GoTo(ZVM_SCEN_ID scenID, bool force = false) => ZVCScenManager.GetScenManager()?.ScenChangeFade(scenID, force);
}
