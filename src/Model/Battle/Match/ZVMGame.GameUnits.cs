namespace Veltrane.Model;

/// <summary>Game unit ids, and the units that wait in the pool for their time on the field.</summary>
public partial class ZVMGame
{
    public void CreateGameUnitUID() => throw new NotImplementedException();

    public void CreateGameUnitUID(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    public bool CreateGameUnitUID(ZVMUnitData? cZVMUnitData) => throw new NotImplementedException();

    public void CreatePoolUnit(bool bAsync) => throw new NotImplementedException();

    public void CreatePoolUnit(ZVMGameTeamData cZVMGameTeamData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, bool bAsync) => throw new NotImplementedException();

    public bool CreatePoolUnit(
        ZVMGameTeamData? cZVMGameTeamData,
        ZVMUnitData cZVMUnitData,
        short masterGameUnitUID,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        bool bAsync) => throw new NotImplementedException();

    public bool CreatePoolUnitDynamicRespawn(
        ZVMGameTeamData cZVMGameTeamData,
        ZVMUnit cUnit,
        ZVMUnitData cZVMUnitData,
        ZVMEventRespawn cZVMEventRespawn,
        ZVM_SKILL_TYPE eZVM_SKILL_TYPE) => throw new NotImplementedException();

    public void CreateDynaminRespawnPoolUnit(bool bAsync) => throw new NotImplementedException();

    public void CreateDynaminRespawnPoolUnit(ZVMGameTeamData cZVMGameTeamData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, bool bAsync) =>
        throw new NotImplementedException();

    public void LoadCompleteUnit() => throw new NotImplementedException();

    /// <summary>Whether the unit is a body of a main ship.</summary>
    public bool IsBoss(short gameUnitUID) => throw new NotImplementedException();

    public bool IsInDynamicRespawnUnitReserve(short gameUnitUID) => throw new NotImplementedException();

    public bool IsGameUnitAllDie(long unitUID) => throw new NotImplementedException();

    public bool IsGameUnitAllDie(ZVMUnitData cZVMUnitData, short dieCallerGameUnitUID) => throw new NotImplementedException();

    public ZVM_ERROR_CODE IsGameUnitAllInBattle(long unitUID) => throw new NotImplementedException();

    public void EventDieForReRespawn(long unitUID) => throw new NotImplementedException();

    public void EventDieForReRespawnInner(short gameUnitUID) => throw new NotImplementedException();
}
