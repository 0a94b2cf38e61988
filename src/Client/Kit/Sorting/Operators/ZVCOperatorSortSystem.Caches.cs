namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    /// <summary>The local decks that hold an operator, by its id and by that of its base unit.</summary>
    readonly Dictionary<int, HashSet<int>> m_dicDeckedOperatorIdCache = [];

    public void SetDeckIndexCache(long uid, ZVMDeckIndex deckindex) => Entry(uid).DeckIndex = deckindex;

    public ZVMDeckIndex GetDeckIndexCache(long uid, bool bTargetDecktypeOnly) =>
        Cached(uid)?.DeckIndex is { } index && (!bTargetDecktypeOnly || index.m_eDeckType == m_Options.eDeckType)
            ? index
            : ZVMDeckIndex.None;

    public void SetDeckedOperatorIdCache(int operatorId, int deckIndex) => AddDeck(m_dicDeckedOperatorIdCache, operatorId, deckIndex);

    /// <summary>Only lists over the local decks know.</summary>
    public bool IsDeckedOperatorId(int operatorId) => m_dicDeckedOperatorIdCache.ContainsKey(operatorId);

    protected virtual void BuildUnitStateCache(ZVMUserData userData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        CacheDecks(userData.m_ArmyData, eZVM_DECK_TYPE);
        CacheStats(userData.m_ArmyData.m_dicMyOperator.Values, owned: true);
    }

    void BuildUnitStateCache(ZVMUserData? userData, List<ZVMOperator> lstOperatorData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        if (userData is not null)
        {
            CacheDecks(userData.m_ArmyData, eZVM_DECK_TYPE);
        }

        CacheStats(lstOperatorData.Where(static one => ZVMUnitManager.GetUnitTempletBase(one) is not null), owned: false);
    }

    void BuildLocalUnitStateCache(ZVMUserData userData, ZVM_DECK_TYPE eZVM_DECK_TYPE)
    {
        foreach (var (number, deck) in ZVCLocalDeckDataManager.GetAllLocalDeckData())
        {
            if (userData.m_ArmyData.GetOperatorFromUId(deck.m_OperatorUID) is { } one)
            {
                SetDeckIndexCache(one.uid, new(eZVM_DECK_TYPE, number));
                NoteDecked(one.id, number, SetDeckedOperatorIdCache);
            }
        }

        CacheStats(userData.m_ArmyData.m_dicMyOperator.Values, owned: true);
    }

    /// <summary>An operator keeps its first deck of the list's type; without one, its last of any type.</summary>
    void CacheDecks(ZVMArmyData army, ZVM_DECK_TYPE deckType)
    {
        foreach (var (index, deck) in army.GetAllDecks())
        {
            if (army.IsHaveOperatorFromUID(deck.m_OperatorUID) && GetDeckIndexCache(deck.m_OperatorUID, false).m_eDeckType != deckType)
            {
                SetDeckIndexCache(deck.m_OperatorUID, index);
            }
        }
    }

    /// <summary>The operators of a given list have base values, and no power.</summary>
    void CacheStats(IEnumerable<ZVMOperator> operators, bool owned)
    {
        var stats = new ZVMStatData();
        foreach (var one in operators)
        {
            if (ZVMUnitManager.GetUnitStatTemplet(one.id) is { } row)
            {
                stats.MakeOperatorBaseStat(one, row.m_StatData);
                SetUnitPowerCache(one.uid, owned ? one.CalculateOperatorOperationPower() : 0);
                SetUnitAttackCache(one.uid, Value(ZVM_STAT_TYPE.NST_ATK));
                SetUnitHPCache(one.uid, Value(ZVM_STAT_TYPE.NST_HP));
                SetUnitDefCache(one.uid, Value(ZVM_STAT_TYPE.NST_DEF));
                SetUnitSkillCoolCache(one.uid, Value(ZVM_STAT_TYPE.NST_SKILL_COOL_TIME_REDUCE_RATE));
            }
        }

        int Value(ZVM_STAT_TYPE stat) => owned ? Shown(stat, stats) : (int)stats.GetStatBase(stat);
    }

    bool IsDecked(ZVMOperator one) => GetDeckIndexCache(one.uid, false).m_eDeckType != ZVM_DECK_TYPE.NDT_NONE;

    public sealed class OperatorInfoCache : RosterInfoCache
    {
        public ZVMDeckIndex DeckIndex;
    }
}
