namespace Veltrane.Client;

[NotOpenYet]
public sealed class ZVC_SCEN_GAUNTLET_PRIVATE_ROOM_DECK_SELECT() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT)
{
    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIGauntletPrivateRoomDeckSelect.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletPrivateRoomDeckSelect.CheckInstanceAndClose();
    }
}
