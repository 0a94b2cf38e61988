namespace Veltrane.Model;

/// <summary>What kind of battle it is, and what follows from that.</summary>
public partial class ZVMGame
{
    public static bool IsPVP(ZVM_GAME_TYPE gameType) => gameType
        is ZVM_GAME_TYPE.NGT_PVP_RANK
        or ZVM_GAME_TYPE.NGT_ASYNC_PVP
        or (>= ZVM_GAME_TYPE.NGT_PVP_PRIVATE and <= ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC);

    public static bool IsPVE(ZVM_GAME_TYPE type) => type
        is ZVM_GAME_TYPE.NGT_TRIM
        or (>= ZVM_GAME_TYPE.NGT_DEV and <= ZVM_GAME_TYPE.NGT_DIVE)
        or (>= ZVM_GAME_TYPE.NGT_TUTORIAL and <= ZVM_GAME_TYPE.NGT_RAID)
        or (>= ZVM_GAME_TYPE.NGT_RAID_SOLO and <= ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_BOSS);

    /// <summary>Two players at the same time.</summary>
    public static bool IsPVPSync(ZVM_GAME_TYPE type) =>
        type is ZVM_GAME_TYPE.NGT_PVP_RANK or ZVM_GAME_TYPE.NGT_PVP_PRIVATE or ZVM_GAME_TYPE.NGT_PVP_LEAGUE;

    public static bool IsGuildDungeon(ZVM_GAME_TYPE type) =>
        type is ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_ARENA or ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_BOSS;

    public static bool CanUseAutoRespawnOnlyDungeon(ZVMUserData? cZVMUserData, int dungeonID) => throw new NotImplementedException();

    public static bool CanUseAutoRespawnOnlyWarfare(ZVMUserData? userData, int warfareID) => throw new NotImplementedException();

    public bool CanUseAutoRespawn(ZVMUserData? cZVMUserData) => throw new NotImplementedException();

    public bool IsPVP() => m_ZVMGameData?.IsPVP() == true;

    public bool IsPVE() => m_ZVMGameData?.IsPVE() == true;

    /// <summary>NDT_INVALID without a dungeon.</summary>
    public ZVM_DUNGEON_TYPE GetDungeonType() =>
        m_ZVMDungeonTemplet is { } dungeon && IsPVE() ? dungeon.m_DungeonTempletBase.m_DungeonType : ZVM_DUNGEON_TYPE.NDT_INVALID;

    public bool CheckBossDungeon() => m_ZVMGameData is { m_bBossDungeon: true };

    /// <summary>The size at which a unit is shown at that depth.</summary>
    public float GetZScaleFactor(float fPosZ) => 1.05f - 0.001f * (fPosZ - (m_ZVMMapTemplet?.m_fMinZ ?? 0));

    /// <summary>-1: as the unit's own file has it.</summary>
    public float GetHyperBeginRatio(ZVM_TEAM_TYPE team) =>
        m_ZVMDungeonTemplet is null ? -1
        : IsBTeam(team) ? m_ZVMDungeonTemplet.m_fEnemyHyperCooltimeStartRatio
        : IsATeam(team) ? m_ZVMDungeonTemplet.m_fAllyHyperCooltimeStartRatio
        : -1;

    public float GetShipSkillBeginRatio(ZVM_TEAM_TYPE team) => throw new NotImplementedException();

    public bool IsBanUnit(int unitID) => throw new NotImplementedException();

    public bool IsUpUnit(int unitID) => throw new NotImplementedException();

    public bool IsBanShip(int shipGroupId) => throw new NotImplementedException();

    public int GetBanShipLevel(int shipGroupId) => throw new NotImplementedException();

    /// <summary>Gives a team the command of its operator.</summary>
    public void AddTacticalCommand(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();
}
