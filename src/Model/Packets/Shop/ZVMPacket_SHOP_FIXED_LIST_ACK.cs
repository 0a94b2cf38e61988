/*
 * Lists the shop's fixed products as plain ids, and apart from them the instant products, which
 * carry an end date.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_FIXED_LIST_ACK)]
public sealed partial class ZVMPacket_SHOP_FIXED_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<int> shopList = [];
    public List<InstantProduct> InstantProductList = [];
}
