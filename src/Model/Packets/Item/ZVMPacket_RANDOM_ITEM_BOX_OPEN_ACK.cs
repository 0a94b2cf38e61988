/*
 * Answers a box opening with a result code, the reward and the cost, both null until set.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_RANDOM_ITEM_BOX_OPEN_ACK)]
public sealed partial class ZVMPacket_RANDOM_ITEM_BOX_OPEN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public ZVMItemMiscData? costItemData;
}
