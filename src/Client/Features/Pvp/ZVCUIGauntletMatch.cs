namespace Veltrane.Client;

/// <summary>The search for an opponent.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_MATCH", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletMatch : SingleScreen<ZVCUIGauntletMatch>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public void Open() => UIOpened();
}
