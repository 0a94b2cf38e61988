namespace Veltrane.Model;

/// <summary>A changed sector and where it lies.</summary>
public sealed partial class ZVMDiveSlotWithIndexes : ISerializable
{
    ZVMDiveSlot slot = new();
    int slotSetIndex;
    int slotIndex;

    public ZVMDiveSlotWithIndexes() { }

    public ZVMDiveSlotWithIndexes(ZVMDiveSlot slot, int slotSetIndex, int slotIndex)
    {
        UpdateSlot(slot);
        this.slotSetIndex = slotSetIndex;
        this.slotIndex = slotIndex;
    }

    public ZVMDiveSlot Slot => slot;

    public int SlotSetIndex => slotSetIndex;

    public int SlotIndex => slotIndex;

    /// <summary>Takes what the wire carries of the slot: the server's own fields stay behind.</summary>
    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(slot))]
    public void UpdateSlot(ZVMDiveSlot slot) => this.slot = new(slot.SectorType, slot.EventType, slot.EventValue, 0, 0);
}
