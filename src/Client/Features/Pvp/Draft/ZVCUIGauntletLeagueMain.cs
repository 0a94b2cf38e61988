namespace Veltrane.Client;

/// <summary>Both sides of a draft pick and ban in turns.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LEAGUE_MAIN", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletLeagueMain : SingleScreen<ZVCUIGauntletLeagueMain>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override void OnBackButton() { }

    public void Open(DateTime endTime) => UIOpened();

    public void RefreshDraftData(DateTime endTime, bool roomStateChanged) { }

    public void UpdatePickAnimation() { }

    public void OpenUnitSelect() { }

    public void OpenShipSelect(bool bObserver) { }

    public void OpenOperatorSelect(bool bObserver) { }

    public void OpenLeaderSelect() { }

    public void ApplyPickETCResults() { }

    public void OnRecv(ZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK reply) { }

    public void SetLeaveRoomState() { }

    public void ShowSequenceGuidePopup(string text) { }

    public void HideSequenceGuidePopup() { }
}
