/*
 * Buys from the random shop by slot index, so no product id is sent.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_RANDOM_SHOP_BUY_REQ)]
public sealed partial class ZVMPacket_SHOP_RANDOM_SHOP_BUY_REQ : ISerializable
{
    public int slotIndex;
}
