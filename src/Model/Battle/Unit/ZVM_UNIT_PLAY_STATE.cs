/*
 * Tells whether a unit is dead, in play or dying, stored in one byte; an unset value reads as
 * NUPS_DIE.
 */
namespace Veltrane.Model;

public enum ZVM_UNIT_PLAY_STATE : byte
{
    NUPS_DIE,
    NUPS_PLAY,
    NUPS_DYING,
}
