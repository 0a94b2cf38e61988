namespace Veltrane.Client;

/// <param name="strKey">The key of a text, or the label itself.</param>
public readonly record struct ConsoleMainMenu(DEV_CONSOLE_MENU_TYPE type, string strKey);
