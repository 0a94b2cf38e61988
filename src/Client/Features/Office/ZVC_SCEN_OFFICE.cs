namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_OFFICE() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_OFFICE)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIOfficeMapFront.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIOfficeMapFront.CheckInstanceAndClose();
    }
}
