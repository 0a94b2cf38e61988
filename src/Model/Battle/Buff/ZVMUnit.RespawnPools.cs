namespace Veltrane.Model;

// Units made before the battle for this one's summons and changes. An id of 0 is none.
public partial class ZVMUnit
{
    // Two equal events of a file are two keys: each has units of its own.
    readonly Dictionary<ZVMEventRespawn, List<short>> m_dicDynamicRespawnPool = [];
    readonly Dictionary<string, List<short>> m_dicUnitChangeRespawnPool = new(StringComparer.Ordinal);

    public void AddDynamicRespawnPool(ZVMEventRespawn cZVMEventRespawn, short gameUnitUID) =>
        AddTo(m_dicDynamicRespawnPool, cZVMEventRespawn, gameUnitUID);

    /// <summary>The id of a prepared summon that is not on the field; 0 without one.</summary>
    public short GetDynamicRespawnPool(ZVMEventRespawn cZVMEventRespawn) => FindSummon(cZVMEventRespawn, onField: false);

    /// <summary>The id of a summon that is on the field already; 0 without one.</summary>
    public short GetDynamicRespawnPoolReRespawn(ZVMEventRespawn cZVMEventRespawn) => FindSummon(cZVMEventRespawn, onField: true);

    public void AddUnitChangeRespawnPool(string unitStrID, short gameUnitUID) => AddTo(m_dicUnitChangeRespawnPool, unitStrID, gameUnitUID);

    /// <summary>Whether a unit to change into has been prepared, on the field or not.</summary>
    public bool HasUnitChangeRespawnPool(string unitStrID) => m_dicUnitChangeRespawnPool.ContainsKey(unitStrID);

    public short GetUnitChangeRespawnPool(string unitStrID)
    {
        foreach (var gameUnitUID in m_dicUnitChangeRespawnPool.GetValueOrDefault(unitStrID) ?? [])
        {
            if (m_ZVMGame.GetUnit(gameUnitUID, bChain: false, bPool: true) is not null)
            {
                return gameUnitUID;
            }
        }

        return 0;
    }

    static void AddTo<TKey>(Dictionary<TKey, List<short>> pools, TKey key, short gameUnitUID)
        where TKey : notnull
    {
        if (!pools.TryGetValue(key, out var pool))
        {
            pools.Add(key, pool = []);
        }

        pool.Add(gameUnitUID);
    }

    short FindSummon(ZVMEventRespawn respawn, bool onField)
    {
        foreach (var gameUnitUID in m_dicDynamicRespawnPool.GetValueOrDefault(respawn) ?? [])
        {
            if (
                m_ZVMGame.GetUnit(gameUnitUID, bChain: onField, bPool: !onField) is { isLosingBuffs: false }
                && !m_ZVMGame.IsInDynamicRespawnUnitReserve(gameUnitUID)
            )
            {
                return gameUnitUID;
            }
        }

        return 0;
    }
}
