/*
 * Picks the ids of units and operators that may be dismissed, limited to the given grades and to
 * those whose slot in the list has the state NONE. The two plain selections go through the sorted
 * list and take what is unlocked and not above level 1. BeyondLimitBreaks goes through the whole
 * army, since it must count the copies of each unit before it can tell which are spare.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>Whom the player will not miss: the automatic selections of a dismissal. Nobody whom the list does not show is taken.</summary>
public static class SpareCopies
{
    public static IEnumerable<long> PlainUnits(ZVCUnitSortSystem list, HashSet<ZVM_UNIT_GRADE> grades) =>
        list
            .SortedUnitList.Where(unit => unit is { m_bLock: false, m_UnitLevel: <= 1 } && grades.Contains(unit.GetUnitGrade()))
            .Select(static unit => unit.m_UnitUID)
            .Where(uid => list.GetUnitSlotState(uid) == eUnitState.NONE);

    /// <summary>
    /// Trainers are left out, and so is an operator whose id has no templet.
    /// </summary>
    public static IEnumerable<long> PlainOperators(ZVCOperatorSortSystem list, HashSet<ZVM_UNIT_GRADE> grades) =>
        list
            .SortedOperatorList.Where(one =>
                one is { bLock: false, level: <= 1 }
                && ZVMUnitTempletBase.Find(one.id) is { m_ZVM_UNIT_STYLE_TYPE: not ZVM_UNIT_STYLE_TYPE.NUST_TRAINER } kind
                && grades.Contains(kind.m_ZVM_UNIT_GRADE)
            )
            .Select(static one => one.uid)
            .Where(uid => list.GetUnitSlotState(uid) == eUnitState.NONE);

    /// <summary>Leaves the copies that the units which the player cares for still need. Recruits go first, since they bring more.</summary>
    public static IEnumerable<long> BeyondLimitBreaks(ZVMArmyData army, ZVCUnitSortSystem list, HashSet<ZVM_UNIT_GRADE> grades)
    {
        // Visibility is tested only at the end: a copy that the list hides still counts, both as
        // one that needs others and as one that can be kept for it.
        var shown = list.SortedUnitList.Select(static unit => unit.m_UnitUID).ToHashSet();
        // Of five copies, one is cared for and still needs two. The other four are ordered with
        // recruits first, the last two are kept, and the first two are offered.
        return army
            .m_dicMyUnit.Values.Where(unit => grades.Contains(unit.GetUnitGrade()))
            .GroupBy(static unit => unit.m_UnitID)
            .SelectMany(copies =>
                copies
                    .Where(unit => !IsCaredFor(unit))
                    .OrderByDescending(static unit => unit.fromContract)
                    .SkipLast(copies.Where(IsCaredFor).Sum(static unit => ZVMUnitLimitBreakManager.GetRequiredDuplicateCount(unit, true)))
            )
            .Select(static unit => unit.m_UnitUID)
            .Where(uid => shown.Contains(uid) && list.GetUnitSlotState(uid) == eUnitState.NONE);

        // One sign is enough: a lock, a level above 1, a skin, or a place in a deck.
        bool IsCaredFor(ZVMUnitData unit) =>
            unit is { m_bLock: true } or { m_UnitLevel: > 1 } or { m_SkinID: not 0 }
            || list.GetDeckIndexCache(unit.m_UnitUID, bTargetDecktypeOnly: false).m_eDeckType != ZVM_DECK_TYPE.NDT_NONE;
    }
}
