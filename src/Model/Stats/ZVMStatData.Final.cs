using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model;

// The values that battles and screens read, made from all layers.
public sealed partial class ZVMStatData
{
    /// <summary>
    /// Without a unit the final values are those of the base. A battle unit's buffs are collected anew, and its HP
    /// follows: a full unit stays full, a wounded one keeps its HP or, if asked, its share.
    /// </summary>
    public void UpdateFinalStat(ZVMGame? cZVMGame, ZVMGameStatRate? cGameStatRate, ZVMUnit? cZVMUnit, bool bConserveHPRate)
    {
        if (cZVMUnit is null)
        {
            m_StatBase.Numbers.CopyTo(m_StatFinal.Numbers);
            return;
        }

        var fullBefore = GetStatFinal(NST_HP);
        CollectBuffs(cZVMUnit);
        var hasStableHP = cZVMUnit.HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_STABLE_HP);
        if (hasStableHP)
        {
            ForgetHPBuffs();
        }

        CombineLayers(cZVMGame, cGameStatRate);
        ApplyMainStatRate(hasStableHP);
        UpdateHP(cZVMUnit.m_UnitSyncData, fullBefore, bConserveHPRate);
    }

    public static float ApplyStatCap(ZVM_STAT_TYPE statType, float value)
    {
        var (lowest, highest) = GetCap(statType);
        return value.Clamp(lowest, highest);
    }

    static (float Lowest, float Highest) GetCap(ZVM_STAT_TYPE stat) =>
        stat switch
        {
            NST_HP => (1, float.PositiveInfinity),
            NST_HP_REGEN_RATE or (>= NST_DAMAGE_REDUCE_RATE and <= NST_ATTACK_SPEED_RATE) => (-0.9f, float.PositiveInfinity),
            NST_CC_RESIST_RATE => (-1, 0.8f),
            NST_DEF_PENETRATE_RATE => (0, 1),
            NST_DAMAGE_BACK_RESIST => (-1, 1),
            NST_MAIN_STAT_RATE => (-0.99f, float.PositiveInfinity),
            NST_EXTRA_ADJUST_DAMAGE_DEALT or NST_EXTRA_ADJUST_DAMAGE_RECEIVE => (float.NegativeInfinity, float.PositiveInfinity),
            NST_SKILL_COOL_TIME_REDUCE_RATE
            or (>= NST_UNIT_TYPE_COUNTER_DAMAGE_RATE and <= NST_HEAL_REDUCE_RATE)
            or NST_SKILL_DAMAGE_RATE
            or NST_HYPER_SKILL_DAMAGE_RATE
            or (>= NST_UNIT_TYPE_CORRUPTED_DAMAGE_RATE and <= NST_HP_GROWN_EVADE_RATE)
            or NST_NON_CRITICAL_DAMAGE_TAKE_RATE
            or NST_HEAL_RATE => (-2, float.PositiveInfinity),
            _ => (0, float.PositiveInfinity),
        };

    void ForgetHPBuffs()
    {
        SetStatBuffFinalValue(NST_HP, 0);
        SetStatBuffFinalFactor(NST_HP, 0);
        SetStatDebuffFinalValue(NST_HP, 0);
        SetStatDebuffFinalFactor(NST_HP, 0);
    }

    /// <summary>
    /// In this order, because stats lean on each other: the resistance weakens all debuffs but those on itself, and
    /// regeneration looks at how well the unit can be healed.
    /// </summary>
    void CombineLayers(ZVMGame? game, ZVMGameStatRate? rate)
    {
        MakeFinal(NST_CC_RESIST_RATE, rate, debuffShare: 1, healShare: 1);
        var debuffShare = 1 - GetStatFinal(NST_CC_RESIST_RATE);
        for (var stat = NST_HP; stat < NST_END; stat++)
        {
            if (stat != NST_CC_RESIST_RATE && !IsSecondaryBuffStat(stat))
            {
                MakeFinal(stat, rate, debuffShare, healShare: 1);
            }
        }

        foreach (var buff in m_lstSecondaryBuff)
        {
            AddSecondaryBuffStat(buff, game);
        }

        var healShare = Math.Max(0, 1 - GetStatFinal(NST_HEAL_REDUCE_RATE));
        MakeFinal(NST_HP_REGEN_RATE, rate, debuffShare: 1, healShare);
    }

    // The server computes the same in the same order: sums of single precision depend on it.
    void MakeFinal(ZVM_STAT_TYPE stat, ZVMGameStatRate? rate, float debuffShare, float healShare)
    {
        var factor = GetStatBonusBaseFactor(stat) + GetStatBuffFinalFactor(stat) + debuffShare * GetStatDebuffFinalFactor(stat);
        var bonus = GetStatBonusBaseValue(stat);
        if (bonus > 0)
        {
            bonus *= healShare;
        }

        var value = bonus + GetStatBuffFinalValue(stat) + debuffShare * GetStatDebuffFinalValue(stat);
        var (valueRate, factorRate) = rate is null ? (1, 1) : (rate.GetStatValueRate(stat), rate.GetStatFactorRate(stat));
        SetStatFinal(stat, ApplyStatCap(stat, healShare * (GetStatBase(stat) * (1 + factorRate * factor)) + valueRate * value));
    }

    void ApplyMainStatRate(bool hasStableHP)
    {
        var rate = 1 + GetStatFinal(NST_MAIN_STAT_RATE);
        if (rate == 1)
        {
            return;
        }

        if (!hasStableHP)
        {
            SetStatFinal(NST_HP, Math.Max(rate * GetStatFinal(NST_HP), 1));
        }

        for (var stat = NST_ATK; stat <= NST_EVADE; stat++)
        {
            SetStatFinal(stat, rate * GetStatFinal(stat));
        }
    }

    void UpdateHP(ZVMUnitSyncData unit, float fullBefore, bool keepShare)
    {
        var full = GetStatFinal(NST_HP);
        // A record that is made for the first time has no share of HP to keep.
        if (keepShare)
        {
            unit.SetHP(fullBefore > 0 ? unit.GetHP() / fullBefore * full : full);
        }
        else if (unit.HasHP(fullBefore) || unit.HasHP(full))
        {
            unit.SetHP(full);
        }
    }
}
