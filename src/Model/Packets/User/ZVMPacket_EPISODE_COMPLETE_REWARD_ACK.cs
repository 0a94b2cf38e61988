/*
 * Answers the claim of one episode completion reward; reward and completion data may both be null.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_EPISODE_COMPLETE_REWARD_ACK)]
public sealed partial class ZVMPacket_EPISODE_COMPLETE_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public ZVMEpisodeCompleteData? episodeCompleteData;
}
