namespace Veltrane.Client;

/// <summary>What attending brings, and how many came yesterday.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_ATTENDANCE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildAttendance : SingleScreen<ZVCPopupGuildAttendance>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open(int lastAttendanceCount) => UIOpened();
}
