/*
 * Answers a started craft with the slot's new data and the materials, empty by default.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CRAFT_START_ACK)]
public sealed partial class ZVMPacket_CRAFT_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMCraftSlotData? craftSlotData;
    public List<ZVMItemMiscData> materialItemDataList = [];
}
