/*
 * Buys a number of one fixed shop product; selectIndices carries choices by index and starts
 * empty.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_FIX_SHOP_BUY_REQ)]
public sealed partial class ZVMPacket_SHOP_FIX_SHOP_BUY_REQ : ISerializable
{
    public int productID;
    public int productCount;
    public List<int> selectIndices = [];
}
