/*
 * Claims the reward of one step, found by unit, mission and step id together.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_UNIT_MISSION_REWARD_REQ)]
public sealed partial class ZVMPacket_UNIT_MISSION_REWARD_REQ : ISerializable
{
    public int unitId;
    public int missionId;
    public int stepId;
}
