/*
 * Adds up what raising a unit has cost, with every part ending in AddResource: experience as
 * negotiation materials, limit breaks, skill levels, and one contract document if the contract is
 * permanent. Limit breaks and skills are walked down one level at a time, because the cost is
 * looked up separately for each level. A level whose cost entry is missing is logged and left out,
 * while the rest is still counted.
 */
namespace Veltrane.Model;

public sealed partial class ZVMRecallResources
{
    void RecallUnit(ZVMUnitTempletBase templet)
    {
        RecallExperience();
        // A unit at limit break 3 collects the costs of 3, 2 and 1; at 0 nothing is added.
        for (int level = unitData.m_LimitBreakLevel; level > 0; level--)
        {
            RecallLimitBreak(templet.m_ZVM_UNIT_STYLE_TYPE, templet.m_ZVM_UNIT_GRADE, level);
        }

        for (var slot = 0; slot < unitData.m_aUnitSkillLevel.Length; slot++)
        {
            // Level 1 is the start and costs nothing, so a skill at level 3 gives back the entries
            // of 3 and 2.
            for (var level = unitData.m_aUnitSkillLevel[slot]; level > 1; level--)
            {
                RecallSkill(templet.GetSkillStrID(slot), level);
            }
        }

        if (unitData.isPermanentContract)
        {
            AddResource(ZVMMain.IMI_ITEM_MISC_CONTRACT_DOC_1, 1);
        }
    }

    /// <summary>As negotiation materials of the best kind, with the credit that their use costs.</summary>
    internal void RecallExperience()
    {
        var total = (unitData.GetExpTemplet()?.m_iExpCumulated ?? 0) + unitData.m_iUnitLevelEXP;
        // The pattern also keeps the divisor below above zero.
        if (total <= 0 || ZVMCommonConst.Negotiation.ValidMaterials.MaxBy(material => material.Exp) is not { Exp: > 0 } best)
        {
            return;
        }

        // Single precision, as the server counts.
        var count = (int)MathF.Ceiling((float)total / best.Exp);
        // Rounded up: a total of 2500 with a material worth 1000 gives 3 materials and three times
        // the credit of one.
        AddResource(best.ItemId, count);
        AddResource(ZVMMain.IMI_CREDIT, count * best.Credit);
    }

    void RecallLimitBreak(ZVM_UNIT_STYLE_TYPE style, ZVM_UNIT_GRADE grade, int level)
    {
        if (ZVMUnitLimitBreakManager.GetLBSubstituteItemInfo(style, grade, level) is not { } cost)
        {
            Log.Error($"Can not found ZVMLimitBreakItemTemplet {style}, {grade}, {level}");
            return;
        }

        foreach (var item in cost.m_lstRequiredItem)
        {
            AddResource(item.itemID, item.count);
        }

        AddResource(ZVMMain.IMI_CREDIT, cost.m_CreditReq);
    }

    void RecallSkill(string skillStrID, int level)
    {
        if (ZVMUnitSkillManager.GetSkillTemplet(skillStrID, level) is not { } skill)
        {
            Log.Error($"Can not found UnitSkillTemplet. {skillStrID}, {level}");
            return;
        }

        foreach (var item in skill.m_lstUpgradeReqItem)
        {
            AddResource(item.ItemID, item.ItemCount);
        }
    }
}
