/*
 * Ties each sort category to its two options and supplies the default orders, filters and names
 * for item screens. The interior variants add what only furnishings have, such as points and free
 * places.
 */
namespace Veltrane.Client;

// The sort options, and what screens start from. Every default is a copy of its own, which the screen may change.
public sealed partial class ZVCMiscSortSystem
{
    /// <summary>
    /// Each entry lists the category, its ascending option and its descending one. This differs
    /// from eSortOption, which puts Point_High before Point_Low. CannotPlace is the ascending one
    /// because it puts the fewest free copies first.
    /// </summary>
    public static SortPairs<eSortCategory, eSortOption> Pairs { get; } =
        new(
            (eSortCategory.None, eSortOption.None, eSortOption.None),
            (eSortCategory.ID, eSortOption.ID_First, eSortOption.ID_Last),
            (eSortCategory.Point, eSortOption.Point_Low, eSortOption.Point_High),
            (eSortCategory.Rarity, eSortOption.Rarity_Low, eSortOption.Rarity_High),
            (eSortCategory.CanPlace, eSortOption.CannotPlace, eSortOption.CanPlace),
            (eSortCategory.Custom1, eSortOption.CustomAscend1, eSortOption.CustomDescend1),
            (eSortCategory.Custom2, eSortOption.CustomAscend2, eSortOption.CustomDescend2),
            (eSortCategory.Custom3, eSortOption.CustomAscend3, eSortOption.CustomDescend3)
        );

    /// <summary>
    /// The ID comes last because it is the key of an item, so it settles any tie left by rarity.
    /// </summary>
    public static List<eSortOption> GetDefaultSortList() => [eSortOption.Rarity_High, eSortOption.ID_First];

    public static List<eSortOption> GetDefaultInteriorSortList() => [eSortOption.Rarity_High, eSortOption.Point_High, eSortOption.ID_First];

    public static HashSet<eFilterCategory> GetDefaultFilterCategory() => [eFilterCategory.Tier];

    /// <summary>
    /// All the filter categories except Have.
    /// </summary>
    public static HashSet<eFilterCategory> GetDefaultInteriorFilterCategory() =>
        [
            eFilterCategory.InteriorCanPlace,
            eFilterCategory.InteriorCategory,
            eFilterCategory.InteriorTarget,
            eFilterCategory.Tier,
            eFilterCategory.Theme,
        ];

    public static HashSet<eSortCategory> GetDefaultSortCategory() => [eSortCategory.Rarity, eSortCategory.ID];

    public static HashSet<eSortCategory> GetDefaultInteriorSortCategory() =>
        [eSortCategory.Rarity, eSortCategory.Point, eSortCategory.CanPlace, eSortCategory.ID];

    /// <summary>
    /// The direction is lost on the way: Point_High and Point_Low get the same name.
    /// </summary>
    public static string GetSortName(eSortOption sortOption) => GetSortName(GetSortCategoryFromOption(sortOption));

    /// <summary>
    /// Categories without a case of their own, None and the custom ones included, get the name of
    /// rarity.
    /// </summary>
    public static string GetSortName(eSortCategory sortCategory) =>
        sortCategory switch
        {
            eSortCategory.ID => ZVCUtilString.GET_STRING_SORT_IDX,
            eSortCategory.Point => ZVCUtilString.GET_STRING_SORT_INTERIOR_POINT,
            eSortCategory.CanPlace => ZVCUtilString.GET_STRING_SORT_PLACE_TYPE,
            _ => ZVCUtilString.GET_STRING_SORT_RARITY,
        };
}
