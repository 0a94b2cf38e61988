/*
 * Opens the gauntlet's match screen once the base scene has started, and closes it after the base
 * has ended.
 */
namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_MATCH() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletMatch.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletMatch.CheckInstanceAndClose();
    }
}
