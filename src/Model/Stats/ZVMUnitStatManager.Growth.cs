/*
 * Computes the main stats of a unit from its table row and a StatGrowth, which holds level, rates,
 * limit break, contract and operator. Two overloads take a ZVMUnitData and go through FindGrowth
 * to gather those inputs; the others take them ready made. Both the value and its cap start from
 * the level value and apply the operator, the limit break and the contract, and CalculateStat
 * never returns more than GetMaxStat. Nothing here is stored, so each call computes anew.
 */
using static Veltrane.Model.ZVM_STAT_TYPE;

namespace Veltrane.Model;

// How the six main stats grow.
public static partial class ZVMUnitStatManager
{
    /// <summary>An operator's stats are in hundredths of a percent.</summary>
    public const float OperatorUnit = 10000;

    /// <summary>
    /// A null unit or one without a stat row makes FindGrowth return null, which the pattern
    /// doesn't match, so the result is 0. No operator is counted here.
    /// </summary>
    public static float CalculateStat(ZVM_STAT_TYPE statType, ZVMUnitData? unitData, ZVMGameStatRate? cGameStatRate) =>
        FindGrowth(unitData, cGameStatRate, null) is var (row, growth) ? CalculateStat(statType, row, growth) : 0;

    public static float GetMaxStat(
        ZVM_STAT_TYPE statType,
        ZVMUnitData? unitData,
        ZVMGameStatRate? cGameStatRate,
        ZVMOperator? cZVMOperator
    ) => FindGrowth(unitData, cGameStatRate, cZVMOperator) is var (row, growth) ? GetMaxStat(statType, row, growth) : 0;

    /// <summary>0, after an error line, for all but the main stats.</summary>
    /// <param name="unitBaseStatData">The unit's table row.</param>
    public static float CalculateStat(ZVM_STAT_TYPE statType, ZVMStatData unitBaseStatData, in StatGrowth growth)
    {
        if (!CheckMainStat(statType))
        {
            return 0;
        }

        var value = GetLevelValue(statType, unitBaseStatData, growth);
        // The operator's bonus is a share of the level value and is then multiplied by the limit
        // break and contract as well.
        value = GetFinalStatValueByOperator(value, statType, growth.Operator, growth.OperatorBanLevel);
        value = AddContract(GetLimitBreakMultiplier(growth) * value, growth);
        return Math.Min(value, GetMaxStat(statType, unitBaseStatData, growth));
    }

    /// <inheritdoc cref="CalculateStat(ZVM_STAT_TYPE, ZVMStatData, in StatGrowth)"/>
    public static float GetMaxStat(ZVM_STAT_TYPE statType, ZVMStatData unitBaseStatData, in StatGrowth growth)
    {
        if (!CheckMainStat(statType))
        {
            return 0;
        }

        // Bans don't lower the cap.
        var value = GetLevelValue(statType, unitBaseStatData, growth);
        value = GetFinalStatValueByOperator(value, statType, growth.Operator, operatorBanLevel: 0);
        // The per-level allowance is added after the operator and limit break, so only the
        // contract raises it. A value of 1000, a multiplier of 1.1 and 5 per level at level 11
        // give 1100 + 50 = 1150.
        value =
            GetLimitBreakMultiplier(growth) * value
            + GetRate(statType, growth) * unitBaseStatData.GetStatMaxPerLevel(statType) * (growth.Level - 1);
        return AddContract(value, growth);
    }

    /// <summary>A ban takes from the operator's share of the first three stats.</summary>
    public static float GetFinalStatValueByOperator(
        float inputValue,
        ZVM_STAT_TYPE statType,
        ZVMOperator? cZVMOperator,
        int operatorBanLevel
    )
    {
        // Without an operator, or with one whose stats can't be found, the value passes unchanged.
        if (cZVMOperator is null || ZVMUnitManager.GetUnitTempletBase(cZVMOperator)?.StatTemplet?.m_StatData is not { } stats)
        {
            return inputValue;
        }

        var bonus = ZVMStatData.CalculateOperatorStat(statType, stats, cZVMOperator.level);
        if (operatorBanLevel != 0 && statType is NST_HP or NST_ATK or NST_DEF)
        {
            // With 0.2 per ban level and a maximum of 0.8, a bonus of 2000 at ban level 2 loses
            // 800 and keeps 1200, which adds 12 percent to the input. From level 4 on the loss
            // stays at 80 percent.
            bonus -= Math.Min(bonus * m_fPercentPerBanLevel * operatorBanLevel, bonus * m_fMaxPercentPerBanLevel);
        }

        return inputValue + bonus / OperatorUnit * inputValue;
    }

    static (ZVMStatData Row, StatGrowth Growth)? FindGrowth(ZVMUnitData? unit, ZVMGameStatRate? rate, ZVMOperator? cZVMOperator)
    {
        if (unit is null || ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID) is not { } row)
        {
            return null;
        }

        // A unit without a templet still gets stats: its type is invalid, so it takes the limit
        // break multiplier of units, not of ships.
        var type = ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_TYPE ?? ZVM_UNIT_TYPE.NUT_INVALID;
        return (
            row.m_StatData,
            new(unit.m_UnitLevel, type, rate)
            {
                LimitBreakLevel = unit.m_LimitBreakLevel,
                ContractMultiplier = unit.GetMultiplierByPermanentContract(),
                Operator = cZVMOperator,
            }
        );
    }

    static bool CheckMainStat(ZVM_STAT_TYPE stat)
    {
        if (IsMainStat(stat))
        {
            return true;
        }

        Log.Error("잘못된 스탯 계산 시도");
        return false;
    }

    /// <summary>
    /// Level 1 gives the bare base, since growth counts the levels above it. A base of 100 with 10
    /// per level gives 200 at level 11.
    /// </summary>
    static float GetLevelValue(ZVM_STAT_TYPE stat, ZVMStatData row, in StatGrowth growth) =>
        row.GetStatBase(stat) + GetRate(stat, growth) * row.GetStatPerLevel(stat) * (growth.Level - 1);

    /// <summary>
    /// The game's rate scales only the growth per level, not the base, and is 1 when no rates are
    /// given.
    /// </summary>
    static float GetRate(ZVM_STAT_TYPE stat, in StatGrowth growth) => growth.Rate?.GetStatValueRate(stat) ?? 1;

    static float GetLimitBreakMultiplier(in StatGrowth growth) =>
        growth.UnitType == ZVM_UNIT_TYPE.NUT_SHIP
            ? ZVMUnitLimitBreakManager.GetLimitBreakStatMultiplierForShip(growth.LimitBreakLevel)
            : ZVMUnitLimitBreakManager.GetLimitBreakStatMultiplier(growth.LimitBreakLevel);

    /// <summary>
    /// A multiplier of 0.02 turns 1000 into 1020; zero or less leaves the value alone.
    /// </summary>
    static float AddContract(float value, in StatGrowth growth) =>
        growth.ContractMultiplier > 0 ? value + value * growth.ContractMultiplier : value;
}
