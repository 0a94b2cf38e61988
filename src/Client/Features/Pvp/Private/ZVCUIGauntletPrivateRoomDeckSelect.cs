namespace Veltrane.Client;

/// <summary>Both sides choose their squads.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateRoomDeckSelect : PrivateMatchScreen<ZVCUIGauntletPrivateRoomDeckSelect>
{
    // TODO(ZVCUIGauntletPrivateRoomDeckSelect): everything
    public override void Open() => UIOpened();
}
