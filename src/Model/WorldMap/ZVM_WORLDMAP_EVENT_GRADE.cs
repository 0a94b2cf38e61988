/*
 * Tells ordinary events from special ones; an unset grade is WEG_NORMAL.
 */
namespace Veltrane.Model;

public enum ZVM_WORLDMAP_EVENT_GRADE
{
    WEG_NORMAL,
    WEG_SPECIAL,
}
