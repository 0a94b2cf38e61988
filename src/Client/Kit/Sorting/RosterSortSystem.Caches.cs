/*
 * Keeps one record per uid with the state and stats that sorting and picking read. State getters
 * take the record as it stands, while stat getters go through Measured, which a subclass can
 * override to work the stats out first. Getters here add no record for an unknown uid, but setters
 * do. Two helpers note which decks hold a unit ID.
 */
using System.Runtime.InteropServices;

namespace Veltrane.Client;

// The values that both kinds of list keep by uid. A uid without a record reads as 0.
public abstract partial class RosterSortSystem<TSelf, TItem, TCache, TCategory, TSort, TFilter>
{
    protected Dictionary<long, TCache> InfoCache { get; } = [];

    public ZVCUnitSortSystem.eUnitState GetUnitSlotState(long uid) => Cached(uid)?.UnitSlotState ?? default;

    public void SetUnitSlotState(long uid, ZVCUnitSortSystem.eUnitState state) => Entry(uid).UnitSlotState = state;

    public ZVMWorldMapManager.WorldMapLeaderState GetCityStateCache(long uid) => Cached(uid)?.CityState ?? default;

    public int GetUnitPowerCache(long uid) => Measured(uid)?.Power ?? 0;

    public void SetUnitPowerCache(long uid, int Power) => MeasuredEntry(uid).Power = Power;

    public int GetUnitAttackCache(long uid) => Measured(uid)?.Attack ?? 0;

    public void SetUnitAttackCache(long uid, int atk) => MeasuredEntry(uid).Attack = atk;

    public int GetUnitHPCache(long uid) => Measured(uid)?.HP ?? 0;

    public void SetUnitHPCache(long uid, int hp) => MeasuredEntry(uid).HP = hp;

    public int GetUnitDefCache(long uid) => Measured(uid)?.Defense ?? 0;

    public void SetUnitDefCache(long uid, int def) => MeasuredEntry(uid).Defense = def;

    public int GetUnitSkillCoolCache(long uid) => Measured(uid)?.ReduceSkillCollTime ?? 0;

    public void SetUnitSkillCoolCache(long uid, int ReduceSkillColl) => MeasuredEntry(uid).ReduceSkillCollTime = ReduceSkillColl;

    protected static int Shown(ZVM_STAT_TYPE stat, ZVMStatData stats) => (int)ZVMUnitStatManager.GetFinalStatForUIOutput(stat, stats);

    /// <summary>Notes that a local deck holds the id, and so its base unit.</summary>
    protected static void NoteDecked(int unitID, int deck, Action<int, int> note)
    {
        note(unitID, deck);
        // The base unit is noted as well, so that a lookup by its ID also finds a deck holding the
        // variant. Where both IDs are equal the deck is noted twice, so the callback has to bear
        // repeats, as the set in AddDeck does.
        if (ZVMUnitManager.GetUnitTempletBase(unitID) is { m_BaseUnitID: > 0 } templet)
        {
            note(templet.m_BaseUnitID, deck);
        }
    }

    protected static void AddDeck(Dictionary<int, HashSet<int>> decksByID, int unitID, int deck) =>
        (CollectionsMarshal.GetValueRefOrAddDefault(decksByID, unitID, out _) ??= []).Add(deck);

    protected TCache? Cached(long uid) => InfoCache.TryGetValue(uid, out var cache) ? cache : null;

    /// <summary>
    /// The ref points into the dictionary itself, so a missing record is created in place with one
    /// lookup. The constructor of TCache must not add to InfoCache, as that could leave the ref
    /// pointing at old storage.
    /// </summary>
    protected TCache Entry(long uid) => CollectionsMarshal.GetValueRefOrAddDefault(InfoCache, uid, out _) ??= new();

    /// <summary>The record with its stats worked out.</summary>
    protected virtual TCache? Measured(long uid) => Cached(uid);

    /// <summary>
    /// Measures before a setter writes, so that an override that fills in stats on first use does
    /// not later overwrite the value set by hand.
    /// </summary>
    protected TCache MeasuredEntry(long uid) => Measured(uid) ?? Entry(uid);
}
