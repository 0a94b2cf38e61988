namespace Veltrane.Client;

/// <summary>A page with buttons and check boxes in the console's menu.</summary>
public abstract class ZVCUIDevConsoleContentBase2 : ZVCUIDevConsoleContentBase
{
    public abstract List<ConsoleSubMenu> m_lstSecondMenu { get; }

    public abstract void OnButton(DEV_CONSOLE_SUB_MENU entry);

    public abstract void OnToggle(DEV_CONSOLE_SUB_MENU entry, bool isOn);
}
