/*
 * Answers an inventory expansion with the inventory type, a count and the items paid, a list that
 * starts empty.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_INVENTORY_EXPAND_ACK)]
public sealed partial class ZVMPacket_INVENTORY_EXPAND_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_INVENTORY_EXPAND_TYPE inventoryExpandType;
    public int expandedCount;
    public List<ZVMItemMiscData> costItemDataList = [];
}
