namespace Veltrane.Model;

public sealed partial class ZVMGameData
{
    public bool IsPVPLeague => m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PVP_LEAGUE;

    public void SetGameType(ZVM_GAME_TYPE gameType) => m_ZVM_GAME_TYPE = gameType;

    public ZVM_GAME_TYPE GetGameType() => m_ZVM_GAME_TYPE;

    /// <summary>The next id for a body on the map.</summary>
    public short GetGameUnitUID() => throw new NotImplementedException();

    public void SetDungeonRespawnUnitTemplet() => throw new NotImplementedException();

    public ZVMUnitData? GetUnitDataByUnitUID(long unitUID) => throw new NotImplementedException();

    public ZVMUnitData? GetAnyTeamMainShipDataByUnitUID(long unitUID) => throw new NotImplementedException();

    public ZVMGameTeamData? GetTeamData(long uid) => throw new NotImplementedException();

    /// <summary>Only NTT_A1 and NTT_B1 have one.</summary>
    public ZVMGameTeamData? GetTeamData(ZVM_TEAM_TYPE myTeamType) => myTeamType switch
    {
        ZVM_TEAM_TYPE.NTT_A1 => m_ZVMGameTeamDataA,
        ZVM_TEAM_TYPE.NTT_B1 => m_ZVMGameTeamDataB,
        _ => null,
    };

    public ZVM_TEAM_TYPE GetEnemyTeamType(ZVM_TEAM_TYPE myTeamType) => throw new NotImplementedException();

    public ZVMGameTeamData GetEnemyTeamData(ZVM_TEAM_TYPE myTeamType) => throw new NotImplementedException();

    public bool IsLeaderUnit(long unitUID) => throw new NotImplementedException();

    public bool IsPVE() => ZVMGame.IsPVE(m_ZVM_GAME_TYPE);

    public bool IsGuildDungeon() => ZVMGame.IsGuildDungeon(m_ZVM_GAME_TYPE);

    public bool IsBanUnit(int unitID) => m_dicZVMBanData.ContainsKey(unitID);

    public int GetBanUnitLevel(int unitID) => throw new NotImplementedException();

    public bool IsBanGame() => throw new NotImplementedException();

    public bool IsUpUnitGame() => throw new NotImplementedException();
}
