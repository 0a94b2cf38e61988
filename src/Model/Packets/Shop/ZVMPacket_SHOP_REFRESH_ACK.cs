/*
 * Answers a random shop refresh with the new shop contents and the item that paid for it.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_REFRESH_ACK)]
public sealed partial class ZVMPacket_SHOP_REFRESH_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMShopRandomData? randomShopData;
    public ZVMItemMiscData? costItemData;
}
