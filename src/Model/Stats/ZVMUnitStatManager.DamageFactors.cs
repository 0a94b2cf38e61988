/*
 * Works out the multipliers that GetFinalDamage puts on the attack. Each side's stats are picked
 * by the other side's style, role and movement, so attacker bonuses look at the defender and
 * reductions look at the attacker. The defence factor calls the adjust factor, which calls the
 * reduction and the resist in turn; the other factors stand alone. Floors on the factors keep
 * heavy reductions from turning damage negative. Computing the resist also raises a counter on the
 * defender, so the defence factor should run once per hit.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model;

// What the kinds of both units, their distance and their other stats make of a hit.
public static partial class ZVMUnitStatManager
{
    static float GetDefenceFactor(in DamageHit hit, ZVMUnitTempletBase? attacker, ZVMUnitTempletBase? defender)
    {
        // Defence grows with lost HP first and is then cut by penetration. With the constant at
        // 1000, a defence of 1000 lets through 1 - 1000 / 2000 = 0.5; penetration of 0.5 raises
        // that to about 0.67.
        var defence = Grow(hit.DefenderStats, NST_DEF, NST_HP_GROWN_DEF_RATE, hit.Defender.GetHPRate());
        if (hit.AttackerStats is { } stats)
        {
            defence *= 1 - stats[NST_DEF_PENETRATE_RATE];
        }

        var share = 1 - defence / (defence + m_fConstDef);
        var adjusted = GetDamageAdjustFactor(hit, attacker, defender);
        // True damage ignores whatever would lower it but keeps bonuses above 1. The adjust factor
        // is computed before this check, so true damage counts towards the resist too.
        if (hit.IsTrueDamage)
        {
            (share, adjusted) = (Math.Max(share, 1), Math.Max(adjusted, 1));
        }

        // The floor holds for defence and adjustments together: a share of 0.5 times an adjustment
        // of 0.2 is 0.1, which is raised to 0.2.
        return Math.Max(share * adjusted, LowestDefenceShare);
    }

    static float GetDamageAdjustFactor(in DamageHit hit, ZVMUnitTempletBase? attacker, ZVMUnitTempletBase? defender)
    {
        // Leaving here also skips the resist count, so such hits don't build up resistance.
        if (hit.AttackerStats is not { } stats || attacker is null || defender is null)
        {
            return 1;
        }

        var up =
            stats[hit.IsLongRange ? NST_LONG_RANGE_DAMAGE_RATE : NST_SHORT_RANGE_DAMAGE_RATE]
            + stats[GetStyleStats(defender.m_ZVM_UNIT_STYLE_TYPE).Damage]
            + stats[GetStyleStats(defender.m_ZVM_UNIT_STYLE_TYPE_SUB).Damage]
            + stats[GetRoleStats(defender.m_ZVM_UNIT_ROLE_TYPE).Damage]
            + stats[GetMoveStats(hit.Defender.IsAirUnit()).Damage];
        // The defender's stat and the attacker's own reduce stat both shrink the bonus: 0.4 with
        // 0.25 in total leaves 0.3. The reduction below is shrunk the same way, so 0.2 with 0.5
        // leaves 0.1, and the factor is 1.2.
        up -= up * (hit.DefenderStats[NST_DAMAGE_INCREASE_DEFENCE] + stats[NST_DAMAGE_INCREASE_REDUCE]);

        var down = GetDamageReduction(hit, attacker);
        down -= down * (stats[NST_DAMAGE_REDUCE_PENETRATE] + hit.DefenderStats[NST_DAMAGE_REDUCE_REDUCE]);
        return Math.Max(1 + up - down, 0);
    }

    /// <summary>
    /// Movement comes from the attacker's unit in battle if there is one, else from its templet.
    /// </summary>
    static float GetDamageReduction(in DamageHit hit, ZVMUnitTempletBase attacker)
    {
        var stats = hit.DefenderStats;
        return GetDamageResist(hit)
            + stats[hit.IsLongRange ? NST_LONG_RANGE_DAMAGE_REDUCE_RATE : NST_SHORT_RANGE_DAMAGE_REDUCE_RATE]
            + stats[GetStyleStats(attacker.m_ZVM_UNIT_STYLE_TYPE).Reduction]
            + stats[GetStyleStats(attacker.m_ZVM_UNIT_STYLE_TYPE_SUB).Reduction]
            + stats[GetRoleStats(attacker.m_ZVM_UNIT_ROLE_TYPE).Reduction]
            + stats[GetMoveStats(hit.Attacker?.IsAirUnit() ?? attacker.m_bAirUnit).Reduction];
    }

    /// <summary>Some units resist an attacker more with each of its hits.</summary>
    static float GetDamageResist(in DamageHit hit)
    {
        var resist = hit.DefenderStats[NST_DAMAGE_RESIST];
        if (hit.Attacker is not { } attacker || resist <= 0)
        {
            return 0;
        }

        var uid = attacker.m_UnitDataGame.m_GameUnitUID;
        // The count is read before this hit is added. A resist of 0.1 at a count of 3 gives 0.3,
        // and the cap is 0.8 however many hits follow.
        resist = Math.Min(resist * hit.Defender.GetDamageResistCount(uid), 0.8f);
        hit.Defender.AddDamageResistCount(uid);
        return resist;
    }

    static float Get2ndDamageAdjustFactor(in DamageHit hit)
    {
        if (hit.AttackerStats is not { } stats)
        {
            return 1;
        }

        var defender = hit.DefenderStats;
        // Only hyper and normal skills have their own rates; a hit with another skill type or no
        // skill starts at 1.
        var factor = hit.Skill?.m_ZVM_SKILL_TYPE switch
        {
            ZVM_SKILL_TYPE.NST_HYPER => 1 + stats[NST_HYPER_SKILL_DAMAGE_RATE] - defender[NST_HYPER_SKILL_DAMAGE_REDUCE_RATE],
            ZVM_SKILL_TYPE.NST_SKILL => 1 + stats[NST_SKILL_DAMAGE_RATE] - defender[NST_SKILL_DAMAGE_REDUCE_RATE],
            _ => 1,
        };
        if (hit.IsSplash)
        {
            factor -= defender[NST_SPLASH_DAMAGE_REDUCE_RATE];
        }

        // The general reduction is subtracted, not multiplied: 1.2 less 0.2 for splash and 0.7
        // here would be 0.3, so the floor makes it 0.5.
        return Math.Max(factor - defender[NST_DAMAGE_REDUCE_RATE], 0.5f);
    }

    static float GetRoleDamageAdjustFactor(
        in DamageHit hit,
        ZVMUnitTempletBase? attacker,
        ZVMUnitTempletBase? defender,
        ref ZVM_DAMAGE_RESULT_TYPE resultType
    )
    {
        if (hit.AttackerStats is not { } stats || attacker is null || defender is null)
        {
            return 1;
        }

        var (attackerRole, defenderRole) = (attacker.m_ZVM_UNIT_ROLE_TYPE, defender.m_ZVM_UNIT_ROLE_TYPE);
        // A role without a beaten role gives null, which equals no role, so it has neither bonus
        // nor reduction.
        var bonus = GetBeatenRole(attackerRole) == defenderRole ? ROLE_TYPE_BONUS_FACTOR : 0;
        var reduction = GetBeatenRole(defenderRole) == attackerRole ? ROLE_TYPE_REDUCE_FACTOR : 0;
        var amplifier = Math.Max(stats[NST_ROLE_TYPE_DAMAGE_RATE] - hit.DefenderStats[NST_ROLE_TYPE_DAMAGE_REDUCE_RATE], 0);
        // The amplifier works only on an advantage: a bonus of 0.3 with an amplifier of 0.4 gives
        // 1.42. A disadvantage gives 0.7 at a reduction of 0.3.
        var factor = bonus * (amplifier + 1) + 1 - reduction;
        if (factor > 1)
        {
            resultType = ZVM_DAMAGE_RESULT_TYPE.NDRT_WEAK;
        }

        return factor;
    }

    static float GetExtraDamageAdjustFactor(in DamageHit hit, bool isCritical)
    {
        var factor = 1f;
        var againstBarrier = hit.AttackerStats?[NST_DAMAGE_REDUCE_RATE_AGAINST_BARRIER] ?? 0;
        if (againstBarrier > 0 && hit.Defender.HasBarrierBuff())
        {
            // This stat lowers the attacker's damage while the defender has a barrier. All parts
            // here are added up, so 0.5 against a barrier and 0.2 more damage received give 0.7.
            factor -= againstBarrier.Clamp(0, 0.99f);
        }

        if (!isCritical)
        {
            factor += Math.Max(hit.DefenderStats[NST_NON_CRITICAL_DAMAGE_TAKE_RATE], -0.99f);
        }

        factor += hit.AttackerStats?[NST_EXTRA_ADJUST_DAMAGE_DEALT] ?? 0;
        factor += hit.DefenderStats[NST_EXTRA_ADJUST_DAMAGE_RECEIVE];
        return Math.Max(factor, 0.01f);
    }

    /// <summary>The roles that neither beat nor are beaten have none.</summary>
    public static ZVM_UNIT_ROLE_TYPE? GetBeatenRole(ZVM_UNIT_ROLE_TYPE role) =>
        role switch
        {
            ZVM_UNIT_ROLE_TYPE.NURT_STRIKER => ZVM_UNIT_ROLE_TYPE.NURT_RANGER,
            ZVM_UNIT_ROLE_TYPE.NURT_RANGER => ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER,
            ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER => ZVM_UNIT_ROLE_TYPE.NURT_SNIPER,
            ZVM_UNIT_ROLE_TYPE.NURT_SNIPER => ZVM_UNIT_ROLE_TYPE.NURT_STRIKER,
            _ => null,
        };
}
