namespace Veltrane.Model;

/// <summary>The columns that the squads have discovered so far, nearest first.</summary>
public sealed partial class ZVMDiveFloor : ISerializable
{
    public const int MAX_DISCOVERED_SLOT_SET_COUNT = 2;

    /// <summary>Key of the stage's table row.</summary>
    public int stageID;

    List<ZVMDiveSlotSet> slotSets = [];
    long expireDate;

    public List<ZVMDiveSlotSet> SlotSets => slotSets;

    /// <summary>Ticks.</summary>
    public long ExpireDate
    {
        get => expireDate;
        set => expireDate = value;
    }

    public ZVMDiveTemplet? Templet => ZVMDiveTemplet.Find(stageID);

    /// <summary>Columns before the boss's.</summary>
    public int RandomSetCount => Templet?.RandomSetCount ?? 0;

    public ZVMDiveSlot? GetSlot(int slotSetIndex, int slotIndex) =>
        slotSets.ElementAtOrDefault(slotSetIndex)?.Slots.ElementAtOrDefault(slotIndex);

    public bool isExpire(DateTime time) => time.Ticks >= expireDate;

    public int GetDiveStormCostCount() => RandomSetCount * ZVMDiveTemplet.DiveStormCostMultiply;

    public int GetDiveStormRewardCount() => RandomSetCount * ZVMDiveTemplet.DiveStormRewardMultiply;

    /// <summary>After a move: the sector that the squads stand on is all that is left of its column, and that column comes first.</summary>
    public void Rebuild(int distance, int slotSetIndex, int slotIndex, List<ZVMDiveSlotSet> newSlotSets)
    {
        if (GetSlot(slotSetIndex, slotIndex) is not { } slot)
        {
            Log.Error($"The dive has no sector {slotIndex} in column {slotSetIndex}.");
            return;
        }

        var column = slotSets[slotSetIndex].Slots;
        column.Clear();
        column.Add(slot);
        if (distance > 0)
        {
            slotSets.RemoveAt(0);
        }

        slotSets.AddRange(newSlotSets);
    }
}
