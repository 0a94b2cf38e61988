namespace Veltrane.Client;

/// <summary>The last step of a withdrawal: the player types the phrase that it shows.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_SIGN_OUT", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIAccountWithdrawCheckPopup : Popup<ZVCUIAccountWithdrawCheckPopup>
{
    public Label m_Text = null!;
    public InputField m_InputField = null!;
    public ZVCUIComStateButton m_OK_BUTTON = null!;
    public ZVCUIComStateButton m_CANCLE_BUTTON = null!;

    public void OpenUI()
    {
        m_InputField.Text = "";
        UIOpened();
        m_InputField.Activate();
    }

    public void CloseUI() => Close();

    protected override void InitUI()
    {
        Bind(m_OK_BUTTON, OnClickCheckButton);
        Bind(m_CANCLE_BUTTON, CloseUI);
    }

    /// <summary>Deleting is the publisher's business: the game's servers have no request for it.</summary>
    void OnClickCheckButton()
    {
        if (m_InputField.Text.Length == 0 || !m_InputField.Text.Equals(m_Text.Text, StringComparison.OrdinalIgnoreCase))
        {
            if (ZVCDefineManager.DEFINE_MVQOB || ZVCDefineManager.DEFINE_TL_GB)
            {
                Prompts.Say("SI_PF_POPUP_SIGN_OUT_ERROR_TEXT");
            }
        }
        else if (!ZVCDefineManager.DEFINE_TL_GB)
        {
            ResetConnection();
        }
        else if (ZVCPublisherModule.Auth.IsGuest())
        {
            ZVCPublisherModule.Auth.Withdraw(OnCompleteWithdraw);
        }
        else
        {
            ZVCPublisherModule.Auth.TemporaryWithdrawal(OnCompleteWithdraw);
        }
    }

    /// <summary>The next sign-in tells how it went.</summary>
    void OnCompleteWithdraw(ZVC_PUBLISHER_RESULT_CODE result, string? text) => ResetConnection();

    void ResetConnection() => CloseThen(ZVCUIGameOptionAccount.MoveToLogin);
}
