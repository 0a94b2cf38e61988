namespace Veltrane.Client;

/// <summary>The board's question before a review is deleted or replaced, or its author is blocked or let in again.</summary>
[ScreenLayout("ab_ui_zvm_ui_unit_review", "ZVM_UI_UNIT_REVIEW_POPUP_POST_DELETE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupUnitReviewDelete : Popup<ZVCPopupUnitReviewDelete>
{
    Action? dOnDeleteButton;

    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public ZVCUIComStateButton m_btnDelete = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_POPUP_UNIT_REVIEW_DELETE");

    public void OpenUI(string title, string desc, Action onConfirm)
    {
        (m_lbTitle.Text, m_lbDesc.Text, dOnDeleteButton) = (title, desc, onConfirm);
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_btnDelete, () => CloseThen(dOnDeleteButton), HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
        Bind(m_btnClose, Close);
    }
}
