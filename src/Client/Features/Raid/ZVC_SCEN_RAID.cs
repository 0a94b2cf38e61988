namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_RAID() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_RAID)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIRaid.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIRaid.CheckInstanceAndClose();
    }
}
