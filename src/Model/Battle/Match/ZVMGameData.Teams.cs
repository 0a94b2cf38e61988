/*
 * Answers questions about the whole battle by asking team A first and then team B, or by looking
 * into the ban and up tables. Both enemy lookups go through FindEnemy and differ only in what they
 * return when it finds no side. Most members only read; SetGameType, GetGameUnitUID and
 * SetDungeonRespawnUnitTemplet change state, and GetGameUnitUID gives a new number at each call.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameData
{
    public bool IsPVPLeague => m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PVP_LEAGUE;

    public void SetGameType(ZVM_GAME_TYPE gameType) => m_ZVM_GAME_TYPE = gameType;

    public ZVM_GAME_TYPE GetGameType() => m_ZVM_GAME_TYPE;

    /// <summary>The next id for a body on the map.</summary>
    public short GetGameUnitUID() => ++m_GameUnitUIDIndex;

    /// <summary>Finds the dungeon's tables of its units again: only their ids travel.</summary>
    public void SetDungeonRespawnUnitTemplet()
    {
        // Team B is covered with its ship, deck and event units.
        m_ZVMGameTeamDataB.m_MainShip?.SetDungeonRespawnUnitTemplet();
        foreach (var unit in m_ZVMGameTeamDataB.m_listUnitData)
        {
            unit.SetDungeonRespawnUnitTemplet();
        }

        // Of team A only the event units are visited; its ship and deck units are left as they
        // are.
        foreach (var unit in m_ZVMGameTeamDataA.m_listEvevtUnitData)
        {
            unit.SetDungeonRespawnUnitTemplet();
        }

        foreach (var unit in m_ZVMGameTeamDataB.m_listEvevtUnitData)
        {
            unit.SetDungeonRespawnUnitTemplet();
        }
    }

    /// <summary>
    /// If both teams held the same id, team A's unit would be returned.
    /// </summary>
    public ZVMUnitData? GetUnitDataByUnitUID(long unitUID) =>
        m_ZVMGameTeamDataA.GetUnitDataByUnitUID(unitUID) ?? m_ZVMGameTeamDataB.GetUnitDataByUnitUID(unitUID);

    public ZVMUnitData? GetAnyTeamMainShipDataByUnitUID(long unitUID) =>
        m_ZVMGameTeamDataA.GetMainShipDataByUnitUID(unitUID) ?? m_ZVMGameTeamDataB.GetMainShipDataByUnitUID(unitUID);

    /// <summary>The team that the player leads; null for a stranger.</summary>
    public ZVMGameTeamData? GetTeamData(long uid) =>
        m_ZVMGameTeamDataA.m_user_uid == uid ? m_ZVMGameTeamDataA
        : m_ZVMGameTeamDataB.m_user_uid == uid ? m_ZVMGameTeamDataB
        : null;

    /// <summary>Only NTT_A1 and NTT_B1 have one.</summary>
    public ZVMGameTeamData? GetTeamData(ZVM_TEAM_TYPE myTeamType) =>
        myTeamType switch
        {
            ZVM_TEAM_TYPE.NTT_A1 => m_ZVMGameTeamDataA,
            ZVM_TEAM_TYPE.NTT_B1 => m_ZVMGameTeamDataB,
            _ => null,
        };

    /// <summary>
    /// A type on neither side gives NTT_INVALID, after the error line that FindEnemy writes.
    /// </summary>
    public ZVM_TEAM_TYPE GetEnemyTeamType(ZVM_TEAM_TYPE myTeamType) => FindEnemy(myTeamType)?.m_eZVM_TEAM_TYPE ?? ZVM_TEAM_TYPE.NTT_INVALID;

    /// <summary>Team B for everybody who is on neither side.</summary>
    public ZVMGameTeamData GetEnemyTeamData(ZVM_TEAM_TYPE myTeamType) => FindEnemy(myTeamType) ?? m_ZVMGameTeamDataB;

    /// <summary>
    /// A team without a leader yields null here, which equals no id, so even 0 does not match it.
    /// </summary>
    public bool IsLeaderUnit(long unitUID) =>
        m_ZVMGameTeamDataA.GetLeaderUnitData()?.m_UnitUID == unitUID || m_ZVMGameTeamDataB.GetLeaderUnitData()?.m_UnitUID == unitUID;

    public bool IsPVE() => ZVMGame.IsPVE(m_ZVM_GAME_TYPE);

    public bool IsGuildDungeon() => ZVMGame.IsGuildDungeon(m_ZVM_GAME_TYPE);

    public bool IsBanUnit(int unitID) => m_dicZVMBanData.ContainsKey(unitID);

    /// <summary>
    /// 0 stands for a unit without an entry. IsBanUnit tells that apart from an entry whose level
    /// is 0.
    /// </summary>
    public int GetBanUnitLevel(int unitID) => m_dicZVMBanData.GetValueOrDefault(unitID)?.m_BanLevel ?? 0;

    /// <summary>
    /// One entry in any of the three ban tables is enough, so a battle that bans only ships counts
    /// too.
    /// </summary>
    public bool IsBanGame() => m_dicZVMBanData.Count > 0 || m_dicZVMBanShipData.Count > 0 || m_dicZVMBanOperatorData.Count > 0;

    public bool IsUpUnitGame() => m_dicZVMUpData.Count > 0;

    /// <summary>
    /// The side test comes from ZVMGame, so this does not compare with the teams' own
    /// m_eZVM_TEAM_TYPE. The null after the error line lets each caller choose its own fallback.
    /// </summary>
    ZVMGameTeamData? FindEnemy(ZVM_TEAM_TYPE team)
    {
        if (ZVMGame.IsATeamStaticFunc(team))
        {
            return m_ZVMGameTeamDataB;
        }

        if (ZVMGame.IsBTeamStaticFunc(team))
        {
            return m_ZVMGameTeamDataA;
        }

        Log.Error("GetEnemyTeamData Error : Invalid Teamtype");
        return null;
    }
}
