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
    public bool IsBoss(short gameUnitUID) =>
        m_ZVMGameData is { } game
        && (IsBodyOf(game.m_ZVMGameTeamDataA.m_MainShip, gameUnitUID) || IsBodyOf(game.m_ZVMGameTeamDataB.m_MainShip, gameUnitUID));

    public bool IsInDynamicRespawnUnitReserve(short gameUnitUID) => throw new NotImplementedException();

    public bool IsGameUnitAllDie(long unitUID) => throw new NotImplementedException();

    public bool IsGameUnitAllDie(ZVMUnitData cZVMUnitData, short dieCallerGameUnitUID) =>
        AreOffField(cZVMUnitData.m_listGameUnitUID, dieCallerGameUnitUID) && AreOffField(cZVMUnitData.m_listGameUnitUIDChange, dieCallerGameUnitUID);

    public ZVM_ERROR_CODE IsGameUnitAllInBattle(long unitUID) => throw new NotImplementedException();

    public void EventDieForReRespawn(long unitUID) => throw new NotImplementedException();

    public void EventDieForReRespawnInner(short gameUnitUID) => throw new NotImplementedException();

    static bool IsBodyOf(ZVMUnitData? unit, short gameUnitUID) => unit?.m_listGameUnitUID.Contains(gameUnitUID) == true;

    /// <summary>And none of them is on its way there. The one that dies right now does not count.</summary>
    bool AreOffField(List<short> gameUnitUIDs, short dying)
    {
        foreach (var uid in gameUnitUIDs)
        {
            if (uid != dying && (!m_dicZVMUnitPool.ContainsKey(uid) || IsReserved(uid)))
                return false;
        }

        return true;
    }

    bool IsReserved(short gameUnitUID)
    {
        foreach (var reserve in m_listZVMGameUnitDynamicRespawnData)
        {
            if (reserve.m_GameUnitUID == gameUnitUID)
                return true;
        }

        return false;
    }
}
