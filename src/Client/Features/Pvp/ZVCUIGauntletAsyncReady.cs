namespace Veltrane.Client;

/// <summary>Before an attack on a defence squad.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_ASYNC_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletAsyncReady : SingleScreen<ZVCUIGauntletAsyncReady>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public void Open() => UIOpened();
}
