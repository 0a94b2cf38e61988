namespace Veltrane.Client;

/// <summary>Asks before one thing takes the place of another.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_CHANGE_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupChangeConfirm : Popup<ZVCPopupChangeConfirm>
{
    public Label m_ZVM_UI_POPUP_CHANGE_CONFIRM_TOP_TEXT = null!;
    public Label m_ZVM_UI_POPUP_CHANGE_CONFIRM_TEXT_BEFORE = null!;
    public Label m_ZVM_UI_POPUP_CHANGE_CONFIRM_TEXT_AFTER = null!;
    public Label m_ZVM_UI_POPUP_CHANGE_CONFIRM_TEXT = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_OK_CANCEL_BOX_OK = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_OK_CANCEL_BOX_CANCEL = null!;

    public override string MenuName => "변경 확인 팝업";

    public void Open(string title, string before, string after, string desc, Action? ok, Action? cancel = null)
    {
        m_ZVM_UI_POPUP_CHANGE_CONFIRM_TOP_TEXT.Text = title;
        m_ZVM_UI_POPUP_CHANGE_CONFIRM_TEXT_BEFORE.Text = before;
        m_ZVM_UI_POPUP_CHANGE_CONFIRM_TEXT_AFTER.Text = after;
        m_ZVM_UI_POPUP_CHANGE_CONFIRM_TEXT.Text = desc;
        Bind(m_ZVM_UI_POPUP_OK_CANCEL_BOX_OK, () => CloseThen(ok), HotkeyEventType.Confirm);
        Bind(m_ZVM_UI_POPUP_OK_CANCEL_BOX_CANCEL, () => CloseThen(cancel));
        UIOpened();
    }
}
