/*
 * Answers a server kill count reward claim with the nullable reward and a list of kill count
 * entries.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_KILL_COUNT_SERVER_REWARD_ACK)]
public sealed partial class ZVMPacket_KILL_COUNT_SERVER_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public List<ZVMKillCountData> killCountData = [];
}
