namespace Veltrane.Model;

public sealed partial class ZVMOperator
{
    /// <summary>Level and both skills each count up to this.</summary>
    const float FullShare = 3000;

    /// <summary>0 while a skill has no level.</summary>
    public static int CalculateOperationPower(int unitID, int level, int mainSkillID, int mainSkillLevel, int subSkillID, int subSkillLevel)
    {
        if (
            ZVMUnitTempletBase.Find(unitID) is not { } templet
            || ZVMOperatorSkillTemplet.Find(mainSkillID) is not { } main
            || ZVMOperatorSkillTemplet.Find(subSkillID) is not { } sub
            || mainSkillLevel == 0
            || subSkillLevel == 0
        )
        {
            return 0;
        }

        var power = ((float)mainSkillLevel / main.m_MaxSkillLevel * FullShare) + ((float)subSkillLevel / sub.m_MaxSkillLevel * FullShare);
        power += (float)level / ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel * FullShare;
        power += GradePower(templet.m_ZVM_UNIT_GRADE);
        return (int)(power + 0.5f);
    }

    public int CalculateOperatorOperationPower() =>
        mainSkill is null || subSkill is null
            ? 0
            : CalculateOperationPower(id, level, mainSkill.id, mainSkill.level, subSkill.id, subSkill.level);

    // The server computes two of them a hair above the round numbers.
    static float GradePower(ZVM_UNIT_GRADE grade) =>
        grade switch
        {
            ZVM_UNIT_GRADE.NUG_N => 300f,
            ZVM_UNIT_GRADE.NUG_R => 900.00006f,
            ZVM_UNIT_GRADE.NUG_SR => 1800.0001f,
            _ => 3000f,
        };
}
