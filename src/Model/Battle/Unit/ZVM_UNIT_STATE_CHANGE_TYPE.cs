/*
 * Tells the start of a unit's state from its end.
 */
namespace Veltrane.Model;

public enum ZVM_UNIT_STATE_CHANGE_TYPE
{
    NUSCT_START,
    NUSCT_END,
}
