/*
 * Answers a reordering with whole presets carrying their indexes, rather than the index pairs
 * sent.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_CHANGE_INDEX_ACK)]
public sealed partial class ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMEquipPresetData> presetDatas = [];
}
