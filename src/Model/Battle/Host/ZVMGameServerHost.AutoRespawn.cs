namespace Veltrane.Model;

/// <summary>Deployments that a team makes by itself.</summary>
public abstract partial class ZVMGameServerHost
{
    public int GetNextAutoRespawnIndex(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    public int GetNextAutoRespawnIndexAssist(ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    protected void ProcessAutoRespawn(ZVMGameTeamData cZVMGameTeamData, ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData) =>
        throw new NotImplementedException();

    protected void ProcessAutoRespawnAssist(ZVMGameTeamData cZVMGameTeamData, ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData) =>
        throw new NotImplementedException();
}
