/*
 * Pushes equipment presets without a result code, unlike the list reply.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_NOT)]
public sealed partial class ZVMPacket_EQUIP_PRESET_NOT : ISerializable
{
    public List<ZVMEquipPresetData> presetDatas = [];
}
