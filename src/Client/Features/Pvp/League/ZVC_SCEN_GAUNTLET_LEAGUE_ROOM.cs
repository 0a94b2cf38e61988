/*
 * Opens the league match's screen when the scene starts, if there is an instance, and closes it at
 * the end.
 */
namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_LEAGUE_ROOM() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletLeagueMain.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletLeagueMain.CheckInstanceAndClose();
    }
}
