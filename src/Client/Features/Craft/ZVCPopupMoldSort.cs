/*
 * Fills the sort menu with those orders that the crafting tab allows. A tab's sort key admits an
 * order if it contains that order's key as a substring, compared ordinally. Choosing an entry
 * reports its High or Low option according to the direction in force when the menu was opened.
 */
using static Veltrane.Client.ZVCMoldSortSystem;
using static Veltrane.Client.ZVCMoldSortSystem.eSortOption;

namespace Veltrane.Client;

/// <summary>The orders of a list of moulds, as its menu offers them.</summary>
public static class ZVCPopupMoldSort
{
    /// <summary>
    /// Each row joins the two directions of one order. The entry is named after High but marked as
    /// selected for either, so with Tier_Low active the tier entry is marked. The menu lists the
    /// entries in this order.
    /// </summary>
    static readonly (string Key, eSortOption High, eSortOption Low)[] Orders =
    [
        (SORT_MAKEABLE_DESC, Craftable_High, Craftable_Low),
        (SORT_TIER_DESC, Tier_High, Tier_Low),
        (SORT_GRADE_DESC, Rarity_High, Rarity_Low),
    ];

    /// <param name="lstSort">The sort keys of the crafting tab.</param>
    public static void OpenMoldSortMenu(
        SortMenu menu,
        eSortOption selectedSortOption,
        Action<eSortOption> onSortOption,
        bool bDescending,
        IEnumerable<string> lstSort
    ) =>
        menu.Open(
            Orders
                .Where(order => lstSort.Any(key => key.Contains(order.Key, StringComparison.Ordinal)))
                .Select(order => new SortMenu.Order(
                    order.High,
                    GetSortName(order.High),
                    selectedSortOption == order.High || selectedSortOption == order.Low,
                    () => onSortOption(bDescending ? order.High : order.Low)
                ))
        );
}
