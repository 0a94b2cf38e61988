namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_DIVE_READY() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_DIVE_READY)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIDiveReady.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIDiveReady.CheckInstanceAndClose();
    }
}
