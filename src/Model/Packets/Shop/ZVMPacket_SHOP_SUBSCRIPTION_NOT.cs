/*
 * Tells the client when the subscription to one product was last updated.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_SUBSCRIPTION_NOT)]
public sealed partial class ZVMPacket_SHOP_SUBSCRIPTION_NOT : ISerializable
{
    public int productId;
    public DateTime lastUpdateDate;
}
