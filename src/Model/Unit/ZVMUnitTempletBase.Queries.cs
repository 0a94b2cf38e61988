/*
 * Answers questions about one unit's template: what it is, which features accept it, and how it
 * relates to skills, styles, missions and other units. The answers are worked out on each call
 * from the template's own data, while managers are asked about open tags and skill ids. Several
 * build on one another: the tags feed CollectionEnableByTag, that feeds the draft rules, and those
 * decide extraction, so a change to one rule reaches the others.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitTempletBase
{
    /// <summary>
    /// The grade test keeps out a base form: with m_RearmGrade 0 the answer is false even if
    /// BaseUnit is set.
    /// </summary>
    public bool IsRearmUnit => BaseUnit is not null && m_RearmGrade > 0 && !IsTrophy();

    public bool ContractEnableByTag => ZVMOpenTagManager.IsOpened(m_BasicOpenTag);

    public bool PickupEnableByTag => ZVMOpenTagManager.IsOpened(m_FirstOpenTag);

    public bool CollectionEnableByTag => ContractEnableByTag || PickupEnableByTag;

    /// <summary>
    /// Extraction takes over the ban rule whole, so a change to draft bans also changes what can be
    /// extracted.
    /// </summary>
    public bool CanExtracte => CanBeDraftBanCandidate();

    public bool CanRearmament => BaseUnit is not null && !IsTrophy() && CollectionEnableByTag && CollectionUnitTemplet is not null;

    /// <summary>Whoever has a scene for the signing can have a lifetime contract. Children have none.</summary>
    public bool SignsForLife => CollectionUnitTemplet is { m_CutsceneLifetime_Start.Length: > 0 };

    public bool CanBeDraftPickCandidate() =>
        IsUnitStyleType()
        && CollectionEnableByTag
        && m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL
        && !m_bMonster
        && CollectionUnitTemplet is not null;

    /// <summary>
    /// The "or" joins the two grades inside the pattern, so the pick rule must hold for NUG_SR and
    /// NUG_SSR alike.
    /// </summary>
    public bool CanBeDraftBanCandidate() =>
        m_ZVM_UNIT_GRADE is ZVM_UNIT_GRADE.NUG_SR or ZVM_UNIT_GRADE.NUG_SSR && CanBeDraftPickCandidate();

    /// <summary>What players are told that the unit attacks.</summary>
    public ZVM_FIND_TARGET_TYPE ShownTargetType =>
        m_ZVM_FIND_TARGET_TYPE_Desc == ZVM_FIND_TARGET_TYPE.NFTT_INVALID ? m_ZVM_FIND_TARGET_TYPE : m_ZVM_FIND_TARGET_TYPE_Desc;

    public bool IsShip() => ZVMUnitManager.IsShipType(m_ZVM_UNIT_STYLE_TYPE);

    public bool IsTrophy() => m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_TRAINER;

    public bool IsEnv() => m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_ENV;

    public bool IsUnitStyleType() => IsUnitStyleType(m_ZVM_UNIT_STYLE_TYPE);

    public int GetSkillCount() => m_lstSkillStrID.Count;

    /// <summary>The empty text past the last slot.</summary>
    public string GetSkillStrID(int index) => m_lstSkillStrID.ElementAtOrDefault(index) ?? "";

    /// <summary>-1 for a skill that the unit does not have.</summary>
    public int GetSkillIndex(string skillStrID) => m_lstSkillStrID.IndexOf(skillStrID);

    /// <summary>
    /// The unit skill table turns the id into its text id first; a ship's skill ids need
    /// GetShipSkillIndex, which asks the ship table.
    /// </summary>
    public int GetSkillIndex(int skillID) => GetSkillIndex(ZVMUnitSkillManager.GetSkillStrID(skillID));

    public int GetShipSkillIndex(int skillID) => GetSkillIndex(ZVMShipSkillManager.GetSkillStrID(skillID));

    /// <summary>Whether both are forms of one rearmament line. A trophy is only the same as itself.</summary>
    public bool IsSameBaseUnit(int targetUnit)
    {
        // Comes before the trophy test, so that a trophy still matches its own id.
        if (targetUnit == m_UnitID)
        {
            return true;
        }

        if (IsTrophy() || Find(targetUnit) is not { } target || target.IsTrophy())
        {
            return false;
        }

        // Take base 100 with m_BaseUnitID 0, and its forms 101 and 102 with m_BaseUnitID 100. 101
        // matches 100 as its base, 101 matches 102 by the shared base, and 100 matches 101 by the
        // last test. The tests against 0 keep two units without a line from matching through their
        // equal zeros.
        return (m_BaseUnitID != 0 && (m_BaseUnitID == targetUnit || m_BaseUnitID == target.m_BaseUnitID))
            || (target.m_BaseUnitID != 0 && target.m_BaseUnitID == m_UnitID);
    }

    /// <summary>By the main or the second style.</summary>
    public bool HasUnitStyleType(ZVM_UNIT_STYLE_TYPE styleType) =>
        styleType != ZVM_UNIT_STYLE_TYPE.NUST_INVALID && (styleType == m_ZVM_UNIT_STYLE_TYPE || styleType == m_ZVM_UNIT_STYLE_TYPE_SUB);

    public bool HasUnitStyleType(HashSet<ZVM_UNIT_STYLE_TYPE> styleTypes) =>
        styleTypes.Contains(m_ZVM_UNIT_STYLE_TYPE) || styleTypes.Contains(m_ZVM_UNIT_STYLE_TYPE_SUB);

    /// <summary>An empty set of allowed styles allows all.</summary>
    public bool IsAllowUnitStyleType(HashSet<ZVM_UNIT_STYLE_TYPE> allowed, HashSet<ZVM_UNIT_STYLE_TYPE> ignored) =>
        (allowed.Count == 0 || HasUnitStyleType(allowed)) && !HasUnitStyleType(ignored);

    /// <summary>An empty set of allowed roles allows all.</summary>
    public bool IsAllowUnitRoleType(HashSet<ZVM_UNIT_ROLE_TYPE> allowed, HashSet<ZVM_UNIT_ROLE_TYPE> ignored) =>
        (allowed.Count == 0 || allowed.Contains(m_ZVM_UNIT_ROLE_TYPE)) && !ignored.Contains(m_ZVM_UNIT_ROLE_TYPE);

    public ZVMUnitMissionTemplet? GetUnitMissionTemplet(int missionId) =>
        UnitMissionTemplets.FirstOrDefault(mission => mission.MissionId == missionId);

    /// <summary>
    /// Searches the steps of all missions in order, so of two equal step ids the earlier one wins.
    /// </summary>
    public ZVMUnitMissionStepTemplet? GetUnitMissionStepTemplet(int stepId) =>
        UnitMissionTemplets.SelectMany(mission => mission.Steps).FirstOrDefault(step => step.StepId == stepId);

    public MovableTileSet GetWarfareMovableTileSet() => MovableTileSet.GetTileSet(m_ZVM_UNIT_STYLE_TYPE);
}
