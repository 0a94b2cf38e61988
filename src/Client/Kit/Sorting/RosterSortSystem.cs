/*
 * Extends general sorting with what depends on the player's army: a switch that hides decked
 * entries, slot states and automatic picking. FilterList stores the switch and then refilters,
 * which rebuilds and sorts the current list. AutoSelect walks that sorted list and takes entries
 * whose cached slot state allows it. The states therefore have to be in the cache before anything
 * is picked or sorted by state.
 */
using eUnitState = Veltrane.Client.ZVCUnitSortSystem.eUnitState;

namespace Veltrane.Client;

/// <summary>What the lists of units, ships and operators share: decks, slot states and picking from the top.</summary>
public abstract partial class RosterSortSystem<TSelf, TItem, TCache, TCategory, TSort, TFilter>(List<HashSet<TFilter>> filterGroups)
    : SortSystem<TSelf, TItem, TCategory, TSort, TFilter>(filterGroups)
    where TSelf : ISortTable<TCategory, TSort>
    where TItem : class
    where TCache : RosterInfoCache, new()
    where TCategory : struct, Enum
    where TSort : struct, Enum
    where TFilter : struct, Enum
{
    /// <summary>
    /// Returning false keeps the item out of the pick; without a function nothing is kept out on
    /// this ground.
    /// </summary>
    public delegate bool AutoSelectExtraFilter(TItem item);

    /// <summary>Writing it filters anew.</summary>
    public bool bHideDeckedUnit
    {
        get => HidesDecked;
        set => FilterList(ChosenFilter, value);
    }

    protected abstract bool HidesDecked { get; set; }

    /// <summary>
    /// Without user data the index is null, and null &gt;= 0 is false. Index 0 already counts as a
    /// main unit.
    /// </summary>
    public static bool IsMainUnit(long unitUID, ZVMUserData? userData) => userData?.GetBackgroundUnitIndex(unitUID) >= 0;

    public static string GetFilterName(ZVM_UNIT_STYLE_TYPE type) =>
        type == ZVM_UNIT_STYLE_TYPE.NUST_INVALID ? ZVCUtilString.GET_STRING_FILTER_ALL : ZVCUtilString.GetUnitStyleName(type);

    public void BuildFilterAndSortedList(HashSet<TFilter>? setfilterType, List<TSort>? lstSortOption, bool bHideDeckedUnit)
    {
        // Stored directly, because the filtering that follows sorts by it. Going through SortList
        // could sort the old list first for nothing.
        ChosenOrder = lstSortOption;
        FilterList(setfilterType, bHideDeckedUnit);
    }

    public void FilterList(HashSet<TFilter>? setFilter, bool bHideDeckedUnit)
    {
        // Set before Refilter, so that the new switch already holds while items are tested.
        HidesDecked = bHideDeckedUnit;
        Refilter(setFilter);
    }

    public void FilterList(TFilter filterOption, bool bHideDeckedUnit) => FilterList([filterOption], bHideDeckedUnit);

    /// <summary>Picks the first that can be chosen, in the list's order.</summary>
    public List<TItem> AutoSelect(HashSet<long>? setExcludeUnitUid, int count, AutoSelectExtraFilter? extrafilter = null) =>
        [
            .. SortedList
                .Where(item => setExcludeUnitUid?.Contains(KeyOf(item)) != true && extrafilter?.Invoke(item) != false && IsSelectable(item))
                .Take(count),
        ];

    /// <summary>
    /// Null when nothing qualifies, as the list of at most one pick is then empty.
    /// </summary>
    public TItem? AutoSelect(HashSet<long>? setExcludeUnitUid, AutoSelectExtraFilter? extrafilter = null) =>
        AutoSelect(setExcludeUnitUid, 1, extrafilter).FirstOrDefault();

    /// <summary>
    /// The cached state is tested first, so the cities are searched just for a uid marked as
    /// leader. The mark alone is not enough: a leader whose city has no mission gives false.
    /// </summary>
    public bool IsUnitIsCityLeaderOnMission(long unitUID) =>
        GetCityStateCache(unitUID) != ZVMWorldMapManager.WorldMapLeaderState.None
        && ZVCScenManager.CurrentUserData() is { } user
        && user.m_WorldmapData.worldMapCityDataMap.Values.Any(city => city.leaderUnitUID == unitUID && city.HasMission());

    protected static ZVMArmyData? CurrentArmy => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>
    /// An unknown ID is logged but still returned as null, so the caller has to handle it.
    /// </summary>
    protected static ZVMUnitTempletBase? TempletToFilter(int unitID)
    {
        var templet = ZVMUnitManager.GetUnitTempletBase(unitID);
        if (templet is null)
        {
            Log.Error($"UnitTemplet Null! unitID : {unitID}");
        }

        return templet;
    }

    /// <summary>
    /// NUST_INVALID means any style here and passes even an ID without a template. With another
    /// style such an ID fails, because null equals no style.
    /// </summary>
    protected static bool HasStyle(int unitID, ZVM_UNIT_STYLE_TYPE style) =>
        style == ZVM_UNIT_STYLE_TYPE.NUST_INVALID || ZVMUnitManager.GetUnitTempletBase(unitID)?.m_ZVM_UNIT_STYLE_TYPE == style;

    /// <summary>What a deck that is away makes of its members; null for one at home.</summary>
    protected static eUnitState? StateOfDeck(ZVMDeckData? deck, bool ignoreCityMission) =>
        deck?.GetState() switch
        {
            ZVM_DECK_STATE.DECK_STATE_WARFARE => eUnitState.WARFARE_BATCH,
            ZVM_DECK_STATE.DECK_STATE_DIVE => eUnitState.DIVE_BATCH,
            ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION when !ignoreCityMission => eUnitState.CITY_MISSION,
            _ => null,
        };

    /// <summary>
    /// Both CompareByState and AutoSelect rest on this, so adding a state changes the order of
    /// lists as well as what is picked. States of decks that are away, such as WARFARE_BATCH, are
    /// not selectable.
    /// </summary>
    protected bool IsSelectable(TItem item) =>
        GetUnitSlotState(KeyOf(item)) is eUnitState.NONE or eUnitState.SEIZURE or eUnitState.LOBBY_UNIT;
}
