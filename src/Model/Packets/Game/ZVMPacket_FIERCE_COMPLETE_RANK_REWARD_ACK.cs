/*
 * Answers a fierce rank reward claim; rewardData stays null unless set, so check it before use.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_COMPLETE_RANK_REWARD_ACK)]
public sealed partial class ZVMPacket_FIERCE_COMPLETE_RANK_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
}
