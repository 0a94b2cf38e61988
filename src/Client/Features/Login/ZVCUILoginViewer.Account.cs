namespace Veltrane.Client;

// Who signs in. Only without a publisher does the game ask for that itself; the password stays in the system's credential store.
public sealed partial class ZVCUILoginViewer
{
    public SceneObject m_objNUF_LOGIN_DEV_LOGIN = null!;
    public InputField m_IFID = null!;
    public InputField m_IFPassword = null!;
    public ZVCUIComStateButton m_comBtnLogin = null!;
    public ZVCUIComStateButton? m_comBtnChangeAccount;

    /// <summary>Tab leads back into the form after Escape has left it. Enter signs in, as a click would.</summary>
    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        switch (hotkey)
        {
            case HotkeyEventType.NextTab when m_bShowUpLoginPanel:
                m_IFID.Activate();
                return true;
            case HotkeyEventType.Confirm when !ZVMPopUpBox.IsOpenedWaitBox():
                (m_bShowUpLoginPanel ? (Action)OnLoginButton : OnLogin)();
                return true;
            default:
                return base.OnHotkey(hotkey);
        }
    }

    /// <summary>Stores what was typed, so that the player need not type it again.</summary>
    public void SaveIDPass()
    {
        Log.Debug($"[Login] SaveIDPass ShowUpLoginPanel[{m_bShowUpLoginPanel}]  ID[{m_IFID.Text}]");
        if (!m_bShowUpLoginPanel)
        {
            return;
        }

        StoredSettings.Store.SetString(ZVCPMNone.AuthNone.LoginIdKey, m_IFID.Text);
        StoredSettings.Store.Save();
        CredentialStore.Current.Set(ZVCPMNone.AuthNone.PasswordEntry, m_IFPassword.Text);
    }

    void BindAccount()
    {
        ZVCUtil.SetBindFunction(m_comBtnLogin, OnLoginButton);
        m_IFID.Submitted.Add(_ => m_IFPassword.Activate());
        m_IFPassword.Submitted.Add(_ => OnLoginButton());
        if (ZVCPublisherModule.IsPublisherNoneType())
        {
            ZVCUtil.SetBindFunction(m_comBtnChangeAccount, OnChangeAccountDev);
        }
        else
        {
            ShowPublisherAccount(false);
        }
    }

    /// <summary>The login request reads what is stored, so it is stored first.</summary>
    void OnLoginButton()
    {
        if (string.IsNullOrWhiteSpace(m_IFID.Text))
        {
            m_IFID.Activate();
            return;
        }

        // While a field is selected, no key reaches a box that the sign-in may open.
        Selection.Clear();
        SaveIDPass();
        OnLogin();
    }

    void OnChangeAccountDev()
    {
        m_IFID.Text = StoredSettings.Store.GetString(ZVCPMNone.AuthNone.LoginIdKey);
        m_IFPassword.Text = CredentialStore.Current.Get(ZVCPMNone.AuthNone.PasswordEntry) ?? "";
        ShowLoginPanel(true);
    }

    void ShowLoginPanel(bool bShow)
    {
        m_bShowUpLoginPanel = bShow;
        m_objNUF_LOGIN_DEV_LOGIN.SetActive(bShow);
        m_lbNUF_LOGIN_UPDATE_Text.SetActive(!bShow);
        if (bShow)
        {
            m_IFID.Activate();
        }
    }
}
