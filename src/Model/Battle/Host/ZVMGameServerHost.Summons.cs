namespace Veltrane.Model;

/// <summary>Units that others summon or change into.</summary>
public abstract partial class ZVMGameServerHost
{
    public ZVMUnit? DynamicRespawnUnitReserve(
        bool bMaxCountReRespawn,
        short gameUnitUID,
        float x,
        float z,
        float fJumpYPos = 0,
        bool bUseRight = false,
        bool bRight = true,
        float fHPRate = 1,
        string? respawnState = null) => throw new NotImplementedException();

    public bool DynamicRespawnUnit(
        short gameUnitUID,
        float x,
        float z,
        float fJumpYPos = 0,
        bool bUseRight = false,
        bool bRight = true,
        float fHPRate = 1,
        string? respawnState = null) => throw new NotImplementedException();

    protected void ProcessDynamicRespawn() => throw new NotImplementedException();
}
