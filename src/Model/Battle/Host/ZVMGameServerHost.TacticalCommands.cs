namespace Veltrane.Model;

/// <summary>Operators' commands: used by hand, or earned by a combo of deployments.</summary>
public abstract partial class ZVMGameServerHost
{
    protected readonly ZVMReservedTacticalCommand m_ZVMReservedTacticalCommandTeamA = new();
    protected readonly ZVMReservedTacticalCommand m_ZVMReservedTacticalCommandTeamB = new();

    protected bool CanUseTacticalCommand(
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        ZVMTacticalCommandTemplet cZVMTacticalCommandTemplet,
        ZVMTacticalCommandData cZVMTacticalCommandData) => throw new NotImplementedException();

    protected void UseTacticalCommand(
        ZVMTacticalCommandTemplet cZVMTacticalCommandTemplet,
        ZVMTacticalCommandData cZVMTacticalCommandData,
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        float fReservedAffectTime = 0) => throw new NotImplementedException();

    protected void UseTacticalCommand_RealAffect(
        ZVMTacticalCommandTemplet cZVMTacticalCommandTemplet,
        ZVMTacticalCommandData cZVMTacticalCommandData,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE) => throw new NotImplementedException();

    protected void UseReservedTacticalCommand(ZVMReservedTacticalCommand cZVMReservedTacticalCommand) => throw new NotImplementedException();

    protected void ProcessTacticalCommandTeam(ZVMTacticalCommandData cZVMTacticalCommandData, ZVMGameTeamData cZVMGameTeamData) =>
        throw new NotImplementedException();

    protected void AddComboByDeckUnitRespawn(
        ZVMGameTeamData cZVMGameTeamData,
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        int unitID,
        int respawnCost) => throw new NotImplementedException();

    protected void ProcessRespawnCombo(ZVMUnitData cNewUnitData, ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();
}
