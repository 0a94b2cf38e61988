namespace Veltrane.Model;

/// <summary>The ways out of a state, phases, and the danger charge. Each is true when it asked for a change.</summary>
public partial class ZVMUnit
{
    public virtual void StateEvent() => throw new NotImplementedException();

    public virtual bool StateEvent_Phase(bool bRespawnTime) => throw new NotImplementedException();

    public virtual bool StateEvent_NUST_ASTAND() => throw new NotImplementedException();

    public virtual bool StateEvent_NUST_MOVE() => throw new NotImplementedException();

    public virtual bool StateEvent_NUSE_FEAR() => throw new NotImplementedException();

    public virtual bool StateEvent_NUST_ATTACK() => throw new NotImplementedException();

    public virtual bool ProcessDangerCharge() => throw new NotImplementedException();
}
