/*
 * Runs the title screen and passes the wish to sign in to the login scene. OpenNewInstanceAsync
 * loads the screen, InitUI binds the login button and the touch area, and Open decides between the
 * panel and a plain touch. Both ways end in OnLogin, but the button stores what was typed first.
 * m_bShowUpLoginPanel is the shared switch: it blocks touches while the panel is wanted and allows
 * saving only then.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>The title screen. A touch anywhere signs in; where no id is stored yet, a panel asks for it first.</summary>
public sealed partial class ZVCUILoginViewer : ZVCUIBase
{
    const string Bundle = "ab_ui_login_loc";
    const string Asset = "NUF_LOGIN_PREFAB";

    /// <summary>
    /// Kept between calls, so that asking again returns the same load as long as the manager holds
    /// it valid.
    /// </summary>
    static ZVCUIManager.LoadedUIData? s_LoadedUIData;

    /// <summary>The panel is wanted: touching the screen does nothing.</summary>
    bool m_bShowUpLoginPanel;

    public SceneObject m_objNUF_LOGIN_DEV_LOGIN = null!;
    public InputField m_IFID = null!;
    public InputField m_IFPassword = null!;
    public ZVCUIComStateButton m_comBtnLogin = null!;
    public PointerTriggers m_NUF_LOGIN_SCREEN = null!;
    public SceneObject m_lbNUF_LOGIN_UPDATE_Text = null!;
    public Label m_lbVersion = null!;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "로그인";

    public static ZVCUIManager.LoadedUIData OpenNewInstanceAsync()
    {
        if (s_LoadedUIData is null || !ZVCUIManager.IsValid(s_LoadedUIData))
            s_LoadedUIData = ZVCUIManager.OpenNewInstanceAsync<ZVCUILoginViewer>(Bundle, Asset, ZVCUIManager.eUIBaseRect.UIFrontCommon);

        return s_LoadedUIData;
    }

    public void InitUI()
    {
        ZVCUtil.SetBindFunction(m_comBtnLogin, OnLoginButton);
        // Clearing first keeps a repeated InitUI from stacking handlers, which would start several
        // logins with one touch.
        m_NUF_LOGIN_SCREEN.Clear();
        m_NUF_LOGIN_SCREEN.Add(PointerEventKind.PointerClick, _ => TouchLogin());
        SetLabelText(m_lbVersion, AppVersion.Text);
        Object.Hide();
    }

    public void Open()
    {
        Object.Show();
        var storedId = StoredSettings.Store.GetString(ZVCPMNone.AuthNone.LoginIdKey);
        // The panel needs both conditions: no publisher and no stored id. With an id stored, or
        // with a publisher, a touch is enough.
        ShowLoginPanel(IsPublisherNoneType() && storedId.Length == 0);
        UIOpened();
    }

    public override void CloseInternal() => Object.Hide();

    public override void OnBackButton() =>
        ZVCPopupOKCancel.OpenOKCancelBoxbyStringID("SI_DP_WARNING", "SI_DP_LOBBY_CHECK_QUIT_GAME", ZVCMain.QuitGame);

    public void UpdateLoginMsgUI()
    {
    }

    public void SetLoginTouchDelay()
    {
    }

    public void AfterLoginToPublisherCompleted(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
    {
        ZVMPopUpBox.CloseWaitBox();
        Statistics.LogClientAction(ZVCPMStatistics.eClientAction.AfterSyncAccountComplete);
    }

    /// <summary>What was typed is asked for no more.</summary>
    public void SaveIDPass()
    {
        // Without the panel nobody has typed anything, and saving the fields would overwrite the
        // stored id and password.
        if (!m_bShowUpLoginPanel)
            return;

        Log.Debug($"[Login] SaveIDPass ID[{m_IFID.Text}]");
        StoredSettings.Store.SetString(ZVCPMNone.AuthNone.LoginIdKey, m_IFID.Text);
        StoredSettings.Store.Save();
        // The password goes to the credential store, apart from the id, which lies in the ordinary
        // settings.
        CredentialStore.Current.Set(ZVCPMNone.AuthNone.PasswordEntry, m_IFPassword.Text);
    }

    public void TouchLogin()
    {
        // A touch beside the panel must not sign in before the id has been stored.
        if (!m_bShowUpLoginPanel)
            OnLogin();
    }

    /// <summary>The login request reads what is stored, so it is stored first.</summary>
    void OnLoginButton()
    {
        SaveIDPass();
        OnLogin();
    }

    /// <summary>
    /// Does nothing when there is no scene manager or no login scene.
    /// </summary>
    static void OnLogin() => ZVCScenManager.GetScenManager()?.Get_SCEN_LOGIN()?.TryLogin();

    void ShowLoginPanel(bool bShow)
    {
        m_bShowUpLoginPanel = bShow;
        m_objNUF_LOGIN_DEV_LOGIN.SetActive(bShow);
        // The panel and the text take turns: exactly one of them is active.
        m_lbNUF_LOGIN_UPDATE_Text.SetActive(!bShow);
    }
}
