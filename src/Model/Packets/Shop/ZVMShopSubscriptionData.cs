namespace ClientPacket.Shop;

public sealed partial class ZVMShopSubscriptionData : ISerializable
{
    public int productId;
    public int rewardCount;
    public DateTime lastUpdateDate;
    public DateTime startDate;
    public DateTime endDate;
}
