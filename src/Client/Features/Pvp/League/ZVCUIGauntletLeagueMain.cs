namespace Veltrane.Client;

/// <summary>Both sides of a league match pick and ban in turns.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LEAGUE_MAIN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletLeagueMain : SingleScreen<ZVCUIGauntletLeagueMain>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public void Open() => UIOpened();
}
