/*
 * Checks the parts of ZVMEventCondition one by one: phase, HP rate, buffs, skill and the reading
 * of enum names. Conditions are read from short Lua columns with WrittenTables.Read and then asked
 * directly, without a battle. Buffs and skills are named by string and looked up in static
 * managers, so a test has to load them before it asks.
 */
namespace Veltrane.Model.Tests;

public sealed class EventConditionTests : IDisposable
{
    readonly WrittenTables tables = new();

    public void Dispose() => tables.Dispose();

    /// <summary>
    /// A single number means just that phase, and a pair includes both of its ends. A lower end of
    /// -1 is open, so {-1,2} also lets -1 and 0 pass.
    /// </summary>
    [Theory]
    [InlineData("", "-1 0 7")]
    [InlineData("m_Phase=2", "2")]
    [InlineData("m_Phase={1,3}", "1 2 3")]
    [InlineData("m_Phase={-1,2}", "-1 0 1 2")]
    // An open upper end cannot be written: it collapses.
    [InlineData("m_Phase={2,-1}", "2")]
    public void Phases_lie_within_both_ends(string columns, string phases)
    {
        var condition = WrittenTables.Read<ZVMEventCondition>(columns);
        var holds = new[] { -1, 0, 1, 2, 3, 4, 7 }.Where(condition.CanUsePhase).ToList();
        // Without columns all seven sampled phases must pass, so the count is compared and not the
        // text.
        if (columns.Length > 0)
        {
            Assert.Equal(phases, string.Join(' ', holds));
        }
        else
        {
            Assert.Equal(7, holds.Count);
        }
    }

    /// <summary>
    /// The upper end belongs to the range: 0.5 passes and 0.5001 does not. With {-1,0.3} even 0.9
    /// passes, because the open lower end cancels the upper one too.
    /// </summary>
    [Theory]
    [InlineData("", 0, true)]
    [InlineData("m_fHPRate={0,0.5}", 0.5f, true)]
    [InlineData("m_fHPRate={0,0.5}", 0.5001f, false)]
    [InlineData("m_fHPRate={-1,0.3}", 0.9f, true)]
    public void One_open_end_switches_the_check_of_HP_off(string columns, float rate, bool holds) =>
        Assert.Equal(holds, WrittenTables.Read<ZVMEventCondition>(columns).CheckHPRate(new TestUnit { HPRate = rate }));

    [Fact]
    public void A_blocking_buff_decides_before_a_needed_one()
    {
        tables.LoadBuffs("{ m_BuffID=5, m_BuffStrID='BLOCK' }, { m_BuffID=6, m_BuffStrID='NEED' }");
        var condition = WrittenTables.Read<ZVMEventCondition>(
            "m_IgnoreBuffStrID='BLOCK', m_IgnoreBuffLevel={3,5}, m_NeedBuffStrID='NEED', m_NeedBuffOverlapCount={2,5}"
        );

        // With no buffs at all, NEED is missing.
        Assert.False(Holds());
        // BLOCK at level 2 lies below its range of 3 to 5 and does not block. The answer is true
        // although NEED is missing: a BLOCK that is present settles the matter before NEED is
        // asked for.
        Assert.True(Holds((5, 2, 1)));
        // The same buff from an enemy stands under its negative id.
        Assert.False(Holds((-5, 3, 1), (6, 1, 2)));
        // One stack is short of the two that m_NeedBuffOverlapCount asks for.
        Assert.False(Holds((6, 1, 1)));
        Assert.True(Holds((6, 1, 2)));

        bool Holds(params (short ID, byte Level, byte Stacks)[] buffs) =>
            condition.CanUseBuff(
                buffs.ToDictionary(
                    buff => buff.ID,
                    buff => new ZVMBuffSyncData
                    {
                        m_BuffID = buff.ID,
                        m_BuffStatLevel = buff.Level,
                        m_OverlapCount = buff.Stacks,
                    }
                )
            );
    }

    [Fact]
    public void A_condition_read_over_another_asks_for_its_own_skill_and_buff()
    {
        tables.LoadBuffs("{ m_BuffID=5, m_BuffStrID='OLD' }, { m_BuffID=6, m_BuffStrID='NEW' }");
        ZVMUnitSkillManager.Add(new() { m_ID = 71, m_strID = "SKILL_OLD" });
        ZVMUnitSkillManager.Add(new() { m_ID = 72, m_strID = "SKILL_NEW" });
        var inherited = WrittenTables.Read<ZVMEventCondition>("m_NeedBuffStrID='OLD', m_SkillStrID='SKILL_OLD', m_SkillLevel={2,9}");
        // Both calls make the inherited condition look up its names before it is copied. The copy
        // could then carry the old ids along, and reading new names over it has to replace them.
        inherited.CheckSkillID();
        inherited.CanUseBuff([]);

        var own = new ZVMEventCondition();
        own.DeepCopyFromSource(inherited);
        WrittenTables.Read("m_NeedBuffStrID='NEW', m_SkillStrID='SKILL_NEW'", own);
        own.CheckSkillID();
        // The skills live in a static manager and are dropped before the first assertion, so a
        // failing one cannot leave them to other tests. The ids are already stored in the
        // conditions.
        ZVMUnitSkillManager.Drop();

        Assert.Equal((71, 72), (inherited.m_SkillID, own.m_SkillID));
        // The level range {2,9} is still the inherited one, since the second row writes none: 1
        // fails, 2 passes, and -1 passes without being held against the range.
        Assert.Equal((false, true, true), (own.CanUseSkill(1), own.CanUseSkill(2), own.CanUseSkill(-1)));
        Assert.True(own.CanUseBuff(new() { [6] = new() { m_BuffID = 6 } }));
    }

    [Fact]
    public void Unknown_members_are_named_with_their_place()
    {
        // An unknown name leaves the field at NUSE_NONE; the log is the only trace of it.
        var condition = WrittenTables.Read<ZVMEventCondition>("m_NeedStatusEffect='NUSE_NONSENSE'");
        Assert.Equal(ZVM_UNIT_STATUS_EFFECT.NUSE_NONE, condition.m_NeedStatusEffect);
        Assert.Equal(
            "[ZVM_UNIT_STATUS_EFFECT] undefined type. key:m_NeedStatusEffect value:NUSE_NONSENSE filename: ROW",
            Assert.Single(tables.Log.Errors)
        );
    }
}
