/*
 * Asks to expand one type of inventory, with a count.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_INVENTORY_EXPAND_REQ)]
public sealed partial class ZVMPacket_INVENTORY_EXPAND_REQ : ISerializable
{
    public ZVM_INVENTORY_EXPAND_TYPE inventoryExpandType;
    public int count;
}
