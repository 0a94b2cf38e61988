/*
 * Opens and closes on the key, and joins the menu to the pages. InitUI hands the menu the main
 * buttons and, for pages with entries, their handlers. After that a click runs from the menu
 * either to ShowPage or straight to the page's OnButton or OnToggle. Pages are found by their menu
 * type, so each needs a type of its own.
 */
namespace Veltrane.Client;

/// <summary>
/// The developers' console, on F1 in builds with cheats. It has no cheats for the server, which knows no such messages: the local
/// server's control commands do that.
/// </summary>
[ScreenLayout(Bundle, "ZVM_UI_DEV_CONSOLE", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCUIDevConsoleNew : SingleScreen<ZVCUIDevConsoleNew>
{
    public const string Bundle = "AB_UI_DEV_CONSOLE";

    public ZVCUIDevConsoleMenu m_ContentMenu = null!;
    public List<ZVCUIDevConsoleContentBase> m_Contents = [];
    public ZVCUIComStateButton m_btnClose = null!;
    public Label m_lbPatchVersion = null!;
    public Label m_lbServerTime = null!;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.NEVER_UNLOAD;

    public override string MenuName => "Developer console";

    /// <summary>Every frame.</summary>
    public static void CheckKey()
    {
        // Tested before Instance is touched, so without cheats this path never asks for the
        // console.
        if (!ZVCDefineManager.DEFINE_USE_CHEAT || !Input.IsPressed(Key.F1))
        {
            return;
        }

        if (IsInstanceOpen)
        {
            CheckInstanceAndClose();
        }
        else
        {
            Instance?.Open();
        }
    }

    public void Open()
    {
        Object.Show();
        m_lbPatchVersion.Text = $"{AppVersion.Text}, contents {ZVMContentsVersionManager.CurrentVersion}";
        UIOpened();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        m_ContentMenu.Init([.. m_Contents.Select(static page => page.Menu)], ShowPage);
        // The log page is not of this type and so gets no entries.
        foreach (var page in m_Contents.OfType<ZVCUIDevConsoleContentBase2>())
        {
            m_ContentMenu.Init(page.Menu.type, page.m_lstSecondMenu, page.OnButton, page.OnToggle);
        }

        // Sets just the page and not the menu's entries. That fits, as the entries start hidden
        // and the log has none.
        ShowPage(DEV_CONSOLE_MENU_TYPE.LOG);
    }

    protected override void OnFrame() => m_lbServerTime.Text = $"Server {ZVCSynchronizedTime.ServiceTime:yyyy-MM-dd HH:mm:ss}";

    /// <summary>
    /// Activates one page and deactivates the others; pages that load their data in OnActivated
    /// rely on this.
    /// </summary>
    void ShowPage(DEV_CONSOLE_MENU_TYPE shown) => m_Contents.ForEach(page => page.Object.SetActive(page.Menu.type == shown));
}
