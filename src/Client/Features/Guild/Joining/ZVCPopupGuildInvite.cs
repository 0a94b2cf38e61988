namespace Veltrane.Client;

/// <summary>Finds people to invite.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_INVITE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildInvite : SingleScreen<ZVCPopupGuildInvite>
{
    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public void Open() => UIOpened();

    // TODO(ZVCPopupGuildInvite): they are listed
    public void OnRecv(List<FriendListData> list) { }
}
