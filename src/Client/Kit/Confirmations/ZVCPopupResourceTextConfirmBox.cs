namespace Veltrane.Client;

/// <summary>Asks before an action whose cost is no item, and so comes as a text.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX", "ZVM_UI_POPUP_RESOURCE_USE_CONFIRM_TXT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupResourceTextConfirmBox : Popup<ZVCPopupResourceTextConfirmBox>
{
    public Label m_lbTitle = null!;
    public Label m_lbMessage = null!;
    public Label m_txtPoint = null!;
    public ZVCUIComStateButton m_cbtnOK = null!;
    public ZVCUIComStateButton m_cbtnCancel = null!;

    public void Open(string Title, string Content, string strPoint, Action? onOkButton, Action? onCancelButton = null)
    {
        (m_lbTitle.Text, m_lbMessage.Text, m_txtPoint.Text) = (Title, Content, strPoint);
        Bind(m_cbtnOK, () => CloseThen(onOkButton), HotkeyEventType.Confirm);
        Bind(m_cbtnCancel, () => CloseThen(onCancelButton));
        UIOpened();
    }
}
