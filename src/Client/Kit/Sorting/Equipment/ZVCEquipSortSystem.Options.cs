/*
 * Ties sort options to their categories and holds the orders that screens begin with. Pairs lists
 * the two directions of each category. GetDefaultSortOption picks a starting list by the way the
 * sort popup was opened, and AddDefaultSortOptions puts the general list behind a caller's own
 * choice. GetDescendingBySorting and GetSortName answer what the sort bar shows for an option.
 */
using static Veltrane.Client.ZVCEquipSortSystem.eSortOption;

namespace Veltrane.Client;

// The sort options, and what screens start from. Every default is a copy of its own, which the screen may change.
public sealed partial class ZVCEquipSortSystem
{
    /// <summary>
    /// The second column holds the Low, First and Ascend options, the third High, Last and Descend.
    /// The column does not settle the arrow: Equipped_First stands in the second, yet
    /// GetDescendingBySorting calls it descending.
    /// </summary>
    public static SortPairs<eSortCategory, eSortOption> Pairs { get; } =
        new(
            (eSortCategory.None, None, None),
            (eSortCategory.Enhance, Enhance_Low, Enhance_High),
            (eSortCategory.Tier, Tier_Low, Tier_High),
            (eSortCategory.Rarity, Rarity_Low, Rarity_High),
            (eSortCategory.UID, UID_First, UID_Last),
            (eSortCategory.OperationPower, OperationPower_Low, OperationPower_High),
            (eSortCategory.OptionWeightByClassType, OptionWeightByClassType_Low, OptionWeightByClassType_High),
            (eSortCategory.Equipped, Equipped_First, Equipped_Last),
            (eSortCategory.UnitType, UnitType_First, UnitType_Last),
            (eSortCategory.EquipType, EquipType_FIrst, EquipType_Last),
            (eSortCategory.ID, ID_First, ID_Last),
            (eSortCategory.Craftable, Craftable_First, Craftable_Last),
            (eSortCategory.SetOption, SetOption_Low, SetOption_High),
            (eSortCategory.Custom1, CustomAscend1, CustomDescend1),
            (eSortCategory.Custom2, CustomAscend2, CustomDescend2),
            (eSortCategory.Custom3, CustomAscend3, CustomDescend3)
        );

    /// <summary>
    /// The first entry also sets the arrow, since GetDescendingBySorting looks at index 0 of a
    /// list. Here that is Equipped_First, which counts as descending.
    /// </summary>
    public static List<eSortOption> DEFAULT_EQUIP_SORT_LIST =>
        [Equipped_First, Enhance_High, Tier_High, Rarity_High, UnitType_First, EquipType_FIrst, ID_First, UID_First, SetOption_High];

    public static List<eSortOption> DEFAULT_EQUIP_SELECTION_SORT_LIST => [Tier_High, Rarity_High];

    /// <summary>
    /// Pieces of equal power fall back to the uid, the larger first, so their order does not depend
    /// on how the list came in.
    /// </summary>
    public static List<eSortOption> DEFAULT_EQUIP_OPERATION_POWER_SORT_LIST => [OperationPower_High, UID_Last];

    public static List<eSortOption> DEFAULT_EQUIP_OPTION_WEIGHT_SORT_LIST =>
        [OptionWeightByClassType_High, Tier_High, Rarity_High, UID_Last];

    public static List<eSortOption> FORGE_TARGET_SORT_LIST =>
        [Enhance_High, Equipped_First, Tier_High, Rarity_High, UnitType_First, EquipType_FIrst, ID_First, UID_First];

    /// <summary>
    /// Built from EQUIP_BREAK_SORT_LIST, so a change to that order carries over to this one. The
    /// uid settles what remains equal.
    /// </summary>
    public static List<eSortOption> FORGE_MATERIAL_SORT_LIST => [.. EQUIP_BREAK_SORT_LIST, UID_First];

    public static List<eSortOption> EQUIP_BREAK_SORT_LIST => [Enhance_Low, Rarity_Low, Tier_Low, UnitType_First, EquipType_FIrst, ID_First];

    /// <summary>
    /// CustomDescend1 has no built-in comparison. The screen has to supply one under Custom1 in
    /// lstCustomSortFunc.
    /// </summary>
    public static List<eSortOption> EQUIP_UPGRADE_SORT_LIST => [CustomDescend1, ID_First];

    public static HashSet<eFilterCategory> m_hsEquipUpgradeFilterSet =>
        [eFilterCategory.UnitType, eFilterCategory.EquipType, eFilterCategory.Tier, eFilterCategory.PrivateEquip];

    /// <summary>
    /// Matches the categories that EQUIP_UPGRADE_SORT_LIST uses; change the two together.
    /// </summary>
    public static HashSet<eSortCategory> m_hsEquipUpgradeSortSet => [eSortCategory.Custom1, eSortCategory.ID];

    /// <summary>What the sort bar's arrow shows. For some options that is not what <c>IsDescending</c> says.</summary>
    public static bool GetDescendingBySorting(eSortOption sortOption) =>
        sortOption
            is not (
                Enhance_Low
                or Tier_Low
                or Rarity_Low
                or UID_First
                or SetOption_Low
                or OperationPower_Low
                or OptionWeightByClassType_Low
                or Equipped_Last
                or UnitType_Last
                or EquipType_Last
                or ID_Last
            );

    /// <summary>
    /// Only the leading option counts, and an empty list is taken as descending. AlwaysSorts uses
    /// this answer too, so it affects more than the arrow.
    /// </summary>
    public static bool GetDescendingBySorting(List<eSortOption> lstSortOption) =>
        lstSortOption.Count == 0 || GetDescendingBySorting(lstSortOption[0]);

    /// <summary>
    /// Open types without an arm of their own get the general list.
    /// </summary>
    public static List<eSortOption> GetDefaultSortOption(ZVCPopupEquipSort.SORT_OPEN_TYPE openType) =>
        openType switch
        {
            ZVCPopupEquipSort.SORT_OPEN_TYPE.SELECTION => DEFAULT_EQUIP_SELECTION_SORT_LIST,
            ZVCPopupEquipSort.SORT_OPEN_TYPE.OPERATION_POWER => DEFAULT_EQUIP_OPERATION_POWER_SORT_LIST,
            ZVCPopupEquipSort.SORT_OPEN_TYPE.OPTION_WEIGHT => DEFAULT_EQUIP_OPTION_WEIGHT_SORT_LIST,
            _ => DEFAULT_EQUIP_SORT_LIST,
        };

    /// <summary>
    /// Changes the list it is given and returns that same list, so calls can be chained. The
    /// caller's options stay in front, and an option already present is added again.
    /// </summary>
    public static List<eSortOption> AddDefaultSortOptions(List<eSortOption> sortOptions)
    {
        sortOptions.AddRange(DEFAULT_EQUIP_SORT_LIST);
        return sortOptions;
    }

    /// <summary>
    /// Looks up the category first, so both directions share a name. Categories without an arm,
    /// such as OperationPower or the custom ones, get the enhance text.
    /// </summary>
    public static string GetSortName(eSortOption option) =>
        GetSortCategoryFromOption(option) switch
        {
            eSortCategory.Tier => ZVCUtilString.GET_STRING_SORT_TIER,
            eSortCategory.Rarity => ZVCUtilString.GET_STRING_SORT_RARITY,
            eSortCategory.UID => ZVCUtilString.GET_STRING_SORT_UID,
            eSortCategory.SetOption => ZVCUtilString.GET_STRING_SORT_SETOPTION,
            _ => ZVCUtilString.GET_STRING_SORT_ENHANCE,
        };
}
