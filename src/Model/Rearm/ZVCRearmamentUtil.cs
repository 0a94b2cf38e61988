/*
 * Finds rearmament recipes and judges whether a unit may take one. The lookups go through
 * EnabledTemplets, so a recipe with a closed tag counts as absent. IsCanRearmamentUnit asks
 * whether a unit is fully grown and has a recipe at all, while CanRearm also checks the content
 * tag, the chosen recipe and the equipment. Both share CheckGrowth, so a change to the growth rule
 * reaches the two alike.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>Which units have a next form, and who may take it. A recipe's id is the id of the unit that it makes.</summary>
public static partial class ZVCRearmamentUtil
{
    public const int RequiredLevel = 110;

    /// <summary>The recipes whose tag is open, by id.</summary>
    public static IEnumerable<ZVMUnitRearmamentTemplet> EnabledTemplets =>
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Values.Where(static row => row.EnableByTag).OrderBy(static row => row.rearmId);

    public static bool IsCanUseContent() => ZVMContentsVersionManager.HasTag("REARMAMENT_BASE");

    public static ZVMUnitRearmamentTemplet? GetRearmamentTemplet(int unitID) =>
        EnabledTemplets.FirstOrDefault(row => row.rearmId == unitID);

    /// <summary>
    /// 0 if the recipe is unknown, closed or without a source unit, which CanRearm then treats as a
    /// mismatch with the unit's id.
    /// </summary>
    public static int GetFromUnitID(int rearmUnitID) => GetRearmamentTemplet(rearmUnitID)?.FromUnitTemplet?.m_UnitID ?? 0;

    public static List<ZVMUnitRearmamentTemplet> GetRearmamentTargetTemplets(int unitID) =>
        [.. EnabledTemplets.Where(row => row.FromUnitTemplet?.m_UnitID == unitID)];

    public static bool IsCanRearmamentUnit(ZVMUnitTempletBase? unitTempletBase) =>
        unitTempletBase is not null && GetRearmamentTargetTemplets(unitTempletBase.m_UnitID).Count > 0;

    public static bool IsCanRearmamentUnit(ZVMUnitData? unit) =>
        unit is not null && CheckGrowth(unit) == NEC_OK && IsCanRearmamentUnit(ZVMUnitManager.GetUnitTempletBase(unit));

    public static bool IsHasLeaderSkill(ZVMUnitData? unitData) =>
        ZVMUnitSkillManager.GetUnitAllSkillTemplets(unitData).Exists(static skill => skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_LEADER);

    /// <summary>The first reason against the request; the price is not asked.</summary>
    public static ZVM_ERROR_CODE CanRearm(ZVMUserData user, ZVMUnitData? unit, int rearmId)
    {
        // Has to come first: unit! below counts on a null unit having been refused here.
        if (ZVMUnitManager.CanGrowUnit(unit, user) is not NEC_OK and var refusal)
        {
            return refusal;
        }

        if (!IsCanUseContent() || GetFromUnitID(rearmId) != unit!.m_UnitID)
        {
            return NEC_FAIL_REARMAMENT_INVALID_ID;
        }

        // A uid of 0 marks an empty slot.
        return unit.EquipItemUids.Any(static uid => uid != 0) ? NEC_FAIL_UNIT_EQUIP_ITEM : CheckGrowth(unit);
    }

    /// <summary>
    /// The level is tested first: a unit at 109 gets the level code even if its limit break is
    /// short too.
    /// </summary>
    static ZVM_ERROR_CODE CheckGrowth(ZVMUnitData unit)
    {
        if (unit.m_UnitLevel < RequiredLevel)
        {
            return NEC_FAIL_REARMAMENT_CONDITION_LEVEL;
        }

        return ZVMUnitLimitBreakManager.IsMaxLimitBreak(unit, bIsMaxTrancendence: true) ? NEC_OK : NEC_FAIL_REARMAMENT_CONDITION_LIMITBREAK;
    }
}
