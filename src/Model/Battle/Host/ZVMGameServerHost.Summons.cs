/*
 * Brings units onto the field outside normal deployment. A caller either reserves a unit, which
 * waits in a queue until ProcessDynamicRespawn runs at the end of a frame of play, or calls
 * DynamicRespawnUnit to start it at once. Both ways end in Start, which places the unit, gives it
 * its static buffs and may force a first state. A unit has to be in m_dicZVMUnitPool to enter the
 * field.
 */
namespace Veltrane.Model;

// Units that others summon or change into. They pay nothing and come in the frame that calls them.
public abstract partial class ZVMGameServerHost
{
    /// <summary>The unit that will come; null for none. One that is on the field already can only start anew.</summary>
    public ZVMUnit? DynamicRespawnUnitReserve(
        bool bMaxCountReRespawn,
        short gameUnitUID,
        float x,
        float z,
        float fJumpYPos = 0,
        bool bUseRight = false,
        bool bRight = true,
        float fHPRate = 1,
        string? respawnState = null
    )
    {
        if (!IsInPlay)
        {
            return null;
        }

        // The unit is returned before it has entered the field. The queue looks the UID up in the
        // pool again when it runs, and drops the entry silently if it is gone by then.
        if (m_dicZVMUnitPool.TryGetValue(gameUnitUID, out var pooled))
        {
            m_listZVMGameUnitDynamicRespawnData.Add(
                new()
                {
                    m_GameUnitUID = gameUnitUID,
                    m_PosX = x,
                    m_PosZ = z,
                    m_fJumpYPos = fJumpYPos,
                    m_bUseRight = bUseRight,
                    m_bRight = bRight,
                    m_fHPRate = fHPRate,
                    m_RespawnState = respawnState,
                }
            );
            return pooled;
        }

        if (!bMaxCountReRespawn || !m_dicZVMUnit.TryGetValue(gameUnitUID, out var unit))
        {
            return null;
        }

        // A restart does not go through the queue: it is done before this call returns.
        unit.ProcessUnitDyingBuff();
        Start(unit, x, z, fJumpYPos, bUseRight, bRight, fHPRate, respawnState);
        return unit;
    }

    /// <summary>
    /// Returns false outside play or when the unit is not in the pool. Unlike the reserving method,
    /// it does not restart a unit that is on the field.
    /// </summary>
    public bool DynamicRespawnUnit(
        short gameUnitUID,
        float x,
        float z,
        float fJumpYPos = 0,
        bool bUseRight = false,
        bool bRight = true,
        float fHPRate = 1,
        string? respawnState = null
    )
    {
        if (!IsInPlay || !m_dicZVMUnitPool.TryGetValue(gameUnitUID, out var unit))
        {
            return false;
        }

        EnterField(unit);
        Start(unit, x, z, fJumpYPos, bUseRight, bRight, fHPRate, respawnState);
        return true;
    }

    protected void ProcessDynamicRespawn()
    {
        // A summon's arrival may call the next one.
        for (var i = 0; i < m_listZVMGameUnitDynamicRespawnData.Count; i++)
        {
            // Count is read anew on each pass, so an entry added meanwhile is served in this same
            // call. A foreach would throw when the list changes.
            var summon = m_listZVMGameUnitDynamicRespawnData[i];
            DynamicRespawnUnit(
                summon.m_GameUnitUID,
                summon.m_PosX,
                summon.m_PosZ,
                summon.m_fJumpYPos,
                summon.m_bUseRight,
                summon.m_bRight,
                summon.m_fHPRate,
                summon.m_RespawnState
            );
        }

        m_listZVMGameUnitDynamicRespawnData.Clear();
    }

    void Start(ZVMUnit unit, float x, float z, float jumpY, bool useRight, bool right, float hpRate, string? state)
    {
        unit.RespawnUnit(x, z, jumpY, useRight, right, hpRate, bInitHPRate: true);
        AddStaticBuff(unit);
        unit.SetConserveHPRate();
        if (!string.IsNullOrEmpty(state))
        {
            // Forced after all the other steps, so that none of them can replace the state the
            // caller asked for.
            unit.StateChange(state, bForceChange: true, bImmediate: true);
        }
    }
}
