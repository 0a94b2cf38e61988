/*
 * Sends the new state of consumer packages, the counterpart of the removal notice, which sends ids
 * only.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_CONSUMER_PACKAGE_UPDATED_NOT)]
public sealed partial class ZVMPacket_CONSUMER_PACKAGE_UPDATED_NOT : ISerializable
{
    public List<ZVMConsumerPackageData> list = [];
}
