namespace Veltrane.Model;

/// <summary>Finds units.</summary>
public partial class ZVMGame
{
    /// <summary>A unit with that id or of the same base unit.</summary>
    public ZVMUnit? GetUnitByUnitID(int unitID, bool bChain = true, bool bPool = false) => throw new NotImplementedException();

    public ZVMUnit? GetUnitByUnitID(int unitID, ZVM_TEAM_TYPE team, bool bChain, bool bPool) => throw new NotImplementedException();

    /// <summary>Adds every unit with exactly that id.</summary>
    public void GetUnitByUnitID(List<ZVMUnit> listUnit, int unitID, bool bChain, bool bPool) => throw new NotImplementedException();

    public List<ZVMUnit> GetTargetingUnitList(short targetedGameUnitUID) => throw new NotImplementedException();

    /// <summary>The main ship of NTT_A1 or NTT_B1 on the field, whatever its play state.</summary>
    public ZVMUnit? GetLiveBossUnit(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    /// <summary>The side's main ship in play.</summary>
    public ZVMUnit? GetLiveBossUnit(bool bTeamA) => throw new NotImplementedException();

    public ZVMUnit? GetLiveMyBossUnit(ZVM_TEAM_TYPE eMyTeam) => GetLiveBossUnit(IsATeam(eMyTeam));

    public ZVMUnit? GetLiveEnemyBossUnit(ZVM_TEAM_TYPE eMyTeam) => GetLiveBossUnit(!IsATeam(eMyTeam));

    public ZVMUnit? GetLiveUnit(bool bTeamA) => throw new NotImplementedException();

    public ZVMUnit? GetLiveUnit(bool bTeamA, bool bAirUnit) => throw new NotImplementedException();

    public float GetLiveShipHPRate(ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    public bool IsLiveEnemyStructureUnit(ZVM_TEAM_TYPE eMyTeam, List<ZVMUnit> finderSortUnitList) => throw new NotImplementedException();
}
