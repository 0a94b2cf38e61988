/*
 * Lists the kinds of unit state, with the invalid kind as the default 0.
 */
namespace Veltrane.Model;

public enum ZVM_UNIT_STATE_TYPE : short
{
    NUST_INVALID,
    NUST_START,
    NUST_ASTAND,
    NUST_MOVE,
    NUST_DAMAGE,
    NUST_ATTACK,
    NUST_SKILL,
    NUST_DIE,
    NUST_FINISH,
}
