/*
 * Tells two summon conditions apart; PHASE is the default value.
 */
namespace Veltrane.Model;

public enum WARFARE_SUMMON_CONDITION
{
    PHASE,
    SUMMONEE_IS_DEAD,
}
