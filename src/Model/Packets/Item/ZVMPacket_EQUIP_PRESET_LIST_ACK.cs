/*
 * Returns the equipment presets with a result code; the list starts empty, not null.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_LIST_ACK)]
public sealed partial class ZVMPacket_EQUIP_PRESET_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMEquipPresetData> presetDatas = [];
}
