/*
 * Answers a daily fierce reward claim with a nullable reward and the time of the next reset.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_ACK)]
public sealed partial class ZVMPacket_FIERCE_DAILY_REWARD_COMPLETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public DateTime nextResetDate;
}
