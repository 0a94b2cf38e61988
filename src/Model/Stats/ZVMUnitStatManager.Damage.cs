/*
 * Turns one DamageHit into the damage it deals and a result type. GetFinalDamage runs the whole
 * path: it sorts out hits without damage, multiplies the attack by the defence, skill and role
 * factors, adds the critical bonus, varies the result by up to 5 percent, then applies protection,
 * the over-count share, the extra factor and the HP limit. The result type travels along by ref
 * and later steps may overwrite it, so the order of steps decides the label as well as the number.
 * A call can also change the defender, since the defence factor counts the hit towards damage
 * resistance.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model;

// How hard a hit strikes.
public static partial class ZVMUnitStatManager
{
    // The standard attacker and defender of practice battles with fixed damage.
    const float FIXED_DAMAGE_ATTACK_STAT = 10000;
    const float FIXED_DAMAGE_DEFENDER_HP = 100000;

    const float LowestDefenceShare = 0.2f;
    const float OverCountShare = 0.3f;
    const float OverLimitShare = 0.04f;

    public static float GetFinalDamage(in DamageHit hit, out ZVM_DAMAGE_RESULT_TYPE resultType)
    {
        resultType = ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL;
        if (HasNoDamage(hit))
        {
            resultType = ZVM_DAMAGE_RESULT_TYPE.NDRT_NO_MARK;
            return 0;
        }

        // Only a hit with attacker stats counts as evaded, which lets the evaded branch read those
        // stats without a null check.
        var isEvaded = hit is { IsEvaded: true, AttackerStats: not null };
        // Ironwall returns before any factor runs, so the hit deals 1, or 0 as a miss when evaded,
        // and doesn't raise the defender's resist count.
        if (hit.Defender.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_IRONWALL))
        {
            return AtLeastOne(0, isEvaded, ref resultType);
        }

        if (!FindUnits(hit, out var attacker, out var defender))
        {
            return 1;
        }

        var damage =
            GetAttack(hit)
            * GetDefenceFactor(hit, attacker, defender)
            * Get2ndDamageAdjustFactor(hit)
            * GetRoleDamageAdjustFactor(hit, attacker, defender, ref resultType);
        var evadedShare = 1f;
        if (isEvaded)
        {
            // An evaded hit still deals a share: a hit rate of 0.5 with the constant at 0.75 gives
            // 0.5 - 0.75 + 1 = 0.75.
            evadedShare = GetHitRate(hit.AttackerStats!.Value) - m_fConstEvadeDamage + 1;
            resultType = ZVM_DAMAGE_RESULT_TYPE.NDRT_MISS;
        }

        var isCritical = IsCritical(hit, isEvaded);
        if (isCritical)
        {
            resultType = ZVM_DAMAGE_RESULT_TYPE.NDRT_CRITICAL;
        }

        // The critical bonus is added to the full damage, not multiplied in: 1000 with a bonus of
        // 0.5 gives 500 + 1000 = 1500.
        damage = damage * (isCritical ? GetCriticalBonus(hit) : 0) + evadedShare * damage;
        damage = ZVMRandom.Range(damage * 0.95f, damage * 1.05f);
        damage = Protect(hit, damage, ref resultType);
        if (hit.IsOverAttackCount)
        {
            damage *= OverCountShare;
        }

        damage *= GetExtraDamageAdjustFactor(hit, isCritical);
        // The HP limit follows every factor, so none can lift the damage again after it, and the
        // minimum comes last.
        return AtLeastOne(LimitByHP(hit.DefenderStats, damage), isEvaded, ref resultType);
    }

    /// <summary>What a hit deals in practice battles with fixed damage.</summary>
    public static float GetAttackFactorDamage(
        ZVMDamageTempletBase damageTempletBase,
        ZVMUnitSkillTemplet? attackerUnitSkillTemplet,
        bool bBoss
    )
    {
        // With no skill the empower factor is 1. An attack factor of 1.5 gives 15000, and a max HP
        // factor of 0.1 adds 10000 unless the target is a boss.
        var damage = (attackerUnitSkillTemplet?.m_fEmpowerFactor ?? 1) * damageTempletBase.m_fAtkFactor * FIXED_DAMAGE_ATTACK_STAT;
        return bBoss
            ? damage
            : damage
                + damageTempletBase.m_fAtkMaxHPRateFactor * FIXED_DAMAGE_DEFENDER_HP
                + damageTempletBase.m_fAtkHPRateFactor * FIXED_DAMAGE_DEFENDER_HP;
    }

    static bool HasNoDamage(in DamageHit hit)
    {
        // PvP factors count only in PvP, and an instant kill rate alone is enough to keep a hit
        // from being dropped.
        var factors = hit.Templet.m_DamageTempletBase;
        return factors.m_fAtkFactor.IsNearlyZero()
            && factors.m_fAtkMaxHPRateFactor.IsNearlyZero()
            && factors.m_fAtkHPRateFactor.IsNearlyZero()
            && (
                !hit.IsPvP
                || (
                    factors.m_fAtkFactorPVP.IsNearlyZero()
                    && factors.m_fAtkMaxHPRateFactorPVP.IsNearlyZero()
                    && factors.m_fAtkHPRateFactorPVP.IsNearlyZero()
                )
            )
            && hit.Templet.m_fInstantKillHPRate.IsNearlyZero();
    }

    /// <summary>False, after an error line, when a unit takes part that no table knows.</summary>
    static bool FindUnits(in DamageHit hit, out ZVMUnitTempletBase? attacker, out ZVMUnitTempletBase? defender)
    {
        attacker = ZVMUnitManager.GetUnitTempletBase(hit.AttackerData);
        defender = ZVMUnitManager.GetUnitTempletBase(hit.Defender.m_UnitData);
        // A hit without attacker data is no error; a null attacker just makes the kind and role
        // factors 1. If both units are unknown, the log names the attacker only.
        var unknown = attacker is null ? hit.AttackerData : null;
        if (defender is null)
        {
            unknown ??= hit.Defender.m_UnitData;
        }

        if (unknown is not null)
        {
            Log.Error($"Can not found UnitTempletBase. UnitId:{unknown.m_UnitID}");
        }

        return unknown is null;
    }

    static float GetAttack(in DamageHit hit)
    {
        var factors = hit.Templet.m_DamageTempletBase;
        var attack = 1f;
        if (hit.AttackerStats is { } stats)
        {
            attack =
                (hit.Skill?.m_fEmpowerFactor ?? 1)
                * Choose(hit, factors.m_fAtkFactor, factors.m_fAtkFactorPVP)
                * Grow(stats, NST_ATK, NST_HP_GROWN_ATK_RATE, hit.AttackerHPRate);
        }

        // Bosses and hits over the attack count skip the HP shares. Otherwise a max HP of 10000
        // with a factor of 0.05 adds 500, whatever the attacker's own attack.
        if (hit.IsOverAttackCount || hit.IsAgainstBoss)
        {
            return attack;
        }

        return attack
            + hit.DefenderStats[NST_HP] * Choose(hit, factors.m_fAtkMaxHPRateFactor, factors.m_fAtkMaxHPRateFactorPVP)
            + hit.Defender.m_UnitSyncData.GetHP() * Choose(hit, factors.m_fAtkHPRateFactor, factors.m_fAtkHPRateFactorPVP);
    }

    /// <summary>A factor for PvP is optional.</summary>
    static float Choose(in DamageHit hit, float factor, float factorPvP) => hit.IsPvP && !factorPvP.IsNearlyZero() ? factorPvP : factor;

    /// <summary>Some stats grow, or shrink, with the HP that the unit has lost.</summary>
    static float Grow(StatMap stats, ZVM_STAT_TYPE stat, ZVM_STAT_TYPE growth, float hpRate)
    {
        // At full HP nothing changes. A stat of 1000 with growth 0.5 at 40 percent HP becomes 1000
        // + 1000 * 0.6 * 0.5 = 1300; the floor of -1 stops a shrinking stat at zero.
        var value = stats[stat];
        return value + value * Math.Max(-1, (1 - hpRate) * stats[growth]);
    }

    /// <summary>Defenders protect others, not each other.</summary>
    static float Protect(in DamageHit hit, float damage, ref ZVM_DAMAGE_RESULT_TYPE resultType)
    {
        if (hit.Protection <= 0 || hit.Defender.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_ROLE_TYPE == ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER)
        {
            return damage;
        }

        // A miss or critical keeps its label even though its damage is reduced as well.
        if (resultType is ZVM_DAMAGE_RESULT_TYPE.NDRT_NORMAL or ZVM_DAMAGE_RESULT_TYPE.NDRT_WEAK)
        {
            resultType = ZVM_DAMAGE_RESULT_TYPE.NDRT_PROTECT;
        }

        return damage - damage * hit.Protection;
    }

    /// <summary>Some units lose little more than a share of their HP at once.</summary>
    static float LimitByHP(StatMap defender, float damage)
    {
        // A limit rate of 0.1 on 10000 HP sets the limit at 1000, so 3000 damage becomes 1000 +
        // 2000 * 0.04 = 1080. A rate of zero means no limit.
        var limit = defender[NST_DAMAGE_LIMIT_RATE_BY_HP] * defender[NST_HP];
        return limit > 0 && damage > limit ? limit + (damage - limit) * OverLimitShare : damage;
    }

    /// <summary>
    /// Damage below 1 becomes 1 on a hit that landed, but 0 on an evaded one, whose label then
    /// turns to a miss even if it was critical.
    /// </summary>
    static float AtLeastOne(float damage, bool isEvaded, ref ZVM_DAMAGE_RESULT_TYPE resultType)
    {
        if (damage >= 1)
        {
            return damage;
        }

        if (!isEvaded)
        {
            return 1;
        }

        resultType = ZVM_DAMAGE_RESULT_TYPE.NDRT_MISS;
        return 0;
    }
}
