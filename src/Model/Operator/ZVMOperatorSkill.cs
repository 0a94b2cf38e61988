namespace Veltrane.Model;

public sealed partial class ZVMOperatorSkill : ISerializable
{
    public int id;
    public byte level;
    public int exp;

    /// <summary>What a passive skill applies in battle; tactical skills have none.</summary>
    public ZVMBattleConditionTemplet? GetBattleCondTemplet() =>
        ZVMOperatorSkillTemplet.Find(id) is { m_OperSkillType: OperatorSkillType.m_Passive } skill
            ? ZVMBattleConditionManager.GetTempletByStrID(skill.m_OperSkillTarget)
            : null;
}
