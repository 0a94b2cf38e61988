namespace Veltrane.Client;

/// <summary>Both squads stand, and the battle is about to begin.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LEAGUE_MATCH", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletLeagueMatch : SingleScreen<ZVCUIGauntletLeagueMatch>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override void OnBackButton() { }

    public void Open(DateTime endTime) => UIOpened();
}
