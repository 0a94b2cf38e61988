/*
 * Follows units, trophies, ships and operators into and out of ZVMArmyData and checks the counts,
 * the notices to screens, the logged refusals, the deletion batches and the searches. The
 * constructor subscribes to the army's events and writes each one as a line in notices, so order
 * and number of events can be compared. SmallWorld supplies the templets that decide which roster
 * an ID belongs to. Some tests also set a static callback or fill a static container, and clear it
 * in a finally block so that a failed assertion does not leak into other tests.
 */
namespace Veltrane.Model.Tests;

public sealed class ArmyRosterTests : IDisposable
{
    readonly SmallWorld tables = new();
    readonly ZVMArmyData army = new();
    readonly List<string> notices = [];

    public ArmyRosterTests()
    {
        // The unit ID is added only when the event carries a unit, which is why removal lines end
        // with the UID.
        army.dOnUnitUpdate += (kind, type, uid, unit) => notices.Add($"{kind} {type} {uid}{(unit is null ? "" : " " + unit.m_UnitID)}");
        army.dOnOperatorUpdate += (kind, uid, _) => notices.Add($"{kind} operator {uid}");
    }

    public void Dispose() => tables.Dispose();

    [Fact]
    public void What_joins_goes_to_its_own_roster_and_screens_hear_of_it()
    {
        army.AddNewUnit(Unit(1, SmallWorld.Soldier));
        army.AddNewUnit(Unit(2, SmallWorld.Trophy));
        army.AddNewShip(Unit(3, SmallWorld.Ship));
        army.AddNewOperator(new() { uid = 4, id = SmallWorld.Operator });

        Assert.Equal(["Add NUT_NORMAL 1 1001", "Add NUT_NORMAL 2 1100", "Add NUT_SHIP 3 21050", "Add operator 4"], notices);
        // A trophy joins through AddNewUnit and is announced as NUT_NORMAL, but it is kept apart:
        // the plain unit lookup misses it, while the wider one finds it.
        Assert.Null(army.GetUnitFromUID(2));
        Assert.Equal(SmallWorld.Trophy, army.GetUnitOrShipFromUID(2)?.m_UnitID);
        Assert.Null(army.GetUnitOrTrophyFromUID(3));
        Assert.Equal((1, 1), (army.GetCurrentUnitCount(), army.GetCurrentTrophyCount()));
        Assert.Equal((1, 1), (army.GetCurrentShipCount(), army.GetCurrentOperatorCount()));
    }

    [Fact]
    public void What_cannot_join_is_logged_and_changes_nothing()
    {
        army.AddNewUnit(Unit(1, SmallWorld.Soldier));
        // The first unit joins properly and has been announced; clearing leaves only what the
        // refused calls might send.
        notices.Clear();

        army.AddNewUnit(Unit(1, SmallWorld.Soldier));
        army.AddNewUnit(Unit(2, 999));
        army.AddNewShip(null);
        army.UpdateUnitData(Unit(5, SmallWorld.Soldier));
        // UID 1 exists, but among the units. The trophy update looks only at trophies, so it
        // counts as unknown.
        army.UpdateTrophyData(Unit(1, SmallWorld.Trophy));

        Assert.Equal(
            [
                "Trying to add duplicated unit",
                "unit has no templetbase! id : 999",
                "Trying to add null ship",
                "Tried to update nonexist unit",
                "Tried to update nonexist trophy",
            ],
            tables.Log.Errors
        );
        Assert.Empty(notices);
        Assert.True(army.IsCollectedUnit(999));
    }

    [Fact]
    public void An_update_finds_its_roster_and_a_removal_is_told_even_for_strangers()
    {
        army.AddNewUnit(Unit(1, SmallWorld.Soldier));
        army.AddNewUnit(Unit(2, SmallWorld.Trophy));
        notices.Clear();

        army.UpdateData(Unit(2, SmallWorld.Trophy));
        // UID 1 is a known unit, but the ID given is an operator's, so no update is announced.
        army.UpdateData(Unit(1, SmallWorld.Operator));
        army.RemoveUnit(77);
        army.RemoveUnit([1, 77]);
        army.RemoveUnitList([2, 78, 79]);

        // Each removal call sends one notice, however many UIDs it gets: the single call names 77
        // though nobody has it, the list 1 and 77 names only its first, and RemoveUnitList reports
        // 0.
        Assert.Equal(["Update NUT_NORMAL 2 1100", "Remove NUT_NORMAL 77", "Remove NUT_NORMAL 1", "Remove NUT_NORMAL 0"], notices);
        Assert.Equal(0, army.GetCurrentTrophyCount());
    }

    [Fact]
    public void The_first_of_its_kind_may_unlock_contents_and_counts_for_its_base_form()
    {
        var unlocks = new List<string>();
        ModelCallbacks.ContentsMayUnlock = (type, value) => unlocks.Add($"{type} {value}");
        try
        {
            // Both units have the same ID, so only the first one reports possible unlocks, and it
            // sends both lines.
            army.AddNewUnit(Unit(1, SmallWorld.RearmedSoldier));
            army.AddNewUnit(Unit(2, SmallWorld.RearmedSoldier));
        }
        finally
        {
            ModelCallbacks.ContentsMayUnlock = null;
        }

        Assert.Equal(["SURT_UNIT_COLLECTION_RARITY_COUNT -1", "SURT_UNIT_GET 1002"], unlocks);
        // The rearmed unit also marks its base form as obtained, although no plain Soldier ever
        // joined.
        Assert.False(army.IsFirstGetUnit(SmallWorld.Soldier));
    }

    [Fact]
    public void Only_the_ship_of_a_pending_module_choice_drops_the_choice()
    {
        // The army is taken from this user and not from the field, because the pending choice
        // lives on the user.
        var user = new ZVMUserData { m_ShipCmdModuleCandidate = new() { shipUid = 3 } };
        var changes = new List<PlayerChange>();
        ModelCallbacks.PlayerChanged = changes.Add;
        try
        {
            // Neither 4 nor 5 is the ship of the choice, so nothing is reported. Ship 3 is, and
            // its removal is reported although it was never added to the roster.
            user.m_ArmyData.RemoveShip([4, 5]);
            Assert.Empty(changes);
            user.m_ArmyData.RemoveShip(3);
        }
        finally
        {
            ModelCallbacks.PlayerChanged = null;
        }

        Assert.Equal([PlayerChange.ShipOfModuleChoiceRemoved], changes);
    }

    /// <summary>
    /// A batch holds at most 100, so 250 makes 100, 100 and 50, and exactly 100 leaves no empty
    /// batch behind.
    /// </summary>
    [Theory]
    [InlineData(250, new[] { 100, 100, 50 })]
    [InlineData(100, new[] { 100 })]
    public void Deletions_are_sent_in_batches(int count, int[] batches)
    {
        army.InitUnitDelete();
        army.SetUnitDeleteList([.. Enumerable.Range(1, count).Select(uid => (long)uid)]);
        var sent = new List<long>();
        foreach (var size in batches)
        {
            Assert.False(army.IsEmptyUnitDeleteList());
            // Each call takes the next batch off the list, so it may be called only once per
            // round.
            var batch = army.GetUnitDeleteList();
            Assert.Equal(size, batch.Count);
            sent.AddRange(batch);
        }

        Assert.True(army.IsEmptyUnitDeleteList());
        // Putting the batches together gives the UIDs in their first order, with none lost or sent
        // twice.
        Assert.Equal(Enumerable.Range(1, count).Select(uid => (long)uid), sent);
    }

    [Fact]
    public void Searches_know_ids_options_and_rearmed_forms()
    {
        army.AddNewUnit(
            new()
            {
                m_UnitUID = 1,
                m_UnitID = SmallWorld.RearmedSoldier,
                m_UnitLevel = 40,
                m_LimitBreakLevel = 2,
            }
        );
        army.AddNewUnit(
            new()
            {
                m_UnitUID = 2,
                m_UnitID = SmallWorld.RearmedSoldier,
                m_UnitLevel = 60,
                isPermanentContract = true,
            }
        );
        army.AddNewUnit(
            new()
            {
                m_UnitUID = 3,
                m_UnitID = SmallWorld.Trophy,
                m_UnitLevel = 5,
            }
        );
        // Links Soldier to its rearmed form. The templet is added first and joined afterwards.
        SmallWorld.Add(new ZVMUnitRearmamentTemplet { rearmTargetUnitId = SmallWorld.Soldier, rearmUnitId = SmallWorld.RearmedSoldier });
        ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Join();
        try
        {
            // One match is enough: the second unit has level 60. Limit break 3 fails because the
            // highest is 2, and devotion is met by the permanent contract of the second unit.
            Assert.True(Has(SmallWorld.RearmedSoldier, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 60));
            Assert.False(Has(SmallWorld.RearmedSoldier, ZVMArmyData.UNIT_SEARCH_OPTION.LimitLevel, 3));
            Assert.True(Has(SmallWorld.RearmedSoldier, ZVMArmyData.UNIT_SEARCH_OPTION.Devotion, 0));
            // No plain Soldier is owned. Its rearmed form satisfies the level search whatever the
            // value, even 999, but does not count when no option is given.
            Assert.True(Has(SmallWorld.Soldier, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 999));
            Assert.False(Has(SmallWorld.Soldier, ZVMArmyData.UNIT_SEARCH_OPTION.None, 0));
            Assert.True(Has(SmallWorld.Trophy, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 5));
            Assert.Equal(60, Max(SmallWorld.RearmedSoldier, ZVMArmyData.UNIT_SEARCH_OPTION.Level));
            // The maximum is 0 although a trophy of level 5 is owned and the search above finds
            // it.
            Assert.Equal(0, Max(SmallWorld.Trophy, ZVMArmyData.UNIT_SEARCH_OPTION.Level));
            Assert.True(army.HaveUnit(SmallWorld.Soldier, bIncludeRearm: true));
            Assert.False(army.HaveUnit(SmallWorld.Soldier, bIncludeRearm: false));
        }
        finally
        {
            ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Drop();
        }

        bool Has(int id, ZVMArmyData.UNIT_SEARCH_OPTION option, int value) =>
            army.SearchUnitByID(ZVM_UNIT_TYPE.NUT_NORMAL, id, option, value);

        long Max(int id, ZVMArmyData.UNIT_SEARCH_OPTION option) => army.SearchMaxUnitStatusByID(ZVM_UNIT_TYPE.NUT_NORMAL, id, option);
    }

    static ZVMUnitData Unit(long uid, int id) => new() { m_UnitUID = uid, m_UnitID = id };
}
