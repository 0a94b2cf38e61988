namespace Veltrane.Model;

/// <summary>What kind of battle it is, and what follows from that.</summary>
public partial class ZVMGame
{
    public static bool IsPVP(ZVM_GAME_TYPE gameType) => gameType
        is ZVM_GAME_TYPE.NGT_PVP_RANK
        or ZVM_GAME_TYPE.NGT_ASYNC_PVP
        or (>= ZVM_GAME_TYPE.NGT_PVP_PRIVATE and <= ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC);

    public static bool IsPVE(ZVM_GAME_TYPE type) => throw new NotImplementedException();

    /// <summary>Two players at the same time.</summary>
    public static bool IsPVPSync(ZVM_GAME_TYPE type) => throw new NotImplementedException();

    public static bool IsGuildDungeon(ZVM_GAME_TYPE type) => throw new NotImplementedException();

    public static bool CanUseAutoRespawnOnlyDungeon(ZVMUserData? cZVMUserData, int dungeonID) => throw new NotImplementedException();

    public static bool CanUseAutoRespawnOnlyWarfare(ZVMUserData? userData, int warfareID) => throw new NotImplementedException();

    public bool CanUseAutoRespawn(ZVMUserData? cZVMUserData) => throw new NotImplementedException();

    public bool IsPVP() => throw new NotImplementedException();

    public bool IsPVE() => throw new NotImplementedException();

    /// <summary>NDT_INVALID without a dungeon.</summary>
    public ZVM_DUNGEON_TYPE GetDungeonType() => throw new NotImplementedException();

    public bool CheckBossDungeon() => throw new NotImplementedException();

    /// <summary>The size at which a unit is shown at that depth.</summary>
    public float GetZScaleFactor(float fPosZ) => throw new NotImplementedException();

    /// <summary>-1: as the unit's own file has it.</summary>
    public float GetHyperBeginRatio(ZVM_TEAM_TYPE team) => throw new NotImplementedException();

    public float GetShipSkillBeginRatio(ZVM_TEAM_TYPE team) => throw new NotImplementedException();

    public bool IsBanUnit(int unitID) => throw new NotImplementedException();

    public bool IsUpUnit(int unitID) => throw new NotImplementedException();

    public bool IsBanShip(int shipGroupId) => throw new NotImplementedException();

    public int GetBanShipLevel(int shipGroupId) => throw new NotImplementedException();

    /// <summary>Gives a team the command of its operator.</summary>
    public void AddTacticalCommand(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();
}
