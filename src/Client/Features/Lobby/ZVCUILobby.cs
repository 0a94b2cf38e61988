/*
 * Sets up the home screen, opens, hides and closes it, and fills its panels from the user's data.
 * Init has to run first: it stores the back layer, binds the touches, registers the buttons and
 * leaves both layers hidden until Open. Open and UnHide refresh buttons and panels, then restart
 * the idle clock through OnTouchScreen. The back layer is an object of its own, so it is shown and
 * hidden here alongside the lobby.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The home screen: the player lands here after the sign-in and returns to it between everything else.</summary>
public sealed partial class ZVCUILobby : ZVCUIBase
{
    ZVCUILobby3D? m_UILobby3D;

    public ZVCUILobbySimpleMenu? m_menuOption;
    public ZVCUILobbyMenuMail? m_menuMail;
    public ZVCUIComStateButton? m_btnHamburger;
    public SceneObject? m_objSurvey;

    ZVCUISurvey? m_ZVCUISurvey;
    public SceneObject? m_objHamburgerNotify;
    public ZVCUILobbyUserInfo m_UIUserInfo = null!;
    public ZVCUILobbyEventPanel m_UIEventPanel = null!;
    public ZVCUIPointExchangeLobby? m_PointExchangeLobby;
    public ZVCUIComEventNotice? m_UIEventNotice;
    public ZVCUIModuleLobby? m_ModuleLobby;
    public OpacityGroup m_CanvasGroup = null!;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "MainLobby";

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    /// <summary>
    /// Asked anew on each access and possibly null, so callers that need a user test it first.
    /// </summary>
    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <summary>Called once for each loaded screen.</summary>
    public void Init(ZVCUILobby3D? LobbyBack)
    {
        m_UILobby3D = LobbyBack;
        Object.AnchoredPosition = Vector2.Zero;
        m_UIUserInfo.Init();
        m_UIEventPanel.Init(this);
        m_ModuleLobby?.Init();
        // Passes this lobby on to the menu of the back layer, which registers the buttons of its
        // two panels here. Only mail and option are registered directly, further down.
        LobbyBack?.Init(this);
        LobbyBack?.SetTouchCallback(OnTouchScreen);
        ZVCUtil.SetBindFunction(m_csbtnUnhideUI, OnTouchScreen);
        m_csbtnUnhideUI?.Object.Hide();
        // Without a survey object the field stays null and OnFrame skips it.
        m_ZVCUISurvey = m_objSurvey is null ? null : new(m_objSurvey);
        Object.Hide();
        LobbyBack?.Object.Hide();
        ZVCUtil.SetBindFunction(m_btnHamburger, OnClickHamburger);
        m_btnHamburger?.SetHotkey(HotkeyEventType.HamburgerMenu, this);
        if (m_menuMail is { } mail)
        {
            mail.Init();
            RegisterButton(eUIMenu.Mail, mail);
        }

        if (m_menuOption is { } option)
        {
            option.Init(null, OnMenuOption, ContentsType.None);
            RegisterButton(eUIMenu.Option, option);
        }
    }

    public void Open(ZVMUserData? userData)
    {
        Object.Show();
        m_UILobby3D?.Object.Show();
        // Without a user the screen still opens: the error is logged, and buttons, panels and the
        // event panel's visibility stay as they were.
        if (userData is null)
        {
            Log.Error("[ZVCUILobby] FATAL : Userdata null");
        }
        else
        {
            UpdateAllButtons(userData);
            Fill(userData);
            m_UIEventPanel.Object.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.LOBBY_SUBMENU));
        }

        m_UIEventPanel.UpdateOfferwallBtn();
        UIOpened();
        m_UILobby3D?.PlayIntro();
        // The last touch may be older than HideUITime, and the menus would then fade soon after
        // opening. With a limit of 15 seconds, a touch 40 seconds ago would already be enough.
        OnTouchScreen();
    }

    public override void UnHide()
    {
        base.UnHide();
        m_UILobby3D?.Object.ShowAgain();
        if (User is { } user)
        {
            Fill(user);
            UpdateAllButtons(user);
        }

        OnTouchScreen();
        // The lobby may be unhidden while another scene is current. The home scene's entry and
        // music are then left alone.
        if (ZVCScenManager.GetScenManager() is { } manager && manager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME)
        {
            manager.Get_SCEN_HOME()?.OnHomeEnter();
            ZVCSoundManager.PlayScenMusic(ZVM_SCEN_ID.NSI_HOME, false);
        }
    }

    public override void Hide()
    {
        base.Hide();
        m_UILobby3D?.Object.Hide();
    }

    public override void CloseInternal()
    {
        // What the idle screen has hidden belongs to others as well.
        UnHideUI();
        // Has to follow UnHideUI, which activates this object again when the menus were faded; in
        // the other order the closed lobby would stay visible.
        Object.Hide();
        CleanUpButtons();
        m_UILobby3D?.CleanUp();
        m_UILobby3D?.Object.Hide();
    }

    public void SetLobbyMenuTab(ZVCUILobbyMenu.MenuTab menu) => m_UILobby3D?.m_UIMenu?.SetMenu(menu, bAnimate: true);

    public void SetEventPanelAutoScroll(bool isOn) => m_UIEventPanel.SetAutoScroll(isOn);

    /// <summary>
    /// Called by Fill when data is set, by OnFrame at the interval of its timer and by
    /// OnPeriodChange, so it must bear being repeated and, from OnFrame, a null user.
    /// </summary>
    public void UpdateEventPanel()
    {
        m_UIEventPanel.CheckReddot();
        m_PointExchangeLobby?.SetData();
        m_UIEventNotice?.SetData(User);
        m_ModuleLobby?.SetData();
    }

    static void OnClickHamburger() => ZVCPopupHamburgerMenu.instance?.OpenUI();

    static void OnMenuOption() => ZVCUIGameOption.Instance?.Open();

    void Fill(ZVMUserData user)
    {
        m_UILobby3D?.SetData(user);
        m_UIUserInfo.SetData(user);
        m_UIEventPanel.SetData(user);
        UpdateEventPanel();
    }
}
