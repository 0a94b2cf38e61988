/*
 * Takes deployments from check to payment. RespawnUnit makes its checks first, then QueueBodies
 * adds an entry per body to m_listZVMGameUnitRespawnData, and UseAssist or UseCard pays from the
 * matching gauge. The queue is shared: IsRespawnUnitWait keeps a waiting unit from being deployed
 * twice, and the raid's defeat check counts those waiting as not yet lost. A dungeon's own units
 * must also pass DungeonEventTimer.
 */
namespace Veltrane.Model;

// Deployments, and the queue in which units wait for their arrival.
public abstract partial class ZVMGameServerHost
{
    /// <summary>Checks and pays a deployment and queues the unit's bodies; or only checks. A refusal changes nothing.</summary>
    public bool RespawnUnit(
        bool bCheckOnly,
        float fBaseCoolTime,
        ZVMGameTeamData cZVMGameTeamData,
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        long unitUID,
        float fRespawnPosX,
        bool bAutoRespawn = false
    )
    {
        if (
            !IsInPlay
            || cZVMGameTeamData.GetUnitDataByUnitUID(unitUID) is not { } unit
            || ZVMUnitManager.GetUnitTemplet(unit.m_UnitID) is not { } templet
            || !CheckRespawnable(unit, cZVMGameTeamData.m_eZVM_TEAM_TYPE, m_ZVMGameRuntimeData.GetGamePlayTime())
            || IsRespawnUnitWait(unitUID)
        )
        {
            return false;
        }

        var assist = cZVMGameTeamData.IsAssistUnit(unitUID);
        var cost = GetDeployCost(cZVMGameTeamData, unit, unitUID == cZVMGameTeamData.m_LeaderUnitUID);
        // Assist units have a gauge of their own. A cost equal to the gauge is allowed: 4 passes
        // at 4.0 and fails at 3.9. A mere check skips IsGameUnitAllDie, so it can answer true for
        // a unit whose real deployment is still refused.
        if (
            (!bCheckOnly && !IsGameUnitAllDie(unitUID))
            || cost > (assist ? cZVMGameRuntimeTeamData.m_fRespawnCostAssist : cZVMGameRuntimeTeamData.m_fRespawnCost)
        )
        {
            return false;
        }

        if (bCheckOnly)
        {
            return true;
        }

        var teamA = IsATeam(cZVMGameTeamData.m_eZVM_TEAM_TYPE);
        // The dungeon's place applies only when the caller left the position at -1 and the unit
        // has a dungeon spawn. Otherwise the caller's value is queued as it is, even -1.
        var x =
            fRespawnPosX.IsNearlyEqual(NotSet) && unit.DungeonRespawnUnitTemplet is { } spawn ? GetEventPosX(spawn, teamA) : fRespawnPosX;
        // Queuing comes before payment because UseCard marks everything in the queue as live, and
        // this unit has to be among it. Assist bodies are queued under NTT_INVALID in place of
        // their side.
        QueueBodies(unitUID, templet, fBaseCoolTime, x, assist ? ZVM_TEAM_TYPE.NTT_INVALID : cZVMGameTeamData.m_eZVM_TEAM_TYPE);
        if (assist)
        {
            UseAssist(cZVMGameTeamData, cZVMGameRuntimeTeamData, bAutoRespawn);
        }
        else
        {
            UseCard(cZVMGameTeamData, cZVMGameRuntimeTeamData, unitUID, cost, bAutoRespawn);
        }

        // TryAdd keeps the first cost: a unit deployed for 3 and later for 5 stays recorded with
        // 3. Init empties the record.
        m_dicRespawnUnitUID_ByDeckUsed.TryAdd(unitUID, cost);
        return true;
    }

    public bool IsRespawnUnitWait(long unitUID)
    {
        foreach (var waiting in m_listZVMGameUnitRespawnData)
        {
            if (waiting.m_UnitUID == unitUID)
            {
                return true;
            }
        }

        return false;
    }

    public void AddCost(ZVM_TEAM_TYPE eZVM_TEAM_TYPE, float fAddCost)
    {
        // Any side that is not team A's is credited to team B.
        var team = IsATeam(eZVM_TEAM_TYPE)
            ? m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA
            : m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB;
        // A negative amount drains the gauge, but no lower than 0: 2 with -3 added gives 0.
        team.m_fRespawnCost = Math.Clamp(team.m_fRespawnCost + fAddCost, 0, MAX_RESPAWN_COST);
    }

    /// <summary>A dungeon's own units keep its timetable.</summary>
    protected bool CheckRespawnable(ZVMUnitData cZVMUnitData, ZVM_TEAM_TYPE teamType, float gamePlayTime) =>
        cZVMUnitData.DungeonRespawnUnitTemplet is not { } spawn
        || DungeonEventTimer(spawn.m_ZVMDungeonEventTiming, teamType, cZVMUnitData.m_fLastRespawnTime, cZVMUnitData.m_fLastDieTime);

    int GetDeployCost(ZVMGameTeamData team, ZVMUnitData unit, bool leader)
    {
        var cost = GetRespawnCost(ZVMUnitManager.GetUnitStatTemplet(unit.m_UnitID), leader, team.m_eZVM_TEAM_TYPE);
        // A leader's cost of -1 becomes 0, so that paying it can't fill the gauge. For others the
        // computed cost stands.
        return leader ? Math.Max(0, cost) : cost;
    }

    /// <summary>Each body of the unit comes a little after the one before.</summary>
    void QueueBodies(long unitUID, ZVMUnitTemplet templet, float firstDelay, float x, ZVM_TEAM_TYPE team)
    {
        // Without a stat templet the count is 0, and no body is queued.
        var count = templet.m_StatTemplet?.m_RespawnCount ?? 0;
        for (var body = 0; body < count; body++)
        {
            if (m_ObjectPool.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMGameUnitRespawnData, "", "", false) is not ZVMGameUnitRespawnData waiting)
            {
                return;
            }

            waiting.m_UnitUID = unitUID;
            // With a first delay of 1 and a cool time of 0.5, three bodies wait 1, 1.5 and 2.
            waiting.m_fRespawnCoolTime = firstDelay + templet.m_fRespawnCoolTime * body;
            waiting.m_fRespawnPosX = x;
            waiting.m_eZVM_TEAM_TYPE = team;
            m_listZVMGameUnitRespawnData.Add(waiting);
        }
    }

    /// <summary>However cheap the unit, the whole gauge is spent.</summary>
    void UseAssist(ZVMGameTeamData team, ZVMGameRuntimeTeamData runtime, bool auto)
    {
        // Has to come before the sync below, which sends the deck's auto index as it stands after
        // this call.
        if (auto)
        {
            GetNextAutoRespawnIndexAssist(team);
        }

        runtime.m_fRespawnCostAssist = 0;
        SyncDeckChangeAssist(team.m_eZVM_TEAM_TYPE, team.m_DeckData.GetAutoRespawnIndexAssist());
    }

    void UseCard(ZVMGameTeamData team, ZVMGameRuntimeTeamData runtime, long unitUID, int cost, bool auto)
    {
        if (auto)
        {
            GetNextAutoRespawnIndex(team);
        }

        if (IsATeam(team.m_eZVM_TEAM_TYPE))
        {
            // Units on their way count as live; the next frame counts anew.
            foreach (var waiting in m_listZVMGameUnitRespawnData)
            {
                m_liveUnitUID.Add(waiting.m_UnitUID);
            }
        }

        UseDeck(team, unitUID);
        // RespawnUnit has already made sure that the gauge covers the cost. A cost of 3 from a
        // gauge of 5 leaves 2 and adds 3 to the used total. The count rises by one per deployment,
        // however many bodies it has.
        runtime.m_fRespawnCost -= cost;
        runtime.m_fUsedRespawnCost += cost;
        runtime.m_respawn_count++;
    }
}
