/*
 * Declares the pairs of sort options and the default orders and categories for the kinds of
 * screen. The defaults are expression-bodied properties that build a new collection at each read;
 * turning one into a stored value would let one screen's change reach the others.
 * GetDefaultSortOptions and MakeDefaultFilterCategory pick among them by the kind of screen.
 */
namespace Veltrane.Client;

// The sort options, and what screens start from. Every default is a copy of its own, which the screen may change.
public abstract partial class ZVCOperatorSortSystem
{
    /// <summary>
    /// Each row gives a category, its ascending option and its descending option, in that order.
    /// Swapping the two would reverse the direction. None has no direction and stands in both
    /// places.
    /// </summary>
    public static SortPairs<eSortCategory, eSortOption> Pairs { get; } =
        new(
            (eSortCategory.None, eSortOption.None, eSortOption.None),
            (eSortCategory.Level, eSortOption.Level_Low, eSortOption.Level_High),
            (eSortCategory.Rarity, eSortOption.Rarity_Low, eSortOption.Rarity_High),
            (eSortCategory.UnitPower, eSortOption.Power_Low, eSortOption.Power_High),
            (eSortCategory.UID, eSortOption.UID_First, eSortOption.UID_Last),
            (eSortCategory.ID, eSortOption.ID_First, eSortOption.ID_Last),
            (eSortCategory.IDX, eSortOption.IDX_First, eSortOption.IDX_Last),
            (eSortCategory.UnitAttack, eSortOption.Attack_Low, eSortOption.Attack_High),
            (eSortCategory.UnitHealth, eSortOption.Health_Low, eSortOption.Health_High),
            (eSortCategory.UnitDefense, eSortOption.Unit_Defense_Low, eSortOption.Unit_Defense_High),
            (eSortCategory.UnitReduceSkillCool, eSortOption.Unit_ReduceSkillCool_Low, eSortOption.Unit_ReduceSkillCool_High),
            (eSortCategory.Custom1, eSortOption.CustomAscend1, eSortOption.CustomDescend1),
            (eSortCategory.Custom2, eSortOption.CustomAscend2, eSortOption.CustomDescend2),
            (eSortCategory.Custom3, eSortOption.CustomAscend3, eSortOption.CustomDescend3)
        );

    /// <summary>
    /// UID_Last stands at the end to part operators that tie on level, power and rarity.
    /// </summary>
    public static List<eSortOption> DEFAULT_OPERATOR_SORT_OPTION_LIST =>
        [eSortOption.Level_High, eSortOption.Power_High, eSortOption.Level_High, eSortOption.Rarity_High, eSortOption.UID_Last];

    public static List<eSortOption> DEFAULT_UNIT_SELECTION_SORT_OPTION_LIST => [eSortOption.Rarity_High, eSortOption.IDX_First];

    public static List<eSortOption> DEFAULT_UNIT_COLLECTION_SORT_OPTION_LIST => [eSortOption.IDX_First];

    public static HashSet<eFilterCategory> setDefaultOperatorFilterCategory => [eFilterCategory.Rarity, eFilterCategory.Locked];

    /// <summary>
    /// ID, IDX and the custom categories are left out, so a screen that offers them must add them
    /// itself.
    /// </summary>
    public static HashSet<eSortCategory> setDefaultOperatorSortCategory =>
        [
            eSortCategory.Level,
            eSortCategory.Rarity,
            eSortCategory.UID,
            eSortCategory.UnitPower,
            eSortCategory.UnitAttack,
            eSortCategory.UnitHealth,
            eSortCategory.UnitDefense,
            eSortCategory.UnitReduceSkillCool,
        ];

    /// <summary>
    /// bIsSelection counts only together with bIsCollection: false with true still gives the order
    /// for the player's own operators.
    /// </summary>
    public static List<eSortOption> GetDefaultSortOptions(bool bIsCollection, bool bIsSelection = false) =>
        !bIsCollection ? DEFAULT_OPERATOR_SORT_OPTION_LIST
        : bIsSelection ? DEFAULT_UNIT_SELECTION_SORT_OPTION_LIST
        : DEFAULT_UNIT_COLLECTION_SORT_OPTION_LIST;

    /// <summary>
    /// Extends the caller's own list and returns that same list. The defaults follow as
    /// tie-breakers and repeats are not removed: [Rarity_High] for a collection becomes
    /// [Rarity_High, IDX_First].
    /// </summary>
    public static List<eSortOption> AddDefaultSortOptions(List<eSortOption> sortOptions, bool bIsCollection)
    {
        sortOptions.AddRange(GetDefaultSortOptions(bIsCollection));
        return sortOptions;
    }

    /// <summary>
    /// NONE and ALLUNIT_DEV have no arm of their own and offer rarity alone.
    /// </summary>
    public static HashSet<eFilterCategory> MakeDefaultFilterCategory(FILTER_OPEN_TYPE filterOpenType) =>
        filterOpenType switch
        {
            FILTER_OPEN_TYPE.NORMAL =>
            [
                eFilterCategory.Rarity,
                eFilterCategory.Level,
                eFilterCategory.Decked,
                eFilterCategory.Locked,
                eFilterCategory.PassiveSkill,
            ],
            FILTER_OPEN_TYPE.SELECTION => [eFilterCategory.Rarity, eFilterCategory.Have],
            FILTER_OPEN_TYPE.COLLECTION => [eFilterCategory.Rarity, eFilterCategory.Collected],
            _ => [eFilterCategory.Rarity],
        };

    /// <summary>
    /// The two ID options take the level label directly. Others are named through their unit
    /// namesake, and one that lacks it gets the name of the unit option None.
    /// </summary>
    public static string GetSortName(eSortOption option) =>
        option is eSortOption.ID_First or eSortOption.ID_Last
            ? ZVCUtilString.GET_STRING_SORT_LEVEL
            : ZVCUnitSortSystem.GetSortName(ConvertSortOption(option));
}
