namespace Veltrane.Client;

/// <summary>Both sides ban two people for the whole draft.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LEAGUE_POPUP_GLOBAL_BAN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletLeagueGlobalBan : SingleScreen<ZVCUIGauntletLeagueGlobalBan>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override void OnBackButton() { }

    public void RefreshBanProgress() { }

    public void OpenCandidateList() { }

    public void ShowFinalResult() { }

    public void RefreshMyBanUnitList(List<int> banUnitList, int oponentTeamBanCount) { }

    public void BanSelectedUnit() { }

    public void SetLeaveRoomState() { }
}
