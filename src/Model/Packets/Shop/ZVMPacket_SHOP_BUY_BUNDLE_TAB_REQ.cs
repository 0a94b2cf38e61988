/*
 * Buys a whole shop tab, addressed by its type and sub-index, not by product ids.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_BUY_BUNDLE_TAB_REQ)]
public sealed partial class ZVMPacket_SHOP_BUY_BUNDLE_TAB_REQ : ISerializable
{
    public string? tabType;
    public int subIndex;
}
