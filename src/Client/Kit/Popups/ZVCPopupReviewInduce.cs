namespace Veltrane.Client;

/// <summary>Asks the player to rate the game in the store from which it came.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_REVIEW_INDUCE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupReviewInduce : Popup<ZVCPopupReviewInduce>
{
    OnButton? dOnOKButton;
    OnButton? dOnCancelButton;

    public ZVCUIComStateButton m_csbtnBG = null!;
    public ZVCUIComStateButton m_cbtnOKCancel_OK = null!;
    public ZVCUIComStateButton m_cbtnOKCancel_Cancel = null!;

    public delegate void OnButton();

    public override string MenuName => "리뷰 확인/취소 팝업";

    public static void ClosePopupBox() => CheckInstanceAndClose();

    /// <inheritdoc cref="ZVCUIManager.MoveToFront"/>
    public static void SetOnTop(bool bOverDevConsle = false) => ZVCUIManager.MoveToFront(LoadedInstance?.Object, bOverDevConsle);

    /// <summary>One of the two is called, after the popup has closed.</summary>
    public void OpenOKCancel(OnButton? onOkButton, OnButton? onCancelButton)
    {
        (dOnOKButton, dOnCancelButton) = (onOkButton, onCancelButton);
        UIOpened();
    }

    public override void OnBackButton() => OnCancel();

    protected override void InitUI()
    {
        Bind(m_csbtnBG, OnCancel);
        Bind(m_cbtnOKCancel_OK, OnOK, HotkeyEventType.Confirm);
        Bind(m_cbtnOKCancel_Cancel, OnCancel);
    }

    void OnOK() => CloseThen(() => dOnOKButton?.Invoke());

    void OnCancel() => CloseThen(() => dOnCancelButton?.Invoke());
}
