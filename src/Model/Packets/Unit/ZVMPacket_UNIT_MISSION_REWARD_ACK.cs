/*
 * Answers a claim for one unit mission step with that step's data, never null by default, and the
 * reward.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_UNIT_MISSION_REWARD_ACK)]
public sealed partial class ZVMPacket_UNIT_MISSION_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMUnitMissionData missionData = new();
    public ZVMRewardData? rewardData;
}
