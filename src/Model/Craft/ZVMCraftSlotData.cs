namespace Veltrane.Model;

/// <summary>One craft slot; it works on one mold batch at a time.</summary>
public sealed partial class ZVMCraftSlotData : ISerializable
{
    public byte Index;

    /// <summary>0 for an empty slot.</summary>
    public int MoldID;

    public int Count;

    /// <summary>UTC ticks.</summary>
    public long CompleteDate;

    public ZVM_CRAFT_SLOT_STATE GetState(DateTime curTimeUTC) =>
        MoldID < 1 ? ZVM_CRAFT_SLOT_STATE.NECSS_EMPTY
        : curTimeUTC.Ticks < CompleteDate ? ZVM_CRAFT_SLOT_STATE.NECSS_CREATING_NOW
        : ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED;
}
