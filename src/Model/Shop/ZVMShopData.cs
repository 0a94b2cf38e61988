namespace Veltrane.Model;

/// <summary>What the player bought, and what the shop offers him alone.</summary>
public sealed partial class ZVMShopData : ISerializable
{
    /// <summary>By product id.</summary>
    public Dictionary<int, ZVMShopPurchaseHistory> histories = [];

    public ZVMShopRandomData? randomShop;

    /// <summary>By product id.</summary>
    public Dictionary<int, ZVMShopSubscriptionData>? subscriptions;

    [NotWired]
    public double totalPaidAmount;

    [NotWired]
    public List<ShopChainTabNextResetData> m_lstChainTabResetData = [];
}
