/*
 * Offers a switch for the frame rate, which DebugDisplay reads through GetShowDebugFrame, and a
 * button that cuts the connection.
 */
namespace Veltrane.Client;

public sealed class ZVCUIDevConsoleContentSystem : ZVCUIDevConsoleContentBase2
{
    static bool m_ShowDebugFrame;

    public override ConsoleMainMenu Menu => new(DEV_CONSOLE_MENU_TYPE.SYSTEM, "System");

    public override List<ConsoleSubMenu> m_lstSecondMenu { get; } =
    [
        new(DEV_CONSOLE_SUB_MENU.SHOW_FRAME, "Frame rate", SUB_MENU_TYPE.CHECK_BOX),
        new(DEV_CONSOLE_SUB_MENU.DISCONNECT, "Cut the connection", bWarning: true),
    ];

    public static bool GetShowDebugFrame() => m_ShowDebugFrame;

    /// <summary>
    /// The page has one button and one check box, so neither handler looks at the entry; a second
    /// of either kind would need a switch.
    /// </summary>
    public override void OnButton(DEV_CONSOLE_SUB_MENU entry) => ZVCUniConnect.DisconnectTest();

    public override void OnToggle(DEV_CONSOLE_SUB_MENU entry, bool isOn)
    {
        m_ShowDebugFrame = isOn;
        DebugDisplay.Start();
    }
}
