namespace ClientPacket.Item;

public sealed partial class ZVMEquipPresetData : ISerializable
{
    public int presetIndex;
    public ZVM_EQUIP_PRESET_TYPE presetType;
    public string? presetName;
    public List<long> equipUids = [];
}
