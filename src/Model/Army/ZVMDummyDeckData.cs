namespace Veltrane.Model;

/// <summary>A deck that this player does not own.</summary>
public sealed partial class ZVMDummyDeckData : ISerializable
{
    const int SlotCount = 8;

    public sbyte LeaderIndex;
    public ZVMDummyUnitData? Ship = new();
    public ZVMDummyUnitData? operatorUnit = new();

    /// <summary>By slot; null is an empty slot.</summary>
    public ZVMDummyUnitData?[] List = new ZVMDummyUnitData?[SlotCount];
}
