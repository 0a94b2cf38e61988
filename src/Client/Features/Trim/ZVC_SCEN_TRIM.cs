namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_TRIM() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_TRIM)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUITrimMain.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUITrimMain.CheckInstanceAndClose();
    }
}
