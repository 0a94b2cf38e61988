/*
 * Answers an inventory expansion earned through an ad; expandedCount refers to the inventory type
 * sent beside it.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_AD_INVENTORY_EXPAND_ACK)]
public sealed partial class ZVMPacket_AD_INVENTORY_EXPAND_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_INVENTORY_EXPAND_TYPE inventoryExpandType;
    public int expandedCount;
}
