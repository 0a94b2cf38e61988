/*
 * Pairs a shop product with the date its offer ends; ZVMPacket_SHOP_FIXED_LIST_ACK lists these.
 */
namespace ClientPacket.Shop;

public sealed partial class InstantProduct : ISerializable
{
    public int productId;
    public DateTime endDate;
}
