namespace Veltrane.Client;

/// <summary>Before a match between friends.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_PRIVATE_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletPrivateReady : SingleScreen<ZVCUIGauntletPrivateReady>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public void Open() => UIOpened();
}
