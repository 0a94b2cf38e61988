/*
 * Joins the skill levels stored in the unit with the skill order in its templet. An ID or string
 * ID is first turned into a slot index, and the same index then selects both the level and the
 * skill's string ID. Without a templet the index is -1, which GetSkillLevelByIndex turns into
 * level 0, so the lookups by ID need no null check of their own.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitData
{
    /// <summary>0 past the last slot. A stored 0 reads as level 1.</summary>
    public int GetSkillLevelByIndex(int index) =>
        index < 0 || index >= m_aUnitSkillLevel.Length ? 0 : Math.Max(1, m_aUnitSkillLevel[index]);

    public int GetUnitSkillCount() => Templet?.GetSkillCount() ?? 0;

    public int GetUnitSkillIndex(int skillID) => Templet?.GetSkillIndex(skillID) ?? -1;

    public int GetUnitSkillLevel(int skillID) => GetSkillLevelByIndex(GetUnitSkillIndex(skillID));

    public int GetSkillIndex(string skillStrID) => Templet?.GetSkillIndex(skillStrID) ?? -1;

    public int GetSkillLevel(string skillStrID) => GetSkillLevelByIndex(GetSkillIndex(skillStrID));

    public int GetShipSkillIndex(int skillID) => Templet?.GetShipSkillIndex(skillID) ?? -1;

    public int GetShipSkillLevel(int skillID) => GetSkillLevelByIndex(GetShipSkillIndex(skillID));

    /// <summary>
    /// The level is part of the lookup, so the same slot leads to another request once its level
    /// rises. Ship skills are looked up by string ID alone.
    /// </summary>
    public ZVMUnitSkillTemplet? GetUnitSkillTempletByIndex(int index) =>
        ZVMUnitSkillManager.GetSkillTemplet(Templet?.GetSkillStrID(index) ?? "", GetSkillLevelByIndex(index));

    public ZVMShipSkillTemplet? GetShipSkillTempletByIndex(int index) =>
        ZVMShipSkillManager.GetShipSkillTempletByStrID(Templet?.GetSkillStrID(index) ?? "");

    /// <summary>
    /// Returns the first slot's skill that has the type, at its current level. An invalid type or a
    /// unit that is no character gives null without a log entry.
    /// </summary>
    public ZVMUnitSkillTemplet? GetUnitSkillTempletByType(ZVM_SKILL_TYPE eSkillType)
    {
        if (eSkillType == ZVM_SKILL_TYPE.NST_INVALID || Templet is not { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL } templet)
        {
            return null;
        }

        for (var slot = 0; slot < templet.GetSkillCount(); slot++)
        {
            var skill = GetUnitSkillTempletByIndex(slot);
            if (skill?.m_ZVM_SKILL_TYPE == eSkillType)
            {
                return skill;
            }

            // A slot without a skill templet is logged but does not end the search, as a later
            // slot may still match.
            if (skill is null)
            {
                var skillID = templet.GetSkillStrID(slot);
                Log.Error($"SkillType {eSkillType} of unitID {m_UnitID} (SkillID {skillID}, Lv {GetSkillLevelByIndex(slot)}) not found");
            }
        }

        // A missing attack skill is passed over silently; any other type that was not found is
        // logged.
        if (eSkillType != ZVM_SKILL_TYPE.NST_ATTACK)
        {
            Log.Error($"unitID {m_UnitID} do not have skillType {eSkillType}");
        }

        return null;
    }

    /// <summary>What a unit does not have is not locked either.</summary>
    public bool IsUnitSkillUnlockedByType(ZVM_SKILL_TYPE eSkillType) =>
        GetUnitSkillTempletByType(eSkillType) is not { } skill || !ZVMUnitSkillManager.IsLockedSkill(skill.m_ID, m_LimitBreakLevel);
}
