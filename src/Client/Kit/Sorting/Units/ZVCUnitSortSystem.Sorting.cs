/*
 * Connects the general sorting of the base class to units. GetDataComparer turns a sort option
 * into the method that compares two units by it, and the overrides hand over what the options of
 * the list say about default order, custom orders and units to put in front or at the back. The
 * custom options are recognised as a range from CustomAscend1 to CustomDescend3, so an option
 * declared between those two would be sent to GetCustomComparer, and one without an arm of its own
 * sorts by ascending uid.
 */
using static Veltrane.Client.ZVCUnitSortSystem.eSortOption;

namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>
    /// Null when the options set no default; the lists in the Options part are not filled in here.
    /// </summary>
    protected override List<eSortOption>? DefaultOrder => m_Options.lstDefaultSortOption;

    /// <summary>
    /// Keyed by category rather than by option, so CustomAscend1 and CustomDescend1 share the entry
    /// for Custom1. Null when the screen has no sorts of its own.
    /// </summary>
    protected override Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMUnitData>.CompareFunc Compare)>? CustomOrders =>
        m_Options.lstCustomSortFunc;

    /// <summary>
    /// Opens the inherited Sort to callers with a list and an order of their own, while the
    /// overrides here still answer from m_Options.
    /// </summary>
    public void SortUnitDataList(List<ZVMUnitData> lstUnitData, List<eSortOption> lstSortOption) => Sort(lstUnitData, lstSortOption);

    /// <summary>The options for lists of players sort units by uid.</summary>
    public override ZVCDataComparerer<ZVMUnitData>.CompareFunc? GetDataComparer(eSortOption sortOption) =>
        sortOption switch
        {
            Level_Low => CompareByLevelAscending,
            Level_High => CompareByLevelDescending,
            Rarity_Low => CompareByRarityAscending,
            Rarity_High => CompareByRarityDescending,
            Unit_SummonCost_Low => CompareByCostAscending,
            Unit_SummonCost_High => CompareByCostDescending,
            Power_Low => CompareByPowerAscending,
            Power_High => CompareByPowerDescending,
            Attack_Low => CompareByAttackAscending,
            Attack_High => CompareByAttackDescending,
            Health_Low => CompareByHealthAscending,
            Health_High => CompareByHealthDescending,
            Unit_Defense_Low => CompareByDefenseAscending,
            Unit_Defense_High => CompareByDefenseDescending,
            Unit_Crit_Low => CompareByCriticalAscending,
            Unit_Crit_High => CompareByCriticalDescending,
            Unit_Hit_Low => CompareByHitAscending,
            Unit_Hit_High => CompareByHitDescending,
            Unit_Evade_Low => CompareByEvadeAscending,
            Unit_Evade_High => CompareByEvadeDescending,
            Unit_ReduceSkillCool_Low => CompareByReduceSkillAscending,
            Unit_ReduceSkillCool_High => CompareByReduceSkillDescending,
            ScoutProgress_Low => CompareByScoutProgressAscending,
            ScoutProgress_High => CompareByScoutProgressDescending,
            LimitBreak_Low => CompareByLimitBreakUnitAscending,
            LimitBreak_High => CompareByLimitBreakUnitDescending,
            Transcendence_Low => CompareByTranscendenceAscending,
            Transcendence_High => CompareByTranscendenceDescending,
            Unit_Loyalty_Low => CompareByLoyaltyAscending,
            Unit_Loyalty_High => CompareByLoyaltyDescending,
            Squad_Dungeon_Low => CompareBySquadDungeonAscending,
            Squad_Dungeon_High => CompareBySquadDungeonDescending,
            Squad_Warfare_Low => CompareBySquadWarfareAscending,
            Squad_Warfare_High => CompareBySquadWarfareDescending,
            Squad_Gauntlet_Low => CompareBySquadPvPAscending,
            Squad_Gauntlet_High => CompareBySquadPvPDescending,
            UID_Last => CompareByUIDDescending,
            ID_First => CompareByIDAscending,
            ID_Last => CompareByIDDescending,
            IDX_First => CompareByIdxAscending,
            IDX_Last => CompareByIdxDescending,
            Decked_First => CompareByDeckedFirst,
            Decked_Last => CompareByDeckedLast,
            Favorite_First => CompareByFavoriteFirst,
            Favorite_Last => CompareByFavoriteLast,
            >= CustomAscend1 and <= CustomDescend3 => GetCustomComparer(sortOption),
            _ => CompareByUIDAscending,
        };

    /// <summary>
    /// The order passed in plays no part in the answer; only bDescending does.
    /// </summary>
    protected override bool AlwaysSorts(List<eSortOption> order) => m_Options.bDescending;

    /// <summary>
    /// Calls the overload with two arguments, not itself, and so gives the chain the screen's
    /// preemptive comparison and the wish to have unselectable units at the back.
    /// </summary>
    protected override ZVCDataComparerer<ZVMUnitData> StartChain() =>
        StartChain(m_Options.PreemptiveSortFunc, m_Options.bPushBackUnselectable);
}
