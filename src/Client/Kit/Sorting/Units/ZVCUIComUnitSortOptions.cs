/*
 * Links the bar, the sort menu and the filter popups to one attached sort system, either for units
 * or for operators. A screen calls Init, registers the categories to offer and then registers its
 * sort system, which also redraws the bar. Later choices arrive through OnSort, OnCheckAscend or
 * OnSelectFilter; each writes to the attached system and then calls
 * ProcessUIFromCurrentDisplayedSortData. Operator options are converted to the units' terms for
 * display and back again when an order is stored.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>
/// The bar above every list of units, ships or operators. It writes the player's order and filter into the one sort system that is
/// attached, and then tells the screen to show it.
/// </summary>
public sealed partial class ZVCUIComUnitSortOptions : SortBarDriver
{
    /// <summary>
    /// The two register methods set one of these fields and clear the other, so at most one is not
    /// null. Code that writes to both with ?. relies on this.
    /// </summary>
    ZVCUnitSortSystem? m_SSCurrent;
    ZVCOperatorSortSystem? m_OperatorSSCurrent;

    /// <summary>In the units' terms also for operators, since the menu speaks no others.</summary>
    HashSet<eSortCategory> m_setSortCategory = [];
    /// <summary>
    /// Passed on to the sort menu, where it helps to choose the options that break ties.
    /// </summary>
    bool m_bIsCollection;

    public ZVCPopupSort m_ZVCPopupSort = null!;
    public eSortOption defaultSortOption = eSortOption.Rarity_High;

    /// <summary>As the list really runs: not every screen sets the list's own flag to fit the order that it starts with.</summary>
    bool Descending => FirstOption is not { } first || ZVCUnitSortSystem.IsDescending(first);

    /// <summary>
    /// Null if no system is attached or its order is null or empty. The bar then shows a fixed
    /// text, and Descending counts as true.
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

    /// <summary>
    /// Turns the favourite flag off, so RegisterCategories has to come after this call if it is to
    /// switch the flag on.
    /// </summary>
    public void Init(OnSorted? onSorted, bool bIsCollection)
    {
        (m_bIsCollection, m_bFavoriteFilterActive) = (bIsCollection, false);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglFavorite, OnTglFavorite);
        Init(onSorted);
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
        // This overload empties the operators' filter rows, so they must be assigned after the
        // call and not before it.
        RegisterCategories([], ZVCOperatorSortSystem.ConvertSortCategory(sortCategory), bFavoriteFilterActive);
        m_setOprFilterCategory = filterCategory;
    }

    /// <summary>
    /// Null is allowed and detaches both systems; the bar then falls back to its fixed text.
    /// </summary>
    public void RegisterUnitSort(ZVCUnitSortSystem? sortSystem)
    {
        (m_SSCurrent, m_OperatorSSCurrent) = (sortSystem, null);
        SetUIByCurrentSortSystem();
    }

    public void RegisterOperatorSort(ZVCOperatorSortSystem? operatorSortSystem)
    {
        (m_SSCurrent, m_OperatorSSCurrent) = (null, operatorSortSystem);
        SetUIByCurrentSortSystem();
    }

    public override void ResetUI() => ResetUI(bUseFavorite: false);

    public void ResetUI(bool bUseFavorite)
    {
        // Only unit lists can show the favourite toggle; for operators it stays hidden whatever
        // the caller asks.
        m_tglFavorite.Object.SetActive(bUseFavorite && m_SSCurrent is not null);
        base.ResetUI();
    }

    public List<eSortOption>? GetUnitSortOption() => m_SSCurrent?.lstSortOption;

    public List<ZVCOperatorSortSystem.eSortOption>? GetOperatorSortOption() => m_OperatorSSCurrent?.lstSortOption;

    /// <summary>
    /// Looks at the first option alone, and gives false for operators and for an empty order.
    /// </summary>
    public bool IsLimitBreakState() =>
        GetUnitSortOption() is [var first, ..]
        && ZVCUnitSortSystem.GetSortCategoryFromOption(first) is eSortCategory.LimitBreakPossible or eSortCategory.Transcendence;

    public void AddSortOptionDetail(eSortOption sortOption, List<eSortOption> lstDetail) =>
        m_ZVCPopupSort.AddSortOptionDetail(sortOption, lstDetail);

    protected override void SetUIByCurrentSortSystem()
    {
        // The toggle follows the attached system's filter set, which may have been filled before
        // it was registered here.
        m_tglFavorite.Select(GetUnitFilterOption()?.Contains(eFilterOption.Favorite) == true, bForce: true);
        m_Bar.Show(
            FirstOption is { } first ? ZVCPopupSort.NameOf(first, CustomNames) : ZVCStringTable.GetString("SI_DP_I_D"),
            Descending,
            CheckAnyFilterSelected(GetUnitFilterOption()) || GetOperatorFilterOption()?.Count > 0
        );
    }

    protected override void OnCheckAscend()
    {
        // Both right-hand values are worked out before either is assigned, so Descending still
        // reads the old first option. If the list starts with Rarity_High, the flag becomes false
        // and the whole order is turned. With an empty order nothing is written, and only the
        // refresh below runs.
        if (m_SSCurrent?.lstSortOption is { Count: > 0 } units)
        {
            (m_SSCurrent.Descending, m_SSCurrent.lstSortOption) = (!Descending, ZVCUnitSortSystem.ChangeAscend(units));
        }
        else if (m_OperatorSSCurrent?.lstSortOption is { Count: > 0 } operators)
        {
            (m_OperatorSSCurrent.Descending, m_OperatorSSCurrent.lstSortOption) = (
                !Descending,
                ZVCOperatorSortSystem.ChangeAscend(operators)
            );
        }

        ProcessUIFromCurrentDisplayedSortData(bResetScroll: false);
    }

    protected override void OnSortMenuOpen()
    {
        // The rows come from m_setSortCategory; the kind only tells the menu which options break
        // ties.
        var kind = m_SSCurrent is null ? ZVM_UNIT_TYPE.NUT_OPERATOR : ZVM_UNIT_TYPE.NUT_NORMAL;
        // The first option decides both the marked row and the direction that the offered orders
        // take.
        m_ZVCPopupSort.OpenSortMenu(
            m_setSortCategory,
            FirstOption ?? defaultSortOption,
            OnSort,
            bOpen: true,
            kind,
            m_bIsCollection,
            CustomNames
        );
    }

    public void OnSort(List<eSortOption> sortOptionList)
    {
        m_SSCurrent?.lstSortOption = sortOptionList;
        // The menu answers in the units' terms, so the order is converted before the operators'
        // system gets it.
        m_OperatorSSCurrent?.lstSortOption = ZVCOperatorSortSystem.ConvertSortOption(sortOptionList);
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: false);
    }
}
