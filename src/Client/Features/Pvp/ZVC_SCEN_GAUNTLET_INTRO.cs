/*
 * Opens the gauntlet's intro screen once the base scene has started, and closes it after the base
 * has ended.
 */
namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_INTRO() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_INTRO)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletIntro.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletIntro.CheckInstanceAndClose();
    }
}
