namespace Veltrane.Model;

public sealed partial class ZVMCraftData
{
    public Dictionary<byte, ZVMCraftSlotData> SlotList => m_dicSlot;

    public ZVMCraftSlotData? GetSlotData(byte index) => m_dicSlot.GetValueOrDefault(index);

    public void AddSlotData(ZVMCraftSlotData slotData)
    {
        if (!m_dicSlot.TryAdd(slotData.Index, slotData))
        {
            Log.Error($"CraftSlot AddSlotData Failed! slot already exists! index : {slotData.Index}");
        }
    }

    public void AddSlotData(byte index, int moldID, int count, long completeDate) =>
        AddSlotData(
            new()
            {
                Index = index,
                MoldID = moldID,
                Count = count,
                CompleteDate = completeDate,
            }
        );

    public ZVM_ERROR_CODE UpdateSlotData(byte index, int moldID, int count, long completeDate)
    {
        if (index == 0 || index > MAX_CRAFT_SLOT_DATA || GetSlotData(index) is not { } slot)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_CRAFT_INVALID_SLOT_INDEX;
        }

        slot.MoldID = moldID;
        slot.Count = count;
        slot.CompleteDate = completeDate;
        return ZVM_ERROR_CODE.NEC_OK;
    }

    public ZVM_ERROR_CODE UpdateSlotData(ZVMCraftSlotData slotData) =>
        UpdateSlotData(slotData.Index, slotData.MoldID, slotData.Count, slotData.CompleteDate);

    /// <summary>Items in the works, over all slots.</summary>
    public int GetReservedMoldCount() => m_dicSlot.Values.Where(slot => slot.MoldID > 0).Sum(slot => slot.Count);

    public int GetEmptyMoldSlotCount() => m_dicSlot.Values.Count(slot => slot.MoldID == 0);

    public int GetUsedMoldSlotCount() => m_dicSlot.Values.Count(slot => slot.MoldID != 0);

    /// <summary>-1 when every slot is taken.</summary>
    public int GetFirstEmptySlotIndex() => m_dicSlot.Values.FirstOrDefault(slot => slot.MoldID == 0)?.Index ?? -1;
}
