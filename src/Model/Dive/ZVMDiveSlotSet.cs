namespace Veltrane.Model;

/// <summary>One column of a floor.</summary>
public sealed partial class ZVMDiveSlotSet : ISerializable
{
    List<ZVMDiveSlot> slots = [];

    public List<ZVMDiveSlot> Slots => slots;
}
