/*
 * Tells plain attacks, skills and hypers apart, each with an air variant.
 */
namespace Veltrane.Model;

public enum ZVM_UNIT_ATTACK_STATE_TYPE
{
    INVALID,
    ATTACK,
    AIR_ATTACK,
    SKILL,
    AIR_SKILL,
    HYPER,
    AIR_HYPER,
}
