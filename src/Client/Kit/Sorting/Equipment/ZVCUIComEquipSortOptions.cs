/*
 * Connects the sort bar to a list of equipment. A screen registers the categories and the list;
 * clicks on the bar then open the sort menu or the filter popup, whose callbacks OnSort and
 * OnSelectFilter change the list and refresh the display.
 */
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

/// <summary>The sort bar of a list of equipment.</summary>
public sealed class ZVCUIComEquipSortOptions : SortBarDriver
{
    ZVCEquipSortSystem? m_SSCurrent;
    HashSet<eSortCategory> m_setSortCategory = [];
    HashSet<eFilterCategory> m_setFilterCategory = [];

    /// <summary>
    /// Keeps the caller's sets themselves, without a copy. They are read when a menu or popup
    /// opens.
    /// </summary>
    public void RegisterCategories(HashSet<eFilterCategory> filterCategory, HashSet<eSortCategory> sortCategory) =>
        (m_setFilterCategory, m_setSortCategory) = (filterCategory, sortCategory);

    public void RegisterEquipSort(ZVCEquipSortSystem? sortSystem)
    {
        // Null detaches the list; the bar then keeps what it last showed.
        m_SSCurrent = sortSystem;
        SetUIByCurrentSortSystem();
    }

    public void OnSort(List<eSortOption> sortOptionList)
    {
        m_SSCurrent?.SortList(sortOptionList, bForce: true);
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: false);
    }

    public void OnSelectFilter(ZVCEquipSortSystem ssActive)
    {
        // The popup has only stored the choices, so the filtering happens here.
        ssActive.FilterList(ssActive.FilterSet, ssActive.bHideEquippedItem);
        m_SSCurrent = ssActive;
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: true);
    }

    protected override void SetUIByCurrentSortSystem()
    {
        if (m_SSCurrent is { } list)
        {
            // Only the leading option names the order. The filter mark depends on FilterSet, which
            // holds Equip_Stat while a stat or set is asked for.
            var order = list.lstSortOption ?? [];
            var name = order.Count > 0 ? ZVCPopupEquipSort.NameOf(order[0], list) : ZVCStringTable.GetString("SI_DP_I_D");
            m_Bar.Show(name, GetDescendingBySorting(order), list.FilterSet is { Count: > 0 });
        }
    }

    protected override void OnSortMenuOpen()
    {
        if (m_SSCurrent is { } list)
        {
            ZVCPopupEquipSort.OpenEquipSortMenu(m_Bar.m_Menu, list, m_setSortCategory, OnSort);
        }
    }

    /// <summary>
    /// Works on a copy, since ChangeAscend alters the list it is given.
    /// </summary>
    protected override void OnCheckAscend() => OnSort(ZVCPopupEquipSort.ChangeAscend([.. m_SSCurrent?.lstSortOption ?? []]));

    protected override void OnClickFilterBtn()
    {
        if (m_SSCurrent is { } list)
        {
            // True only if there is an exclude set and it lacks Equip_Enchant; without a set,
            // modules are not offered.
            var hasModules = list.ExcludeFilterSet?.Contains(eFilterOption.Equip_Enchant) == false;
            ZVCPopupFilterEquip.Instance?.Open(m_setFilterCategory, list, OnSelectFilter, hasModules);
        }
    }
}
