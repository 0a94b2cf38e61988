/*
 * Answers a fixed shop purchase. The fields histroy and subScriptionData start as blank objects
 * although they are nullable, so null appears there only when assigned, unlike rewardData and
 * costItemData.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_FIX_SHOP_BUY_ACK)]
public sealed partial class ZVMPacket_SHOP_FIX_SHOP_BUY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public int productID;
    public ZVMShopPurchaseHistory? histroy = new();
    public ZVMItemMiscData? costItemData;
    public ZVMShopSubscriptionData? subScriptionData = new();
    public double totalPaidAmount;
}
