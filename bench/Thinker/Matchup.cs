namespace Veltrane.Bench;

/// <summary>Who is good against whom, as the screens say it.</summary>
static class Matchup
{
    /// <summary>From -3, cannot even reach him, to 3.</summary>
    public static float Of(ZVMUnitTempletBase own, ZVMUnitTempletBase enemy)
    {
        var (role, other) = (own.m_ZVM_UNIT_ROLE_TYPE, enemy.m_ZVM_UNIT_ROLE_TYPE);
        var roles =
            ZVMUnitStatManager.GetBeatenRole(role) == other ? 1
            : ZVMUnitStatManager.GetBeatenRole(other) == role ? -1
            : 0;
        return roles
            + (
                enemy.m_bAirUnit
                    ? ReachesTheAir(own)
                        ? 2
                        : -2
                    : 0
            );
    }

    static bool ReachesTheAir(ZVMUnitTempletBase unit) =>
        unit.m_ZVM_FIND_TARGET_TYPE
            is not (ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND or ZVM_FIND_TARGET_TYPE.NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST);
}
