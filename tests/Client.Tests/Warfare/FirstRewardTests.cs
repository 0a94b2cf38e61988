/*
 * Takes rewards out of a pile of slots by type, number and amount, and checks both what is
 * returned and what stays in the pile.
 */
using static Veltrane.Client.ZVCUISlot;
using static Veltrane.Client.ZVCUISlot.SlotData;
using static Veltrane.Model.ZVM_REWARD_TYPE;

namespace Veltrane.Client.Tests;

public sealed class FirstRewardTests
{
    const int Quartz = 101;
    const int Suna = 1006;

    [Fact]
    public void What_a_first_clear_gives_is_taken_out_of_what_it_lies_among()
    {
        // Units share their numbers with items, and come one by one.
        List<SlotData> pile = [MakeUnitData(Suna, 1), MakeMiscItemData(Quartz, 150), MakeUnitData(Suna, 5), MakeUnitData(Suna, 9)];

        // Items are split by amount: 100 of 150 leaves a slot of 50, and taking that too removes
        // the slot.
        Assert.Equal([MakeMiscItemData(Quartz, 100)], WarfareRunResult.TakeOut(pile, RT_MISC, Quartz, 100));
        Assert.Equal(MakeMiscItemData(Quartz, 50), pile[1]);
        Assert.Equal([MakeMiscItemData(Quartz, 50)], WarfareRunResult.TakeOut(pile, RT_MISC, Quartz, 50));
        Assert.DoesNotContain(pile, static one => one.eType == eSlotMode.ItemMisc);

        // For units the amount counts slots, so 2 takes the first two, whatever their Count of 1
        // and 5.
        Assert.Equal([1, 5], WarfareRunResult.TakeOut(pile, RT_UNIT, Suna, 2).Select(static unit => unit.Count));
        Assert.Equal([MakeUnitData(Suna, 9)], pile);
        Assert.Empty(WarfareRunResult.TakeOut(pile, RT_MISC, Suna, 1));
    }
}
