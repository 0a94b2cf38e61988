/*
 * Brings waiting units onto the field. ProcessRespawn counts down the shared list of waiting
 * entries once for each team and hands a due unit to RespawnUnit, which finds a pooled body, moves
 * it to the live collections, places it and adds its starting buffs. An entry leaves the list only
 * after its unit has been placed. A unit needs a body in the pool beforehand, or the placement
 * fails.
 */
namespace Veltrane.Model;

public abstract partial class ZVMGameServerHost
{
    /// <summary>Places one waiting body on the field. False when none is left.</summary>
    public bool RespawnUnit(ZVMUnitData? cZVMUnitData, float x, float z, float fInitHP = 0, bool bInitHPRate = false)
    {
        if (cZVMUnitData is null || FindPooledBody(cZVMUnitData) is not { } unit)
        {
            return false;
        }

        if (unit.m_UnitTemplet is { } templet)
        {
            // The body joins the live collections before it is placed and buffed, so code reached
            // from those steps already finds it there.
            EnterField(unit);
            // NotSet marks a position the templet does not force. A forced x replaces the caller's
            // value and is converted for the unit's side.
            if (!templet.m_fForceRespawnXpos.IsNearlyEqual(NotSet))
            {
                x = GetRespawnPosX(unit.IsATeam(), templet.m_fForceRespawnXpos);
            }

            if (!templet.m_fForceRespawnZposMin.IsNearlyEqual(NotSet) || !templet.m_fForceRespawnZposMax.IsNearlyEqual(NotSet))
            {
                z = GetRespawnPosZ(templet.m_fForceRespawnZposMin, templet.m_fForceRespawnZposMax);
            }

            unit.RespawnUnit(x, z, 0, bUseRight: false, bRight: true, fInitHP, bInitHPRate);
            AddStaticBuff(unit);
        }

        if (m_bUseStateChangeEvent)
        {
            // Bodies can carry handlers already, so they are cleared first; otherwise one change
            // of state could be reported twice.
            unit.ClearAllStateChangeEvent();
            unit.AddStateChangeEvent(OnUnitStateChangeEvent);
        }

        return true;
    }

    protected void ProcessRespawn()
    {
        // Team A goes first, so its first arrival can lift the block on team B within the same
        // call.
        ProcessRespawn(m_ZVMGameData!.m_ZVMGameTeamDataA, bTeamA: true);
        ProcessRespawn(m_ZVMGameData.m_ZVMGameTeamDataB, bTeamA: false);
    }

    /// <summary>
    /// At most one arrival. Both passes count all entries down, so delays run at twice the speed of the battle; the
    /// tables are made for that.
    /// </summary>
    protected void ProcessRespawn(ZVMGameTeamData cZVMGameTeamData, bool bTeamA)
    {
        // While the world is stopped, or team B must wait for the player's first unit, the pass
        // ends before any delay is counted down.
        if (
            GetWorldStopTime() > 0
            || (!bTeamA && !m_bUserFirstRespawn && m_ZVMDungeonTemplet is { m_bNoEnemyRespawnBeforeUserFirstRespawn: true })
        )
        {
            return;
        }

        for (var i = 0; i < m_listZVMGameUnitRespawnData.Count; i++)
        {
            var waiting = m_listZVMGameUnitRespawnData[i];
            waiting.m_fRespawnCoolTime -= m_fDeltaTime;
            if (waiting.m_fRespawnCoolTime >= 0)
            {
                continue;
            }

            // An entry that is due but belongs to the other team, or has no free body, stays
            // listed at 0. The next subtraction makes it negative again, so it is retried without
            // a new delay.
            waiting.m_fRespawnCoolTime = 0;
            if (cZVMGameTeamData.GetUnitDataByUnitUID(waiting.m_UnitUID) is not { } unit)
            {
                continue;
            }

            var x = waiting.m_fRespawnPosX.IsNearlyEqual(NotSet) ? GetRespawnPosX(bTeamA) : waiting.m_fRespawnPosX;
            if (!RespawnUnit(unit, x, GetRespawnPosZ()))
            {
                continue;
            }

            m_bUserFirstRespawn |= bTeamA;
            ProcessRespawnCombo(unit, cZVMGameTeamData);
            // Removing inside the loop is possible because the method returns at once. The entry
            // leaves the list before it goes back to the object pool, so the list holds no
            // recycled object.
            m_listZVMGameUnitRespawnData.RemoveAt(i);
            m_ObjectPool.CloseObj(waiting);
            return;
        }
    }

    ZVMUnit? FindPooledBody(ZVMUnitData unit)
    {
        foreach (var uid in unit.m_listGameUnitUID)
        {
            if (m_dicZVMUnitPool.TryGetValue(uid, out var body))
            {
                return body;
            }
        }

        return null;
    }

    void EnterField(ZVMUnit unit)
    {
        var uid = unit.m_UnitDataGame.m_GameUnitUID;
        m_dicZVMUnitPool.Remove(uid);
        m_dicZVMUnit[uid] = unit;
        m_listZVMUnit.Add(unit);
    }
}
