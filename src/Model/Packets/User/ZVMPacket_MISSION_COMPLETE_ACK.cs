/*
 * Answers the completion of one mission; the reward may be null, but the additional reward starts
 * as an object.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_MISSION_COMPLETE_ACK)]
public sealed partial class ZVMPacket_MISSION_COMPLETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int missionID;
    public ZVMRewardData? rewardDate;
    public ZVMAdditionalReward additionalReward = new();
}
