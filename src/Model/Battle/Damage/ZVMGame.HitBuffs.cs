namespace Veltrane.Model;

/// <summary>The buffs that hits give and take, and how they throw their victims.</summary>
public partial class ZVMGame
{
    protected void ProcessHitBuff(ZVMDamageInst cZVMDamageInst, ZVMUnit pAttackerUnit, ZVMUnit pDefender) => throw new NotImplementedException();

    protected void ProcessAttackerBuff(
        ZVMDamageInst cZVMDamageInst,
        ZVMUnit cAttackerUnit,
        string hitBuff,
        byte hitBuffBaseLevel,
        byte hitBuffAddLVBySkillLV,
        byte hitBuffTimeBaseLevel,
        byte hitBuffTimeAddLVBySkillLV,
        bool bRemove,
        byte overlap) => throw new NotImplementedException();

    protected void ProcessDefenderBuff(
        ZVMDamageInst cZVMDamageInst,
        ZVMUnit cAttackerUnit,
        ZVMUnit cDefenderUnit,
        string hitBuff,
        byte hitBuffBaseLevel,
        byte hitBuffAddLVBySkillLV,
        byte hitBuffTimeBaseLevel,
        byte hitBuffTimeAddLVBySkillLV,
        bool bRemove,
        byte overlap) => throw new NotImplementedException();

    protected void ProcessHitEvent(ZVMDamageInst cZVMDamageInst, ZVMUnit? pAttackerUnit, ZVMUnit pDefender, bool bFromDE) =>
        throw new NotImplementedException();
}
