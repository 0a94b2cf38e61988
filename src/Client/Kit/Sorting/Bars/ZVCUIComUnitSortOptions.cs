/*
 * Joins the order menu, the direction switch and the filter to the attached sort system. Callers
 * run Init first, then register categories and a system; registering one kind of system detaches
 * the other. The player's changes are written to the system and then pass through
 * ProcessUIFromCurrentDisplayedSortData, which redraws the widgets from the system and calls
 * dOnSorted. Registering a system or calling ResetUI redraws without telling the screen.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>
/// The bar above every list of units, ships or operators. It writes the player's order and filter into the one sort system that is
/// attached, and then tells the screen to show it.
/// </summary>
public sealed partial class ZVCUIComUnitSortOptions : Component
{
    OnSorted? dOnSorted;
    ZVCUnitSortSystem? m_SSCurrent;
    ZVCOperatorSortSystem? m_OperatorSSCurrent;

    /// <summary>In the units' terms also for operators, since the menu speaks no others.</summary>
    HashSet<eSortCategory> m_setSortCategory = [];
    bool m_bIsCollection;

    public ZVCUIComToggle? m_ctgDescending;
    public ZVCPopupSort m_ZVCPopupSort = null!;
    public ZVCUIComToggle m_cbtnSortTypeMenu = null!;
    public Label m_lbSortType = null!;
    public eSortOption defaultSortOption = eSortOption.Rarity_High;

    public delegate void OnSorted(bool bResetScroll);

    /// <summary>
    /// The leading option of the attached order, with an operator's converted to the units' terms.
    /// Null when nothing is attached or the order is empty.
    /// </summary>
    eSortOption? FirstOption =>
        GetUnitSortOption() is [var unit, ..] ? unit
        : GetOperatorSortOption() is [var one, ..] ? ZVCOperatorSortSystem.ConvertSortOption(one)
        : null;

    /// <summary>What the screen calls its own orders.</summary>
    List<string> CustomNames =>
        [
            .. m_SSCurrent?.Options.lstCustomSortFunc?.OrderBy(static order => order.Key).Select(static order => order.Value.Name)
                ?? m_OperatorSSCurrent
                    ?.Options.lstCustomSortFunc?.OrderBy(static order => order.Key)
                    .Select(static order => order.Value.Name)
                ?? [],
        ];

    public void Init(OnSorted? onSorted, bool bIsCollection = false)
    {
        (dOnSorted, m_bIsCollection) = (onSorted, bIsCollection);
        ZVCUtil.SetToggleValueChangedDelegate(m_ctgDescending, OnCheckAscend);
        ZVCUtil.SetToggleValueChangedDelegate(m_cbtnSortTypeMenu, OnSortMenuOpen);
        // Set before the Close below, which calls it at once and so turns the switch off from the
        // start.
        m_ZVCPopupSort.Closed = () => m_cbtnSortTypeMenu.Select(false, bForce: true);
        m_ZVCPopupSort.Close();
        InitFilter();
    }

    public void RegisterCategories(
        HashSet<eFilterCategory> filterCategory,
        HashSet<eSortCategory> sortCategory,
        bool bFavoriteFilterActive = false
    ) =>
        (m_setFilterCategory, m_setOprFilterCategory, m_setSortCategory, m_bFavoriteFilterActive) = (
            filterCategory,
            [],
            sortCategory,
            bFavoriteFilterActive
        );

    public void RegisterCategories(
        HashSet<ZVCOperatorSortSystem.eFilterCategory> filterCategory,
        HashSet<ZVCOperatorSortSystem.eSortCategory> sortCategory,
        bool bFavoriteFilterActive = false
    )
    {
        RegisterCategories([], ZVCOperatorSortSystem.ConvertSortCategory(sortCategory), bFavoriteFilterActive);
        // Must come last, since the call above empties this set.
        m_setOprFilterCategory = filterCategory;
    }

    /// <summary>
    /// Null detaches both systems; the bar then shows descending and the fallback label.
    /// </summary>
    public void RegisterUnitSort(ZVCUnitSortSystem? sortSystem)
    {
        (m_SSCurrent, m_OperatorSSCurrent) = (sortSystem, null);
        Redraw();
    }

    public void RegisterOperatorSort(ZVCOperatorSortSystem? operatorSortSystem)
    {
        (m_SSCurrent, m_OperatorSSCurrent) = (null, operatorSortSystem);
        Redraw();
    }

    public void ResetUI(bool bUseFavorite = false)
    {
        // The favourite switch appears only with a unit system, so attach the system before
        // calling this.
        ZVCUtil.SetGameobjectActive(m_tglFavorite, bUseFavorite && m_SSCurrent is not null);
        m_ZVCPopupSort.Close();
        Redraw();
    }

    public List<eSortOption>? GetUnitSortOption() => m_SSCurrent?.lstSortOption;

    public List<ZVCOperatorSortSystem.eSortOption>? GetOperatorSortOption() => m_OperatorSSCurrent?.lstSortOption;

    /// <summary>
    /// Looks at the leading option alone, so tie-breakers behind it do not count. With no order the
    /// answer is false.
    /// </summary>
    public bool IsLimitBreakState() =>
        GetUnitSortOption() is [var first, ..]
        && GetSortCategoryFromOption(first) is eSortCategory.LimitBreakPossible or eSortCategory.Transcendence;

    public void AddSortOptionDetail(eSortOption sortOption, List<eSortOption> lstDetail) =>
        m_ZVCPopupSort.AddSortOptionDetail(sortOption, lstDetail);

    void Redraw()
    {
        m_ctgDescending?.Select(m_SSCurrent?.Descending ?? m_OperatorSSCurrent?.Descending ?? true, bForce: true);
        m_lbSortType.Text = FirstOption is { } first ? ZVCPopupSort.NameOf(first, CustomNames) : ZVCStringTable.GetString("SI_DP_I_D");
        RedrawFilter();
    }

    void ProcessUIFromCurrentDisplayedSortData(bool bResetScroll)
    {
        Redraw();
        dOnSorted?.Invoke(bResetScroll);
    }

    /// <summary>
    /// True means descending, whatever the method's name suggests. An empty order is left as it is,
    /// yet the redraw still sets the switch back to the system's own direction and the screen is
    /// told.
    /// </summary>
    void OnCheckAscend(bool bValue)
    {
        // The flag and the options are changed together, because the options carry a direction
        // too. The right side of the tuple is worked out first, so ChangeAscend sees the list as
        // it was.
        if (m_SSCurrent?.lstSortOption is { Count: > 0 } units)
        {
            (m_SSCurrent.Descending, m_SSCurrent.lstSortOption) = (bValue, ChangeAscend(units));
        }
        else if (m_OperatorSSCurrent?.lstSortOption is { Count: > 0 } operators)
        {
            (m_OperatorSSCurrent.Descending, m_OperatorSSCurrent.lstSortOption) = (bValue, ZVCOperatorSortSystem.ChangeAscend(operators));
        }

        ProcessUIFromCurrentDisplayedSortData(bResetScroll: false);
    }

    void OnSortMenuOpen(bool bValue)
    {
        // The menu uses the kind to choose tie-breakers; a unit system gives NUT_NORMAL whatever
        // it lists.
        var kind = m_SSCurrent is null ? ZVM_UNIT_TYPE.NUT_OPERATOR : ZVM_UNIT_TYPE.NUT_NORMAL;
        // With an empty order, defaultSortOption only decides which row is marked and which
        // direction a pick takes over; it is not written to the system.
        m_ZVCPopupSort.OpenSortMenu(
            m_setSortCategory,
            FirstOption ?? defaultSortOption,
            OnSort,
            bValue,
            kind,
            m_bIsCollection,
            CustomNames
        );
    }

    /// <summary>
    /// Takes the units' options even for operators and converts them. At most one system is
    /// attached, so at most one of the two assignments takes effect.
    /// </summary>
    public void OnSort(List<eSortOption> sortOptionList)
    {
        m_SSCurrent?.lstSortOption = sortOptionList;
        m_OperatorSSCurrent?.lstSortOption = ZVCOperatorSortSystem.ConvertSortOption(sortOptionList);
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: false);
    }
}
