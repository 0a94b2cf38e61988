namespace Veltrane.Packer.Tests;

public sealed class TrainingTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    [Fact]
    public void Training_strengthens_every_skill()
    {
        ZVM_SKILL_TYPE[] kinds = [ZVM_SKILL_TYPE.NST_SKILL, ZVM_SKILL_TYPE.NST_HYPER];
        var useless = ZVMUnitTempletBase
            .Values.Where(static unit => unit is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL, m_bMonster: false } && !unit.IsTrophy())
            .SelectMany(unit =>
                unit.m_lstSkillStrID.Select(static skill => ZVMUnitSkillManager.GetSkillTemplet(skill, 1)!)
                    .Where(skill =>
                        kinds.Contains(skill.m_ZVM_SKILL_TYPE) && !Grows(unit.m_UnitStrID["ZVM_UNIT_".Length..], skill.m_ZVM_SKILL_TYPE)
                    )
            )
            .Select(static skill => skill.m_strID);
        Assert.Empty(useless);
        Assert.Empty(tables.Errors);
    }

    static bool Grows(string unit, ZVM_SKILL_TYPE skill)
    {
        var (untrained, trained) = (SkillBattle.Watch(unit, skill, skillLevel: 1), SkillBattle.Watch(unit, skill, skillLevel: 10));
        return trained.Amount > 1.1f * untrained.Amount
            || trained.Buffs.Any(static buff => buff.Level > 1)
            || trained.Summoned?.m_UnitData?.m_UnitLevel > untrained.Summoned?.m_UnitData?.m_UnitLevel;
    }
}
