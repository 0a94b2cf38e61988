using static Veltrane.Client.ZVCMiscSortSystem;

namespace Veltrane.Client;

/// <summary>The orders of a list of items, as its menu offers them. A choice keeps the direction of the order before it.</summary>
public static class ZVCPopupMiscSort
{
    public static void OpenSortMenu(
        SortMenu menu,
        HashSet<eSortCategory> setCategory,
        eSortOption selectedSortOption,
        Action<List<eSortOption>> onSortOption
    ) =>
        menu.Open(
            from category in new[] { eSortCategory.Point, eSortCategory.Rarity, eSortCategory.CanPlace }
            where setCategory.Contains(category)
            let option = ZVCMiscSortSystem.GetSortOptionByCategory(category, ZVCMiscSortSystem.IsDescending(selectedSortOption))
            select new SortMenu.Order(category, GetSortName(option), option == selectedSortOption, () => onSortOption([option]))
        );
}
