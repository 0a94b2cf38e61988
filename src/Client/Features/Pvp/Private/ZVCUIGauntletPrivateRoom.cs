namespace Veltrane.Client;

/// <summary>A room for friends who play and watch.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_ROOM", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateRoom : PrivateMatchScreen<ZVCUIGauntletPrivateRoom>
{
    // TODO(ZVCUIGauntletPrivateRoom): everything
    public override void Open() => UIOpened();
}
