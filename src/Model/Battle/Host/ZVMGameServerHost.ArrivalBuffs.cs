namespace Veltrane.Model;

/// <summary>Buffs that a unit has from the moment it arrives.</summary>
public abstract partial class ZVMGameServerHost
{
    protected void AddStaticBuff(ZVMUnit cZVMUnit) => throw new NotImplementedException();

    protected void AddBuffByBattleCondition(
        ZVMBattleConditionTemplet cZVMBattleConditionTemplet,
        ZVMUnit cZVMUnit,
        int buffLevel,
        ZVM_TEAM_TYPE usingTeamType) => throw new NotImplementedException();

    protected bool IsCorrectStaticBuffTarget(ZVMBattleConditionTemplet cZVMBattleConditionTemplet, ZVMUnit cZVMUnit) =>
        throw new NotImplementedException();

    protected void AddStaticBuffByOperator(ZVMUnit cZVMUnitTarget, ZVMGameTeamData cZVMGameTeamData) => throw new NotImplementedException();

    protected void AddStaticBuffByBanUnit(ZVMUnit cZVMUnitTarget) => throw new NotImplementedException();

    protected void SetOperatorBanSkillLevel() => throw new NotImplementedException();
}
