using static Veltrane.Model.ZVMDungeonEventDeckTemplet;
using static Veltrane.Model.ZVMDungeonEventDeckTemplet.SLOT_TYPE;

namespace Veltrane.Client.Tests;

public sealed class EventDeckDraftTests : IDisposable
{
    static readonly EventDeckSlot Free = new(ST_FREE, 0, 0, 0);

    readonly ArmyStage stage = new();

    public void Dispose() => stage.Dispose();

    // Units 1 to 5, each much weaker than the one before, cost 6, 5, 2, 3 and 7.
    [Theory]
    [InlineData("", 0, new long[] { 1, 2, 3 })]
    [InlineData("UNIT_COST LESS 5", 0, new long[] { 2, 3, 4 })]
    [InlineData("UNIT_COST_TOTAL LESS 11", 0, new long[] { 1, 4, 3 })]
    [InlineData("UNIT_COST_TOTAL LESS 11", 2, new long[] { 2, 4, 3 })]
    [InlineData("UNIT_COST_TOTAL MORE 15", 0, new long[] { 5, 2, 4 })]
    [InlineData("UNIT_COST_TOTAL EQUAL 10", 0, new long[] { 4, 2, 3 })]
    [InlineData("UNIT_COST_TOTAL LESS 10", 0, new long[] { 2, 4, 3 })]
    [InlineData("UNIT_COST_TOTAL LESS 8", 0, new long[] { 2, 4, 3 })]
    public void Completing_takes_the_strongest_that_the_conditions_allow(string condition, long chosenFirst, long[] expected)
    {
        foreach (var (place, cost) in ((int[])[6, 5, 2, 3, 7]).Index())
        {
            stage.Unit(place + 1, stage.Kind(cost: cost), level: 256 >> (2 * place));
        }

        var draft = Draft(condition, Free, Free, Free);
        draft.Place(0, chosenFirst);
        draft.AutoPrepare(withOperator: false);

        Assert.Equal(expected, draft.Units.OrderBy(static entry => entry.Key).Select(static entry => entry.Value));
    }

    [Fact]
    public void Where_too_many_of_a_grade_stand_others_still_come()
    {
        stage.Unit(1, stage.Kind(static kind => kind.m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_SSR));
        stage.Unit(2, stage.Kind(static kind => kind.m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_SSR), level: 2);
        stage.Unit(3);
        var draft = Draft("UNIT_GRADE_COUNT NUG_SSR LESS 0", Free, Free);
        draft.Place(0, 1);

        draft.AutoPrepare(withOperator: false);

        Assert.Equal(new() { [0] = 1, [1] = 3 }, draft.Units);
    }

    [Fact]
    public void Guest_gives_way_only_to_a_copy_of_at_least_its_level()
    {
        var (weak, strong) = (stage.Unit(1, level: 19), stage.Unit(2, level: 20));
        var draft = Draft("", Free, new(ST_GUEST, weak.m_UnitID, 20, 0), new(ST_GUEST, strong.m_UnitID, 20, 0));

        draft.AutoPrepare(withOperator: false);

        Assert.Equal(new() { [2] = 2 }, draft.Units);
    }

    [Fact]
    public void Swap_keeps_to_the_slots_and_the_lead_goes_with_its_unit()
    {
        var wanted = stage.Unit(2).m_UnitID;
        stage.Unit(1);
        var draft = Draft("", default, Free, new(ST_FIXED, wanted, 1, 0), new(ST_NPC, stage.Kind(), 1, 0), Free);
        draft.Place(1, 1);

        foreach (var refused in (int[])[0, 2, 3, 7])
        {
            draft.SwapSlot(1, refused);
            Assert.Equal((1, 1), (draft.Units[1], draft.LeaderIndex));
        }

        draft.SwapSlot(1, 4);
        Assert.Equal((KeyValuePair.Create(4, 1L), 4), (Assert.Single(draft.Units), draft.LeaderIndex));
    }

    [Theory]
    [InlineData("0/1001&3/1004&s_2001o|3001l^355", null)]
    [InlineData("0/1001&1/9&3/1004&s_2001l^356", "0/1001&3/1004&s_2001")]
    [InlineData("7/1001&s_1001o|7", "")]
    [InlineData("x/&s_99999999999999999999l^", "")]
    public void Stored_deck_comes_back_as_far_as_it_still_fits(string stored, string? expected)
    {
        stage.User.m_UserUID = 55;
        stage.Unit(1001);
        stage.Unit(1004);
        stage.Ship(2001);
        stage.Operator(3001);
        var draft = Draft("", Free, Free, Free, Free);

        draft.LoadDungeonDeck(stored);

        Assert.Equal(expected ?? stored, draft.SaveDungeonDeck());
    }

    EventDeckDraft Draft(string condition, params EventDeckSlot[] slots)
    {
        ZVMDeckCondition.ParseDeckCondition(condition, out var conditions);
        var layout = new ZVMDungeonEventDeckTemplet
        {
            m_lstUnitSlot = [.. slots],
            ShipSlot = Free,
            OperatorSlot = Free,
            m_DeckCondition = conditions,
        };
        return new(layout, stage.User);
    }
}
