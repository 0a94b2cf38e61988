/*
 * Opens the gauntlet's lobby screen once the base scene has started, and closes it after the base
 * has ended.
 */
namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_LOBBY() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletLobby.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletLobby.CheckInstanceAndClose();
    }
}
