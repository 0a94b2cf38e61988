/*
 * Offers the sort menu for a list of equipment and turns an order round. OpenEquipSortMenu builds
 * one entry for each category and hands the full new order to a callback, leaving the list itself
 * untouched. ChangeAscend works on the caller's list of options, so pass it a copy if the original
 * must stay.
 */
using static Veltrane.Client.ZVCEquipSortSystem;
using static Veltrane.Client.ZVCEquipSortSystem.eSortOption;

namespace Veltrane.Client;

/// <summary>The orders of a list of equipment, as its menu offers them.</summary>
public static partial class ZVCPopupEquipSort
{
    public static HashSet<eSortCategory> CategoriesOf(SORT_OPEN_TYPE openType) =>
        openType == SORT_OPEN_TYPE.NORMAL
            ? [eSortCategory.Enhance, eSortCategory.Tier, eSortCategory.Rarity, eSortCategory.UID, eSortCategory.SetOption]
            : [eSortCategory.Tier, eSortCategory.Rarity];

    /// <summary>The chosen order leads, in the present direction, and the default one breaks its ties.</summary>
    public static void OpenEquipSortMenu(
        SortMenu menu,
        ZVCEquipSortSystem list,
        HashSet<eSortCategory> setSortCategory,
        Action<List<eSortOption>> onSortOption
    )
    {
        var order = list.lstSortOption ?? [];
        // Equipped options only group the list, so they are skipped to find the order to mark.
        // [Equipped_First, Tier_High] marks Tier; an empty order marks Rarity.
        var chosen = ZVCEquipSortSystem.GetSortCategoryFromOption(
            order.FirstOrDefault(static option => option is not (Equipped_First or Equipped_Last), Rarity_High)
        );
        menu.Open(
            from category in setSortCategory
            where category is not (eSortCategory.ID or eSortCategory.Craftable)
            let option = ZVCEquipSortSystem.GetSortOptionByCategory(category, GetDescendingBySorting(order))
            select new SortMenu.Order(
                category,
                NameOf(option, list),
                category == chosen,
                () => onSortOption(AddDefaultSortOptions([option]))
            )
        );
    }

    /// <summary>
    /// A custom order is named by its own string key. Without custom orders, or without one for
    /// this category, the key is null and the common name is used.
    /// </summary>
    public static string NameOf(eSortOption option, ZVCEquipSortSystem list) =>
        list.m_EquipListOptions.lstCustomSortFunc?.GetValueOrDefault(ZVCEquipSortSystem.GetSortCategoryFromOption(option)).Name is { } key
            ? ZVCStringTable.GetString(key)
            : GetSortName(option);

    /// <summary>Turns the list round, in place. Leading options that have no direction for the player are dropped.</summary>
    public static List<eSortOption> ChangeAscend(List<eSortOption> targetList)
    {
        // [ID_First, Tier_High] loses ID_First here and comes out as [Tier_Low]. The list may end
        // up empty.
        while (targetList.Count > 0 && !HasDirection(ZVCEquipSortSystem.GetSortCategoryFromOption(targetList[0])))
        {
            targetList.RemoveAt(0);
        }

        // Equipped and Enhance turn together when they lead in the same direction:
        // [Equipped_First, Enhance_High] becomes [Equipped_Last, Enhance_Low], which the second
        // pattern turns back. Otherwise only the first option turns and the tie-breakers stay; an
        // empty list turns nothing.
        var turned = targetList is [Equipped_First, Enhance_High, ..] or [Equipped_Last, Enhance_Low, ..]
            ? 2
            : Math.Min(targetList.Count, 1);
        for (var i = 0; i < turned; i++)
        {
            targetList[i] = ZVCEquipSortSystem.GetInvertedAscendOption(targetList[i]);
        }

        return targetList;
    }

    static bool HasDirection(eSortCategory category) =>
        category is eSortCategory.Equipped || CategoriesOf(SORT_OPEN_TYPE.NORMAL).Contains(category);
}
