/*
 * Applies the dungeon events of a record that change numbers of the battle: hyper skills, respawn
 * costs and the extra cost of team A. Action types without a case have no effect beyond the log
 * line.
 */
namespace Veltrane.Model;

public abstract partial class ZVMGameFollower
{
    /// <summary>Scenes, music and pauses are for whoever shows the battle.</summary>
    protected virtual void ProcessDungeonEventSync(ZVMGameSyncData_DungeonEvent cSyncData)
    {
        Log.Debug($"Got GameEvent! {cSyncData.m_eEventActionType} {cSyncData.m_EventID} pause : {cSyncData.m_bPause}");
        var value = cSyncData.m_iEventActionValue;
        switch (cSyncData.m_eEventActionType)
        {
            case ZVM_EVENT_ACTION_TYPE.SET_UNIT_HYPER_FULL:
                FillHyperSkills(value);
                break;
            case ZVM_EVENT_ACTION_TYPE.NEAT_RESPAWN_COST_A_TEAM:
                m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost = value;
                break;
            case ZVM_EVENT_ACTION_TYPE.NEAT_RESPAWN_COST_B_TEAM:
                m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost = value;
                break;
            // Without game data the guard fails and the event is dropped.
            case ZVM_EVENT_ACTION_TYPE.ADD_TEAM_A_EXTRA_RESPAWN_COST when m_ZVMGameData is { } game:
                // The value counts hundredths and adds up over events: 50 raises the extra cost by
                // 0.5.
                game.fExtraRespawnCostAddForA += value * 0.01f;
                Log.Debug($"Gameevent : A팀 리스폰코스트 초당 {value * 0.01f} 추가");
                break;
        }
    }
}
