/*
 * Connects the sort bar to a list of items and shows that list's leading order, direction and
 * filter state. A screen registers the categories and the list; the bar's events then change the
 * list and have the display refreshed. Without a registered list the getters return null and the
 * changes do nothing.
 */
using static Veltrane.Client.ZVCMiscSortSystem;

namespace Veltrane.Client;

/// <summary>The sort bar of a list of items.</summary>
public sealed class ZVCUIComMiscSortOptions : SortBarDriver
{
    ZVCMiscSortSystem? m_SSCurrent;
    HashSet<eSortCategory> m_setSortCategory = [];
    HashSet<eFilterCategory> m_setFilterCategory = [];

    /// <summary>
    /// Only the first option of the order is shown. Rarity_High stands in when there is no list or
    /// its order is empty.
    /// </summary>
    eSortOption Leading => (GetSortOption() ?? []).FirstOrDefault(eSortOption.Rarity_High);

    public void RegisterCategories(HashSet<eFilterCategory> filterCategory, HashSet<eSortCategory> sortCategory) =>
        (m_setFilterCategory, m_setSortCategory) = (filterCategory, sortCategory);

    public void RegisterMiscSort(ZVCMiscSortSystem? sortSystem)
    {
        m_SSCurrent = sortSystem;
        SetUIByCurrentSortSystem();
    }

    public HashSet<eFilterOption>? GetFilterOption() => m_SSCurrent?.FilterSet;

    public List<eSortOption>? GetSortOption() => m_SSCurrent?.lstSortOption;

    /// <summary>Clears the filter without filtering anew.</summary>
    public void ClearFilterSet() => GetFilterOption()?.Clear();

    protected override void SetUIByCurrentSortSystem() =>
        m_Bar.Show(GetSortName(Leading), ZVCMiscSortSystem.IsDescending(Leading), GetFilterOption() is { Count: > 0 });

    protected override void OnSortMenuOpen() => ZVCPopupMiscSort.OpenSortMenu(m_Bar.m_Menu, m_setSortCategory, Leading, OnSort);

    /// <summary>
    /// The whole order goes through ChangeAscend, whereas a choice in the menu replaces it with a
    /// single option.
    /// </summary>
    protected override void OnCheckAscend() => OnSort(ZVCMiscSortSystem.ChangeAscend(GetSortOption() ?? []));

    protected override void OnClickFilterBtn()
    {
        if (m_SSCurrent is { } list)
        {
            ZVCPopupFilterMisc.Instance?.Open(m_setFilterCategory, list.FilterSet, OnSelectFilter, list.FilterStatType_ThemeID, list);
        }
    }

    void OnSort(List<eSortOption> sortOptionList)
    {
        m_SSCurrent?.SortList(sortOptionList);
        // A new order keeps the scroll position; a new filter goes back to the start, as its
        // entries may differ.
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: false);
    }

    void OnSelectFilter(HashSet<eFilterOption> setFilterOption, int selectedTheme)
    {
        m_SSCurrent?.FilterStatType_ThemeID = selectedTheme;
        m_SSCurrent?.FilterSet = setFilterOption;
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: true);
    }
}
