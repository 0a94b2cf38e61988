using static Veltrane.Model.ZVM_DECK_TYPE;

namespace Veltrane.Client;

// Which decks hold a unit.
public abstract partial class ZVCUnitSortSystem
{
    /// <summary>The local decks that hold a unit, by its id and by that of its base unit.</summary>
    readonly Dictionary<int, HashSet<int>> m_dicDeckedUnitIdCache = [];

    readonly Dictionary<int, HashSet<int>> m_dicDeckedShipIdCache = [];

    /// <summary>Of each type the lowest deck is kept.</summary>
    public void SetDeckIndexCache(long uid, ZVMDeckIndex deckindex)
    {
        var decks = Entry(uid).dicDeckIndex ??= [];
        decks[deckindex.m_eDeckType] = Math.Min(deckindex.m_iIndex, decks.GetValueOrDefault(deckindex.m_eDeckType, byte.MaxValue));
    }

    /// <summary>When all types count, the list's own has no precedence: the options' order of types decides, then the lowest.</summary>
    public ZVMDeckIndex GetDeckIndexCache(long uid, bool bTargetDecktypeOnly) =>
        FindDeck(uid, bTargetDecktypeOnly ? m_Options.eDeckType : null, anyType: !bTargetDecktypeOnly);

    /// <summary>The deck of that type that holds the unit, or else any other.</summary>
    public ZVMDeckIndex GetDeckIndexCache(long uid, ZVM_DECK_TYPE deckType) => FindDeck(uid, deckType, anyType: true);

    /// <summary>The deck that a slot shows: under a sort by squads the one that it is sorted by.</summary>
    public ZVMDeckIndex GetDeckIndexCacheByOption(long uid, bool bTargetDeckTypeOnly) =>
        IsSortedBy(eSortCategory.Squad_Dungeon) ? GetDeckIndexCache(uid, NDT_DAILY)
        : IsSortedBy(eSortCategory.Squad_Warfare) ? GetDeckIndexCache(uid, NDT_NORMAL)
        : !IsSortedBy(eSortCategory.Squad_Gauntlet) ? GetDeckIndexCache(uid, bTargetDeckTypeOnly)
        : GetDeckIndexCache(uid, NDT_PVP) is { m_eDeckType: NDT_PVP } attacking ? attacking
        : GetDeckIndexCache(uid, NDT_PVP_DEFENCE);

    public void SetDeckedUnitIdCache(int unitId, int deckIndex) => AddDeck(m_dicDeckedUnitIdCache, unitId, deckIndex);

    public void SetDeckedShipIdCache(int shipId, int deckIndex) => AddDeck(m_dicDeckedShipIdCache, shipId, deckIndex);

    public HashSet<int> GetDeckedUnitIdCache(int unitId) => m_dicDeckedUnitIdCache.GetValueOrDefault(unitId) ?? [];

    public HashSet<int> GetDeckedShipIdCache(int shipId) => m_dicDeckedShipIdCache.GetValueOrDefault(shipId) ?? [];

    /// <summary>False for lists that are not sorted by the local decks.</summary>
    public bool IsDeckedUnitId(ZVM_UNIT_TYPE unitType, int unitId) =>
        unitType switch
        {
            ZVM_UNIT_TYPE.NUT_SHIP => m_dicDeckedShipIdCache.ContainsKey(unitId),
            ZVM_UNIT_TYPE.NUT_NORMAL => m_dicDeckedUnitIdCache.ContainsKey(unitId),
            _ => false,
        };

    bool IsSortedBy(eSortCategory category) =>
        m_Options.lstSortOption?.Any(option => GetSortCategoryFromOption(option) == category) == true;

    bool IsDecked(ZVMUnitData unit) => GetDeckIndexCache(unit.m_UnitUID, false).m_eDeckType != NDT_NONE;

    ZVMDeckIndex DeckOf(ZVMUnitData unit) => GetDeckIndexCache(unit.m_UnitUID, !m_Options.bUseDeckedState);

    ZVMDeckIndex FindDeck(long uid, ZVM_DECK_TYPE? first, bool anyType)
    {
        if (Cached(uid)?.dicDeckIndex is not { } decks)
        {
            return ZVMDeckIndex.None;
        }

        if (first is { } wanted && decks.TryGetValue(wanted, out var number))
        {
            return new(wanted, number);
        }

        foreach (var type in m_Options.lstDeckTypeOrder ?? [])
        {
            if (decks.TryGetValue(type, out number))
            {
                return new(type, number);
            }
        }

        return anyType && decks.Keys.Min() is var lowest ? new(lowest, decks[lowest]) : ZVMDeckIndex.None;
    }
}
