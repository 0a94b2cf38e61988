/*
 * Tells how far a skill can be trained and whether a unit may train it now. CanTrainSkill checks
 * the unit, the level rows, the limit break and the items in turn, while CheckHaveUpgradableSkill
 * goes through the unit's skills and leaves the items out. Both ask AllowsLevel about the limit
 * break. The answers come from the containers that LoadFromLUA and Add fill.
 */
namespace Veltrane.Model;

public static partial class ZVMUnitSkillManager
{
    /// <summary>
    /// Counts the level rows, which is the highest level as long as levels run from 1 without a
    /// gap.
    /// </summary>
    public static int GetMaxSkillLevel(string skillStrID) => GetSkillTempletContainer(skillStrID)?.dicTemplets.Count ?? 0;

    public static int GetMaxSkillLevel(int skillID) => GetSkillTempletContainer(skillID)?.dicTemplets.Count ?? 0;

    /// <summary>The highest level that a limit break allows.</summary>
    public static int GetMaxSkillLevelFromLimitBreakLevel(int skillID, int LBLevel)
    {
        if (GetSkillTempletContainer(skillID) is not { } container)
        {
            return 0;
        }

        // Finds the lowest level that asks for exactly one limit break more; the cap is the level
        // before it. With requirements 0, 0, 1, 1, 2 and limit break 0, level 3 is found and the
        // cap is 2. At limit break 2 nothing is found and all 5 levels are open. This relies on
        // requirements that rise in steps of one.
        var firstLocked = container.dicTemplets.Values.FirstOrDefault(level => level.m_UnlockReqUpgrade == LBLevel + 1);
        return firstLocked is null ? container.dicTemplets.Count : firstLocked.m_Level - 1;
    }

    /// <summary>
    /// Reads level 1, whose requirement stands for the whole skill. An unknown skill gives 0.
    /// </summary>
    public static int GetUnlockReqUpgradeFromSkillId(int skillId) => GetSkillTemplet(skillId, 1)?.m_UnlockReqUpgrade ?? 0;

    public static bool IsLockedSkill(int skillId, int unitLimitBreakLevel) => unitLimitBreakLevel < GetUnlockReqUpgradeFromSkillId(skillId);

    /// <summary>The first reason against raising the skill by a level is the answer.</summary>
    public static ZVM_ERROR_CODE CanTrainSkill(ZVMUserData userData, ZVMUnitData? targetUnit, int skillID)
    {
        if (targetUnit is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST;
        }

        if (targetUnit.GetUnitSkillIndex(skillID) < 0)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NOT_EXIST;
        }

        var level = targetUnit.GetUnitSkillLevel(skillID);
        if (GetSkillTemplet(skillID, level) is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NOT_EXIST;
        }

        // No row for the next level means that the skill is at its top.
        if (GetSkillTemplet(skillID, level + 1) is not { } next)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_ALREADY_MAX;
        }

        if (!AllowsLevel(skillID, level + 1, targetUnit.m_LimitBreakLevel))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NEED_LIMIT_BREAK;
        }

        // One item that falls short is enough to refuse; a level with an empty cost list passes.
        return next.m_lstUpgradeReqItem.Exists(item => userData.m_InventoryData.GetCountMiscItem(item.ItemID) < item.ItemCount)
            ? ZVM_ERROR_CODE.NEC_FAIL_UNIT_SKILL_NOT_ENOUGH_ITEM
            : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>Whether some skill could be raised, if the items were there.</summary>
    public static bool CheckHaveUpgradableSkill(ZVMUnitData? unitData)
    {
        // For a null unit the comparison with null is false, so the loop never starts.
        for (var slot = 0; slot < unitData?.GetUnitSkillCount(); slot++)
        {
            if (unitData.GetUnitSkillTempletByIndex(slot) is not { } skill)
            {
                // A slot without a templet is logged and passed over, so the other slots still
                // count.
                Log.Error($"Unit has skill but can't find templet. unitID : {unitData.m_UnitID}");
            }
            else if (
                GetSkillTemplet(skill.m_ID, skill.m_Level + 1) is { } next
                && AllowsLevel(next.m_ID, next.m_Level, unitData.m_LimitBreakLevel)
            )
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// Both tests are needed. If level 1 asks for limit break 2 and the unit has 0, no level asks
    /// for 1, so the cap alone would allow them all; IsLockedSkill refuses.
    /// </summary>
    static bool AllowsLevel(int skillID, int level, int limitBreakLevel) =>
        !IsLockedSkill(skillID, limitBreakLevel) && GetMaxSkillLevelFromLimitBreakLevel(skillID, limitBreakLevel) >= level;
}
