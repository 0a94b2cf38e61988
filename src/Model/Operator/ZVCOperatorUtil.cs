/*
 * Answers questions about operators from the static tables: which units are operators, whether a
 * skill can grow from a given material, with what chance, and what a negotiation brings and costs.
 * Each call looks its templets up again by id and keeps no state here, so the tables must be
 * loaded first. The two enhance checks share CanEnhance, both success rates share FindMaterial,
 * and both negotiation sums go through the same item lookup. Lookups that find nothing come back
 * as null, false, 0 or -1 instead of throwing.
 */
namespace Veltrane.Model;

/// <summary>The rules about operators: which skills they pass on, and with what chance.</summary>
public static partial class ZVCOperatorUtil
{
    static ZVMOperatorConstTemplet Const => ZVMCommonConst.OperatorConstTemplet;

    public static bool IsOperatorUnit(int operatorID) =>
        ZVMUnitManager.GetUnitTempletBase(operatorID) is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_OPERATOR };

    /// <summary>-1 for an unknown operator.</summary>
    public static int GetPassiveGroupID(int operatorID) => ZVMUnitManager.GetUnitTempletBase(operatorID)?.m_OprPassiveGroupID ?? -1;

    /// <summary>
    /// The main skill is the first entry of m_lstSkillStrID; a list with no entries fails the
    /// pattern and gives null instead of an index error.
    /// </summary>
    public static ZVMOperatorSkillTemplet? GetMainSkill(int operatorID) =>
        IsOperatorUnit(operatorID) && ZVMUnitManager.GetUnitTempletBase(operatorID)!.m_lstSkillStrID is [var first, ..]
            ? GetSkillTemplet(first)
            : null;

    public static ZVMOperatorSkillTemplet? GetSkillTemplet(string operSkillStrID) => ZVMOperatorSkillTemplet.Find(operSkillStrID);

    public static ZVMOperatorSkillTemplet? GetSkillTemplet(int skillID) => ZVMOperatorSkillTemplet.Find(skillID);

    /// <summary>
    /// An id without a templet gives false, the same answer as a skill that can still grow.
    /// </summary>
    public static bool IsMaximumSkillLevel(int skillID, int skillLevel) =>
        GetSkillTemplet(skillID) is { } skill && skillLevel >= skill.m_MaxSkillLevel;

    public static bool IsCanEnhanceMainSkill(ZVMOperator? mainOp, ZVMOperator? targetOp) =>
        CanEnhance(mainOp?.mainSkill, targetOp?.mainSkill);

    public static bool IsCanEnhanceSubSkill(ZVMOperator? mainOp, ZVMOperator? targetOp) => CanEnhance(mainOp?.subSkill, targetOp?.subSkill);

    /// <summary>Percent; 0 for an operator that cannot be used up.</summary>
    public static int GetEnhanceSuccessfulRate(ZVMOperator? targetOp) => FindMaterial(targetOp)?.levelUpSuccessRatePercent ?? 0;

    /// <inheritdoc cref="GetEnhanceSuccessfulRate"/>
    public static int GetTransferSuccessfulRate(ZVMOperator? targetOp) => FindMaterial(targetOp)?.transportSuccessRatePercent ?? 0;

    /// <summary>
    /// An empty slot compares as null with itemID and so never matches.
    /// </summary>
    public static ZVMOperatorConstTemplet.Negotiation? GetOperatorConstTempletNeogitiation(int itemID) =>
        Array.Find(Const.list, material => material?.itemId == itemID);

    /// <summary>
    /// An item that is in no slot adds 0: two items worth 100 each and three unlisted ones give
    /// 200. Sum throws if the total overflows an int.
    /// </summary>
    public static int CalcNegotiationTotalExp(IEnumerable<MiscItemData> itemList) =>
        itemList.Sum(static item => (GetOperatorConstTempletNeogitiation(item.itemId)?.exp ?? 0) * item.count);

    public static int CalcNegotiationCostCredit(IEnumerable<MiscItemData> itemList) =>
        itemList.Sum(static item => (GetOperatorConstTempletNeogitiation(item.itemId)?.credit ?? 0) * item.count);

    /// <summary>An operator to show before there is one. His sub skill is unknown.</summary>
    public static ZVMOperator? GetDummyOperator(int unitID, bool bSetMaximum = false) =>
        GetDummyOperator(ZVMUnitManager.GetUnitTempletBase(unitID), bSetMaximum);

    /// <inheritdoc cref="GetDummyOperator(int, bool)"/>
    public static ZVMOperator? GetDummyOperator(ZVMUnitTempletBase? unitTempletBase, bool bSetMaximum = false)
    {
        if (unitTempletBase is null)
        {
            return null;
        }

        // Skill slot 0 is the main skill; without a templet for it the dummy gets skill id 0 at
        // level 1, even at maximum.
        var skill = GetSkillTemplet(unitTempletBase.GetSkillStrID(0));
        // The unit id serves as uid too, so two dummies of the same unit share one uid. The
        // maximum skill level has to fit in a byte.
        return new()
        {
            uid = unitTempletBase.m_UnitID,
            id = unitTempletBase.m_UnitID,
            level = bSetMaximum ? Const.unitMaximumLevel : 1,
            exp = bSetMaximum ? GetRequiredExp(unitTempletBase.m_ZVM_UNIT_GRADE, Const.unitMaximumLevel) : 0,
            mainSkill = new() { id = skill?.m_OperSkillID ?? 0, level = (byte)(bSetMaximum ? skill?.m_MaxSkillLevel ?? 1 : 1) },
            subSkill = new(),
        };
    }

    /// <summary>
    /// Only the ids must match; the level of the material plays no part. A null material has no id
    /// to equal, so it gives false.
    /// </summary>
    static bool CanEnhance(ZVMOperatorSkill? skill, ZVMOperatorSkill? material) =>
        skill is not null && skill.id == material?.id && !IsMaximumSkillLevel(skill.id, skill.level);

    /// <summary>
    /// The chances hang on the grade of the material alone, and the first row of that grade wins. A
    /// grade without a row gives null, which the callers turn into 0.
    /// </summary>
    static ZVMOperatorConstTemplet.MaterialUnit? FindMaterial(ZVMOperator? operatorData) =>
        ZVMUnitManager.GetUnitTempletBase(operatorData) is { } unit
            ? Const.materialUntis.Find(material => material.m_ZVM_UNIT_GRADE == unit.m_ZVM_UNIT_GRADE)
            : null;
}
