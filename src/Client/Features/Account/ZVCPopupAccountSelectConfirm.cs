namespace Veltrane.Client;

/// <summary>Asks once more whether this is the company to keep.</summary>
[ScreenLayout("AB_UI_ZVM_UI_ACCOUNT_LINK", "ZVM_UI_POPUP_ACCOUNT_SELECT_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupAccountSelectConfirm : Popup<ZVCPopupAccountSelectConfirm>
{
    const string DEBUG_HEADER = "[SteamLink][SelectConfirm]";

    public ZVCUIComStateButton m_ok = null!;
    public ZVCUIComStateButton m_cancel = null!;
    public ZVCPopupAccountSelectSlot m_selectedSlot = null!;

    public override string MenuName => "AccountLink";

    public void Open(ZVMAccountLinkUserProfile selectedUserProfile, Action onClickConfirm) =>
        Open("Open", selectedUserProfile, onClickConfirm);

    public void OpenSuccess(ZVMAccountLinkUserProfile selectedUserProfile, Action onClickConfirm) =>
        Open("OpenSuccess", selectedUserProfile, onClickConfirm);

    public override void CloseInternal()
    {
        base.CloseInternal();
        Log.Debug($"{DEBUG_HEADER} CloseInternal");
    }

    protected override void InitUI()
    {
        m_selectedSlot.InitData();
        Bind(m_cancel, OnClickClose);
    }

    void Open(string how, ZVMAccountLinkUserProfile selectedUserProfile, Action onClickConfirm)
    {
        Log.Debug($"{DEBUG_HEADER} {how}");
        m_selectedSlot.SetData(selectedUserProfile, null);
        Bind(m_ok, onClickConfirm, HotkeyEventType.Confirm);
        UIOpened();
    }

    void OnClickClose()
    {
        Log.Debug($"{DEBUG_HEADER} OnClickClose");
        Close();
    }
}
