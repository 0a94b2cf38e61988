namespace Veltrane.Client;

/// <param name="strKey">The key of a text, or the label itself.</param>
public readonly record struct ConsoleSubMenu(
    DEV_CONSOLE_SUB_MENU type,
    string strKey,
    SUB_MENU_TYPE stype = SUB_MENU_TYPE.BUTTON,
    bool bWarning = false
);
