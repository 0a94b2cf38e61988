/*
 * Keeps the items of one list and serves them filtered and sorted. The constructor admits the
 * items that IsWanted lets through; later filtering works on those, so a change to the include or
 * exclude sets needs a new instance. FilterList and BuildFilterAndSortedList go through Refilter
 * of the base class, which reaches filter and order by way of the overridden properties.
 * GetDataComparer supplies the comparison for each sort option.
 */
using static Veltrane.Client.ZVCMiscSortSystem;

namespace Veltrane.Client;

/// <summary>The engine of lists of items. Its filters and orders are made for the office's interiors.</summary>
public sealed partial class ZVCMiscSortSystem
    : SortSystem<ZVCMiscSortSystem, ZVMItemMiscTemplet, eSortCategory, eSortOption, eFilterOption>,
        ISortTable<eSortCategory, eSortOption>
{
    MiscListOptions m_Options;

    /// <summary>Counts are always those of the signed-in player.</summary>
    public ZVCMiscSortSystem(ZVMUserData? userData, IEnumerable<ZVMItemMiscTemplet> lstTargetMiscs, MiscListOptions options)
        : base(m_lstFilterCategory)
    {
        // Has to come before the loop, because IsWanted reads it.
        m_Options = options;
        foreach (var item in lstTargetMiscs.Where(IsWanted))
        {
            Admit(item);
        }
    }

    /// <summary>
    /// Returns a copy of the struct: assigning a field of it leaves this list alone, though the
    /// sets and lists inside are shared.
    /// </summary>
    public MiscListOptions Options => m_Options;

    public List<ZVMItemMiscTemplet> SortedMiscList => SortedList;

    public HashSet<eFilterOption>? OnlyIncludeFilterSet => m_Options.setOnlyIncludeFilterOption;

    /// <summary>Writing it does not filter.</summary>
    public ref int FilterStatType_ThemeID => ref m_Options.m_filterThemeID;

    protected override ref HashSet<eFilterOption>? ChosenFilter => ref m_Options.setFilterOption;

    protected override ref List<eSortOption>? ChosenOrder => ref m_Options.lstSortOption;

    protected override List<eSortOption>? DefaultOrder => m_Options.lstDefaultSortOption;

    protected override Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMItemMiscTemplet>.CompareFunc Compare)>? CustomOrders =>
        m_Options.lstCustomSortFunc;

    /// <summary>Null before the first filtering.</summary>
    public List<ZVMItemMiscTemplet>? GetCurrentMiscList() => CurrentList;

    public void FilterList(HashSet<eFilterOption>? setFilter) => Refilter(setFilter);

    public void BuildFilterAndSortedList(HashSet<eFilterOption>? setfilterType, List<eSortOption>? lstSortOption)
    {
        // Stored first, so that a single Refilter covers both the new filter and the new order.
        ChosenOrder = lstSortOption;
        Refilter(setfilterType);
    }

    /// <summary>
    /// CanPlace compares the number of free copies and not just whether there are any: 5 free come
    /// before 2, and 2 before 0. The custom options are matched as one range, and options without a
    /// case, such as None, sort by highest rarity.
    /// </summary>
    public override ZVCDataComparerer<ZVMItemMiscTemplet>.CompareFunc? GetDataComparer(eSortOption sortOption) =>
        sortOption switch
        {
            eSortOption.ID_First => static (lhs, rhs) => lhs.m_ItemMiscID.CompareTo(rhs.m_ItemMiscID),
            eSortOption.ID_Last => static (lhs, rhs) => rhs.m_ItemMiscID.CompareTo(lhs.m_ItemMiscID),
            eSortOption.Point_Low => static (lhs, rhs) => SortKeys.Up(InteriorOf(lhs)?.InteriorScore, InteriorOf(rhs)?.InteriorScore),
            eSortOption.Point_High => static (lhs, rhs) => SortKeys.Down(InteriorOf(lhs)?.InteriorScore, InteriorOf(rhs)?.InteriorScore),
            eSortOption.CannotPlace => static (lhs, rhs) => CountFree(lhs).CompareTo(CountFree(rhs)),
            eSortOption.CanPlace => static (lhs, rhs) => CountFree(rhs).CompareTo(CountFree(lhs)),
            >= eSortOption.CustomAscend1 and <= eSortOption.CustomDescend3 => GetCustomComparer(sortOption),
            eSortOption.Rarity_Low => static (lhs, rhs) => lhs.m_ZVM_ITEM_GRADE - rhs.m_ZVM_ITEM_GRADE,
            _ => static (lhs, rhs) => rhs.m_ZVM_ITEM_GRADE - lhs.m_ZVM_ITEM_GRADE,
        };

    protected override long KeyOf(ZVMItemMiscTemplet item) => item.m_ItemMiscID;

    /// <summary>
    /// PreemptiveSortFunc opens the chain, so it outranks the comparers added after it.
    /// </summary>
    protected override ZVCDataComparerer<ZVMItemMiscTemplet> StartChain() => m_Options.PreemptiveSortFunc is { } first ? new(first) : new();

    /// <summary>
    /// Null options restrict nothing. An empty setOnlyIncludeMiscID admits no item, unlike its
    /// counterpart for equipment, where empty means no limit.
    /// </summary>
    bool IsWanted(ZVMItemMiscTemplet item) =>
        m_Options.AdditionalExcludeFilterFunc?.Invoke(item) != false
        && m_Options.setExcludeMiscID?.Contains(item.m_ItemMiscID) != true
        && m_Options.setOnlyIncludeMiscID?.Contains(item.m_ItemMiscID) != false
        && (m_Options.setOnlyIncludeFilterOption is not { } wanted || CheckFilter(item, wanted));
}
