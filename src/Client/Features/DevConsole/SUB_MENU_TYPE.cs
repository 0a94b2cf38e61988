/*
 * Decides whether an entry reports clicks or an on/off state.
 */
namespace Veltrane.Client;

public enum SUB_MENU_TYPE
{
    BUTTON,
    CHECK_BOX,
}
