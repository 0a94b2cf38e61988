/*
 * Asks to expand one type of inventory by way of an ad.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_AD_INVENTORY_EXPAND_REQ)]
public sealed partial class ZVMPacket_AD_INVENTORY_EXPAND_REQ : ISerializable
{
    public ZVM_INVENTORY_EXPAND_TYPE inventoryExpandType;
}
