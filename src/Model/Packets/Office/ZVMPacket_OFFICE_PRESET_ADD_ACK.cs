/*
 * Answers a preset-slot purchase with the total preset count and the item costs.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_PRESET_ADD_ACK)]
public sealed partial class ZVMPacket_OFFICE_PRESET_ADD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int totalPresetCount;
    public List<ZVMItemMiscData> costItemDatas = [];
}
