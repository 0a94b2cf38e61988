/*
 * Checks event decks, whose slots are laid down by a Lua row and filled partly by the player. Load
 * writes one row, reloads the manager and returns the resulting templet, or null if the row was
 * refused. The tests then look at the slots, validate a player's choice, or build the units that
 * go to battle. The constructor's army owns a counter, a soldier and a ship. The manager is static
 * and is dropped after each test.
 */
namespace Veltrane.Model.Tests;

public sealed class EventDeckTests : IDisposable
{
    /// <summary>
    /// A row needs an open ship slot to load at all, so rows meant to succeed begin with this.
    /// </summary>
    const string Ship = "SLOT_TYPE_SHIP='ST_FREE'";

    readonly WrittenTables tables = new();
    readonly ZVMArmyData army = new();

    public EventDeckTests()
    {
        Own(1, "COUNTER", ZVM_UNIT_TYPE.NUT_NORMAL, ZVM_UNIT_STYLE_TYPE.NUST_COUNTER);
        Own(2, "SOLDIER", ZVM_UNIT_TYPE.NUT_NORMAL, ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER);
        Own(9, "SHIP", ZVM_UNIT_TYPE.NUT_SHIP, ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT);
    }

    public void Dispose()
    {
        ZVMDungeonManager.Drop();
        tables.Dispose();
    }

    [Fact]
    public void Slots_that_a_row_leaves_out_have_no_place()
    {
        var deck = Load($"{Ship}, SLOT_TYPE_UNIT_1='ST_FREE', SLOT_TYPE_UNIT_3='ST_NPC', SLOT_UNIT_ID_3=2, SLOT_UNIT_LEVEL_3=50")!;
        // The two named slots move together, so column 3 ends up at index 1 and index 2 yields the
        // default. A free slot without a level gets level 1.
        Assert.Equal(
            [new(ZVMDungeonEventDeckTemplet.SLOT_TYPE.ST_FREE, 0, 1, 0), new(ZVMDungeonEventDeckTemplet.SLOT_TYPE.ST_NPC, 2, 50, 0)],
            deck.m_lstUnitSlot
        );
        Assert.Equal(default, deck.GetUnitSlot(2));

        // The valid deck loaded above had the same id; null shows that a reload does not leave the
        // old one behind.
        Assert.Null(Load("SLOT_TYPE_UNIT_1='ST_FREE'"));
        Assert.Contains(tables.Log.Errors, line => line.Contains("EventDeck : Ship slot is closed!"));
    }

    /// <summary>
    /// A placed uid of 0 means that the slot is left empty. A free slot must be filled and a guest
    /// slot may stay empty, but a filled guest slot must hold the named unit. An NPC slot accepts
    /// nothing from the player, yet its unit still counts as a duplicate of the player's own.
    /// </summary>
    [Theory]
    [InlineData("SLOT_TYPE_UNIT_1='ST_FREE'", 1, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData("SLOT_TYPE_UNIT_1='ST_FREE'", 0, ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID)]
    [InlineData("SLOT_TYPE_UNIT_1='ST_GUEST', SLOT_UNIT_ID_1=2", 0, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData("SLOT_TYPE_UNIT_1='ST_GUEST', SLOT_UNIT_ID_1=2", 1, ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_SLOT_DIFFRENT_UNIT)]
    [InlineData("SLOT_TYPE_UNIT_1='ST_NPC', SLOT_UNIT_ID_1=2", 1, ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_SLOT_UNREQUIRED_DATA)]
    [InlineData("SLOT_TYPE_UNIT_1='ST_FREE_SOLDIER'", 1, ZVM_ERROR_CODE.NEC_FAIL_EVENTDECK_SLOT_DIFFRENT_UNIT)]
    [InlineData("SLOT_TYPE_UNIT_1='ST_FREE', SLOT_TYPE_UNIT_2='ST_NPC', SLOT_UNIT_ID_2=1", 1, ZVM_ERROR_CODE.NEC_FAIL_DECK_DUPLICATE_UNIT)]
    public void The_player_fills_only_what_is_open(string slots, long placed, ZVM_ERROR_CODE expected) =>
        Assert.Equal(
            expected,
            ZVMDungeonManager.IsValidEventDeck(army, Load($"{Ship}, {slots}"), new(new() { [0] = placed }, 9, 0, 0), bOperatorEnabled: true)
        );

    [Fact]
    public void Own_units_enter_below_the_level_cap_and_lent_ones_as_they_are()
    {
        var deck = Load(
            $"{Ship}, SLOT_TYPE_UNIT_1='ST_FREE', SLOT_TYPE_UNIT_2='ST_NPC', SLOT_UNIT_ID_2=2, SLOT_UNIT_LEVEL_2=80, DECK_CONDITION='LEVEL_CAP 50'"
        )!;
        var units = ZVMDungeonManager.MakeEventDeckUnitDataList(army, deck, new(new() { [0] = 1 }, 9, 0, 0), new());
        // The cap lowers the owned unit from 60 to 50, while the lent one keeps its 80.
        Assert.Equal([(1, 50), (2, 80)], units.Select(one => (one.unit!.m_UnitID, one.unit.m_UnitLevel)));
        // The cap must work on a copy: changing the army's unit would take its levels away for
        // good.
        Assert.Equal(60, army.GetUnitFromUID(1)!.m_UnitLevel);
    }

    ZVMDungeonEventDeckTemplet? Load(string columns)
    {
        tables["LUA_EVENTDECK_TEMPLET"] = $"EVENTDECK_TEMPLET = {{ {{ID=1, NAME='DECK', {columns}}} }}";
        ZVMDungeonManager.LoadFromLUA_EventDeckInfo();
        return ZVMDungeonManager.GetEventDeckTemplet(1);
    }

    /// <summary>
    /// Uid and id are the same number, so a 1 in a slot row and a 1 in a player's choice mean the
    /// same unit. Ships go into their own dictionary, where ship uids are looked up.
    /// </summary>
    void Own(int id, string name, ZVM_UNIT_TYPE type, ZVM_UNIT_STYLE_TYPE style)
    {
        WrittenTables.AddUnit(id, name, type).m_ZVM_UNIT_STYLE_TYPE = style;
        var unit = new ZVMUnitData
        {
            m_UnitID = id,
            m_UnitUID = id,
            m_UnitLevel = 60,
        };
        (type == ZVM_UNIT_TYPE.NUT_SHIP ? army.m_dicMyShip : army.m_dicMyUnit).Add(id, unit);
    }
}
