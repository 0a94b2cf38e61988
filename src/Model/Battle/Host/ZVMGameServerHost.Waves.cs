/*
 * Brings in the units a dungeon deploys by itself and moves the battle from wave to wave.
 * ProcessEventRespawn queues the bodies of units that belong to the present wave and are neither
 * on their way nor alive. ProcessDungeonWaveEvent asks CheckPossibleNextWave, then sets the new
 * wave ID and remaining time in the runtime data. IsOfWave reads that ID, so the change decides
 * which units may come next.
 */
namespace Veltrane.Model;

// Units that a dungeon brings in by itself, and the waves in which they come.
public abstract partial class ZVMGameServerHost
{
    protected void ProcessEventRespawn(ZVMGameTeamData cZVMGameTeamData)
    {
        if (!IsInPlay)
        {
            return;
        }

        foreach (var unit in cZVMGameTeamData.m_listEvevtUnitData)
        {
            if (
                unit.DungeonRespawnUnitTemplet is not { } spawn
                || !IsOfWave(spawn)
                || IsRespawnUnitWait(unit.m_UnitUID)
                || !IsGameUnitAllDie(unit.m_UnitUID)
                || !CheckRespawnable(unit, cZVMGameTeamData.m_eZVM_TEAM_TYPE, m_ZVMGameRuntimeData.GetGamePlayTime())
                || ZVMUnitManager.GetUnitTemplet(unit.m_UnitID) is not { } templet
            )
            {
                continue;
            }

            var x = GetEventPosX(spawn, IsATeam(cZVMGameTeamData.m_eZVM_TEAM_TYPE));
            QueueBodies(unit.m_UnitUID, templet, spawn.m_fRespawnCoolTime, x, ZVM_TEAM_TYPE.NTT_INVALID);
            // Also marks the unit as called: CheckPossibleNextWave takes a time of 0 or less to
            // mean that it has yet to come.
            unit.m_fLastRespawnTime = m_ZVMGameRuntimeData.m_GameTime;
        }
    }

    /// <summary>When the time is over, or nobody of the present wave is left or yet to come.</summary>
    protected bool CheckPossibleNextWave(ZVMGameTeamData cZVMGameTeamData)
    {
        if (m_ZVMGameRuntimeData.m_fRemainGameTime <= 0)
        {
            return true;
        }

        foreach (var unit in cZVMGameTeamData.m_listEvevtUnitData)
        {
            if (
                unit.DungeonRespawnUnitTemplet is { } spawn
                && IsOfWave(spawn)
                && (unit.m_fLastRespawnTime <= 0 || IsRespawnUnitWait(unit.m_UnitUID) || HasLiveBody(unit))
            )
            {
                return false;
            }
        }

        // Living units of team B that no event entry lists, such as summons, hold the wave back
        // too.
        foreach (var unit in m_listZVMUnit)
        {
            if (unit.IsBTeam() && !unit.IsDyingOrDie())
            {
                return false;
            }
        }

        return true;
    }

    protected void ProcessDungeonWaveEvent(ZVMGameTeamData cZVMGameTeamData)
    {
        if (
            !IsInPlay
            || m_ZVMDungeonTemplet is not { m_DungeonTempletBase.m_DungeonType: ZVM_DUNGEON_TYPE.NDT_WAVE } dungeon
            || !CheckPossibleNextWave(cZVMGameTeamData)
        )
        {
            return;
        }

        var runtime = m_ZVMGameRuntimeData;
        // Without a further wave nothing changes, and the present one goes on.
        if (dungeon.GetWaveTemplet(dungeon.GetNextWave(runtime.m_WaveID)) is not { } wave)
        {
            return;
        }

        runtime.m_WaveID = wave.m_WaveID;
        runtime.m_PrevWaveEndTime = runtime.m_GameTime;
        // Play times are measured by the remaining time, which starts anew with the wave.
        foreach (var unit in m_listZVMUnit)
        {
            // Must come before the remaining time is overwritten below. A unit that came with 50
            // seconds left, in a wave that ends at 20, is credited with 30. In a new wave of 60 it
            // counts on from 60.
            m_GameRecord.AddPlayTime(unit, unit.m_RespawnTime - runtime.m_fRemainGameTime);
            unit.m_RespawnTime = wave.m_fNextWavetime;
        }

        runtime.m_fRemainGameTime = wave.m_fNextWavetime;
        SyncGameStateChange(runtime.m_ZVM_GAME_STATE, runtime.m_WinTeam, runtime.m_WaveID);
    }

    /// <summary>Whether one of the unit's bodies lives, whichever side it fights for at the moment.</summary>
    bool HasLiveBody(ZVMUnitData unit)
    {
        // Looked up by UID, not by team, so a body that has changed sides is still found.
        foreach (var uid in unit.m_listGameUnitUID)
        {
            if (m_dicZVMUnit.TryGetValue(uid, out var body) && !body.IsDyingOrDie())
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// A spawn with wave 0 belongs to every wave.
    /// </summary>
    bool IsOfWave(ZVMDungeonRespawnUnitTemplet spawn) => spawn.m_WaveID == 0 || spawn.m_WaveID == m_ZVMGameRuntimeData.m_WaveID;
}
