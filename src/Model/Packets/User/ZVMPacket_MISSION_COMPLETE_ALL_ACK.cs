/*
 * Answers the completion of several missions, listing their IDs beside one reward object that
 * stands for them together.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_MISSION_COMPLETE_ALL_ACK)]
public sealed partial class ZVMPacket_MISSION_COMPLETE_ALL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<int> missionIDList = [];
    public ZVMRewardData? rewardDate;
    public ZVMAdditionalReward additionalReward = new();
}
