/*
 * Connects the sort bar of the mold list to the sort system and the filter popup. A new order,
 * direction or filter changes the sort system's list first, and UpdateLoopScroll then shows the
 * result and refreshes the bar.
 */
using static Veltrane.Client.ZVCMoldSortSystem;

namespace Veltrane.Client;

public sealed partial class ZVCUIForgeCraftMold
{
    public SortBar m_SortBar = null!;

    /// <summary>
    /// Derived from the active option on each read, so no separate flag for the direction can fall
    /// out of step.
    /// </summary>
    bool IsDescending => GetDescendingBySorting(m_MoldSortSystem.GetCurActiveOption());

    void InitSorting() =>
        m_SortBar.Init(OnSortMenuOpen, () => m_MoldSortSystem.OnCheckAscend(IsDescending, UpdateLoopScroll), OnClickFilterBtn);

    void ShowSorting() => m_SortBar.Show(m_MoldSortSystem.GetSortName(), IsDescending, m_MoldSortSystem.FilterSet.Count > 0);

    void OnSortMenuOpen() =>
        ZVCPopupMoldSort.OpenMoldSortMenu(
            m_SortBar.m_Menu,
            m_MoldSortSystem.GetCurActiveOption(),
            OnSort,
            IsDescending,
            shownTab?.m_MoldTab_Sort ?? []
        );

    /// <summary>
    /// Sort must come before the redraw, which reads the sorted list.
    /// </summary>
    void OnSort(eSortOption option)
    {
        m_MoldSortSystem.Sort(option);
        UpdateLoopScroll();
    }

    void OnClickFilterBtn() =>
        ZVCPopupFilterMold.Instance?.Open(
            m_MoldSortSystem.FilterSet,
            OnSelectFilter,
            shownTab?.m_MoldTab_Filter ?? [],
            option => CanFind(option, m_eTapType)
        );

    /// <summary>
    /// Filters for the tab now shown; the set is the one that the popup was given.
    /// </summary>
    void OnSelectFilter(HashSet<eFilterOption> setFilterOption)
    {
        m_MoldSortSystem.FilterList(setFilterOption, m_eTapType);
        UpdateLoopScroll();
    }
}
