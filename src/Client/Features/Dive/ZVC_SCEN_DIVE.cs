namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_DIVE() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_DIVE)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCDiveGame.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCDiveGame.CheckInstanceAndClose();
    }
}
