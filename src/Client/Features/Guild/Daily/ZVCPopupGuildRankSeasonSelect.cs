namespace Veltrane.Client;

/// <summary>Chooses the season whose ranking is shown.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_RANKING_SELECT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildRankSeasonSelect : SingleScreen<ZVCPopupGuildRankSeasonSelect>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(Action<int> dOnSelectSeason, int selectedSeasonId) => UIOpened();
}
