/*
 * Answers a random shop purchase, naming the slot that was bought, with the reward and the cost
 * null until set.
 */
namespace ClientPacket.Shop;

[PacketId(ClientPacketId.kZVMPacket_SHOP_RANDOM_SHOP_BUY_ACK)]
public sealed partial class ZVMPacket_SHOP_RANDOM_SHOP_BUY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int slotIndex;
    public ZVMRewardData? rewardData;
    public ZVMItemMiscData? costItemData;
}
