/*
 * Counts the purchases of one shop product up to its next reset.
 */
namespace ClientPacket.Shop;

public sealed partial class ZVMShopPurchaseHistory : ISerializable
{
    public int shopId;
    public int purchaseCount;

    /// <summary>UTC, in ticks.</summary>
    public long nextResetDate;
}
