/*
 * Answers a claim for all of a unit's missions; missionData is a list here, but the reward is
 * still one object.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_UNIT_MISSION_REWARD_ALL_ACK)]
public sealed partial class ZVMPacket_UNIT_MISSION_REWARD_ALL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMUnitMissionData> missionData = [];
    public ZVMRewardData? rewardData;
}
