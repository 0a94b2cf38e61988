/*
 * Answers with the total number of presets, not the number added, and the cost.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_ADD_ACK)]
public sealed partial class ZVMPacket_EQUIP_PRESET_ADD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int totalPresetCount;
    public List<ZVMItemMiscData> costItemDataList = [];
}
