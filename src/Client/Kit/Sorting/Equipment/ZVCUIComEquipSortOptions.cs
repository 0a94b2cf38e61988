using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

/// <summary>The sort bar of a list of equipment. The list keeps order and filter; the bar changes them and tells the screen.</summary>
public sealed class ZVCUIComEquipSortOptions : Component
{
    /// <param name="bResetScroll">The filter has changed, not the order.</param>
    public delegate void OnSorted(bool bResetScroll);

    OnSorted? dOnSorted;
    ZVCEquipSortSystem? m_SSCurrent;
    HashSet<eSortCategory> m_setSortCategory = [];
    HashSet<eFilterCategory> m_setFilterCategory = [];

    public SortBar m_Bar = null!;

    public void Init(OnSorted? onSorted)
    {
        dOnSorted = onSorted;
        m_Bar.Init(OnSortMenuOpen, () => OnSort(ZVCPopupEquipSort.ChangeAscend([.. m_SSCurrent?.lstSortOption ?? []])), OnClickFilterBtn);
    }

    public void RegisterCategories(HashSet<eFilterCategory> filterCategory, HashSet<eSortCategory> sortCategory) =>
        (m_setFilterCategory, m_setSortCategory) = (filterCategory, sortCategory);

    public void RegisterEquipSort(ZVCEquipSortSystem? sortSystem)
    {
        m_SSCurrent = sortSystem;
        ResetUI();
    }

    public void ResetUI()
    {
        if (m_SSCurrent is { } list)
        {
            var order = list.lstSortOption ?? [];
            var name = order.Count > 0 ? ZVCPopupEquipSort.NameOf(order[0], list) : ZVCStringTable.GetString("SI_DP_I_D");
            m_Bar.Show(name, GetDescendingBySorting(order), list.FilterSet is { Count: > 0 });
        }
    }

    public void OnSort(List<eSortOption> sortOptionList)
    {
        m_SSCurrent?.SortList(sortOptionList, bForce: true);
        ResetUI();
        dOnSorted?.Invoke(false);
    }

    public void OnSelectFilter(ZVCEquipSortSystem ssActive)
    {
        ssActive.FilterList(ssActive.FilterSet, ssActive.bHideEquippedItem);
        RegisterEquipSort(ssActive);
        dOnSorted?.Invoke(true);
    }

    void OnSortMenuOpen()
    {
        if (m_SSCurrent is { } list)
        {
            ZVCPopupEquipSort.OpenEquipSortMenu(m_Bar.m_Menu, list, m_setSortCategory, OnSort);
        }
    }

    void OnClickFilterBtn()
    {
        if (m_SSCurrent is { } list)
        {
            var hasModules = list.ExcludeFilterSet?.Contains(eFilterOption.Equip_Enchant) == false;
            ZVCPopupFilterEquip.Instance?.Open(m_setFilterCategory, list, OnSelectFilter, hasModules);
        }
    }
}
