namespace Veltrane.Model;

/// <summary>Who has won.</summary>
public abstract partial class ZVMGameServerHost
{
    public void ForceWin(ZVM_TEAM_TYPE winTeam, bool bKillBoss) => throw new NotImplementedException();

    /// <summary>How many of its bodies are dead or dying; -1 for no unit.</summary>
    public int GetUnitDieCount(ZVMUnitData? unitData) => throw new NotImplementedException();

    protected void ProcecssWin() => throw new NotImplementedException();

    protected bool ProcecssWin(ZVMGameTeamData cZVMGameTeamDataA, ZVMGameTeamData cZVMGameTeamDataB) => throw new NotImplementedException();

    protected virtual bool ProcessTimeOut() => throw new NotImplementedException();

    protected void ProcessWinForCommon() => throw new NotImplementedException();

    protected void ProcessWinForWave() => throw new NotImplementedException();

    protected void ProcessWinForRaid() => throw new NotImplementedException();
}
