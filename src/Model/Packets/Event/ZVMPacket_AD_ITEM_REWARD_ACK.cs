/*
 * Answers an ad item claim with that item's limit and times; rewardData stays null unless set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_AD_ITEM_REWARD_ACK)]
public sealed partial class ZVMPacket_AD_ITEM_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMADItemRewardInfo itemRewardInfo = new();
    public ZVMRewardData? rewardData;
}
