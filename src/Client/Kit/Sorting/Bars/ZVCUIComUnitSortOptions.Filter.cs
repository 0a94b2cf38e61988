/*
 * Runs the filter half of the sort bar: its buttons open the popup that fits the attached sort
 * system, and each change redraws the bar and tells the screen. Unit filters come back through
 * OnSelectFilter, which adds the state of the favourite switch and stores the set. The operator
 * popup writes its set into the system itself, so only the redraw and the report are left to do
 * here.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

public sealed partial class ZVCUIComUnitSortOptions
{
    HashSet<eFilterCategory> m_setFilterCategory = [];
    HashSet<ZVCOperatorSortSystem.eFilterCategory> m_setOprFilterCategory = [];
    /// <summary>
    /// Init sets this to false, so RegisterCategories, which can turn it on, has to come after it.
    /// </summary>
    bool m_bFavoriteFilterActive;

    public ZVCUIComStateButton? m_btnFilterOption;

    /// <summary>Lies over the filter button while a filter is in force.</summary>
    public ZVCUIComStateButton? m_btnFilterSelected;
    public ZVCUIComToggle? m_tglFavorite;

    public HashSet<eFilterOption>? GetUnitFilterOption() => m_SSCurrent?.FilterSet;

    public HashSet<ZVCOperatorSortSystem.eFilterOption>? GetOperatorFilterOption() => m_OperatorSSCurrent?.FilterSet;

    /// <summary>Without filtering anew.</summary>
    public void ClearFilterSet()
    {
        GetUnitFilterOption()?.Clear();
        GetOperatorFilterOption()?.Clear();
    }

    /// <summary>These two have switches of their own, outside the popup.</summary>
    static bool CheckAnyFilterSelected(HashSet<eFilterOption>? setFilter) =>
        setFilter?.Any(static option => option is not (eFilterOption.Favorite or eFilterOption.Collection_HasAchieve)) == true;

    void InitFilter()
    {
        m_bFavoriteFilterActive = false;
        ZVCUtil.SetBindFunction(m_btnFilterOption, OnClickFilterBtn);
        ZVCUtil.SetBindFunction(m_btnFilterSelected, OnClickFilterBtn);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglFavorite, OnTglFavorite);
    }

    void RedrawFilter()
    {
        m_tglFavorite?.Select(GetUnitFilterOption()?.Contains(eFilterOption.Favorite) == true, bForce: true);
        ZVCUtil.SetGameobjectActive(
            m_btnFilterSelected,
            CheckAnyFilterSelected(GetUnitFilterOption()) || GetOperatorFilterOption()?.Count > 0
        );
    }

    void OnClickFilterBtn()
    {
        if (m_SSCurrent is not null)
        {
            // The popup edits the system's own set; where that is null it makes a new one, which
            // OnSelectFilter then stores.
            ZVCPopupFilterUnit.Instance?.Open(m_setFilterCategory, m_SSCurrent.FilterSet, OnSelectFilter);
        }
        else if (m_OperatorSSCurrent is not null)
        {
            ZVCPopupFilterOperator.Instance?.Open(
                m_OperatorSSCurrent,
                m_setOprFilterCategory,
                _ => ProcessUIFromCurrentDisplayedSortData(true)
            );
        }
    }

    void OnTglFavorite(bool value)
    {
        m_bFavoriteFilterActive = value;
        OnSelectFilter(GetUnitFilterOption() ?? []);
    }

    /// <summary>
    /// The switch overrules the Favorite that the set came with: Rarily_SSR and Favorite with the
    /// switch off leave Rarily_SSR alone. The set passed in is itself changed.
    /// </summary>
    public void OnSelectFilter(HashSet<eFilterOption> setFilterOption)
    {
        setFilterOption.Remove(eFilterOption.Favorite);
        if (m_bFavoriteFilterActive)
        {
            setFilterOption.Add(eFilterOption.Favorite);
        }

        m_SSCurrent?.FilterSet = setFilterOption;
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: true);
    }
}
