namespace Veltrane.Client;

/// <summary>Holds the groups of cheats. Only the units' works on this device; the server has no messages for the others.</summary>
public sealed class ZVCUIDevConsoleContentCheat : ZVCUIDevConsoleContentBase2
{
    public override ConsoleMainMenu Menu => new(DEV_CONSOLE_MENU_TYPE.CHEAT, "Units");
}
