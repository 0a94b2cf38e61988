namespace ClientPacket.Shop;

public sealed partial class ZVMShopSubscriptionData : ISerializable
{
    /// <summary>Both sides keep the start this much earlier than the reply tells it, so that it has passed on a slow clock too.</summary>
    public static readonly TimeSpan HeadStart = TimeSpan.FromMinutes(1);

    public int productId;
    public int rewardCount;
    public DateTime lastUpdateDate;
    public DateTime startDate;
    public DateTime endDate;
}
