using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>The engine of every list of units or ships. Its subclasses say where the units come from.</summary>
public abstract partial class ZVCUnitSortSystem
    : RosterSortSystem<ZVCUnitSortSystem, ZVMUnitData, UnitInfoCache, eSortCategory, eSortOption, eFilterOption>,
        ISortTable<eSortCategory, eSortOption>
{
    UnitListOptions m_Options;

    /// <summary>With <paramref name="useLocal"/> the decks that count are the local ones.</summary>
    protected ZVCUnitSortSystem(ZVMUserData? userData, UnitListOptions options, bool useLocal = false)
        : this(options)
    {
        if (useLocal)
        {
            BuildLocalUnitStateCache(userData, options.eDeckType);
        }
        else
        {
            BuildUnitStateCache(userData, options.eDeckType);
        }

        BuildFullUnitList(userData, GetTargetUnitList(userData));
    }

    /// <summary>Of given units only the stats are known, and no decks, cities, limit breaks or loyalty.</summary>
    protected ZVCUnitSortSystem(ZVMUserData? userData, UnitListOptions options, IEnumerable<ZVMUnitData>? lstUnitData)
        : this(options)
    {
        List<ZVMUnitData> units = [.. lstUnitData ?? []];
        CacheStats(userData, units);
        BuildFullUnitList(userData, units);
    }

    ZVCUnitSortSystem(UnitListOptions options)
        : base(m_lstFilterCategory) => m_Options = options;

    public UnitListOptions Options => m_Options;

    public List<ZVMUnitData> SortedUnitList => SortedList;

    /// <summary>While set, writing the present order sorts once more. It turns nothing around: the direction lives in the sort options.</summary>
    public bool Descending
    {
        get => m_Options.bDescending;
        set
        {
            m_Options.bDescending = value;
            SortList(m_Options.lstSortOption ??= DEFAULT_UNIT_SORT_OPTION_LIST);
        }
    }

    protected override ref HashSet<eFilterOption>? ChosenFilter => ref m_Options.setFilterOption;

    protected override ref List<eSortOption>? ChosenOrder => ref m_Options.lstSortOption;

    protected override bool HidesDecked
    {
        get => m_Options.bHideDeckedUnit;
        set => m_Options.bHideDeckedUnit = value;
    }

    /// <summary>Null before the first filtering.</summary>
    public List<ZVMUnitData>? GetCurrentUnitList() => CurrentList;

    public void UpdateUnitData(ZVMUnitData unitData)
    {
        Replace(unitData);
        Cached(unitData.m_UnitUID)?.StatsDueFor = unitData;
    }

    /// <summary>Called while the base is being built: a subclass's constructor has not run yet.</summary>
    protected abstract IEnumerable<ZVMUnitData> GetTargetUnitList(ZVMUserData? userData);

    protected override long KeyOf(ZVMUnitData item) => item.m_UnitUID;

    protected override int UnitIDOf(ZVMUnitData item) => item.m_UnitID;

    void BuildFullUnitList(ZVMUserData? userData, IEnumerable<ZVMUnitData> units)
    {
        foreach (var unit in units.Where(unit => !IsExcluded(unit, userData) && IsWantedKind(unit)))
        {
            SetUnitSlotState(unit.m_UnitUID, userData is null ? eUnitState.NONE : FindSlotState(unit, userData));
            Admit(unit);
        }
    }

    bool IsExcluded(ZVMUnitData unit, ZVMUserData? user) =>
        m_Options.AdditionalExcludeFilterFunc?.Invoke(unit) == false
        || m_Options.setExcludeUnitUID?.Contains(unit.m_UnitUID) == true
        || (m_Options.bExcludeDeckedUnit && (IsDecked(unit) || LeadsCity(unit) || IsMainUnit(unit.m_UnitUID, user)))
        || (m_Options.bExcludeLockedUnit && unit.m_bLock);

    bool IsWantedKind(ZVMUnitData unit) =>
        m_Options.setOnlyIncludeUnitID?.Contains(unit.m_UnitID) != false
        && (m_Options.setOnlyIncludeUnitBaseID is not { } bases || (TempletOf(unit) is { } templet && bases.Any(templet.IsSameBaseUnit)))
        && (m_Options.setExcludeUnitID?.Contains(unit.m_UnitID) != true || (m_Options.bIncludeSeizure && unit.isSeized))
        && !SharesBase(m_Options.setExcludeUnitBaseID, unit)
        && (m_Options.setOnlyIncludeFilterOption is not { } wanted || CheckFilter(unit, wanted));

    static ZVMUnitTempletBase? TempletOf(ZVMUnitData unit) => ZVMUnitManager.GetUnitTempletBase(unit.m_UnitID);

    static bool SharesBase(HashSet<int>? unitIDs, ZVMUnitData unit) =>
        unitIDs is { Count: > 0 } && ZVMUnitManager.CheckContainsBaseUnit(unitIDs, unit.m_UnitID);
}
