namespace Veltrane.Model;

/// <summary>What dungeons do by themselves: events, units that come with them, and waves.</summary>
public abstract partial class ZVMGameServerHost
{
    protected void ProcessDungeonEvent() => throw new NotImplementedException();

    protected void ProcessDungeonEvent(List<ZVMDungeonEventData> listZVMDungeonEventData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE) =>
        throw new NotImplementedException();

    protected bool CheckDungeonEventCondition(ZVMDungeonEventData cZVMDungeonEventData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE) =>
        throw new NotImplementedException();

    protected bool DungeonEventTimer(
        ZVMDungeonEventTiming cZVMDungeonEventTiming,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        float fLastEventTime,
        float fLastEventEndTime) => throw new NotImplementedException();

    protected bool CheckLiveUnitHPRate(int unitID, int intHpRate, ZVM_TEAM_TYPE team) => throw new NotImplementedException();

    protected void OnUnitStateChangeEvent(ZVM_UNIT_STATE_CHANGE_TYPE stateChangeType, ZVMUnit unit, ZVMUnitState unitState) =>
        throw new NotImplementedException();

    protected virtual void ExcuteDungeonEvent(ZVMDungeonEventData cZVMDungeonEventData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE) =>
        throw new NotImplementedException();

    protected void ProcessEventRespawn(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    protected bool CheckPossibleNextWave(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    protected void ProcessDungeonWaveEvent(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    protected virtual bool CheckWarfareDungeonExist(string dungeonTag) => false;
}
