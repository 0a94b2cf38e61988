/*
 * Shapes one shared bar to the wishes of whichever screen or popup is in front. InitUI binds the
 * buttons and must come first; Open then picks the visible parts from the mode, fills the counters
 * and slides the bar in, and Close hides it. The row of counters can leave the bar to lie above a
 * popup, so Open and Close both bring it home when it is no longer wanted there. OnFrame turns
 * hotkeys into the same actions as the buttons, relying on m_bOpen and the guide key that Open
 * stored.
 */
namespace Veltrane.Client;

/// <summary>The bar at the top of every screen: the way back and home, what the player owns, and the shared menu.</summary>
public sealed partial class ZVCUIUpsideMenu : Component
{
    public enum eMode
    {
        Disable,
        Normal,
        BackButtonOnly,
        LeftsideOnly,

        /// <summary>The counts above a popup; the rest stays as the screen behind it left it.</summary>
        ResourceOnly,

        /// <summary>The screen has no wish.</summary>
        Invalid,
    }

    const float DimmedAlpha = 0.5f;

    /// <summary>
    /// Tells Open whether the bar was already up, and makes a second Close do nothing.
    /// </summary>
    bool m_bOpen;
    string m_GuideStrID = "";

    public SceneObject objBackMenuRoot = null!;
    public ZVCUIComStateButton btnBackButton = null!;
    public Label lbBackButtonTitleText = null!;
    public SceneObject objResourceRoot = null!;
    public SceneObject objSubMenuRoot = null!;
    public SceneObject? goRootGuide;
    public ZVCUIComStateButton? csbtnGuide;
    public SceneObject? objHome;
    public ZVCUIComStateButton? cbtnHome;
    public OpacityGroup? cgBackButton;
    public OpacityGroup? cgSubMenu;
    public OpacityGroup? cgResources;
    public ZVCUIComStateButton? m_btnChat;
    public ZVCUIComStateButton? m_cbtnMail;
    public SceneObject? objNewMail;
    public ZVCUIComStateButton? m_cbtnOption;
    public ZVCUIComStateButton? m_cBtnHamburger;
    public SceneObject? m_objHamburgerNotify;
    public ZVCUIRectMove? m_rmRectMove;

    /// <summary>Between the title and what the player owns, as shares of the bar's width; null where one of them is missing.</summary>
    public (float Left, float Right)? FreePart
    {
        get
        {
            // With the counters moved above a popup, the two edges no longer belong to the same
            // row, so there is no free part to measure.
            if (!Object.IsActive || !objBackMenuRoot.IsActive || !objResourceRoot.IsActive || objResourceRoot.Parent != resourceHome)
            {
                return null;
            }

            var (bar, owned) = (ZVCCamera.GetWorldRect(Object, out _), ZVCCamera.GetWorldRect(objResourceRoot, out _));
            var title = ZVCCamera.GetWorldRect(goRootGuide is { IsActive: true } guide ? guide : lbBackButtonTitleText.Object, out _);
            // Both edges are measured from the bar's left and divided by its width: a bar from 100
            // to 1100 with the title ending at 400 and the counters starting at 800 gives (0.3,
            // 0.7).
            return ((title.Right - bar.Left) / bar.Width, (owned.Left - bar.Left) / bar.Width);
        }
    }

    public void InitUI()
    {
        Object.Hide();
        // Remembers the row's parent and place, so it has to run before anything moves the row
        // above a popup.
        FindResourceRow();
        ZVCUtil.SetBindFunction(cbtnHome, ZVCUIManager.OnHomeButton);
        ZVCUtil.SetBindFunction(btnBackButton, ZVCUIManager.OnBackButton);
        ZVCUtil.SetBindFunction(csbtnGuide, OnInformationButton);
        ZVCUtil.SetBindFunction(m_cbtnMail, OnMailButton);
        ZVCUtil.SetBindFunction(m_cbtnOption, OnOptionButton);
        ZVCUtil.SetBindFunction(m_cBtnHamburger, OnHamburgerButton);
        // OnDestroyed takes off one subscription, so InitUI may run only once for each bar. The
        // flag is also read right away, since the event tells only of later changes.
        ZVCMailManager.dOnMailFlagChange += SetNewMail;
        SetNewMail(ZVCMailManager.HasNewMail());
        SetHamburgerNotify(false);
    }

    /// <summary>Takes the shape that a screen wants.</summary>
    public void Open(IReadOnlyList<int> lstResource, eMode mode, string name, string guideStrID, bool disableSubMenu)
    {
        Object.Show();
        // Has to be asked before m_bOpen is set below. If the bar is already open, its back menu
        // and sub menu stay as they are.
        if (!m_bOpen && mode == eMode.ResourceOnly)
        {
            // The screen behind the popup has no bar, and an earlier one's must not shine through.
            objBackMenuRoot.Hide();
            objSubMenuRoot.Hide();
        }

        if (mode == eMode.ResourceOnly)
        {
            // The counts take their place in the bar before they move above the popup: up there nothing puts them in a row with the rest.
            SetParentOfResources(abovePopups: false);
            objResourceRoot.Show();
            UpdateResourceUI(ZVCScenManager.CurrentUserData(), lstResource);
            LayoutPass.RunNow(Object);
        }

        m_bOpen = true;
        // Any mode but ResourceOnly brings the row home here, before OpenWithBackButton decides
        // whether it shows. While the scene manager is awaited the row stays home even for
        // ResourceOnly.
        SetParentOfResources(mode == eMode.ResourceOnly && !ZVCScenManager.IsAwaited);
        if (ZVCScenManager.IsAwaited)
        {
            // While awaited, the mode has no say in the parts: only the title and the way back
            // remain, without home, counters or sub menu.
            OpenWithBackButton(name, ZVCUIManager.OnBackButton, bShowHome: false, bShowResource: false, bShowSub: false);
        }
        else if (mode is eMode.Normal or eMode.BackButtonOnly or eMode.LeftsideOnly)
        {
            var isNormal = mode == eMode.Normal;
            // Normal shows home, counters and sub menu; LeftsideOnly shows home alone of these;
            // BackButtonOnly shows none of them.
            OpenWithBackButton(name, ZVCUIManager.OnBackButton, mode != eMode.BackButtonOnly, isNormal, isNormal);
            if (isNormal)
            {
                SetHamburgerNotify(ZVCAlarmManager.CheckAllNotify(ZVCScenManager.CurrentUserData()));
            }
        }

        // BackButtonOnly and LeftsideOnly hide the row and need no counts, and ResourceOnly has
        // filled it above.
        if (mode == eMode.Normal)
        {
            UpdateResourceUI(ZVCScenManager.CurrentUserData(), lstResource);
        }

        m_GuideStrID = guideStrID;
        ZVCUtil.SetGameobjectActive(goRootGuide, guideStrID.Length > 0);
        // With disableSubMenu the back button and the sub menu fall to half opacity, while the
        // counters keep an alpha of 1; all three groups stop catching hits.
        Dim(cgBackButton, disableSubMenu, DimmedAlpha);
        Dim(cgSubMenu, disableSubMenu, DimmedAlpha);
        Dim(cgResources, disableSubMenu, 1);
        Move(bOutsideScreen: false, bAnimate: true);
    }

    public void Close()
    {
        if (m_bOpen)
        {
            m_bOpen = false;
            // The row goes home first; left above the popups, it would not be hidden along with
            // the bar.
            SetParentOfResources(abovePopups: false);
            Object.Hide();
        }
    }

    public void OpenWithBackButton(string title, Action? backAction, bool bShowHome, bool bShowResource, bool bShowSub)
    {
        objBackMenuRoot.Show();
        ZVCUtil.SetGameobjectActive(objHome, bShowHome);
        objResourceRoot.SetActive(bShowResource);
        objSubMenuRoot.SetActive(bShowSub);
        // An empty title keeps the text that is already there.
        if (title.Length > 0)
        {
            lbBackButtonTitleText.Text = title;
        }

        ZVCUtil.SetBindFunction(btnBackButton, backAction);
    }

    public void Move(bool bOutsideScreen, bool bAnimate) => m_rmRectMove?.Move(bOutsideScreen ? "Out" : "In", bAnimate);

    public void SetNewMail(bool value) => ZVCUtil.SetGameobjectActive(objNewMail, value);

    public void SetHamburgerNotify(bool value) => ZVCUtil.SetGameobjectActive(m_objHamburgerNotify, value);

    protected override void OnFrame()
    {
        // Asks for the mode of the topmost UI, not the one last passed to Open, so only Normal,
        // BackButtonOnly and LeftsideOnly let the bar answer keys.
        if (!m_bOpen || ZVCUIManager.GetTopmoseUIUpsidemenuMode() is eMode.Disable or eMode.ResourceOnly or eMode.Invalid)
        {
            return;
        }

        // The help key works only where the button does: the screen must have given a guide key
        // and the button must be running.
        if (m_GuideStrID.Length > 0 && csbtnGuide is { IsRunning: true } && ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.Help))
        {
            ZVCInputManager.ConsumeHotKeyEvent(HotkeyEventType.Help);
            OnInformationButton();
        }

        if (m_cBtnHamburger is { IsRunning: true } && ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.HamburgerMenu))
        {
            // It closes the menu, too, in the same frame.
            ZVCInputManager.ConsumeHotKeyEvent(HotkeyEventType.HamburgerMenu);
            OnHamburgerButton();
        }

        if (ZVCInputManager.CheckHotKeyEvent(HotkeyEventType.ShowHotkey))
        {
            ZVCUIComHotkeyDisplay.OpenInstance(csbtnGuide?.Object, HotkeyEventType.Help);
            ZVCUIComHotkeyDisplay.OpenInstance(btnBackButton.Object, HotkeyEventType.Cancel);
            ZVCUIComHotkeyDisplay.OpenInstance(m_cBtnHamburger?.Object, HotkeyEventType.HamburgerMenu);
        }
    }

    /// <summary>
    /// The mail manager's event is static and outlives the bar; without this it would go on calling
    /// a destroyed component.
    /// </summary>
    protected override void OnDestroyed() => ZVCMailManager.dOnMailFlagChange -= SetNewMail;

    static void Dim(OpacityGroup? group, bool disabled, float dimmed)
    {
        if (group is { IsDestroyed: false })
        {
            group.Alpha = disabled ? dimmed : 1;
            group.CatchesHits = !disabled;
        }
    }
}
