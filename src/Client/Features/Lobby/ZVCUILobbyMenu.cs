/*
 * Runs the two-panel menu: the selected tab, the dots over the tabs, the panels' opacity and the
 * place before the camera. Tab toggles, the spinner and calls to SetMenu all end in _SetMenu,
 * which selects the toggle, starts the animations and stores s_eCurrentMenu. OnFrame then fades
 * the panels by that stored tab and follows the camera. Init has to come first, since it keeps the
 * original position and the lobby, which the dots and button animations ask.
 */
using System.Numerics;
using eUIMenu = Veltrane.Client.ZVCUILobby.eUIMenu;

namespace Veltrane.Client;

/// <summary>
/// The menu that stands beside the characters: two panels, back to back, on a spinner. It keeps its place before the drifting camera.
/// </summary>
public sealed partial class ZVCUILobbyMenu : Component
{
    public enum MenuTab
    {
        Home,
        Manage,
        /// <summary>
        /// The number of tabs, used as the spinner's size and as the end of the loop in
        /// PlayAnimation, so it has to stay last.
        /// </summary>
        MenuTab_MAX,
    }

    /// <summary>Less than this cannot be seen.</summary>
    const float MENU_MIN_ALPHA = 0.02f;
    const float CameraDistance = 1000;
    const float EdgeMargin = 32;

    /// <summary>The lobby opens where the player left it.</summary>
    static MenuTab s_eCurrentMenu = MenuTab.Home;

    static readonly eUIMenu[] lstMenuHome =
    [
        eUIMenu.Operation,
        eUIMenu.DeckSetup,
        eUIMenu.UnitList,
        eUIMenu.PVP,
        eUIMenu.Contract,
        eUIMenu.Office,
        eUIMenu.Worldmap,
        eUIMenu.VeltranePass,
    ];

    /// <summary>
    /// VeltranePass stands in both lists, so its notification counts for either tab whenever that
    /// tab's dot is recomputed.
    /// </summary>
    static readonly eUIMenu[] lstMenuManage =
    [
        eUIMenu.Friends,
        eUIMenu.Inventory,
        eUIMenu.LeaderBoard,
        eUIMenu.Collection,
        eUIMenu.Guild,
        eUIMenu.VeltranePass,
    ];

    ZVCUILobby? m_UILobby;
    Vector3 m_vRelativePosToCamera;
    Vector3 m_vOriginalPos;

    public ZVCUIComToggle? m_cbtnTopHome;
    public SceneObject? m_objHomeNotify;
    public ZVCUIComToggle? m_cbtnTopManage;
    public SceneObject? m_objManageNotify;
    public ZVCUIComSpin? m_UISpin;
    public ZVCUILobbyMenuPanel? m_HomePanel;
    public ZVCUILobbyMenuPanel? m_ManagePanel;

    /// <summary>Of the menu's middle, for a view as wide as high. It never comes nearer to the edge than its own width allows.</summary>
    public float m_fXPosFromRight = 300;

    public float m_fSideMenuMaxAlpha = 0.5f;

    /// <summary>Alpha change per second.</summary>
    public float m_fSelectedMenuAlphaSpeed = 2;

    public void Init(ZVCUILobby lobby)
    {
        // Has to be read before the first frame, because OnFrame overwrites the position, and
        // before SetRelativePostionByCamera, which builds on its Y and Z.
        m_vOriginalPos = Object.Position;
        m_UILobby = lobby;
        if (m_UISpin is { } spin)
        {
            spin.Init((int)MenuTab.MenuTab_MAX, lobby);
            spin.dOnSelectItem += OnSpinMenuSelected;
        }

        BindTop(m_cbtnTopHome, MenuTab.Home);
        BindTop(m_cbtnTopManage, MenuTab.Manage);
        InitButtons(lobby);
    }

    public void SetData(ZVMUserData? userData)
    {
        CheckNotifyHome();
        CheckNotifyManage();
        SetMenu(s_eCurrentMenu, bAnimate: false);
    }

    public void PlayIntro() => GetCanvasGroup(s_eCurrentMenu)?.PlayIntroAnimation();

    public void SetMenu(MenuTab menu, bool bAnimate)
    {
        _SetMenu(menu);
        m_UISpin?.RotateToIndex((int)menu, bAnimate);
    }

    /// <summary>The player has turned the spinner by hand.</summary>
    public void OnSpinMenuSelected(int index) => _SetMenu((MenuTab)index);

    public void CheckNotifyHome() => UpdateTopButton(MenuTab.Home);

    public void CheckNotifyManage() => UpdateTopButton(MenuTab.Manage);

    public void UpdateTopButton(MenuTab menu)
    {
        if (m_UILobby is not { } lobby)
        {
            Log.Error("UILobby Reference null!");
            return;
        }

        // One button with a notification is enough to light the dot. A listed menu without a
        // registered button counts as having none.
        ZVCUtil.SetGameobjectActive(GetNotifyObject(menu), GetLstMenuButton(menu).Any(lobby.MenuHasNotify));
    }

    /// <summary>
    /// Whatever is not Manage counts as home, here and in the three lookups below. A further tab
    /// would get home's list and objects until all four know it.
    /// </summary>
    public static IReadOnlyList<eUIMenu> GetLstMenuButton(MenuTab menu) => menu == MenuTab.Manage ? lstMenuManage : lstMenuHome;

    public SceneObject? GetNotifyObject(MenuTab menu) => menu == MenuTab.Manage ? m_objManageNotify : m_objHomeNotify;

    public ZVCUIComToggle? GetMenuButton(MenuTab menu) => menu == MenuTab.Manage ? m_cbtnTopManage : m_cbtnTopHome;

    public ZVCUILobbyMenuPanel? GetCanvasGroup(MenuTab menu) => menu == MenuTab.Manage ? m_ManagePanel : m_HomePanel;

    /// <summary>Near the right edge of whatever shape the window has.</summary>
    public void SetRelativePostionByCamera()
    {
        if (ZVCCamera.GetCamera() is { } camera)
        {
            var aspect = ZVCCamera.GetScreenRatio(bSafeRect: false);
            // The field of view is in degrees, and PI / 360 halves it and turns it into radians in
            // one step. At 90 degrees the tangent is 1, so with an aspect of 2 the right edge lies
            // 2000 from the centre at a distance of 1000.
            var halfWidth = aspect * CameraDistance * MathF.Tan(camera.FieldOfView * MathF.PI / 360);
            // With an aspect of 2 and the default 300, the middle stands 600 from the edge. At an
            // aspect of 0.5 that would be 150, so a menu 500 wide is held at 250 + 32 = 282
            // instead.
            var fromRight = Math.Max(aspect * m_fXPosFromRight, (Object.Size.X / 2) + EdgeMargin);
            m_vRelativePosToCamera = new Vector3(halfWidth - fromRight, m_vOriginalPos.Y, m_vOriginalPos.Z + CameraDistance);
        }
    }

    protected override void OnFrame()
    {
        if (ZVCCamera.GetCamera() is { } camera)
        {
            // Only the camera's position is new in each frame. The offset changes when
            // SetRelativePostionByCamera runs, so a new screen ratio needs that call.
            Object.Position = camera.Object.Position + m_vRelativePosToCamera;
        }

        m_menuEventPass?.UpdateEventPassEnabled();
        SetCanvasAlpha(MenuTab.Home);
        SetCanvasAlpha(MenuTab.Manage);
    }

    void BindTop(ZVCUIComToggle? toggle, MenuTab menu) =>
        ZVCUtil.SetToggleValueChangedDelegate(
            toggle,
            isOn =>
            {
                // Switching off is ignored; otherwise the tab being left would select itself
                // again.
                if (isOn)
                {
                    SetMenu(menu, bAnimate: true);
                }
            }
        );

    /// <summary>
    /// Leaves the spinner alone, so a turn by hand, which arrives through OnSpinMenuSelected, is
    /// not answered with another rotation. SetMenu adds the rotation for the other callers.
    /// </summary>
    void _SetMenu(MenuTab menu)
    {
        GetMenuButton(menu)?.Select(true, bForce: true);
        PlayAnimation(menu);
        s_eCurrentMenu = menu;
    }

    void PlayAnimation(MenuTab target)
    {
        // Goes through both tabs, because the one being left must be told false just as the chosen
        // one is told true.
        for (var tab = MenuTab.Home; tab < MenuTab.MenuTab_MAX; tab++)
        {
            GetCanvasGroup(tab)?.PlaySelectAnimation(tab == target);
            foreach (var menu in GetLstMenuButton(tab))
            {
                m_UILobby?.PlayButtonAnimation(menu, tab == target);
            }
        }
    }

    /// <summary>The panel behind shows faintly while the menu turns. It must not be hit there.</summary>
    void SetCanvasAlpha(MenuTab menu)
    {
        if (GetCanvasGroup(menu) is not { } panel)
        {
            return;
        }

        var isSelected = menu == s_eCurrentMenu;
        if (!isSelected)
        {
            // Opacity falls evenly with the distance that the spinner reports: with a maximum of
            // 0.5 it is 0.5 at 0, 0.25 at half a step and 0 at a whole one. Without a spinner the
            // distance counts as 1 and the panel is invisible. At 0.97 the result is 0.015, below
            // MENU_MIN_ALPHA, and becomes 0, as do negative values.
            var alpha = m_fSideMenuMaxAlpha * (1 - MathF.Abs(m_UISpin?.GetDeltaIndex((int)menu) ?? 1));
            panel.alpha = alpha < MENU_MIN_ALPHA ? 0 : alpha;
        }
        else if (panel.alpha < 1)
        {
            // Starts from whatever opacity the panel had while unselected, so there is no jump. At
            // a speed of 2, the way from 0.5 to 1 takes a quarter of a second, after which the
            // check above ends it.
            panel.alpha += Time.Delta * m_fSelectedMenuAlphaSpeed;
        }

        panel.m_CanvasGroup?.CatchesHits = isSelected;
    }
}
