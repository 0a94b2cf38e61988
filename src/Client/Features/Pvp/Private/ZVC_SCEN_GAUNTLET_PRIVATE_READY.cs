namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_PRIVATE_READY() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletPrivateReady.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletPrivateReady.CheckInstanceAndClose();
    }
}
