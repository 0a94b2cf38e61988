/*
 * Answers a raid point reward claim with a result code and the reward, which is null until set.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_POINT_REWARD_ACK)]
public sealed partial class ZVMPacket_RAID_POINT_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
}
