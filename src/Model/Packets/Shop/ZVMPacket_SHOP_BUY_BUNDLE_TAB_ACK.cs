/*
 * Answers the purchase of a whole bundle tab: reward and cost are single objects, while purchase
 * histories and subscriptions are lists, since one tab can cover several products.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_BUY_BUNDLE_TAB_ACK)]
public sealed partial class ZVMPacket_SHOP_BUY_BUNDLE_TAB_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public ZVMItemMiscData? costItemData;
    public List<ZVMShopPurchaseHistory> histroy = [];
    public List<ZVMShopSubscriptionData> subScriptionData = [];
}
