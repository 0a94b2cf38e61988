/*
 * Answers whether the army holds a unit that meets a condition, and how far the best copy has
 * come. Roster picks the dictionary for a unit type, while the two Make methods turn a search
 * option into a test or into a number. Questions about rearmed forms are answered from the recipes
 * and the collection, so they can be true for units no longer held.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    public enum UNIT_SEARCH_OPTION
    {
        None,
        Level,
        LimitLevel,

        /// <summary>A permanent contract.</summary>
        Devotion,

        StarGrade,
    }

    /// <summary>
    /// The limits are inclusive: Level with 50 matches a unit of level 50 or more. None and
    /// Devotion ignore searchValue, and an option outside the enum matches nothing.
    /// </summary>
    public static Predicate<ZVMUnitData> MakeSearchPredicate(int unitID, UNIT_SEARCH_OPTION searchType, int searchValue) =>
        searchType switch
        {
            UNIT_SEARCH_OPTION.None => unit => unit.m_UnitID == unitID,
            UNIT_SEARCH_OPTION.Level => unit => unit.m_UnitID == unitID && unit.m_UnitLevel >= searchValue,
            UNIT_SEARCH_OPTION.LimitLevel => unit => unit.m_UnitID == unitID && unit.m_LimitBreakLevel >= searchValue,
            UNIT_SEARCH_OPTION.Devotion => unit => unit.m_UnitID == unitID && unit.isPermanentContract,
            UNIT_SEARCH_OPTION.StarGrade => unit => unit.m_UnitID == unitID && unit.GetStarGrade() >= searchValue,
            _ => _ => false,
        };

    /// <summary>
    /// Gives the number that SearchMaxUnitStatusByID maximises. Devotion becomes 1 or 0, so the
    /// maximum is 1 as soon as one copy has the contract; None yields the uid, so the maximum is
    /// the largest uid held.
    /// </summary>
    public static Func<ZVMUnitData, long> MakeUnitStatusSelector(UNIT_SEARCH_OPTION searchType) =>
        searchType switch
        {
            UNIT_SEARCH_OPTION.None => unit => unit.m_UnitUID,
            UNIT_SEARCH_OPTION.Level => unit => unit.m_UnitLevel,
            UNIT_SEARCH_OPTION.LimitLevel => unit => unit.m_LimitBreakLevel,
            UNIT_SEARCH_OPTION.Devotion => unit => unit.isPermanentContract ? 1 : 0,
            UNIT_SEARCH_OPTION.StarGrade => unit => unit.GetStarGrade(),
            _ => _ => 0,
        };

    /// <summary>Whether the army has such a unit. Its rearmed form counts as having reached any level.</summary>
    public bool SearchUnitByID(ZVM_UNIT_TYPE unitType, int unitID, UNIT_SEARCH_OPTION searchType, int searchValue)
    {
        // The trophy flag matters for NUT_NORMAL only. An id without a templet is looked for among
        // the units, and a type without a roster here ends the search with false.
        if (Roster(unitType, ZVMUnitTempletBase.Find(unitID)?.IsTrophy() ?? false) is not { } roster)
        {
            return false;
        }

        // This comes before the roster is searched because the base form need not be held any
        // more. The level asked for is not compared: with a collected rearmed form, even 100 is
        // met.
        if (unitType == ZVM_UNIT_TYPE.NUT_NORMAL && searchType == UNIT_SEARCH_OPTION.Level && IsHasRearmUnit(unitID))
        {
            return true;
        }

        var matches = MakeSearchPredicate(unitID, searchType, searchValue);
        return roster.Values.Any(unit => matches(unit));
    }

    /// <summary>0 when none is held. Trophies are not searched.</summary>
    public long SearchMaxUnitStatusByID(ZVM_UNIT_TYPE unitType, int unitID, UNIT_SEARCH_OPTION searchType) =>
        Roster(unitType, trophies: false)
            ?.Values.Where(unit => unit.m_UnitID == unitID)
            .Select(MakeUnitStatusSelector(searchType))
            .DefaultIfEmpty()
            .Max()
        ?? 0;

    /// <summary>Whether a rearmed form of the unit was ever collected.</summary>
    public bool IsHasRearmUnit(int unitID) =>
        ZVMUnitTempletBase.Find(unitID) is not null
        && ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Values.Any(recipe =>
            recipe.EnableByTag
            && recipe.FromUnitTemplet?.m_UnitID == unitID
            && recipe.ToUnitTemplet is { } rearmed
            && IsCollectedUnit(rearmed.m_UnitID)
        );

    /// <summary>
    /// Looks at units held now, not at the collection as IsHasRearmUnit does. Without bIncludeRearm
    /// the templet stays null and only the exact id counts.
    /// </summary>
    public bool HaveUnit(int unitID, bool bIncludeRearm)
    {
        var templet = bIncludeRearm ? ZVMUnitTempletBase.Find(unitID) : null;
        return m_dicMyUnit.Values.Any(unit => unit.m_UnitID == unitID || (templet?.IsSameBaseUnit(unit.m_UnitID) ?? false));
    }

    /// <summary>
    /// Null for types without a roster of ZVMUnitData, such as operators, whose records are of
    /// another type. The trophies flag has no effect on ships.
    /// </summary>
    Dictionary<long, ZVMUnitData>? Roster(ZVM_UNIT_TYPE type, bool trophies) =>
        type switch
        {
            ZVM_UNIT_TYPE.NUT_NORMAL => trophies ? m_dicMyTrophy : m_dicMyUnit,
            ZVM_UNIT_TYPE.NUT_SHIP => m_dicMyShip,
            _ => null,
        };
}
