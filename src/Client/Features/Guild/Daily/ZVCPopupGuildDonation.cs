namespace Veltrane.Client;

/// <summary>The ways of giving to the guild.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_DONATION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildDonation : SingleScreen<ZVCPopupGuildDonation>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open() => UIOpened();
}
