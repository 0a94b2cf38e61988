namespace Veltrane.Model;

/// <summary>How a unit takes a hit, and what a hit does to the one that deals it.</summary>
public partial class ZVMUnit
{
    /// <summary>Writes the reaction into the instance.</summary>
    public virtual void DamageReact(ZVMDamageInst cZVMDamageInst, bool bBuffDamage) => throw new NotImplementedException();

    public virtual void AttackResult(ZVMDamageInst cZVMDamageInst) => throw new NotImplementedException();

    public void SetStopTime(float fStopTime, ZVM_STOP_TIME_INDEX stopTimeIndex) => throw new NotImplementedException();
}
