/*
 * Names a unit's role; an unset field reads NURT_INVALID, 0.
 */
namespace Veltrane.Model;

public enum ZVM_UNIT_ROLE_TYPE : short
{
    NURT_INVALID,
    NURT_STRIKER,
    NURT_RANGER,
    NURT_DEFENDER,
    NURT_SNIPER,
    NURT_SUPPORTER,
    NURT_SIEGE,
    NURT_TOWER,
}
