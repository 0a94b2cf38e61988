/*
 * Runs the title screen's life: loading, opening, hiding, the frame timers and the path to a
 * sign-in. InitUI binds the controls and loads the background, leaving both hidden; Open then
 * fills in the state and shows them. Touches, the Enter key and the login button all end in
 * OnLogin, which checks consent, then the maintenance delay, then takes over the typed server and
 * calls TryLogin. The background lies on another canvas, so every step that shows or hides the
 * viewer has to do the same for m_objBack.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>The title screen. A touch anywhere signs in; where no id is stored yet, a panel asks for it first.</summary>
public sealed partial class ZVCUILoginViewer : ZVCUIBase
{
    const string Bundle = "ab_ui_login_loc";
    const string Asset = "NUF_LOGIN_PREFAB";
    const float LOGIN_PANEL_SHOW_UP_TIME = 2.5f;
    const float LOGIN_TOUCH_DELAY_TIME = 60;

    static ZVCUIManager.LoadedUIData? s_LoadedUIData;

    /// <summary>The panel is wanted: touching the screen does nothing.</summary>
    bool m_bShowUpLoginPanel;
    /// <summary>
    /// Seconds since the last Open. It delays the return of a hidden login panel.
    /// </summary>
    float m_fUpdateTime;

    /// <summary>Seconds for which a server under maintenance is left alone.</summary>
    float m_loginTouchDelay;

    public PointerTriggers m_NUF_LOGIN_SCREEN = null!;
    public SceneObject m_lbNUF_LOGIN_UPDATE_Text = null!;
    public Label m_lbVersion = null!;
    public ZVCUIAgreementNotice? m_AgreementNotice;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "로그인";

    public static ZVCUIManager.LoadedUIData OpenNewInstanceAsync()
    {
        // One instance is shared for as long as the manager calls it valid; after that, the next
        // call starts a new load.
        if (s_LoadedUIData is null || !ZVCUIManager.IsValid(s_LoadedUIData))
        {
            s_LoadedUIData = ZVCUIManager.OpenNewInstanceAsync<ZVCUILoginViewer>(Bundle, Asset, ZVCUIManager.eUIBaseRect.UIFrontCommon);
        }

        return s_LoadedUIData;
    }

    public void InitUI()
    {
        // Cleared before adding, so that one click does not sign in twice.
        m_NUF_LOGIN_SCREEN.Clear();
        m_NUF_LOGIN_SCREEN.Add(PointerEventKind.PointerClick, _ => TouchLogin());
        SetLabelText(m_lbVersion, GetVersionText());
        BindAccount();
        BindServers();
        BindDeveloperButtons();
        BindPublisherButtons();
        m_AgreementNotice?.InitUI();
        LoadBack();
        Object.Hide();
        m_objBack?.Hide();
    }

    public void Open()
    {
        // The picture is fitted before it is shown, because the camera's view may have changed
        // since it was loaded.
        RescaleBack();
        Object.Show();
        m_objBack?.ShowAgain();
        m_fUpdateTime = 0;
        LoadLastEditServerAddress();
        Log.Debug($"[Login] Open PublisherModule[{PublisherType}]");
        // The panel opens by itself only without a publisher and with no id stored. With a stored
        // id the first touch signs in directly.
        ShowLoginPanel(IsPublisherNoneType() && !StoredSettings.Store.Has(ZVCPMNone.AuthNone.LoginIdKey));
        ShowDeveloperButtons();
        ShowLogos();
        SetLoginMessageUI();
        UIOpened();
    }

    /// <summary>A panel that something has hidden comes back by itself.</summary>
    protected override void OnFrame()
    {
        m_fUpdateTime += Time.Delta;
        // Stops at 0, the value at which OnLogin lets a touch through again.
        m_loginTouchDelay = Math.Max(0, m_loginTouchDelay - Time.Delta);
        // Example: a panel hidden 1 second after Open returns once 2.5 seconds have passed; one
        // hidden after 10 seconds returns on the next frame. ShowLoginPanel(false) clears the
        // flag, so a panel closed that way stays closed.
        if (m_bShowUpLoginPanel && !m_objNUF_LOGIN_DEV_LOGIN.ActiveSelf && m_fUpdateTime > LOGIN_PANEL_SHOW_UP_TIME)
        {
            m_objNUF_LOGIN_DEV_LOGIN.Show();
        }
    }

    public override void CloseInternal()
    {
        Object.Hide();
        // Closing only hides the picture. It stays loaded for the next Open until OnCloseInstance
        // releases it.
        m_objBack?.Hide();
    }

    public override void Hide()
    {
        base.Hide();
        m_objBack?.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        m_objBack?.Show();
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        // The camera is placed first, since RescaleBack fits the picture to what the camera sees.
        ZVCCamera.SetPos(0, 0, ZVC_SCEN_LOGIN.GetCameraDistance(), true, true);
        RescaleBack();
    }

    public override void OnCloseInstance() => CloseBack();

    protected override void OnDestroyed()
    {
        CloseMessage();
        base.OnDestroyed();
    }

    /// <summary>A panel that the player has asked for goes first.</summary>
    public override void OnBackButton()
    {
        // A stored id means that a touch can sign in without the panel, so it may be closed. With
        // no id the panel is needed, and Back offers to quit instead.
        if (m_bShowUpLoginPanel && StoredSettings.Store.Has(ZVCPMNone.AuthNone.LoginIdKey))
        {
            ShowLoginPanel(false);
        }
        else
        {
            ZVCUILobby.OpenQuitApplicationPopup();
        }
    }

    /// <summary>The server has just said that it is under maintenance.</summary>
    public void SetLoginTouchDelay()
    {
        // The delay applies only where one of the two defines in brackets is set, and never with
        // the extra-download define.
        if (
            !ZVCDefineManager.DEFINE_PC_EXTRA_DOWNLOAD_IN_EXE_FOLDER
            && (ZVCDefineManager.DEFINE_TL_GB || ZVCDefineManager.DEFINE_USE_TOUCH_DELAY)
        )
        {
            // OnFrame counts these 60 seconds down. Until they have run out, OnLogin answers with
            // the maintenance box instead of calling the server.
            m_loginTouchDelay = LOGIN_TOUCH_DELAY_TIME;
        }
    }

    public void TouchLogin()
    {
        if (!m_bShowUpLoginPanel)
        {
            OnLogin();
        }
    }

    void OnLogin()
    {
        Log.Debug($"[Agreement] OnLogin Opened[{ZVCUIAgreementNotice.IsRequired}]");
        // Consent comes before all else. Running InitUI again shows the notice with its stored
        // state, and the message tells the player what is missing.
        if (ZVCUIAgreementNotice.IsRequired && !ZVCUIAgreementNotice.IsAgreementChecked())
        {
            m_AgreementNotice?.InitUI();
            ZVCPopupMessageManager.AddPopupMessage(ZVCUIAgreementNotice.PopupMessage, ZVCPopupMessage.eMessagePosition.Middle);
            return;
        }

        if (m_loginTouchDelay > 0)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_UNDER_MAINTENANCE);
            // Fetches the operator's message again, as it may have changed during the maintenance.
            UpdateLoginMsgUI();
            return;
        }

        // Only a running field is applied; otherwise the present connection stays. An unreadable
        // port also leaves it unchanged, and the sign-in goes on with it.
        if (m_IFServerAddress is { IsRunning: true })
        {
            LoadConnectionAddressFromUI();
        }

        ZVCScenManager.GetScenManager()?.Get_SCEN_LOGIN()?.TryLogin();
    }

    static string GetVersionText()
    {
        var text = $"{ZVCUtilString.GetAppVersionText()} {ZVCConnectionInfo.s_ServerType}";
        if (ZVCUtil.PatchVersion.Length > 0)
        {
            // Only the piece after the last underscore is shown: "x_y_57" adds " A.57", and a text
            // without an underscore is added whole. The EA version below is cut the same way,
            // behind " E.".
            text += $" A.{ZVCUtil.PatchVersion.Split('_')[^1]}";
        }

        return ZVCUtil.PatchVersionEA.Length > 0 ? $"{text} E.{ZVCUtil.PatchVersionEA.Split('_')[^1]}" : text;
    }
}
