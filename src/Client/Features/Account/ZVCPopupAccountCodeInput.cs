namespace Veltrane.Client;

/// <summary>Takes the other account's friend code, which begins a link, or the code that the other device shows.</summary>
[ScreenLayout("AB_UI_ZVM_UI_ACCOUNT_LINK", "ZVM_UI_POPUP_ACCOUNT_CODE_INPUT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupAccountCodeInput : Popup<ZVCPopupAccountCodeInput>
{
    const string DEBUG_HEADER = "[SteamLink][CodeInput]";

    bool m_isStartingProcess = true;

    public ZVCUIComStateButton m_ok = null!;
    public ZVCUIComStateButton m_cancel = null!;
    public Label m_titleText = null!;
    public Label m_descriptionText = null!;
    public InputField m_inputField = null!;

    public override string MenuName => "AccountLink";

    public void Open(bool isStartingProcess)
    {
        Log.Debug($"{DEBUG_HEADER} Open");
        m_isStartingProcess = isStartingProcess;
        var (title, description) = isStartingProcess
            ? ("SI_PF_STEAMLINK_MEMBERSHIP_TITLE", "SI_PF_STEAMLINK_MEMBERSHIP_DESC")
            : ("SI_PF_STEAMLINK_CODE_ENTER_TITLE", "SI_PF_STEAMLINK_CODE_ENTER_DESC");
        m_titleText.Text = ZVCStringTable.GetString(title);
        m_descriptionText.Text = ZVCStringTable.GetString(description);
        m_inputField.Text = "";
        m_inputField.Kind = isStartingProcess ? InputKind.Digits : InputKind.Alphanumeric;
        UIOpened();
        m_inputField.Activate();
    }

    public override void OnBackButton() => OnClickClose();

    public override void CloseInternal()
    {
        base.CloseInternal();
        Log.Debug($"{DEBUG_HEADER} CloseInternal");
    }

    protected override void InitUI()
    {
        Bind(m_ok, Confirm, HotkeyEventType.Confirm);
        Bind(m_cancel, OnClickClose);
        m_inputField.Submitted.Add(_ => Confirm());
    }

    /// <summary>Nothing has begun while the friend code is typed; after that the other device waits.</summary>
    void OnClickClose()
    {
        if (m_isStartingProcess)
        {
            Close();
            return;
        }

        Log.Debug($"{DEBUG_HEADER} OnClickClose");
        ZVCAccountLinkMgr.CheckForCancelProcess();
    }

    void Confirm()
    {
        if (m_inputField.Text.Length == 0)
        {
            return;
        }

        if (m_isStartingProcess)
        {
            ZVCAccountLinkMgr.Send_ZVMPacket_TESSAL_ACCOUNT_LINK_REQ(m_inputField.Text);
        }
        else
        {
            ZVCAccountLinkMgr.Send_ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ(m_inputField.Text);
        }
    }
}
