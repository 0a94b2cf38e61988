namespace Veltrane.Model;

/// <summary>The timed events of the current state. They run in every frame, and once more when the state ends.</summary>
public partial class ZVMUnit
{
    // By the time of the event.
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampAnim = [];
    protected readonly Dictionary<float, ZVMTimeStamp> m_EventTimeStampState = [];

    /// <summary>Damage effects that the unit holds and moves with itself.</summary>
    public LinkedList<ZVMDamageEffect> m_linklistDamageEffect = [];

    public virtual bool CheckEventCondition(ZVMEventCondition cCondition) => false;

    public virtual bool EventTimer(bool bAnim, float fTime, bool bOneTime) => false;

    /// <summary>Whether the clock is in the window.</summary>
    public bool EventTimer(bool bAnim, float fTimeMin, float fTimeMax) => throw new NotImplementedException();

    /// <summary>Whether the clock has crossed the time.</summary>
    public bool EventTimer(float fTimeTarget, bool bOneTime, float fTimeBack, float fTimeNow, Dictionary<float, ZVMTimeStamp> dicTimeStamp) =>
        throw new NotImplementedException();

    protected void ProcessEventSpeed(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventSpeedX(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventSpeedY(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventMove(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventStopTime(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventInvincibleGlobal(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventDamageEffect(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventDEStateChange(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventGameSpeed(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventBuff(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventStatus(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventDie(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventChangeState(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventAgro(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventHeal(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventStun(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventCost(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventDispel(bool bStateEnd = false) => throw new NotImplementedException();
}
