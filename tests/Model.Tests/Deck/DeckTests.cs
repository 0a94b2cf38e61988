/*
 * Checks how an army's decks are unlocked, filled, validated, freed and rated. The constructor
 * gives a user's army two normal decks, a ship and eight units with uids 1 to 8, but leaves the
 * decks empty. Tests then place units through the army, through the deck, or with Fill, and most
 * of them work on the first normal deck. The expected power values are worked out by hand from
 * unit stats and summon costs. Event decks, which are a separate type, are compared and copied at
 * the end.
 */
namespace Veltrane.Model.Tests;

public sealed class DeckTests : IDisposable
{
    /// <summary>
    /// Kept clear of the unit uids used here, which are 1 to 8, 20 and 21.
    /// </summary>
    const int ShipUid = 500;

    readonly SmallWorld tables = new();
    readonly ZVMUserData user = new();
    readonly ZVMArmyData army;
    readonly ZVMDeckIndex first = new(ZVM_DECK_TYPE.NDT_NORMAL);

    public DeckTests()
    {
        army = user.m_ArmyData;
        // Two decks give the indices 0 and 1, so 2 is the first index that validation must refuse.
        army.UnlockDeck(ZVM_DECK_TYPE.NDT_NORMAL, 2);
        army.AddNewShip(new() { m_UnitUID = ShipUid, m_UnitID = SmallWorld.Ship });
        for (var number = 0; number < ZVMMain.DECK_UNIT_COUNT; number++)
        {
            // Ids without other forms, so that all eight may stand in one deck.
            var id = 2000 + number;
            SmallWorld.Add(new ZVMUnitTempletBase { m_UnitID = id, m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_NORMAL });
            army.AddNewUnit(new() { m_UnitUID = 1 + number, m_UnitID = id });
        }
    }

    /// <summary>
    /// Looked up anew at each use and not copied, so what a test changes here changes the army's
    /// own deck.
    /// </summary>
    ZVMDeckData Deck => army.GetDeckData(first)!;

    public void Dispose() => tables.Dispose();

    [Fact]
    public void A_new_army_has_raid_decks_only()
    {
        var decks = new ZVMArmyData().GetAllDecks();
        Assert.All(decks, deck => Assert.Equal((ZVM_DECK_TYPE.NDT_RAID, 16), (deck.Key.m_eDeckType, deck.Value.m_listDeckUnitUID.Count)));
        // Assert.All also passes on an empty collection, so this count is what shows that the raid
        // decks exist.
        Assert.Equal(ZVMCommonConst.Deck.DefaultRaidDeckCount, decks.Count);
    }

    [Fact]
    public void A_unit_stands_in_one_slot_and_moves_out_of_its_old_one()
    {
        // Placing unit 7 in slot 3 empties slot 1, and the unowned uid 12345 leaves slot 4 at 0.
        // Slots run from 0 to 7, so 8 is refused.
        army.SetDeckUnitByIndex(first, 1, 7);
        army.SetDeckUnitByIndex(first, 3, 7);
        army.SetDeckUnitByIndex(first, 4, 12345);
        Assert.Equal([0, 0, 0, 7, 0, 0, 0, 0], Deck.m_listDeckUnitUID);
        Assert.False(Deck.SetUnitUID(8, 7));

        Assert.True(army.GetUnitDeckPosition(ZVM_DECK_TYPE.NDT_NORMAL, 7, out var index, out var slot));
        Assert.Equal((first, 3), (index, slot));
        // Uid 0 stands for an empty slot, and the lookups answer differently for it: the search by
        // deck type finds none, while the other two say true. A caller that means a real unit has
        // to rule out 0 first.
        Assert.Equal(ZVMDeckIndex.None, army.GetDeckIndexByUnitUID(ZVM_DECK_TYPE.NDT_NORMAL, 0));
        Assert.True(army.IsUnitInAnyDeck(0));
        Assert.True(Deck.IsLeaderUnit(0));
    }

    /// <summary>
    /// In the normal state a dungeon is content with one unit, while ranked PVP wants all eight. A
    /// deck in the warfare state passes for a warfare game but not for a dungeon, even when it is
    /// full.
    /// </summary>
    [Theory]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_GAME_TYPE.NGT_DUNGEON, 8, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_GAME_TYPE.NGT_DUNGEON, 1, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_GAME_TYPE.NGT_DUNGEON, 0, ZVM_ERROR_CODE.NEC_FAIL_DECK_NOT_ENOUGH_UNIT_COUNT)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_GAME_TYPE.NGT_PVP_RANK, 7, ZVM_ERROR_CODE.NEC_FAIL_DECK_NOT_ENOUGH_UNIT_COUNT)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_GAME_TYPE.NGT_PVP_RANK, 8, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_WARFARE, ZVM_GAME_TYPE.NGT_WARFARE, 8, ZVM_ERROR_CODE.NEC_OK)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_WARFARE, ZVM_GAME_TYPE.NGT_DUNGEON, 8, ZVM_ERROR_CODE.NEC_FAIL_DECK_INVALID_GAME_TYPE)]
    [InlineData(ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_GAME_TYPE.NGT_FIERCE, 8, ZVM_ERROR_CODE.NEC_FAIL_DECK_INVALID_GAME_TYPE)]
    public void Each_battle_asks_for_its_state_and_number_of_units(
        ZVM_DECK_STATE state,
        ZVM_GAME_TYPE game,
        int units,
        ZVM_ERROR_CODE expected
    )
    {
        Fill(units);
        Deck.SetState(state);
        Assert.Equal(expected, ZVMMain.IsValidDeck(army, first, game));
    }

    [Fact]
    public void Refusals_come_in_a_fixed_order()
    {
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID, ZVMMain.IsValidDeck(army, ZVM_DECK_TYPE.NDT_NORMAL, 2));

        // From here on the faults pile up without being mended, and each new one must hide those
        // before it. Read backwards, the order of the checks is warfare, duplicate unit, missing
        // ship, seized ship, seized unit. Moving a check in IsValidDeck changes which code the
        // caller sees.
        Fill(8);
        army.GetUnitFromUID(3)!.isSeized = true;
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_SEIZED_UNIT_IN_DECK, ZVMMain.IsValidDeck(army, first));
        army.GetShipFromUID(ShipUid)!.isSeized = true;
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_SEIZED_SHIP_IN_DECK, ZVMMain.IsValidDeck(army, first));
        Deck.m_ShipUID = 0;
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_DECK_NO_SHIP, ZVMMain.IsValidDeck(army, first));

        // The two ids differ, but as forms of one unit they may not share a deck. They replace
        // units 1 and 2, so the seized unit 3 is still in place.
        army.AddNewUnit(new() { m_UnitUID = 20, m_UnitID = SmallWorld.Soldier });
        army.AddNewUnit(new() { m_UnitUID = 21, m_UnitID = SmallWorld.RearmedSoldier });
        Deck.SetUnitUID(0, 20);
        Deck.SetUnitUID(1, 21);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_DECK_DUPLICATE_UNIT, ZVMMain.IsValidDeck(army, first));

        Deck.SetState(ZVM_DECK_STATE.DECK_STATE_WARFARE);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_WARFARE_DOING, ZVMMain.IsValidDeck(army, first));
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_WARFARE_DOING, army.CanModifyOrPlayDeck(first));
    }

    [Fact]
    public void Decks_unlock_up_to_their_limit()
    {
        // Asking for 99 ends at exactly the limit, and the later call with 1 takes no deck away.
        // The two PVP calls log one error between them; the other comes from the type without
        // decks.
        army.UnlockDeck(ZVM_DECK_TYPE.NDT_PVP, 99);
        army.UnlockDeck(ZVM_DECK_TYPE.NDT_PVP, 1);
        army.UnlockDeck(ZVM_DECK_TYPE.NDT_NONE, 1);
        Assert.Equal(ZVMCommonConst.Deck.MaxPvpDeckCount, army.GetDeckCount(ZVM_DECK_TYPE.NDT_PVP));
        Assert.Equal(["Trying unlock beyond max size", "Trying unlock nonexistent deck"], tables.Log.Errors);
    }

    [Fact]
    public void A_finished_dive_frees_its_normal_decks_only()
    {
        army.UnlockDeck(ZVM_DECK_TYPE.NDT_DAILY, 1);
        var daily = army.GetDeckData(ZVM_DECK_TYPE.NDT_DAILY, 0)!;
        daily.SetState(ZVM_DECK_STATE.DECK_STATE_DIVE);
        Deck.SetState(ZVM_DECK_STATE.DECK_STATE_DIVE);

        List<ZVMDeckIndex> told = [];
        // Subscribed after both states are set, so the list can hold nothing but what the clearing
        // announces. The second normal deck was not on a dive and is not reported.
        army.dOnDeckUpdate += (index, _) => told.Add(index);
        user.ClearDiveGameData();
        Assert.Equal((ZVM_DECK_STATE.DECK_STATE_NORMAL, ZVM_DECK_STATE.DECK_STATE_DIVE), (Deck.GetState(), daily.GetState()));
        Assert.Equal([first], told);
    }

    [Fact]
    public void Only_a_full_deck_can_defend()
    {
        army.UnlockDeck(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 1);
        Fill(7);
        Assert.False(army.SetPvpDefenceDeck(Deck));
        Fill(8);
        Assert.True(army.SetPvpDefenceDeck(Deck));
        // The defence slot holds the very same deck object, so later changes to the normal deck
        // show in the defence as well.
        Assert.Same(Deck, army.GetDeckData(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 0));
    }

    // A deck gains 1.3 % of its units' power for each point that its average cost lies below 3.
    [Theory]
    [InlineData(8, 3039)]
    [InlineData(12, 3000)]
    [InlineData(16, 2961)]
    public void Cheap_decks_are_worth_more(int cost, int power) => Assert.Equal(power, ZVMOperationPower.Calculate(3000, 3000, cost, 4));

    [Fact]
    public void The_power_of_a_deck_takes_in_ship_units_leader_and_costs()
    {
        army.AddNewUnit(
            new()
            {
                m_UnitUID = 20,
                m_UnitID = SmallWorld.Soldier,
                m_UnitLevel = 100,
            }
        );
        army.AddNewUnit(
            new()
            {
                m_UnitUID = 21,
                m_UnitID = SmallWorld.Ranger,
                m_UnitLevel = 100,
            }
        );
        Deck.SetUnitUID(0, 20);
        Deck.SetUnitUID(1, 21);
        Deck.m_ShipUID = ShipUid;

        // Striker 850 and grade SR 9125, times 0.6; costs 3 and 2; the ship has level 1, grade SR and six stars.
        const int unit = 5985;
        const int ship = 129 + (1250 * 5);
        // The units give 11970 and the ship 6379. Costs 3 and 2 average 2.5, half a point below 3,
        // which adds 0.5 times 1.3 % of 11970, about 77.8. Cut to an integer, that makes 18426.
        Assert.Equal((int)((2 * unit) + ship + (0.5f * 0.013f * 2 * unit)), army.GetArmyAvarageOperationPower(first));
        // The leader counts for one cost less: (2 + 2) / 2 = 2, a full point below 3. The bonus
        // doubles to about 155.6 and the power becomes 18504.
        army.SetDeckLeader(first, 0);
        Assert.Equal((int)((2 * unit) + ship + (0.013f * 2 * unit)), army.GetArmyAvarageOperationPower(first));
        Assert.Equal(2f, army.CalculateDeckAvgSummonCost(first));
    }

    [Fact]
    public void An_event_deck_differs_by_what_the_other_one_has()
    {
        var deck = new ZVMEventDeckData(new() { [0] = 5, [2] = 6 }, 1, 2, 0);
        // The extra unit in slot 2 goes unnoticed because the other deck has no such slot. A
        // result of 0 therefore means that the other deck's entries match, not that both decks are
        // equal, and swapping the two may change the answer.
        Assert.Equal(0, deck.CompareTo(new(new() { [0] = 5 }, 1, 2, 0)));
        Assert.Equal(1, deck.CompareTo(new(new() { [1] = 5 }, 1, 2, 0)));
        Assert.Equal(-1, deck.CompareTo(new(new() { [0] = 5 }, 9, 2, 0)));

        var copy = new ZVMEventDeckData(new() { [7] = 7 }, 0, 0, 0);
        // The copy loses its former slot 7, which then reads as 0, and gets a dictionary of its
        // own, so writing 99 does not reach the source.
        copy.DeepCopy(deck);
        copy.m_dicUnit[0] = 99;
        Assert.Equal((5, 0), (deck.GetUnitUID(0), copy.GetUnitUID(7)));
    }

    /// <summary>
    /// Writes the slots directly, past the army's own placing rules, and clears the rest so that a
    /// deck can be refilled with fewer or more units. Fill(7) gives uids 1 to 7 and then 0.
    /// </summary>
    void Fill(int units)
    {
        Deck.m_ShipUID = ShipUid;
        for (byte slot = 0; slot < ZVMMain.DECK_UNIT_COUNT; slot++)
        {
            Deck.m_listDeckUnitUID[slot] = slot < units ? slot + 1 : 0;
        }
    }
}
