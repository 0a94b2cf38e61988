/*
 * Gives the comparison for each sort order: a negative result puts lhs first. Comparisons by
 * templet data are worked out on the spot, while those by critical, hit, evade, loyalty, scout
 * progress and limit break go through the caches, so a first sort can set off the waiting
 * calculations. Most descending versions swap the two units, but loyalty, limit break and
 * transcendence keep part of their order in both directions.
 */
namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>
    /// The status values are compared as numbers. This one and NotNowStatus must stay above 2, the
    /// highest status of the other units, so that these units come last.
    /// </summary>
    const int TrainerStatus = 100;
    const int NotNowStatus = 5;
    /// <summary>
    /// Limit break levels below 3 still lead to a limit break, 3 to 7 lead to a transcendence, and
    /// from 8 on there is no further step.
    /// </summary>
    const int FirstTranscendence = 3;
    const int LastTranscendence = 8;

    public static int CompareByRoleAscending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Up(RoleOf(lhs), RoleOf(rhs));

    public static int CompareByRoleDescending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Down(RoleOf(lhs), RoleOf(rhs));

    /// <summary>
    /// Level decides first, then experience within the level, then the limit break level. Two units
    /// at level 50 with equal experience are told apart only by the last.
    /// </summary>
    public static int CompareByLevelAscending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        lhs
            .m_UnitLevel.CompareTo(rhs.m_UnitLevel)
            .Then(lhs.m_iUnitLevelEXP.CompareTo(rhs.m_iUnitLevelEXP))
            .Then(lhs.m_LimitBreakLevel.CompareTo(rhs.m_LimitBreakLevel));

    public static int CompareByLevelDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareByLevelAscending(rhs, lhs);

    /// <summary>
    /// The key is 4 times the grade plus at most 3, so a lower grade cannot overtake a higher one.
    /// For a grade value of 3, plain is 12, rearmed 13 and awakened 14, while the next grade starts
    /// at 16.
    /// </summary>
    public static int CompareByRarityAscending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Up(RarityOf(lhs), RarityOf(rhs));

    public static int CompareByRarityDescending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Down(RarityOf(lhs), RarityOf(rhs));

    /// <summary>
    /// The sides are swapped because true compares above false: a favourite lhs against a plain rhs
    /// gives -1 and goes first.
    /// </summary>
    public static int CompareByFavoriteFirst(ZVMUnitData lhs, ZVMUnitData rhs) => rhs.isFavorite.CompareTo(lhs.isFavorite);

    public static int CompareByFavoriteLast(ZVMUnitData lhs, ZVMUnitData rhs) => CompareByFavoriteFirst(rhs, lhs);

    public int CompareByCostAscending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Up(CostOf(lhs), CostOf(rhs));

    public int CompareByCostDescending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Down(CostOf(lhs), CostOf(rhs));

    public int CompareByIdxAscending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Up(CollectionIndexOf(lhs), CollectionIndexOf(rhs));

    public int CompareByIdxDescending(ZVMUnitData lhs, ZVMUnitData rhs) => SortKeys.Down(CollectionIndexOf(lhs), CollectionIndexOf(rhs));

    /// <summary>
    /// Reads through the cache, so the first comparison of a unit also works out all its stats.
    /// </summary>
    public int CompareByCriticalAscending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        GetUnitCritCache(lhs.m_UnitUID).CompareTo(GetUnitCritCache(rhs.m_UnitUID));

    public int CompareByCriticalDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareByCriticalAscending(rhs, lhs);

    public int CompareByHitAscending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        GetUnitHitCache(lhs.m_UnitUID).CompareTo(GetUnitHitCache(rhs.m_UnitUID));

    public int CompareByHitDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareByHitAscending(rhs, lhs);

    public int CompareByEvadeAscending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        GetUnitEvadeCache(lhs.m_UnitUID).CompareTo(GetUnitEvadeCache(rhs.m_UnitUID));

    public int CompareByEvadeDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareByEvadeAscending(rhs, lhs);

    public int CompareByScoutProgressAscending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        GetScoutProgressCache(lhs.m_UnitUID).CompareTo(GetScoutProgressCache(rhs.m_UnitUID));

    public int CompareByScoutProgressDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareByScoutProgressAscending(rhs, lhs);

    /// <summary>
    /// Only the loyalty turns with the direction. On a tie, units with a permanent contract go
    /// first both here and in the descending version.
    /// </summary>
    public int CompareByLoyaltyAscending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareLoyalty(lhs, rhs).Then(ContractedFirst(lhs, rhs));

    public int CompareByLoyaltyDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareLoyalty(rhs, lhs).Then(ContractedFirst(lhs, rhs));

    /// <summary>
    /// The status is compared the same way in both directions, so units that cannot take the step
    /// now stay at the end. Only the tie-break by the cached limit break value is turned.
    /// </summary>
    public int CompareByLimitBreakUnitAscending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        CompareLBStatus(lhs, rhs).Then(CompareDuplicates(rhs, lhs));

    public int CompareByLimitBreakUnitDescending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        CompareLBStatus(lhs, rhs).Then(CompareDuplicates(lhs, rhs));

    /// <summary>
    /// Works as the limit break order does, but with the status that favours transcendence.
    /// </summary>
    public int CompareByTranscendenceAscending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        CompareTrStatus(lhs, rhs).Then(CompareDuplicates(rhs, lhs));

    public int CompareByTranscendenceDescending(ZVMUnitData lhs, ZVMUnitData rhs) =>
        CompareTrStatus(lhs, rhs).Then(CompareDuplicates(lhs, rhs));

    public int CompareLBStatus(ZVMUnitData lhs, ZVMUnitData rhs) => GetLBStatus(lhs).CompareTo(GetLBStatus(rhs));

    public int CompareTrStatus(ZVMUnitData lhs, ZVMUnitData rhs) => GetTranscendenceStatus(lhs).CompareTo(GetTranscendenceStatus(rhs));

    /// <summary>Lowest for those whose next step is a limit break, in either direction of the sort.</summary>
    public int GetLBStatus(ZVMUnitData unitData) =>
        TempletOf(unitData)?.m_ZVM_UNIT_STYLE_TYPE == ZVM_UNIT_STYLE_TYPE.NUST_TRAINER ? TrainerStatus
        : GetLimitBreakCache(unitData.m_UnitUID) == -1 ? NotNowStatus
        : unitData.m_LimitBreakLevel < FirstTranscendence ? 0
        : unitData.m_LimitBreakLevel < LastTranscendence ? 1
        : 2;

    /// <summary>Lowest for those whose next step is a transcendence.</summary>
    public int GetTranscendenceStatus(ZVMUnitData unitData) => GetLBStatus(unitData) is var status && status <= 1 ? 1 - status : status;

    /// <summary>
    /// Null if the unit has no templet; SortKeys then places it.
    /// </summary>
    static int? RoleOf(ZVMUnitData unit) => (int?)TempletOf(unit)?.m_ZVM_UNIT_ROLE_TYPE;

    /// <summary>Within a grade the awakened rank above the rearmed.</summary>
    static int? RarityOf(ZVMUnitData unit) =>
        TempletOf(unit) is { } templet
            ? (4 * (int)templet.m_ZVM_UNIT_GRADE) + (templet.m_bAwaken ? 2 : 0) + (templet.IsRearmUnit ? 1 : 0)
            : null;

    static int ContractedFirst(ZVMUnitData lhs, ZVMUnitData rhs) => rhs.isPermanentContract.CompareTo(lhs.isPermanentContract);

    int? CostOf(ZVMUnitData unit) => FinalCost(ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID));

    /// <summary>
    /// Compares whole points, as SetLoyaltyCache drops the remainder; units within the same point
    /// tie and fall to the next comparison.
    /// </summary>
    int CompareLoyalty(ZVMUnitData lhs, ZVMUnitData rhs) => GetLoyaltyCache(lhs.m_UnitUID).CompareTo(GetLoyaltyCache(rhs.m_UnitUID));

    int CompareDuplicates(ZVMUnitData lhs, ZVMUnitData rhs) =>
        GetLimitBreakCache(lhs.m_UnitUID).CompareTo(GetLimitBreakCache(rhs.m_UnitUID));
}
