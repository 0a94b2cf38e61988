/*
 * Supplies the comparers from which the base builds the order of a list. GetDataComparer maps each
 * sort option to one comparer; those for level, rarity and collection index are here, the others
 * come from the base. StartChain adds what the options put ahead of the chosen order.
 */
using static Veltrane.Client.ZVCOperatorSortSystem.eSortOption;

namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    protected override List<eSortOption>? DefaultOrder => m_Options.lstDefaultSortOption;

    protected override Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMOperator>.CompareFunc Compare)>? CustomOrders =>
        m_Options.lstCustomSortFunc;

    /// <summary>
    /// Experience decides only between equal levels: level 10 with 50 exp comes before level 10
    /// with 80, and both before level 11 with 0.
    /// </summary>
    public static int CompareByLevelAscending(ZVMOperator lhs, ZVMOperator rhs) =>
        lhs.level.CompareTo(rhs.level).Then(lhs.exp.CompareTo(rhs.exp));

    /// <summary>
    /// Swapping the arguments reverses level and experience together.
    /// </summary>
    public static int CompareByLevelDescending(ZVMOperator lhs, ZVMOperator rhs) => CompareByLevelAscending(rhs, lhs);

    /// <summary>
    /// The grade is null for an operator without a templet, so SortKeys has to place nulls as well.
    /// </summary>
    public static int CompareByRarityAscending(ZVMOperator lhs, ZVMOperator rhs) => SortKeys.Up(GradeOf(lhs), GradeOf(rhs));

    public static int CompareByRarityDescending(ZVMOperator lhs, ZVMOperator rhs) => SortKeys.Down(GradeOf(lhs), GradeOf(rhs));

    /// <summary>Operators that the collection does not have come first.</summary>
    public int CompareByIdxAscending(ZVMOperator lhs, ZVMOperator rhs) => Nullable.Compare(CollectionIndexOf(lhs), CollectionIndexOf(rhs));

    /// <summary>
    /// The swap also puts operators without a collection index last.
    /// </summary>
    public int CompareByIdxDescending(ZVMOperator lhs, ZVMOperator rhs) => CompareByIdxAscending(rhs, lhs);

    public void SortOperatorDataList(List<ZVMOperator> lstOperatorData, List<eSortOption> lstSortOption) =>
        Sort(lstOperatorData, lstSortOption);

    /// <summary>
    /// UID_First has no arm and reaches the last one, as do None and unknown options. The custom
    /// arm is a range, so the six custom members must stay together in the enum, with no other
    /// option between them.
    /// </summary>
    public override ZVCDataComparerer<ZVMOperator>.CompareFunc? GetDataComparer(eSortOption sortOption) =>
        sortOption switch
        {
            Level_Low => CompareByLevelAscending,
            Level_High => CompareByLevelDescending,
            Rarity_Low => CompareByRarityAscending,
            Rarity_High => CompareByRarityDescending,
            Power_Low => CompareByPowerAscending,
            Power_High => CompareByPowerDescending,
            Attack_Low => CompareByAttackAscending,
            Attack_High => CompareByAttackDescending,
            Health_Low => CompareByHealthAscending,
            Health_High => CompareByHealthDescending,
            Unit_Defense_Low => CompareByDefenseAscending,
            Unit_Defense_High => CompareByDefenseDescending,
            Unit_ReduceSkillCool_Low => CompareByReduceSkillAscending,
            Unit_ReduceSkillCool_High => CompareByReduceSkillDescending,
            UID_Last => CompareByUIDDescending,
            ID_First => CompareByIDAscending,
            ID_Last => CompareByIDDescending,
            IDX_First => CompareByIdxAscending,
            IDX_Last => CompareByIdxDescending,
            >= CustomAscend1 and <= CustomDescend3 => GetCustomComparer(sortOption),
            _ => CompareByUIDAscending,
        };

    /// <summary>
    /// The build option alone decides; the order passed in has no influence.
    /// </summary>
    protected override bool AlwaysSorts(List<eSortOption> order) => Descending;

    /// <summary>
    /// Without the flag PUSHBACK_UNSELECTABLE, operators that cannot be chosen are not moved behind
    /// the others.
    /// </summary>
    protected override ZVCDataComparerer<ZVMOperator> StartChain() =>
        StartChain(m_Options.PreemptiveSortFunc, Has(BUILD_OPTIONS.PUSHBACK_UNSELECTABLE));

    static int? GradeOf(ZVMOperator one) => (int?)ZVMUnitManager.GetUnitTempletBase(one)?.m_ZVM_UNIT_GRADE;
}
