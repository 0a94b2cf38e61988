/*
 * Counts down the wait before play or the wait after the finish, then moves the battle on to its
 * next state and announces the start of play.
 */
namespace Veltrane.Tests;

/// <summary>A battle that waits, plays and ends, as a server lets it.</summary>
abstract class PhasedBattle : ZVMGameServerHost
{
    protected override void ProcessGameState()
    {
        var starting = m_ZVMGameRuntimeData.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_START;
        // A reference, so the subtraction below changes the battle's own field.
        ref var wait = ref starting ? ref m_fPlayWaitTime : ref m_fFinishWaitTime;
        wait -= m_fDeltaTime;
        if (wait > 0)
        {
            return;
        }

        SetGameState(starting ? ZVM_GAME_STATE.NGS_PLAY : ZVM_GAME_STATE.NGS_END);
        if (!starting)
        {
            return;
        }

        m_ZVMGameRuntimeData.m_WaveID = GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_WAVE ? 1 : 0;
        SyncGameStateChange(ZVM_GAME_STATE.NGS_PLAY, m_ZVMGameRuntimeData.m_WinTeam, m_ZVMGameRuntimeData.m_WaveID);
    }
}
