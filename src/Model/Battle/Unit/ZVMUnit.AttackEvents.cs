namespace Veltrane.Model;

/// <summary>Attacks, the start of damage effects, and what protects the unit meanwhile.</summary>
public partial class ZVMUnit
{
    /// <summary>One for each attack event of the current state.</summary>
    readonly List<ZVMDamageInst> m_listDamageInstAtk = [];

    /// <summary>The last attack event that fired in this frame.</summary>
    public virtual ZVMEventAttack? ProcessEventAttack(bool bStateEnd = false) => throw new NotImplementedException();

    public ZVMDamageInst GetDamageInstAtk(int index) => throw new NotImplementedException();

    public void ProcessEventDamageEffect(ZVMEventDamageEffect cZVMEventDamageEffect, ZVMUnitSkillTemplet? cZVMUnitSkillTemplet) =>
        throw new NotImplementedException();

    public void SetStopReserveTime(float fStopReserveTime) => m_UnitFrameData.m_fStopReserveTime = fStopReserveTime;

    public virtual void ProcessEventRespawn(bool bStateEnd = false)
    {
    }

    public virtual bool ProcessEventRespawn(ZVMEventRespawn cZVMEventRespawn, float fRespawnPosX) => true;

    protected void ProcessEventInvincible() => throw new NotImplementedException();

    protected void ProcessEventSuperArmor() => throw new NotImplementedException();

    protected void ProcessEventAnimSpeed() => throw new NotImplementedException();

    protected void ProcessEventChangeCooltime() => throw new NotImplementedException();
}
