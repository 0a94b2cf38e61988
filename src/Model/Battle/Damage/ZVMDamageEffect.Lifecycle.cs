namespace Veltrane.Model;

public partial class ZVMDamageEffect
{
    public void Init() => throw new NotImplementedException();

    public override void Close() => Init();

    /// <summary>False without a master or a definition.</summary>
    public virtual bool SetDamageEffect(
        ZVMGame cZVMGame,
        ZVMDamageEffectManager cDEManager,
        ZVMUnitSkillTemplet? cSkillTemplet,
        int masterUnitPhase,
        short deUID,
        string deTempletID,
        short masterGameUnitUID,
        short targetGameUnitUID,
        float fX,
        float fY,
        float fZ,
        bool bRight = true,
        float offsetX = 0,
        float offsetY = 0,
        float offsetZ = 0,
        float fAddRotate = 0,
        bool bUseZScale = true,
        float fSpeedFactorX = 0,
        float fSpeedFactorY = 0) => throw new NotImplementedException();

    public void DoStateEndStart() => throw new NotImplementedException();

    public virtual void Update(float deltaTime) => throw new NotImplementedException();

    /// <summary>Ends the effect once.</summary>
    public virtual void SetDie(bool bForce = false, bool bDieEvent = true) => throw new NotImplementedException();

    public void StateChangeByUnitState(string stateName, bool bForceChange = true) => StateChange(stateName, bForceChange);

    public virtual void StateChange(string stateName, bool bForceChange = true) => throw new NotImplementedException();

    public void SetHoldFollowData(TRACKING_DATA_TYPE followTrackingType, float followTime, float resetTime) =>
        throw new NotImplementedException();

    public void SetStateEndDie(bool bStateEndStop) => m_DEData.m_bStateEndStop = bStateEndStop;

    public bool GetStateEndDie() => m_DEData.m_bStateEndStop;

    protected virtual void StateEnd() => throw new NotImplementedException();

    protected virtual void StateStart() => throw new NotImplementedException();

    protected virtual void StateUpdate() => throw new NotImplementedException();

    protected virtual void StateEvent() => throw new NotImplementedException();
}
