/*
 * Finds how far a unit may rise and where a gain of experience would take it. The cap depends on
 * the type of unit: ships and normal units have their own tables, which take the limit break level
 * into account, and others get the general maximum. CalculateFutureUnitExpAndLevel climbs level by
 * level towards that cap.
 */
namespace Veltrane.Model;

public static partial class ZVCExpManager
{
    /// <summary>The cap that the unit's limit breaks allow.</summary>
    public static int GetUnitMaxLevel(ZVMUnitData? cUnitData) =>
        cUnitData is null
            ? ZVMUnitExpTemplet.MaxLevel
            : GetUnitMaxLevel(ZVMUnitManager.GetUnitTempletBase(cUnitData), cUnitData.m_LimitBreakLevel);

    public static int GetUnitMaxLevel(ZVMUnitTempletBase? templetBase, int limitBreakLevel)
    {
        if (templetBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP)
        {
            return ZVMShipLevelUpTemplet.GetMaxLevel(templetBase.m_StarGradeMax, templetBase.m_ZVM_UNIT_GRADE, limitBreakLevel);
        }

        // Covers a missing templet too, so templetBase isn't null below.
        if (templetBase?.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            return ZVMUnitExpTemplet.MaxLevel;
        }

        if (ZVMUnitLimitBreakManager.GetLBInfo(limitBreakLevel) is { } row)
        {
            return row.m_iMaxLevel;
        }

        Log.Error($"LimitBreakInfo not found! unit id : {templetBase.m_UnitID}, lbLevel {limitBreakLevel}");
        return ZVMUnitExpTemplet.MaxLevel;
    }

    /// <summary>At the cap there is no experience left.</summary>
    public static void CalculateFutureUnitExpAndLevel(ZVMUnitData? cUnitData, int expGain, out int Level, out int Exp)
    {
        // The caller may pass the unit's own fields as outputs, so everything is read first.
        var level = cUnitData?.m_UnitLevel ?? 0;
        var exp = cUnitData is null ? 0 : cUnitData.m_iUnitLevelEXP + expGain;
        var cap = GetUnitMaxLevel(cUnitData);
        while (cUnitData is not null && level < cap)
        {
            // A level without a row or with no requirement ends the climb. From level 1 with 170
            // in total and requirements of 100 and 120, one step leaves level 2 with 70.
            if (ZVMUnitExpTemplet.FindByUnitId(cUnitData.m_UnitID, level) is not { m_iExpRequired: > 0 } row || exp < row.m_iExpRequired)
            {
                break;
            }

            exp -= row.m_iExpRequired;
            level++;
        }

        Level = level;
        Exp = level >= cap ? 0 : exp;
    }
}
