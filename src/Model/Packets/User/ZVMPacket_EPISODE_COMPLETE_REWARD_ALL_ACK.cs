/*
 * Answers the claim of all completion rewards with one reward object, which may be null, and
 * several completion records.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_EPISODE_COMPLETE_REWARD_ALL_ACK)]
public sealed partial class ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardDate;
    public List<ZVMEpisodeCompleteData> episodeCompleteData = [];
}
