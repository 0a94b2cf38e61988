namespace ClientPacket.Item;

public sealed partial class ZVMEquipPresetData : ISerializable
{
    public int presetIndex;
    public ZVM_EQUIP_PRESET_TYPE presetType;
    public string? presetName;

    /// <summary>By <see cref="ITEM_EQUIP_POSITION"/>; 0 or less for an empty position.</summary>
    public List<long> equipUids = [];
}
