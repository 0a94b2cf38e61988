/*
 * Checks the arithmetic between an operator's level, the experience within that level and the
 * total, and which sub skills can be enhanced. The constructor adds a small experience table for
 * one grade and lowers the static level cap to 4, so that the cap lies below the last row of the
 * table. Dispose puts the old cap back and drops the templets that were added.
 */
namespace Veltrane.Model.Tests;

public sealed class OperatorGrowthTests : IDisposable
{
    readonly SmallWorld tables = new();
    /// <summary>
    /// Field initializers run before the constructor body, so this holds the cap as it was before
    /// the change.
    /// </summary>
    readonly int capBefore = ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel;

    /// <summary>Levels 1 to 5, each 100 apart, of which 4 can be reached.</summary>
    public OperatorGrowthTests()
    {
        var levels = Enumerable
            .Range(1, 5)
            .Select(level => new ZVMOperatorExpData
            {
                m_iLevel = level,
                m_iExpRequiredOpr = 100,
                m_iExpCumulatedOpr = (level - 1) * 100,
            });
        SmallWorld.Add(new ZVMOperatorExpTemplet(ZVM_UNIT_GRADE.NUG_SR, [.. levels]));
        ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel = 4;
    }

    public void Dispose()
    {
        ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel = capBefore;
        ZVMTempletContainer<ZVMOperatorExpTemplet>.Drop();
        ZVMTempletContainer<ZVMOperatorSkillTemplet>.Drop();
        tables.Dispose();
    }

    /// <summary>
    /// A gain of 250 pays for two levels of 100 and leaves 50 at level 3. What goes beyond the cap
    /// is lost: at level 4 the experience is 0, however large the gain.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 99, 1, 99)]
    [InlineData(1, 50, 50, 2, 0)]
    [InlineData(1, 0, 250, 3, 50)]
    [InlineData(1, 0, 300, 4, 0)]
    [InlineData(3, 0, 9999, 4, 0)]
    [InlineData(4, 0, 50, 4, 0)]
    public void Experience_becomes_levels_up_to_the_cap(int level, int exp, int gain, int newLevel, int newExp)
    {
        var one = new ZVMOperator
        {
            id = SmallWorld.Operator,
            level = level,
            exp = exp,
        };
        // The out arguments are fields of the very operator that is passed in, so the method has
        // to read level and exp before it writes either.
        ZVCOperatorUtil.CalculateFutureOperatorExpAndLevel(one, gain, out one.level, out one.exp);
        Assert.Equal((newLevel, newExp), (one.level, one.exp));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(199, 2)]
    [InlineData(9999, 4)]
    public void A_total_says_the_level(int total, int level)
    {
        Assert.Equal(level, ZVCOperatorUtil.GetOperatorLevelByTotalExp(SmallWorld.Operator, total));
        var within = ZVCOperatorUtil.GetOperatorLevelExp(SmallWorld.Operator, level, total);
        // Going back must give the same total: 199 is 99 within level 2, and 100 + 99 is 199
        // again. At the cap the surplus is kept, as 9999 is 9699 within level 4.
        Assert.Equal(total, ZVCOperatorUtil.GetOperatorTotalExp(SmallWorld.Operator, level, within));
    }

    [Fact]
    public void What_is_missing_to_the_cap_counts_from_here()
    {
        // Level 4 begins at 300 and level 2 with 30 stands at 130, which leaves 170.
        Assert.Equal(170, ZVCOperatorUtil.CalculateNeedExpForUnitMaxLevel(2, 30, ZVM_UNIT_GRADE.NUG_SR));
        Assert.Equal(0, ZVCOperatorUtil.CalculateNeedExpForUnitMaxLevel(4, 0, ZVM_UNIT_GRADE.NUG_SR));
    }

    /// <summary>
    /// In the second row the skill already has its highest level 3; in the third the material
    /// carries another skill.
    /// </summary>
    [Theory]
    [InlineData(7, 1, 7, true)]
    [InlineData(7, 3, 7, false)]
    [InlineData(7, 1, 8, false)]
    public void Only_the_same_skill_helps_one_that_can_still_grow(int skill, byte level, int other, bool expected)
    {
        SmallWorld.Add(new ZVMOperatorSkillTemplet { m_OperSkillID = 7, m_MaxSkillLevel = 3 });
        var (main, material) = (
            new ZVMOperator
            {
                subSkill = new() { id = skill, level = level },
            },
            new ZVMOperator { subSkill = new() { id = other } }
        );
        Assert.Equal(expected, ZVCOperatorUtil.IsCanEnhanceSubSkill(main, material));
    }
}
