namespace Veltrane.Model;

public sealed partial class ZVMOperator
{
    /// <summary>The most power that the level, and each of the two skills, can add.</summary>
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

        return Sum(templet, level, ShareOf(main, mainSkillLevel) + ShareOf(sub, subSkillLevel));
    }

    public int CalculateOperatorOperationPower() =>
        mainSkill is null || subSkill is null
            ? 0
            : CalculateOperationPower(id, level, mainSkill.id, mainSkill.level, subSkill.id, subSkill.level);

    /// <summary>For operators who are only for show, and whose sub skill nobody knows: a missing skill adds nothing.</summary>
    public int CalculateProfilePower() =>
        ZVMUnitTempletBase.Find(id) is { } templet ? Sum(templet, level, ShareOf(mainSkill) + ShareOf(subSkill)) : 0;

    static float ShareOf(ZVMOperatorSkill? skill) =>
        ZVMOperatorSkillTemplet.Find(skill?.id ?? 0) is { } templet ? ShareOf(templet, skill!.level) : 0;

    static float ShareOf(ZVMOperatorSkillTemplet skill, int level) => (float)level / skill.m_MaxSkillLevel * FullShare;

    static int Sum(ZVMUnitTempletBase templet, int level, float skills)
    {
        var power = skills + ((float)level / ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel * FullShare);
        return (int)(power + GradePower(templet.m_ZVM_UNIT_GRADE) + 0.5f);
    }

    // Two of these are a hair above the round number, as the server computes them.
    static float GradePower(ZVM_UNIT_GRADE grade) =>
        grade switch
        {
            ZVM_UNIT_GRADE.NUG_N => 300f,
            ZVM_UNIT_GRADE.NUG_R => 900.00006f,
            ZVM_UNIT_GRADE.NUG_SR => 1800.0001f,
            _ => 3000f,
        };
}
