/*
 * Builds units and operators from their ids alone, without an army. MakeUnitDataFromID sets the
 * plain values first and then, for normal units, has RaiseSkills and RaiseStats fill in the rest.
 * That order is needed because RaiseSkills reads the limit break level from the unit.
 * MakeOperatorDataFromID looks up both skills and takes the highest level of each.
 */
namespace Veltrane.Model;

public static partial class ZVMDungeonManager
{
    /// <summary>A complete unit with every skill as high as its limit break allows. Limit break -1 is the highest for the level.</summary>
    public static ZVMUnitData MakeUnitDataFromID(int unitID, long unitUid, int level, short limitBreakLevel, int skinID)
    {
        var unit = new ZVMUnitData
        {
            m_UnitID = unitID,
            m_UnitUID = unitUid,
            m_UnitLevel = level,
            m_SkinID = skinID,
            m_LimitBreakLevel =
                limitBreakLevel == -1 ? (short)ZVMUnitLimitBreakManager.GetMaxLimitBreakLevelByUnitLevel(level) : limitBreakLevel,
        };

        // A ship or an unknown id skips this and comes back with the plain values only.
        if (ZVMUnitManager.GetUnitTempletBase(unitID) is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL } templet)
        {
            RaiseSkills(unit, templet);
            RaiseStats(unit);
        }

        return unit;
    }

    /// <summary>An operator with both skills at their highest level. It goes without the second if there is no such skill.</summary>
    public static ZVMOperator MakeOperatorDataFromID(int unitID, long unitUid, int level, int subSkillID)
    {
        return new()
        {
            uid = unitUid,
            id = unitID,
            level = level,
            mainSkill = MakeSkill(ZVCOperatorUtil.GetMainSkill(unitID)),
            subSkill = MakeSkill(ZVMOperatorSkillTemplet.Find(subSkillID)),
        };

        // A missing skill becomes an empty object and not null, so readers of either skill need no
        // null test.
        static ZVMOperatorSkill MakeSkill(ZVMOperatorSkillTemplet? skill) =>
            skill is null ? new() : new() { id = skill.m_OperSkillID, level = (byte)skill.m_MaxSkillLevel };
    }

    static void RaiseSkills(ZVMUnitData unit, ZVMUnitTempletBase templet)
    {
        for (var slot = 0; slot < templet.GetSkillCount(); slot++)
        {
            // A slot whose skill is not found keeps the level it had, and the later slots are
            // still raised.
            if (ZVMUnitSkillManager.GetSkillTempletContainer(templet.GetSkillStrID(slot)) is not { } skill)
            {
                continue;
            }

            var level = ZVMUnitSkillManager.GetMaxSkillLevelFromLimitBreakLevel(skill.SkillID, unit.m_LimitBreakLevel);
            // Falls back to 1 when the skill has no templet for the level that the limit break
            // allows.
            unit.m_aUnitSkillLevel[slot] = skill.GetSkillTemplet(level) is null ? 1 : level;
        }
    }

    static void RaiseStats(ZVMUnitData unit)
    {
        // The index serves as the stat type, so the list must follow the numeric order of
        // ZVM_STAT_TYPE.
        for (var stat = 0; stat < unit.m_listStatEXP.Count; stat++)
        {
            unit.m_listStatEXP[stat] = ZVMEnhanceManager.CalculateMaxEXP(unit, (ZVM_STAT_TYPE)stat);
        }
    }
}
