namespace Veltrane.Model;

public partial class ZVMDamageEffect
{
    protected readonly ZVMTrackingFloat m_EventMovePosX = new();
    protected readonly ZVMTrackingFloat m_EventMovePosZ = new();
    protected readonly ZVMTrackingFloat m_EventMovePosJumpY = new();

    public void SetPos(float fX, float fY, float fZ, bool bUseOffset = false) => throw new NotImplementedException();

    /// <summary>The holder passes on its place in every frame.</summary>
    public void SetFollowPos(float fX, float fY, float fZ, bool bUseOffset = false) => throw new NotImplementedException();

    public virtual void SetRight(bool bRight) => throw new NotImplementedException();

    protected void MakeDirVec() => throw new NotImplementedException();

    protected virtual void PhysicProcess() => throw new NotImplementedException();

    protected void MapEdgeProcess() => throw new NotImplementedException();

    protected void ProcessEventTargetDirSpeed() => throw new NotImplementedException();

    protected void ProcessEventDirSpeed(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventSpeedX(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventSpeedY(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventMove(bool bStateEnd = false) => throw new NotImplementedException();
}
