namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_PRIVATE_ROOM() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletPrivateRoom.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletPrivateRoom.CheckInstanceAndClose();
    }
}
