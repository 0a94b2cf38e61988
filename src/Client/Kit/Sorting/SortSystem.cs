using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Client;

/// <summary>
/// What all browsable lists do alike. The full list is fixed when the system is built; the player's filter reduces it to the
/// current list, which is always sorted. When the player's belongings change, a screen builds a new system.
/// </summary>
#pragma warning disable CA1000 // Callers name the kind of list, never this class: ZVCUnitSortSystem.IsDescending.
public abstract class SortSystem<TSelf, TItem, TCategory, TSort, TFilter>(List<HashSet<TFilter>> filterGroups)
    where TSelf : ISortTable<TCategory, TSort>
    where TItem : class
    where TCategory : struct, Enum
    where TSort : struct, Enum
    where TFilter : struct, Enum
{
    readonly Dictionary<long, TItem> fullList = [];

    /// <summary>Writing it filters and sorts anew.</summary>
    public HashSet<TFilter>? FilterSet
    {
        get => ChosenFilter;
        set => Refilter(value);
    }

    /// <summary>The most significant first. Writing it sorts.</summary>
    [DisallowNull]
    public List<TSort>? lstSortOption
    {
        get => ChosenOrder;
        set => SortList(value, AlwaysSorts(value));
    }

    protected IReadOnlyCollection<TItem> FullList => fullList.Values;

    /// <summary>Null before the first filtering, the same list object ever after.</summary>
    protected List<TItem>? CurrentList { get; private set; }

    protected List<TItem> SortedList => CurrentList ?? Refilter(ChosenFilter);

    protected abstract ref HashSet<TFilter>? ChosenFilter { get; }

    protected abstract ref List<TSort>? ChosenOrder { get; }

    /// <summary>Breaks ties behind the chosen options, for the categories that those leave out.</summary>
    protected virtual List<TSort>? DefaultOrder => null;

    protected abstract Dictionary<TCategory, (string Name, ZVCDataComparerer<TItem>.CompareFunc Compare)>? CustomOrders { get; }

    public static TCategory GetSortCategoryFromOption(TSort option) => TSelf.Pairs.CategoryOf(option);

    public static TSort GetSortOptionByCategory(TCategory category, bool bDescending) => TSelf.Pairs.OptionOf(category, bDescending);

    public static bool IsDescending(TSort option) => TSelf.Pairs.IsDescending(option);

    public static TSort GetInvertedAscendOption(TSort option) => TSelf.Pairs.Inverted(option);

    /// <summary>A copy in which the leading option runs the other way.</summary>
    public static List<TSort> ChangeAscend(List<TSort> targetList) =>
        targetList is [var first, .. var rest] ? [GetInvertedAscendOption(first), .. rest] : [];

    /// <summary>An order equal to the present one is skipped, unless forced.</summary>
    public void SortList(List<TSort> lstSortOption, bool bForce = false)
    {
        if (CurrentList is null)
        {
            ChosenOrder = lstSortOption;
            Refilter(ChosenFilter);
        }
        else if (bForce || ChosenOrder is null || !ChosenOrder.SequenceEqual(lstSortOption))
        {
            Sort(CurrentList, lstSortOption);
            ChosenOrder = lstSortOption;
        }
    }

    public void SortList(TSort sortOption, bool bForce = false) => SortList([sortOption], bForce);

    /// <summary>Puts a changed record in the place of the one that is listed. It stays there until the list is sorted anew.</summary>
    /// <returns>The place; -1 when the list does not show it.</returns>
    public int ReplaceShown(TItem item)
    {
        var place = SortedList.FindIndex(other => KeyOf(other) == KeyOf(item));
        if (place >= 0)
        {
            SortedList[place] = item;
        }

        return place;
    }

    public bool FilterData(TItem item, List<HashSet<TFilter>>? setFilter)
    {
        if (IsHidden(item))
        {
            return false;
        }

        for (var group = 0; group < setFilter?.Count; group++)
        {
            if (!CheckFilter(item, setFilter[group]))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Whether any of the options passes.</summary>
    public bool CheckFilter(TItem item, HashSet<TFilter> setFilter)
    {
        foreach (var option in setFilter)
        {
            if (CheckFilter(item, option))
            {
                return true;
            }
        }

        return false;
    }

    public abstract bool CheckFilter(TItem item, TFilter filterOption);

    /// <summary>Whether that option alone would leave anything of the list. An empty list rules none out.</summary>
    public bool CanFind(TFilter option)
    {
        var items = fullList.Values.Where(item => !IsHidden(item));
        return !items.Any() || items.Any(item => CheckFilter(item, option));
    }

    /// <summary>Null for a custom option that the screen gave no function for.</summary>
    public abstract ZVCDataComparerer<TItem>.CompareFunc? GetDataComparer(TSort sortOption);

    /// <summary>Unique within the list. It closes every chain, so that the order is total though the sort is not stable.</summary>
    protected abstract long KeyOf(TItem item);

    /// <summary>What the screen's options hide, whatever the player's filter is.</summary>
    protected virtual bool IsHidden(TItem item) => false;

    protected virtual bool AlwaysSorts(List<TSort> order) => false;

    protected virtual bool SortsBy(TSort option) => !TSelf.Pairs.IsNone(option);

    /// <summary>The comparisons that come before the chosen options.</summary>
    protected abstract ZVCDataComparerer<TItem> StartChain();

    /// <summary>Of two records with one key the first stays.</summary>
    protected void Admit(TItem item) => fullList.TryAdd(KeyOf(item), item);

    /// <summary>The current list keeps the old record until the next filtering.</summary>
    protected void Replace(TItem item)
    {
        if (fullList.ContainsKey(KeyOf(item)))
        {
            fullList[KeyOf(item)] = item;
        }
    }

    protected List<TItem> Refilter(HashSet<TFilter>? filter)
    {
        ChosenFilter = filter ?? [];
        var groups = FilterGroups.Split(filterGroups, filter);
        CurrentList ??= new(fullList.Count);
        CurrentList.Clear();
        CurrentList.AddRange(fullList.Values.Where(item => FilterData(item, groups)));
        Sort(CurrentList, ChosenOrder ??= []);
        return CurrentList;
    }

    protected virtual void Sort(List<TItem> items, List<TSort> order)
    {
        var chain = StartChain();
        var used = new HashSet<TCategory>();
        foreach (var option in order.Where(SortsBy))
        {
            if (GetDataComparer(option) is { } compare)
            {
                chain.AddFunc(compare);
                used.Add(GetSortCategoryFromOption(option));
            }
        }

        foreach (var option in (DefaultOrder ?? []).Where(option => used.Add(GetSortCategoryFromOption(option))))
        {
            chain.AddFunc(GetDataComparer(option));
        }

        chain.AddFunc((lhs, rhs) => KeyOf(lhs).CompareTo(KeyOf(rhs)));
        items.Sort(chain.Compare);
    }

    /// <summary>A screen's function gives the descending order of its category.</summary>
    protected ZVCDataComparerer<TItem>.CompareFunc? GetCustomComparer(TSort option) =>
        CustomOrders?.GetValueOrDefault(GetSortCategoryFromOption(option)).Compare is not { } compare ? null
        : IsDescending(option) ? compare
        : (lhs, rhs) => compare(rhs, lhs);
}
