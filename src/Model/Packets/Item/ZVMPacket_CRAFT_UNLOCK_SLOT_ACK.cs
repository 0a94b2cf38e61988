/*
 * Answers unlocking a craft slot, with the slot's data and the items spent on it.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CRAFT_UNLOCK_SLOT_ACK)]
public sealed partial class ZVMPacket_CRAFT_UNLOCK_SLOT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMCraftSlotData? craftSlotData;
    public List<ZVMItemMiscData> costItemDataList = [];
}
