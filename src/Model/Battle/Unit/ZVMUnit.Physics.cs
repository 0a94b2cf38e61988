namespace Veltrane.Model;

/// <summary>Movement: own speed, knock-back, gravity, the map's edges, scripted moves and holds.</summary>
public partial class ZVMUnit
{
    public ZVMTrackingFloat m_EventMovePosX = new();
    public ZVMTrackingFloat m_EventMovePosZ = new();
    public ZVMTrackingFloat m_EventMovePosJumpY = new();

    public virtual void PhysicProcess() => throw new NotImplementedException();

    public void MapEdgeProcess() => throw new NotImplementedException();

    public void ApplyEventMove(ZVMEventMove cZVMEventMove, bool bUseEventTimer, bool bStateEnd = false, bool bFromDE = false) =>
        throw new NotImplementedException();

    public virtual float GetEventMovePosX(ZVMEventMove cZVMEventMove, ZVMVector3 targetPos) => throw new NotImplementedException();

    /// <summary>Below 0 when the bodies overlap.</summary>
    public float IsCollisionUnit(ZVMUnit cUnit) => throw new NotImplementedException();

    protected void ProcessEventCatch(bool bStateEnd = false) => throw new NotImplementedException();
}
