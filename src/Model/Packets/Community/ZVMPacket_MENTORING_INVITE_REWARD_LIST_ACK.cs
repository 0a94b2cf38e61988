/*
 * Returns the invite rewards already claimed, as a set of ints without duplicates.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_INVITE_REWARD_LIST_ACK)]
public sealed partial class ZVMPacket_MENTORING_INVITE_REWARD_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public HashSet<int> rewardHistories = [];
}
