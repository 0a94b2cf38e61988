namespace Veltrane.Client;

/// <summary>The game server's replies and notices, a part for each feature.</summary>
// What has no handler is only logged.
public static partial class ZVCPacketHandlersLobby
{
    static ZVCScenManager ScenManager => ZVCScenManager.GetScenManager()!;

    static ZVMUserData? UserData => ZVCScenManager.CurrentUserData();

    public static void MoveToLogin()
    {
        ResetConnections();
        ScenManager.ScenChangeFade(ZVM_SCEN_ID.NSI_LOGIN);
    }

    static void ResetConnections()
    {
        ScenManager.GetConnectLogin().ResetConnection();
        ScenManager.GetConnectGame().ResetConnection();
    }

    /// <summary>The standard check of a reply.</summary>
    static bool Check(ZVM_ERROR_CODE errorCode) => ZVCPacketHandlers.Check_ZVM_ERROR_CODE(errorCode);
}
