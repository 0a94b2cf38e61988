/*
 * Answers the claim of a team collection reward; reward and collection data stay null unless set.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_TEAM_COLLECTION_REWARD_ACK)]
public sealed partial class ZVMPacket_TEAM_COLLECTION_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public ZVMTeamCollectionData? teamCollectionData;
}
