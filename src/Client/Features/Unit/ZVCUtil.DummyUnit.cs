/*
 * Builds a preview unit from its templet, either at level 1 or at the maximum. An unknown id is
 * logged and gives null, so callers must check.
 */
namespace Veltrane.Client;

public static partial class ZVCUtil
{
    const int DummyLevel = 100;
    const short DummyLimitBreak = 3;

    /// <summary>A unit that nobody owns, for previews: as it is hired, or fully grown.</summary>
    public static ZVMUnitData? MakeDummyUnit(int unitID, bool bSetMaximum = false)
    {
        if (ZVMUnitManager.GetUnitTempletBase(unitID) is not { } templet)
        {
            Log.Error($"ZVMUnitTempletBase : 데이터를 찾을 수 없습니다 - 유닛ID: {unitID}");
            return null;
        }

        var unit = new ZVMUnitData
        {
            m_UnitUID = unitID,
            m_UnitID = unitID,
            m_UnitLevel = bSetMaximum ? DummyLevel : 1,
        };
        // Other types keep the limit break and skill levels a new ZVMUnitData starts with.
        if (templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            unit.m_LimitBreakLevel = bSetMaximum ? DummyLimitBreak : default;
            // The smaller of the two lengths keeps the index inside both the templet's skills and
            // the level array.
            for (var i = 0; i < Math.Min(templet.GetSkillCount(), unit.m_aUnitSkillLevel.Length); i++)
            {
                unit.m_aUnitSkillLevel[i] = bSetMaximum ? ZVMUnitSkillManager.GetMaxSkillLevel(templet.GetSkillStrID(i)) : 1;
            }
        }

        var stats = Enumerable.Range(0, (int)ZVM_STAT_TYPE.NST_EVADE + 1);
        // Comes last because CalculateMaxEXP is given the unit, which should already have its
        // level and limit break.
        unit.m_listStatEXP = [.. stats.Select(stat => bSetMaximum ? ZVMEnhanceManager.CalculateMaxEXP(unit, (ZVM_STAT_TYPE)stat) : 0)];
        return unit;
    }
}
