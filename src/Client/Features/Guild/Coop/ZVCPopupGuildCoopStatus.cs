namespace Veltrane.Client;

/// <summary>How the members have fought in this session.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_STATUS", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopStatus : SingleScreen<ZVCPopupGuildCoopStatus>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open() => UIOpened();
}
