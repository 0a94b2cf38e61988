namespace Veltrane.Client;

/// <summary>What the season pays for points and for fights.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_REWARD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopSeasonReward : SingleScreen<ZVCPopupGuildCoopSeasonReward>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(Action? onClose) => UIOpened();

    // TODO(ZVCPopupGuildCoopSeasonReward): points and steps are shown anew
    public void RefreshUI() { }
}
