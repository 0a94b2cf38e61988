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
}
