/*
 * Checks that an event's condition may name only skills its unit can have, or for a summoned unit,
 * skills of its summoner. Each test validates a TestEvent against units of a small table world and
 * compares the errors logged, since validation reports there and does not throw.
 */
namespace Veltrane.Model.Tests;

public sealed class SkillConditionTests : IDisposable
{
    /// <summary>
    /// Carries the same skill in both fields, so one event serves both validations. The class name
    /// shows up in the expected messages.
    /// </summary>
    sealed class TestEvent(string skill) : EventConditionOwner
    {
        public override ZVMEventCondition Condition { get; } = new() { m_SkillStrID = skill, m_MasterSkillStrID = skill };
    }

    const string Ship = "SHIP_SALVO";

    readonly SmallWorld tables = new();

    public SkillConditionTests()
    {
        // The condition's ship has no skill of its own, another form of it has.
        ZVMUnitTempletBase.Find(SmallWorld.Ship)!.m_ShipGroupID = 5;
        SmallWorld.Add(
            new ZVMUnitTempletBase
            {
                m_UnitID = 22050,
                m_ShipGroupID = 5,
                m_lstSkillStrID = [Ship],
            }
        );
    }

    public void Dispose() => tables.Dispose();

    /// <summary>
    /// An empty skill and "-1" both pass as no condition. A ship is judged by its group: SHIP_SALVO
    /// belongs to another ship of group 5, and the error for a ship names the group instead of the
    /// unit.
    /// </summary>
    [Theory]
    [InlineData(SmallWorld.Soldier, "S_ATTACK", "")]
    [InlineData(SmallWorld.Soldier, "", "")]
    [InlineData(SmallWorld.Soldier, "-1", "")]
    [InlineData(SmallWorld.Soldier, Ship, "[EventCondition] [1001] 유닛의 TestEvent에있는 스킬아이디 (SHIP_SALVO)가 잘못되었습니다.")]
    [InlineData(SmallWorld.Ship, Ship, "")]
    [InlineData(SmallWorld.Ship, "S_ATTACK", "[EventCondition] [5] 함선의 TestEvent에있는 스킬아이디 (S_ATTACK)가 잘못되었습니다.")]
    public void An_event_may_only_wait_for_a_skill_of_its_unit(int unit, string skill, string error)
    {
        new TestEvent(skill).ValidateSkillId(ZVMUnitTempletBase.Find(unit)!);
        Assert.Equal(error, string.Join('\n', tables.Log.Errors));
    }

    [Fact]
    public void A_summoned_units_event_may_wait_for_a_skill_of_the_summoner()
    {
        var (summoner, summoned) = (ZVMUnitTempletBase.Find(SmallWorld.Soldier)!, ZVMUnitTempletBase.Find(SmallWorld.Ranger)!);
        new TestEvent("S_ATTACK").ValidateMasterSkillId(summoner, summoned);
        Assert.Empty(tables.Log.Errors);
        // With the roles swapped the ranger is the summoner and lacks the skill; the message names
        // the summoner, 1003, before the summoned unit, 1001.
        new TestEvent("S_ATTACK").ValidateMasterSkillId(summoned, summoner);
        Assert.Equal(
            ["[EventCondition] [1003] 유닛의 소환하는 [1001]의 마스터 스킬아이디 (S_ATTACK)가 잘못되었습니다."],
            tables.Log.Errors
        );
    }
}
