/*
 * Follows the inventory through adding, spending, updating and removing items, and checks which
 * changes are announced. The constructor subscribes to the misc and equipment events and turns
 * each into a short line in notices, so a test can compare a whole run of calls at once. A refused
 * call shows up as a missing notice, and for equipment also as a line in the error log.
 */
namespace Veltrane.Model.Tests;

public sealed class InventoryTests : IDisposable
{
    const int Ticket = 700;

    readonly LogLines log = new();
    readonly ZVMInventoryData inventory = new();
    readonly List<string> notices = [];

    public InventoryTests()
    {
        inventory.dOnMiscInventoryUpdate += item => notices.Add($"{item.ItemID}: {item.CountFree}+{item.CountPaid}");
        inventory.dOnEquipUpdate += (kind, uid, item) => notices.Add($"{kind} {uid}{(item is null ? " gone" : "")}");
    }

    public void Dispose() => log.Dispose();

    [Fact]
    public void Free_items_are_spent_before_paid_ones_and_never_beyond_the_stock()
    {
        // Starts with 4 free and 10 paid, without a notice. Removing 15 exceeds the 14 in stock
        // and changes nothing; removing 10 takes the 4 free ones and 6 paid, leaving 0+4.
        inventory.InitItemMisc(new(Ticket, 4, 10));
        inventory.RemoveItemMisc(Ticket, 15);
        inventory.RemoveItemMisc(Ticket, 10);
        inventory.AddItemMisc(Ticket, 1, 2);
        // For NIPT_BOTH the count goes to the paid part, so 1+6 becomes 1+8.
        inventory.UpdateItemInfo(Ticket, 8, ZVM_ITEM_PAYMENT_TYPE.NIPT_BOTH);
        inventory.AddItemMisc([new(Ticket + 1, 0, 3, 50)]);

        Assert.Equal(["700: 0+4", "700: 1+6", "700: 1+8", "701: 0+3"], notices);
        Assert.Equal(9, inventory.GetCountMiscItem(Ticket));
        // The fourth argument, a bonus of 50, belongs to the gain and is not kept with the stock.
        Assert.Equal(0, inventory.GetItemMisc(Ticket + 1)!.BonusRatio);
    }

    [Fact]
    public void Equipment_is_held_once_by_its_uid()
    {
        inventory.AddItemEquip(Equipment(1));
        inventory.AddItemEquip(Equipment(1));
        inventory.UpdateItemEquip(Equipment(2));
        inventory.UpdateItemEquip(Equipment(1));
        inventory.RemoveItemEquip([2, 1]);

        // The second add and the update of the unknown uid 2 are logged and raise no event.
        // Removing uid 2 is silent, and the removal of 1 passes null in place of the item.
        Assert.Equal(["Add 1", "Update 1", "Remove 1 gone"], notices);
        Assert.Equal(["AddEquipItem, duplicated equipItemUID : 1", "Tried to update nonexist item : 2"], log.Errors);
    }

    [Fact]
    public void A_change_of_eternium_sets_its_alarm_anew()
    {
        var changes = new List<PlayerChange>();
        // This callback is static; the finally block clears it even after a failure, or later
        // tests would still add to this list.
        ModelCallbacks.PlayerChanged = changes.Add;
        try
        {
            inventory.AddItemMisc(ZVMMain.IMI_ZERODUZE, 5, 0);
            inventory.AddItemMisc(ZVMMain.IMI_CREDIT, 5, 0);
        }
        finally
        {
            ModelCallbacks.PlayerChanged = null;
        }

        Assert.Equal([PlayerChange.Zeroduze], changes);
    }

    [Fact]
    public void Counting_widgets_learn_the_count_that_they_showed_last()
    {
        // The first count seen for an item is stored and does not count as a change, hence false.
        Assert.False(inventory.IsFirstUpdate(Ticket, 10));
        Assert.True(inventory.IsFirstUpdate(Ticket, 11));
        // Returns the stored 10 and puts 11 in its place, which is why the same question then
        // answers false.
        Assert.Equal(10, inventory.GetPreviousItemCount(Ticket, 11));
        Assert.False(inventory.IsFirstUpdate(Ticket, 11));
        // For an item not seen before this returns 0 and stores nothing; had it stored the 5, the
        // 7 below would count as a change.
        Assert.Equal(0, inventory.GetPreviousItemCount(Ticket + 1, 5));
        Assert.False(inventory.IsFirstUpdate(Ticket + 1, 7));
    }

    static ZVMEquipItemData Equipment(long uid) => new() { m_ItemUid = uid };
}
