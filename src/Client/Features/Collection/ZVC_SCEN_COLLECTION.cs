namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_COLLECTION() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_COLLECTION)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUICollection.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUICollection.CheckInstanceAndClose();
    }
}
