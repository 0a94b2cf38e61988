namespace Veltrane.Client;

/// <summary>Before a match between friends.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateReady : PrivateMatchScreen<ZVCUIGauntletPrivateReady>
{
    // TODO(ZVCUIGauntletPrivateReady): everything
    public override void Open() => UIOpened();
}
