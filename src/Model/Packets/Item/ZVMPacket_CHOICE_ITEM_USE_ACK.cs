/*
 * Answers use of a choice item with its cost and the reward, both null until set.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_CHOICE_ITEM_USE_ACK)]
public sealed partial class ZVMPacket_CHOICE_ITEM_USE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMItemMiscData? costItemData;
    public ZVMRewardData? rewardData;
}
