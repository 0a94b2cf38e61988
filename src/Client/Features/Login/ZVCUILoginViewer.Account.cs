namespace Veltrane.Client;

// Who signs in. Only without a publisher does the game ask for that itself; the password stays in the system's credential store.
public sealed partial class ZVCUILoginViewer
{
    public SceneObject m_objNUF_LOGIN_DEV_LOGIN = null!;
    public InputField m_IFID = null!;
    public InputField m_IFPassword = null!;
    public ZVCUIComStateButton m_comBtnLogin = null!;
    public ZVCUIComStateButton? m_comBtnChangeAccount;

    /// <summary>What was typed is asked for no more.</summary>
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
        SaveIDPass();
        if (m_IFServerAddress is { IsRunning: true })
        {
            LoadConnectionAddressFromUI();
        }

        OnLogin();
    }

    void OnChangeAccountDev()
    {
        ShowLoginPanel(true);
        m_IFID.Text = StoredSettings.Store.GetString(ZVCPMNone.AuthNone.LoginIdKey);
        m_IFPassword.Text = CredentialStore.Current.Get(ZVCPMNone.AuthNone.PasswordEntry) ?? "";
    }

    void ShowLoginPanel(bool bShow)
    {
        m_bShowUpLoginPanel = bShow;
        m_objNUF_LOGIN_DEV_LOGIN.SetActive(bShow);
        m_lbNUF_LOGIN_UPDATE_Text.SetActive(!bShow);
    }
}
