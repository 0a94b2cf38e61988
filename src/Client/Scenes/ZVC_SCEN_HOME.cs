/*
 * Gives the home scene its ID and accepts pause, return, logout, lobby and nickname notices
 * without acting on them.
 */
namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_HOME() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_HOME)
{
    public void TryPause()
    {
    }

    public void OnReturnApp()
    {
    }

    public void DoAfterLogout()
    {
    }

    public void ResetFirstLobby()
    {
    }

    public void RefreshNickname()
    {
    }
}
