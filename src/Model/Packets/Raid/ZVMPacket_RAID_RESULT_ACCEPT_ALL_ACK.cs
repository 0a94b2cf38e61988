/*
 * Answers the acceptance of all raid results at once: many raid ids share a single reward and a
 * single raid point figure.
 */
namespace ClientPacket.Raid;

[PacketId(ClientPacketId.kZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK)]
public sealed partial class ZVMPacket_RAID_RESULT_ACCEPT_ALL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<long> raidUids = [];
    public ZVMRewardData? rewardData;
    public int rewardRaidPoint;
}
