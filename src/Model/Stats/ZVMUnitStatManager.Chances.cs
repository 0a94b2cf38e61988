/*
 * Decides from stats, statuses and chance whether a hit is evaded and whether it is critical.
 * GetEvade settles forced results first and then turns to the rates. IsCritical is told whether
 * the hit was evaded and does not roll if it was. Both draw through Roll.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;
using static Veltrane.Model.ZVM_UNIT_STATUS_EFFECT;

namespace Veltrane.Model;

// Whether a hit strikes at all, and whether it is critical.
public static partial class ZVMUnitStatManager
{
    public static bool GetEvade(ZVMUnit atkUnit, ZVMUnit defUnit, bool bBuffDamage, float fDefHPRate, ZVMEventAttack? cZVMEventAttack)
    {
        if (bBuffDamage)
        {
            return false;
        }

        // If both a hit and a miss are forced, the rates decide.
        var forcedHit = atkUnit.HasStatus(NUSE_FORCE_HIT) || cZVMEventAttack?.m_bCleanHit == true;
        var forcedMiss = atkUnit.HasStatus(NUSE_FORCE_MISS) || defUnit.HasStatus(NUSE_FORCE_EVADE);
        if (forcedHit != forcedMiss)
        {
            return forcedMiss;
        }

        var evade = Grow(defUnit.m_UnitFrameData.m_StatData.m_StatFinal, NST_EVADE, NST_HP_GROWN_EVADE_RATE, fDefHPRate);
        // With a constant of 100, an evade of 50 gives 50 / 150, about 0.33.
        var evadeRate = evade / (evade + m_fConstEvade);
        // The hit rate is a threshold, not a deduction: a lower evade rate fails without a roll,
        // an equal or higher one rolls at its full chance.
        return evadeRate >= GetHitRate(atkUnit.m_UnitFrameData.m_StatData.m_StatFinal) && Roll(evadeRate);
    }

    static float GetHitRate(StatMap attacker)
    {
        var hit = attacker[NST_HIT];
        return hit / (hit + m_fConstHit);
    }

    // The server draws in the same way: a chance of 0 still succeeds once in 10,000 times.
    static bool Roll(float chance) => ZVMRandom.Range(0, 10000) <= (int)(chance * 10000);

    static bool IsCritical(in DamageHit hit, bool isEvaded)
    {
        if (hit.AttackerStats is not { } attacker)
        {
            return false;
        }

        var isForced = hit.Event?.m_bForceCritical ?? false;
        var succeeds = isForced;
        if (!isForced && !isEvaded && !hit.IsOverAttackCount)
        {
            var chance = (attacker[NST_CRITICAL] - hit.DefenderStats[NST_CRITICAL_RESIST]) / m_fConstCritical;
            succeeds = Roll(chance.Clamp(0, 0.85f));
        }

        // These exclusions beat even a forced critical, whereas evasion and the attack count only
        // prevent the roll.
        return succeeds && !hit.IsBuffDamage && !(hit.Event?.m_bNoCritical ?? false);
    }

    /// <summary>
    /// A resistance above the attacker's rate gives 0, not a penalty.
    /// </summary>
    static float GetCriticalBonus(in DamageHit hit) =>
        hit.AttackerStats is { } attacker
            ? (attacker[NST_CRITICAL_DAMAGE_RATE] - hit.DefenderStats[NST_CRITICAL_DAMAGE_RESIST_RATE]).Clamp(0, 5)
            : 0;
}
