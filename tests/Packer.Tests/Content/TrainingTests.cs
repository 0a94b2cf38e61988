/*
 * Plays each skill and hyper skill of the ordinary units at level 1 and at level 10 in a
 * SkillBattle and compares what was noted. The names of skills that gain nothing are listed on
 * failure.
 */
namespace Veltrane.Packer.Tests;

public sealed class TrainingTests(LoadedTables tables) : IClassFixture<LoadedTables>
{
    [Fact]
    public void Training_strengthens_every_skill()
    {
        ZVM_SKILL_TYPE[] kinds = [ZVM_SKILL_TYPE.NST_SKILL, ZVM_SKILL_TYPE.NST_HYPER];
        var trained = (
            from unit in ZVMUnitTempletBase.Values
            where unit is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL, m_bMonster: false } && !unit.IsTrophy()
            from name in unit.m_lstSkillStrID
            let skill = ZVMUnitSkillManager.GetSkillTemplet(name, 1)!
            where kinds.Contains(skill.m_ZVM_SKILL_TYPE)
            select (Unit: unit.m_UnitStrID["ZVM_UNIT_".Length..], Skill: skill)
        ).ToList();
        Assert.NotEmpty(trained);
        Assert.Empty(trained.Where(static one => !Grows(one.Unit, one.Skill.m_ZVM_SKILL_TYPE)).Select(static one => one.Skill.m_strID));
        Assert.Empty(tables.Errors);
    }

    static bool Grows(string unit, ZVM_SKILL_TYPE skill)
    {
        var (untrained, trained) = (SkillBattle.Watch(unit, skill, skillLevel: 1), SkillBattle.Watch(unit, skill, skillLevel: 10));
        // One kind of gain is enough: over a tenth more damage or healing, so 120 after 100 but
        // not 105, a buff above level 1, or a summoned unit of higher level. Without a summoned
        // unit the last comparison is false.
        return trained.Amount > 1.1f * untrained.Amount
            || trained.Buffs.Any(static buff => buff.Level > 1)
            || trained.Summoned?.m_UnitData?.m_UnitLevel > untrained.Summoned?.m_UnitData?.m_UnitLevel;
    }
}
