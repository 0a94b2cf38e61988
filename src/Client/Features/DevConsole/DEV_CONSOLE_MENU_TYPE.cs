/*
 * Ties each page to its main button and its entries.
 */
namespace Veltrane.Client;

/// <summary>The console's pages.</summary>
public enum DEV_CONSOLE_MENU_TYPE
{
    LOG,
    SYSTEM,
    GAME,
    TEST,
    SHOP,
    PVP,
    CHEAT,
    MAX,
}
