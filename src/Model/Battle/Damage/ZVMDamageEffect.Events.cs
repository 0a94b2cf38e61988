namespace Veltrane.Model;

public partial class ZVMDamageEffect
{
    public virtual bool CheckEventCondition(ZVMEventCondition cCondition) => false;

    public virtual bool EventTimer(bool bAnim, float fTime, bool bOneTime) => false;

    public bool EventTimer(bool bAnim, float fTimeMin, float fTimeMax) => throw new NotImplementedException();

    public bool EventTimer(float fTimeTarget, bool bOneTime, float fTimeBack, float fTimeNow, Dictionary<float, ZVMTimeStamp> dicTimeStamp) =>
        throw new NotImplementedException();

    public virtual void AttackResult(ZVMDamageInst cZVMDamageInst, ZVMUnit pDefender) => throw new NotImplementedException();

    protected virtual void ProcessEventAttack(bool bStateEnd = false) => throw new NotImplementedException();

    protected void ProcessEventDamageEffect(bool bStateEnd = false) => throw new NotImplementedException();

    protected virtual void ProcessEventBuff(bool bStateEnd = false) => throw new NotImplementedException();

    protected virtual void ProcessEventStatus(bool bStateEnd = false) => throw new NotImplementedException();

    protected virtual void ProcessEventHeal(bool bStateEnd = false) => throw new NotImplementedException();

    protected virtual void ProcessDieEventAttack() => throw new NotImplementedException();

    protected virtual void ProcessDieEventDamageEffect() => throw new NotImplementedException();
}
