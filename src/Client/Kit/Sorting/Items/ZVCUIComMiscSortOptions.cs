using static Veltrane.Client.ZVCMiscSortSystem;

namespace Veltrane.Client;

/// <summary>The sort bar of a list of items. The list keeps order and filter; the bar changes them and tells the screen.</summary>
public sealed class ZVCUIComMiscSortOptions : Component
{
    /// <param name="bResetScroll">The filter has changed, not the order.</param>
    public delegate void OnSorted(bool bResetScroll);

    OnSorted? dOnSorted;
    ZVCMiscSortSystem? m_SSCurrent;
    HashSet<eSortCategory> m_setSortCategory = [];
    HashSet<eFilterCategory> m_setFilterCategory = [];

    public SortBar m_Bar = null!;

    eSortOption Leading => (GetSortOption() ?? []).FirstOrDefault(eSortOption.Rarity_High);

    public void Init(OnSorted? onSorted)
    {
        dOnSorted = onSorted;
        m_Bar.Init(OnSortMenuOpen, () => OnSort(ChangeAscend([.. GetSortOption() ?? []])), OnClickFilterBtn);
    }

    public void RegisterCategories(HashSet<eFilterCategory> filterCategory, HashSet<eSortCategory> sortCategory) =>
        (m_setFilterCategory, m_setSortCategory) = (filterCategory, sortCategory);

    public void RegisterMiscSort(ZVCMiscSortSystem? sortSystem)
    {
        m_SSCurrent = sortSystem;
        ResetUI();
    }

    public HashSet<eFilterOption>? GetFilterOption() => m_SSCurrent?.FilterSet;

    public List<eSortOption>? GetSortOption() => m_SSCurrent?.lstSortOption;

    /// <summary>Does not filter anew.</summary>
    public void ClearFilterSet() => GetFilterOption()?.Clear();

    public void ResetUI() => m_Bar.Show(GetSortName(Leading), IsDescending(Leading), GetFilterOption() is { Count: > 0 });

    void OnSortMenuOpen() =>
        m_Bar.m_Menu.Open(
            new[] { eSortCategory.Point, eSortCategory.Rarity, eSortCategory.CanPlace }
                .Where(m_setSortCategory.Contains)
                .Select(category => GetSortOptionByCategory(category, IsDescending(Leading)))
                .Select(option => (GetSortName(option), option == Leading, (Action)(() => OnSort([option]))))
        );

    void OnSort(List<eSortOption> sortOptionList)
    {
        m_SSCurrent?.SortList(sortOptionList);
        ResetUI();
        dOnSorted?.Invoke(false);
    }

    void OnClickFilterBtn()
    {
        if (m_SSCurrent is not { } list)
        {
            return;
        }

        ZVCPopupFilterMisc.Instance?.Open(
            m_setFilterCategory,
            list.FilterSet,
            (filter, theme) =>
            {
                list.FilterStatType_ThemeID = theme;
                list.FilterSet = filter;
                ResetUI();
                dOnSorted?.Invoke(true);
            },
            list.FilterStatType_ThemeID
        );
    }
}
