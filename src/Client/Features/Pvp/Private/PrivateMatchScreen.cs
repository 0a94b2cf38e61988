namespace Veltrane.Client;

/// <summary>A screen on which friends get ready for a match.</summary>
public abstract class PrivateMatchScreen<T> : SingleScreen<T>
    where T : PrivateMatchScreen<T>
{
    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public abstract void Open();

    /// <summary>Goes back to the lobby's tab of friendly matches.</summary>
    public void ProcessBackButton()
    {
        Close();
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(ZVC_GAUNTLET_LOBBY_TAB.NGLT_PRIVATE);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
    }
}
