/*
 * Fills the caches that filters, slot states and comparers read, keyed by operator uid. The
 * constructors call one of three builders before the list is put together: for the army, for a
 * list given by the caller, or for the local decks. Each stores deck indexes first and stats after
 * them.
 */
namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    /// <summary>The local decks that hold an operator, by its id and by that of its base unit.</summary>
    readonly Dictionary<int, HashSet<int>> m_dicDeckedOperatorIdCache = [];

    public void SetDeckIndexCache(long uid, ZVMDeckIndex deckindex) => Entry(uid).DeckIndex = deckindex;

    /// <summary>
    /// With bTargetDecktypeOnly, a deck of another type than the list's counts as no deck. An
    /// uncached operator gives None too.
    /// </summary>
    public ZVMDeckIndex GetDeckIndexCache(long uid, bool bTargetDecktypeOnly) =>
        Cached(uid)?.DeckIndex is { } index && (!bTargetDecktypeOnly || index.m_eDeckType == m_Options.eDeckType)
            ? index
            : ZVMDeckIndex.None;

    public void SetDeckedOperatorIdCache(int operatorId, int deckIndex) => AddDeck(m_dicDeckedOperatorIdCache, operatorId, deckIndex);

    /// <summary>False for lists that are not sorted by the local decks.</summary>
    public bool IsDeckedOperatorId(int operatorId) => m_dicDeckedOperatorIdCache.ContainsKey(operatorId);

    protected virtual void BuildUnitStateCache(ZVMUserData userData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        CacheDecks(userData.m_ArmyData, eZVM_DECK_TYPE);
        CacheStats(userData.m_ArmyData.m_dicMyOperator.Values);
    }

    /// <summary>
    /// Without user data the decks are skipped, but the stats are still cached.
    /// </summary>
    void BuildUnitStateCache(ZVMUserData? userData, List<ZVMOperator> lstOperatorData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        if (userData is not null)
        {
            CacheDecks(userData.m_ArmyData, eZVM_DECK_TYPE);
        }

        // This must run before the loop below, which replaces the power that CacheStats wrote with
        // the profile power.
        CacheStats(lstOperatorData);

        // Those of a catalogue have no sub skill, without which nobody has any power in a deck.
        lstOperatorData.ForEach(one => SetUnitPowerCache(one.uid, one.CalculateProfilePower()));
    }

    void BuildLocalUnitStateCache(ZVMUserData userData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        foreach (var (number, deck) in ZVCLocalDeckDataManager.GetAllLocalDeckData())
        {
            // A deck whose operator is not in the army is skipped.
            if (userData.m_ArmyData.GetOperatorFromUId(deck.m_OperatorUID) is { } one)
            {
                // A later deck overwrites the index, while NoteDecked is called for each one. Held
                // by deck 1 and then deck 3, an operator ends with index 3.
                SetDeckIndexCache(one.uid, new(eZVM_DECK_TYPE, number));
                NoteDecked(one.id, number, SetDeckedOperatorIdCache);
            }
        }

        CacheStats(userData.m_ArmyData.m_dicMyOperator.Values);
    }

    /// <summary>An operator keeps its first deck of the list's type; without one, its last of any type.</summary>
    void CacheDecks(ZVMArmyData army, ZVM_DECK_TYPE deckType)
    {
        foreach (var (index, deck) in army.GetAllDecks())
        {
            var uid = deck.m_OperatorUID;
            // An uncached operator compares null with deckType and so takes whatever deck comes.
            // In a list for type B, decks A1, B1, B2 in that order give A1, then B1, and B2 is
            // refused.
            if (army.IsHaveOperatorFromUID(uid) && Cached(uid)?.DeckIndex.m_eDeckType != deckType)
            {
                SetDeckIndexCache(uid, index);
            }
        }
    }

    void CacheStats(IEnumerable<ZVMOperator> operators)
    {
        // One object serves all operators in turn, so its values must be read out before the next
        // one is made.
        var stats = new ZVMStatData();
        foreach (var one in operators)
        {
            // An operator without a stat row gets no power or stats written here.
            if (ZVMUnitManager.GetUnitStatTemplet(one.id) is { } row)
            {
                stats.MakeOperatorBaseStat(one, row.m_StatData);
                SetUnitPowerCache(one.uid, one.CalculateOperatorOperationPower());
                SetUnitAttackCache(one.uid, Shown(ZVM_STAT_TYPE.NST_ATK, stats));
                SetUnitHPCache(one.uid, Shown(ZVM_STAT_TYPE.NST_HP, stats));
                SetUnitDefCache(one.uid, Shown(ZVM_STAT_TYPE.NST_DEF, stats));
                SetUnitSkillCoolCache(one.uid, Shown(ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE, stats));
            }
        }
    }

    /// <summary>
    /// A deck of whatever type counts here, not just one of the list's type.
    /// </summary>
    bool IsDecked(ZVMOperator one) => GetDeckIndexCache(one.uid, false).m_eDeckType != ZVM_DECK_TYPE.NDT_NONE;

    public sealed class OperatorInfoCache : RosterInfoCache
    {
        public ZVMDeckIndex DeckIndex;
    }
}
