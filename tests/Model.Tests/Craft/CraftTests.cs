/*
 * Checks the bookkeeping of molds and craft slots in ZVMCraftData, with each test filling its own
 * instance and the log catching a refused addition.
 */
namespace Veltrane.Model.Tests;

public sealed class CraftTests : IDisposable
{
    readonly LogLines log = new();
    readonly ZVMCraftData craft = new();

    public void Dispose() => log.Dispose();

    [Fact]
    public void A_used_up_mold_keeps_its_record()
    {
        craft.AddMoldItem(1, 3);
        craft.AddMoldItem([new(1, 2), new(2, 1)]);
        craft.DecMoldItem(1, 10);
        craft.DecMoldItem(9, 1);
        // Taking 10 stops at zero, and the emptied mold still counts as a record, so mold 2 keeps
        // index 1. Mold 9 was never held and gains no record.
        Assert.Equal((0, 2), (craft.GetMoldCount(1), craft.GetTotalMoldCount()));
        Assert.Equal(2, craft.GetMoldItemDataByIndex(1)?.m_MoldID);
    }

    [Fact]
    public void Slots_are_numbered_from_one_to_five()
    {
        craft.AddSlotData(1, 7, 3, 100);
        craft.AddSlotData(2, 0, 0, 0);
        craft.AddSlotData(2, 8, 1, 0);
        craft.AddSlotData(6, 0, 0, 0);

        Assert.Equal(["CraftSlot AddSlotData Failed! slot already exists! index : 2"], log.Errors);
        // Index 3 lies in range but was never added; 0 and 6 lie outside.
        foreach (byte index in (byte[])[0, 3, 6])
        {
            Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_CRAFT_INVALID_SLOT_INDEX, craft.UpdateSlotData(index, 1, 1, 1));
        }

        // The three reserved molds are all slot 1's: the refused second entry for slot 2 would
        // have made it four.
        Assert.Equal((3, 2), (craft.GetReservedMoldCount(), craft.GetFirstEmptySlotIndex()));
        Assert.Equal((1, 2), (craft.GetUsedMoldSlotCount(), craft.GetEmptyMoldSlotCount()));
        Assert.Equal(ZVM_CRAFT_SLOT_STATE.NECSS_CREATING_NOW, craft.GetSlotData(1)!.GetState(new(99)));
        Assert.Equal(ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED, craft.GetSlotData(1)!.GetState(new(100)));
    }
}
