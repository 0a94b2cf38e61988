/*
 * Asks for a refresh of the random shop; isUseCash selects whether cash pays for it.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_REFRESH_REQ)]
public sealed partial class ZVMPacket_SHOP_REFRESH_REQ : ISerializable
{
    public bool isUseCash;
}
