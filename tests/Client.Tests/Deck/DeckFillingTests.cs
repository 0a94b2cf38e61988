using static Veltrane.Client.ZVCLocalDeckDataManager;
using static Veltrane.Model.ZVM_DECK_TYPE;
using static Veltrane.Model.ZVM_UNIT_ROLE_TYPE;

namespace Veltrane.Client.Tests;

public sealed class DeckFillingTests : IDisposable
{
    readonly ArmyStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Empty_slots_take_turns_by_role_among_the_four_strongest()
    {
        // Each much weaker than the one before, so that the role's share of the power decides nothing.
        ZVM_UNIT_ROLE_TYPE[] roles = [NURT_TOWER, NURT_SNIPER, NURT_DEFENDER, NURT_SIEGE, NURT_STRIKER, NURT_RANGER];
        foreach (var (place, role) in roles.Index())
        {
            stage.Unit(16 - place, stage.Kind(kind => kind.m_ZVM_UNIT_ROLE_TYPE = role), level: 128 >> place);
        }

        stage.Unit(7, stage.Army.m_dicMyUnit[14].m_UnitID);
        stage.Unit(9, stage.Unit(8).m_UnitID, level: 200);

        var filled = ZVCUnitSortSystem.MakeAutoCompleteDeck(stage.User, NDT_PVP, new() { m_listDeckUnitUID = [0, 8, 0, 0, 0, 0, 0, 0] });

        Assert.Equal([14, 8, 15, 12, 11, 16, 13, 0], filled);
    }

    [Theory]
    [InlineData(NDT_NORMAL, 2)]
    [InlineData(NDT_DAILY, 1)]
    public void Only_normal_decks_leave_each_other_their_units(ZVM_DECK_TYPE type, long expected)
    {
        stage.Unit(1, level: 50);
        stage.Unit(2);
        stage.Deck(type, 1);

        Assert.Equal([expected], ZVCUnitSortSystem.MakeAutoCompleteDeck(stage.User, type, stage.Deck(type, 0)));
    }

    [Fact]
    public void A_unit_and_its_forms_stand_in_one_local_deck_only()
    {
        var kind = stage.Unit(1, level: 90).m_UnitID;
        stage.Unit(2, stage.Kind(form => form.m_BaseUnitID = kind), level: 90);
        stage.Unit(3);
        stage.Ship(11, stage.Ship(10, level: 90).m_UnitID, level: 90);
        stage.Ship(12);
        LoadLocalDeckData("A", 0, 2);
        LoadLocalDeckData("B", 1, 2);

        SetLocalUnitUId(0, 0, 1, true);
        SetLocalUnitUId(1, 1, 2, true);
        SetLocalShipUId(0, 10, true);
        SetLocalShipUId(1, 10, true);

        Assert.Equal([0, 0], GetLocalUnitDeckData(0));
        Assert.Equal((0, 10), (GetShipUId(0), GetShipUId(1)));
        Assert.Equal([3, 0], ZVCUnitSortSystem.MakeLocalAutoCompleteDeck(stage.User, new(NDT_TRIM, 0), GetLocalUnitDeckData(0), true));
        Assert.Equal(12, ZVCUnitSortSystem.LocalAutoSelectShip(stage.User, new(NDT_TRIM, 0), 0, true));
        Assert.True(new ZVCUnitSort(stage.User, default, useLocal: true).IsDeckedUnitId(ZVM_UNIT_TYPE.NUT_NORMAL, kind));
        Assert.Equal(1, SetLeaderIndex(1, 0));
        SwapSlotData(1, 1, 0);
        Assert.Equal((0, 2), (GetLocalLeaderIndex(1), GetLocalLeaderUnitUId(1)));
        Assert.Equal([true, false], ClearDeck(1));
    }

    [Fact]
    public void A_local_deck_whose_leader_moves_to_another_deck_is_led_by_who_is_left()
    {
        stage.Unit(1);
        stage.Unit(2);
        LoadLocalDeckData("A", 0, 2);
        LoadLocalDeckData("B", 1, 2);
        SetLocalUnitUId(0, 0, 1, true);
        SetLocalUnitUId(0, 1, 2, true);

        SetLocalUnitUId(1, 0, 1, true);

        Assert.Equal(2, GetLocalLeaderUnitUId(0));
    }

    [Fact]
    public void A_local_deck_is_stored_in_its_wire_form_and_comes_back_without_those_who_have_left()
    {
        stage.Unit(1_234_567);
        stage.Unit(2);
        stage.Ship(890);
        LoadLocalDeckData("TRIM_3_1205", 0, 2);
        SetLocalUnitUId(0, 0, 1_234_567, true);
        SetLocalShipUId(0, 890, true);
        SaveLocalDeck();
        Assert.Equal(
            "F40D02008EDA960102000000",
            Convert.ToHexString(Convert.FromBase64String(StoredSettings.Store.GetString("TRIM_3_1205")))
        );

        SetLocalUnitUId(0, 1, 2, true);
        SaveLocalDeck();
        Clear();
        stage.Army.m_dicMyUnit.Remove(1_234_567);
        LoadLocalDeckData("TRIM_3_1205", 0, 2);

        Assert.Equal([0, 2], GetLocalUnitDeckData(0));
        Assert.Equal((1, 890), (GetLocalLeaderIndex(0), GetShipUId(0)));
    }

    [Fact]
    public void A_damaged_local_deck_counts_as_empty()
    {
        // Not Base64, cut short, no slots, a slot twice, a number without end.
        foreach (var (number, text) in new[] { "no deck!", "9A0CAI4=", "AAAAAA==", "AAIAAAAAAAA=", "////////////////" }.Index())
        {
            StoredSettings.Store.SetString("DECK", text);
            LoadLocalDeckData("DECK", number, 3);
            Assert.Equal([0, 0, 0], GetAllLocalDeckData()[number].m_dicUnit.Values);
        }
    }
}
