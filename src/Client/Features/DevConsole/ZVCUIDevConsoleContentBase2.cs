namespace Veltrane.Client;

/// <summary>A page with buttons and check boxes in the console's menu.</summary>
public abstract class ZVCUIDevConsoleContentBase2 : ZVCUIDevConsoleContentBase
{
    public virtual List<ConsoleSubMenu> m_lstSecondMenu => [];

    public virtual void OnButton(DEV_CONSOLE_SUB_MENU entry) { }

    public virtual void OnToggle(DEV_CONSOLE_SUB_MENU entry, bool isOn) { }
}
