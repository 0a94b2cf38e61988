namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_WORLDMAP() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_WORLDMAP)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIWorldMap.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIWorldMap.CheckInstanceAndClose();
    }
}
