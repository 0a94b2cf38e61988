/*
 * Returns the reward for reaching an invite count; rewardData is null when there is none.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ACK)]
public sealed partial class ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public int inviteRequireCount;
}
