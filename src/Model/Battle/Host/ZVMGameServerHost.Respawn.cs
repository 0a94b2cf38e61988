namespace Veltrane.Model;

/// <summary>Deployments, and the queue in which units wait for their arrival.</summary>
public abstract partial class ZVMGameServerHost
{
    /// <summary>Checks and pays a deployment and queues the unit's bodies; or only checks.</summary>
    public bool RespawnUnit(
        bool bCheckOnly,
        float fBaseCoolTime,
        ZVMGameTeamData cZVMGameTeamData,
        ZVMGameRuntimeTeamData cZVMGameRuntimeTeamData,
        long unitUID,
        float fRespawnPosX,
        bool bAutoRespawn = false) => throw new NotImplementedException();

    /// <summary>Places one body on the field.</summary>
    public bool RespawnUnit(ZVMUnitData? cZVMUnitData, float x, float z, float fInitHP = 0, bool bInitHPRate = false) =>
        throw new NotImplementedException();

    public bool IsRespawnUnitWait(long unitUID) => throw new NotImplementedException();

    /// <summary>Takes the unit out of its slot; gives the id that stands there now.</summary>
    public long UseDeck(ZVMGameTeamData cZVMGameTeamData, long unitUID) => throw new NotImplementedException();

    public void AddCost(ZVM_TEAM_TYPE eZVM_TEAM_TYPE, float fAddCost) => throw new NotImplementedException();

    public float GetRespawnPosX(bool bTeamA, float fFactor = -1) => throw new NotImplementedException();

    public float GetRespawnPosZ(float fFactorMin = -1, float fFactorMax = -1) => throw new NotImplementedException();

    public float GetShipRespawnPosX(bool bTeamA) => throw new NotImplementedException();

    public float GetShipRespawnPosZ(float fRate = -1) => throw new NotImplementedException();

    protected void ProcessRespawn() => throw new NotImplementedException();

    protected void ProcessRespawn(ZVMGameTeamData cZVMGameTeamData, bool bTeamA) => throw new NotImplementedException();

    protected bool CheckRespawnable(ZVMUnitData cZVMUnitData, ZVM_TEAM_TYPE teamType, float gamePlayTime) => throw new NotImplementedException();
}
