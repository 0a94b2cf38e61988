/*
 * Names the consumer packages to drop, by product id alone.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_CONSUMER_PACKAGE_REMOVED_NOT)]
public sealed partial class ZVMPacket_CONSUMER_PACKAGE_REMOVED_NOT : ISerializable
{
    public List<int> productIds = [];
}
