namespace Veltrane.Model;

/// <summary>Which of its attacks, skills, stands and runs a unit takes.</summary>
public partial class ZVMUnit
{
    readonly List<int> m_listAttackSelectTemp = [];

    public bool AIAttack(bool bSkillCheckOnly) => throw new NotImplementedException();

    /// <summary>Picks by weight among those that need no target.</summary>
    public bool CanUseAttack(List<ZVMAttackStateData> listAttackStateData, ZVM_ATTACK_STATE_DATA_TYPE eType, out int index) =>
        throw new NotImplementedException();

    public bool CanUseAttack(
        List<ZVMAttackStateData> listAttackStateData,
        ZVM_ATTACK_STATE_DATA_TYPE eType,
        bool bAirUnit,
        float fDistToTarget,
        out int index) => throw new NotImplementedException();

    public bool CanUseAttack(ZVMAttackStateData cZVMAttackStateData, ZVM_ATTACK_STATE_DATA_TYPE eType) => throw new NotImplementedException();

    public bool CanUseAttack(ZVMAttackStateData cZVMAttackStateData, ZVM_ATTACK_STATE_DATA_TYPE eType, bool bAirUnit, float fDistToTarget) =>
        throw new NotImplementedException();

    public string GetUsableCommonState(List<ZVMCommonStateData> listCommonStateData, string defaultStateName) => throw new NotImplementedException();

    public bool CanUseState(ZVMCommonStateData cZVMCommonStateData) => throw new NotImplementedException();

    public bool IsStateUnlocked(ZVMUnitState? cZVMUnitState) => throw new NotImplementedException();

    public bool IsStateUnlocked(ZVMAttackStateData cZVMAttackStateData) => throw new NotImplementedException();
}
