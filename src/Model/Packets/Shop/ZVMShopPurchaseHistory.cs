namespace ClientPacket.Shop;

public sealed partial class ZVMShopPurchaseHistory : ISerializable
{
    public int shopId;
    public int purchaseCount;
    public long nextResetDate;
}
