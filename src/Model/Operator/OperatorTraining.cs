using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>What using up one operator can do for the skills of another.</summary>
public sealed record OperatorTraining(ZVMOperator Host, ZVMOperator Material)
{
    public bool RaisesMain => ZVCOperatorUtil.IsCanEnhanceMainSkill(Host, Material);

    public bool RaisesSub => ZVCOperatorUtil.IsCanEnhanceSubSkill(Host, Material);

    /// <summary>The material's sub skill can take the place of the host's, at the level that it has.</summary>
    public bool CanTransfer => Material.subSkill is { } sub && sub.id != Host.subSkill?.id && GradeOf(Material.id) >= GradeOf(Host.id);

    /// <summary>Whether the list of materials shows it.</summary>
    public bool IsOffered =>
        Material.uid != Host.uid
        && (
            GradeOf(Material.id) < GradeOf(Host.id)
                ? RaisesSub
                : RaisesMain || RaisesSub || Material.id != Host.id || Material.subSkill?.id != Host.subSkill?.id
        );

    public static ZVMOperatorConstTemplet.HostUnit? PriceFor(int hostID) =>
        ZVMCommonConst.OperatorConstTemplet.hostUnits.Find(row => row.m_ZVM_UNIT_GRADE == GradeOf(hostID));

    /// <summary>Whether the training is allowed. The price is not checked.</summary>
    public ZVM_ERROR_CODE Check(ZVMUserData user, bool transfers) =>
        Material.uid == Host.uid ? NEC_FAIL_OPERATOR_INVALID_UNIT_UID
        : ZVMUnitManager.GetCanDeleteOperator(Material, user) is not NEC_OK and var kept ? kept
        : (transfers ? CanTransfer : RaisesMain || RaisesSub) ? NEC_OK
        : NEC_FAIL_OPERATOR_INVALID_SKILL_ID;

    static ZVM_UNIT_GRADE? GradeOf(int id) => ZVMUnitTempletBase.Find(id)?.m_ZVM_UNIT_GRADE;
}
