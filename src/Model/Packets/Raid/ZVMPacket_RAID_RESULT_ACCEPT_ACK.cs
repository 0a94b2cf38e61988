/*
 * Answers the acceptance of one raid's result, naming the raid and giving raid points apart from
 * the other rewards.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_RESULT_ACCEPT_ACK)]
public sealed partial class ZVMPacket_RAID_RESULT_ACCEPT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long raidUID;
    public ZVMRewardData? rewardData;
    public int rewardRaidPoint;
}
