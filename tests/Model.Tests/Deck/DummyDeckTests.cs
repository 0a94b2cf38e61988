namespace Veltrane.Model.Tests;

public sealed class DummyDeckTests : IDisposable
{
    // A striker of grade SR at level 100, 0.6 times 850 and 9125; a ship of grade SR with six stars at level 1.
    const int UnitPower = 5985;
    const int ShipPower = 129 + (1250 * 5);

    readonly SmallWorld tables = new();

    public void Dispose() => tables.Dispose();

    // Soldiers cost 3, which leaves the plain average; rangers cost 2, which adds a tenth of it.
    [Theory]
    [InlineData(SmallWorld.Soldier, 4, false, UnitPower, UnitPower * 4 / 5 / 2)]
    [InlineData(SmallWorld.Ranger, 4, false, UnitPower * 11 / 10, (int)(UnitPower * 4 / 5 * 1.1 / 2))]
    [InlineData(SmallWorld.Soldier, 0, true, (int)(ShipPower * 1.3), 0)]
    [InlineData(SmallWorld.Soldier, 0, false, 0, 0)]
    public void Decks_of_others_are_rated_by_their_average(int id, int units, bool ship, int power, int inPrivateRoom)
    {
        var deck = new ZVMDummyDeckData { LeaderIndex = -1 };
        for (var slot = 0; slot < units; slot++)
        {
            deck.List[slot] = new() { UnitId = id, UnitLevel = 100 };
        }

        if (ship)
        {
            deck.Ship = new() { UnitId = SmallWorld.Ship, UnitLevel = 1 };
        }

        Assert.Equal((power, inPrivateRoom), (deck.CalculateOperationPower(), deck.CalculateOperationPowerForPrivatePvp()));
    }

    [Fact]
    public void Equal_decks_have_the_same_ids_and_levels_in_each_slot()
    {
        static ZVMDummyDeckData Deck(int level) => new() { List = [new() { UnitId = 1, UnitLevel = level }, null] };

        Assert.True(Deck(5).Equal(Deck(5)));
        Assert.False(Deck(5).Equal(Deck(6)));
        Assert.False(Deck(5).Equal(new()));
    }
}
