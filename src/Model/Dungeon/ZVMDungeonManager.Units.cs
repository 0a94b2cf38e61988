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
            m_LimitBreakLevel = limitBreakLevel == -1
                ? (short)ZVMUnitLimitBreakManager.GetMaxLimitBreakLevelByUnitLevel(level)
                : limitBreakLevel,
        };

        if (ZVMUnitManager.GetUnitTempletBase(unitID) is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL } templet)
            RaiseSkills(unit, templet);

        return unit;
    }

    static void RaiseSkills(ZVMUnitData unit, ZVMUnitTempletBase templet)
    {
        for (var slot = 0; slot < templet.GetSkillCount(); slot++)
        {
            if (ZVMUnitSkillManager.GetSkillTempletContainer(templet.GetSkillStrID(slot)) is not { } skill)
                continue;

            var level = ZVMUnitSkillManager.GetMaxSkillLevelFromLimitBreakLevel(skill.SkillID, unit.m_LimitBreakLevel);
            unit.m_aUnitSkillLevel[slot] = skill.GetSkillTemplet(level) is null ? 1 : level;
        }
    }
}
