/*
 * Checks how a line of deck conditions is parsed and then applied to an event deck. The first two
 * theories use ParseDeckCondition alone and compare either the conditions, written out by
 * Describe, or the logged error. The last one hands the parsed result to CheckEventDeckCondition,
 * together with the army from the constructor and a templet whose first slot varies. SmallWorld
 * supplies the templets and the log and is disposed after each test.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using SLOT_TYPE = Veltrane.Model.ZVMDungeonEventDeckTemplet.SLOT_TYPE;

namespace Veltrane.Model.Tests;

public sealed class DeckConditionTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly ZVMArmyData army = new();

    public DeckConditionTests()
    {
        Own(1, SmallWorld.Soldier, level: 40);
        Own(2, SmallWorld.Ranger, level: 60);
        army.m_dicMyShip[9] = new()
        {
            m_UnitUID = 9,
            m_UnitID = SmallWorld.Ship,
            m_UnitLevel = 10,
        };
        army.m_dicMyOperator[7] = new() { uid = 7, id = SmallWorld.Operator };
        // The flag sits on the templet, not on the owned unit. It gives AWAKEN_COUNT LESS 0 a unit
        // to object to.
        ZVMUnitTempletBase.Find(SmallWorld.Ranger)!.m_bAwaken = true;
    }

    public void Dispose() => tables.Dispose();

    /// <summary>
    /// Commas, tabs and spaces merely separate, so a line made of them parses to no conditions.
    /// Results need not follow the written order: UNIT_LEVEL LESS 60 is written first and comes out
    /// last. LEVEL_CAP is accepted but does not appear among the enumerated conditions. Names and
    /// numbers may be mixed, as NURT_STRIKER 3 gives [1 3].
    /// </summary>
    [Theory]
    [InlineData(", \t", "")]
    [InlineData(
        "UNIT_LEVEL LESS 60, UNIT_STYLE EQUAL NUST_COUNTER UNIT_LEVEL MORE 30",
        "UNIT_STYLE EQUAL 1; UNIT_LEVEL MORE 30; UNIT_LEVEL LESS 60"
    )]
    [InlineData("UNIT_ID_NOT 1001 1002 1003 LEVEL_CAP 80", "UNIT_ID_NOT NOT 1001 [1001 1002 1003]")]
    [InlineData("UNIT_ROLE EQUAL NURT_STRIKER 3", "UNIT_ROLE EQUAL 1 [1 3]")]
    [InlineData("UNIT_LEVEL MORE 30 40", "UNIT_LEVEL MORE 30; 40 EQUAL 0")]
    [InlineData("UNIT_GRADE_COUNT NUG_SR NUG_SSR LESS 2", "UNIT_GRADE_COUNT LESS 2 [2 3]")]
    public void A_line_is_read_as_conditions(string line, string expected)
    {
        Assert.True(ZVMDeckCondition.ParseDeckCondition(line, out var parsed));
        Assert.Equal(expected, string.Join("; ", parsed!.AllConditionEnumerator().Select(Describe)));
    }

    [Theory]
    [InlineData("UNIT_LEVEL MORE 30 NUST_COUNTER", "Parse Error - Unexpected Token : condition token parse failed")]
    [InlineData("UNIT_STYLE MORE NUST_COUNTER", "Equal More or Less is not permitted for UNIT_STYLE")]
    [InlineData("AWAKEN_COUNT NOT 0", "Equal More or Less is not permitted for AWAKEN_COUNT")]
    [InlineData("UNIT_LEVEL EQUAL", "Parse Error : deck condition detail token parse failed! token count not match.")]
    [InlineData("LEVEL_CAP high", "unexpected Token after LEVEL_CAP")]
    [InlineData("LEVEL_CAP 50 LEVEL_CAP 60", "deck condition LEVEL_CAP is there twice")]
    public void A_faulty_line_is_refused_with_its_reason(string line, string error)
    {
        Assert.False(ZVMDeckCondition.ParseDeckCondition(line, out _));
        // The whole log is compared, so a second message for the same line would also break this
        // test.
        Assert.Equal([error], tables.Log.Errors);
    }

    // The first slot holds a soldier of level 40, the second an awakened ranger of level 60.
    [Theory]
    [InlineData("UNIT_LEVEL MORE 40 UNIT_COST_TOTAL LESS 5", SLOT_TYPE.ST_FREE, NEC_OK)]
    [InlineData("UNIT_LEVEL MORE 41", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_UNIT_LEVEL)]
    [InlineData("UNIT_COST_TOTAL LESS 4", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_UNIT_COST_TOTAL)]
    [InlineData("UNIT_STYLE EQUAL NUST_COUNTER", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_UNIT_STYLE)]
    [InlineData("UNIT_STYLE EQUAL NUST_COUNTER", SLOT_TYPE.ST_FREE_SOLDIER, NEC_OK)]
    [InlineData("UNIT_ID_NOT 1001", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_UNIT_ID)]
    [InlineData("UNIT_ID_NOT 1001", SLOT_TYPE.ST_FIXED, NEC_OK)]
    [InlineData("UNIT_ID_NOT 3001", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_UNIT_ID)]
    [InlineData("SHIP_LEVEL MORE 50", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_SHIP_LEVEL)]
    [InlineData("AWAKEN_COUNT LESS 0", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_AWAKEN_COUNT)]
    [InlineData("UNIT_GRADE_COUNT NUG_SR MORE 3", SLOT_TYPE.ST_FREE, NEC_FAIL_EVENTDECK_CONDITION_UNIT_RARITY)]
    public void An_event_deck_keeps_to_its_conditions(string line, SLOT_TYPE firstSlot, ZVM_ERROR_CODE expected)
    {
        // MORE and LESS include their bound: level 40 passes MORE 40, and costs of 3 + 2 pass LESS
        // 5 but not LESS 4. The soldier breaks the style and id rules in a free slot, yet a slot
        // fixed to him or to his style exempts him.
        ZVMDeckCondition.ParseDeckCondition(line, out var condition);
        var templet = new ZVMDungeonEventDeckTemplet
        {
            ShipSlot = new(SLOT_TYPE.ST_FREE, 0, 0, 0),
            OperatorSlot = new(SLOT_TYPE.ST_FREE, 0, 0, 0),
            m_lstUnitSlot = [new(firstSlot, SmallWorld.Soldier, 0, 0), new(SLOT_TYPE.ST_FREE, 0, 0, 0)],
        };

        Assert.Equal(
            expected,
            condition!.CheckEventDeckCondition(army, templet, new(new() { [0] = 1, [1] = 2 }, 9, 7, 0), bOperatorEnabled: true)
        );
    }

    /// <summary>
    /// Value and list are printed apart because UNIT_GRADE_COUNT needs both: in LESS 2 [2 3] the
    /// limit is 2 and the list holds the grades to count.
    /// </summary>
    static string Describe(ZVMDeckCondition.SingleCondition one) =>
        $"{one.eCondition} {one.eMoreLess} {one.Value}{(one.lstValue is null ? "" : $" [{string.Join(' ', one.lstValue)}]")}";

    void Own(long uid, int id, int level) =>
        army.m_dicMyUnit[uid] = new()
        {
            m_UnitUID = uid,
            m_UnitID = id,
            m_UnitLevel = level,
        };
}
