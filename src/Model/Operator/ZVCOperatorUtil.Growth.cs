/*
 * Converts between an operator's level, the experience within that level and the total, and works
 * out growth ahead of time. Experience tables are kept by grade, so the methods that take a unit
 * id find its grade first. An operator's own exp counts from the start of its level, and the
 * cumulated column holds the total at which a level starts. Const.unitMaximumLevel ends the climb
 * throughout. The stat methods stand apart and depend only on unit, level and stat type.
 */
namespace Veltrane.Model;

public static partial class ZVCOperatorUtil
{
    /// <summary>
    /// Levels above the cap count as maximum too, so loops that test this also end for them.
    /// </summary>
    public static bool IsMaximumLevel(int operatorLv) => operatorLv >= Const.unitMaximumLevel;

    /// <summary>From the operator's level to the next.</summary>
    public static int GetRequiredExp(ZVMOperator? operatorData) =>
        operatorData is null ? 0 : GetRequiredExp(operatorData.id, operatorData.level);

    /// <summary>
    /// The result is 0 for an unknown unit, a grade without a table or a level without a row.
    /// </summary>
    public static int GetRequiredExp(int unitID, int level) =>
        ZVMUnitManager.GetUnitTempletBase(unitID) is { } unit ? GetRequiredExp(unit.m_ZVM_UNIT_GRADE, level) : 0;

    public static int GetRequiredExp(ZVM_UNIT_GRADE grade, int level) =>
        ZVMOperatorExpTemplet.Find(grade)?.GetLevel(level)?.m_iExpRequiredOpr ?? 0;

    public static int GetRequiredUnitExp(ZVM_UNIT_GRADE grade, int level) => GetRequiredExp(grade, level);

    /// <summary>-1 for an unknown operator.</summary>
    public static int GetOperatorLevelByTotalExp(int unitId, int totalExp)
    {
        if (ZVMUnitManager.GetUnitTempletBase(unitId) is not { } unit)
        {
            return -1;
        }

        var level = 0;
        // The rows must run upwards by cumulated experience. If levels 1, 2 and 3 start at 0, 100
        // and 250, a total of 120 stops at the third row and gives level 2. With no table the
        // level is 0.
        foreach (var row in ZVMOperatorExpTemplet.Find(unit.m_ZVM_UNIT_GRADE)?.values ?? [])
        {
            if (row.m_iExpCumulatedOpr > totalExp || IsMaximumLevel(level))
            {
                break;
            }

            level = row.m_iLevel;
        }

        return level;
    }

    /// <summary>The part of the total that lies within the level; -1 for an unknown operator.</summary>
    public static int GetOperatorLevelExp(int unitId, int level, int totalExp) =>
        ZVMUnitManager.GetUnitTempletBase(unitId) is null ? -1
        : FindLevel(unitId, level) is { } row ? totalExp - row.m_iExpCumulatedOpr
        : 0;

    /// <summary>-1 for an unknown operator.</summary>
    public static int GetOperatorTotalExp(int unitId, int level, int exp) =>
        ZVMUnitManager.GetUnitTempletBase(unitId) is null ? -1 : exp + (FindLevel(unitId, level)?.m_iExpCumulatedOpr ?? 0);

    /// <summary>At the cap there is no experience left.</summary>
    public static void CalculateFutureOperatorExpAndLevel(ZVMOperator? operatorData, int expGain, out int Level, out int Exp)
    {
        // The caller may pass the operator's own fields as outputs, so everything is read first.
        var level = operatorData?.level ?? 0;
        var exp = operatorData is null ? 0 : operatorData.exp + expGain;
        // With 80 exp at level 1, a gain of 150 and requirements of 100 and then 200, the 230 pays
        // for one level, and the result is level 2 with 130 exp.
        while (operatorData is not null && !IsMaximumLevel(level))
        {
            var required = GetRequiredExp(operatorData.id, level);
            // A requirement of 0 means that the table has no step from here; going on would raise
            // the level for nothing.
            if (required == 0 || exp < required)
            {
                break;
            }

            exp -= required;
            level++;
        }

        Level = level;
        Exp = IsMaximumLevel(level) ? 0 : exp;
    }

    public static int CalculateNeedExpForUnitMaxLevel(ZVMOperator? operatorData, ZVM_UNIT_GRADE grade) =>
        operatorData is null ? 0 : CalculateNeedExpForUnitMaxLevel(operatorData.level, operatorData.exp, grade);

    public static int CalculateNeedExpForUnitMaxLevel(int Level, int Exp, ZVM_UNIT_GRADE grade)
    {
        // Without this the negative start value below would be returned at the cap.
        if (IsMaximumLevel(Level) || GetRequiredExp(grade, Level) == 0)
        {
            return 0;
        }

        // What the operator already has within its level is taken off first. At level 8 with 30
        // exp, a cap of 10 and requirements of 100 and 120, the need is 190.
        var need = -Exp;
        for (var level = Level; !IsMaximumLevel(level); level++)
        {
            need += GetRequiredExp(grade, level);
        }

        return need;
    }

    /// <summary>The stats that operators have; the others of their stat rows mean nothing.</summary>
    public static bool IsVailedStat(ZVM_STAT_TYPE type) =>
        type is ZVM_STAT_TYPE.NST_HP or ZVM_STAT_TYPE.NST_ATK or ZVM_STAT_TYPE.NST_DEF or ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE;

    /// <summary>In hundredths of a percent.</summary>
    public static float GetStateValue(ZVMOperator? operatorData, ZVM_STAT_TYPE type) =>
        operatorData is null ? 0 : GetStateValue(operatorData.id, operatorData.level, type);

    /// <inheritdoc cref="GetStateValue(ZVMOperator, ZVM_STAT_TYPE)"/>
    public static float GetStateValue(int unitID, int level, ZVM_STAT_TYPE type) =>
        IsVailedStat(type) ? ZVMStatData.CalculateOperatorStat(type, ZVMUnitManager.GetUnitStatTemplet(unitID)?.m_StatData, level) : 0;

    /// <summary>
    /// Null when the unit, its grade's table or the level's row is missing. For a known unit,
    /// GetOperatorLevelExp then gives 0 and GetOperatorTotalExp returns exp unchanged.
    /// </summary>
    static ZVMOperatorExpData? FindLevel(int unitID, int level) =>
        ZVMUnitManager.GetUnitTempletBase(unitID) is { } unit ? ZVMOperatorExpTemplet.Find(unit.m_ZVM_UNIT_GRADE)?.GetLevel(level) : null;
}
