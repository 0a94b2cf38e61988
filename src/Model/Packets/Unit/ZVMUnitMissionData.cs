/*
 * Identifies one mission step by the same three ids that ZVMPacket_UNIT_MISSION_REWARD_REQ sends
 * to claim it.
 */
namespace ClientPacket.Unit;

public sealed partial class ZVMUnitMissionData : ISerializable
{
    public int unitId;
    public int missionId;
    public int stepId;
}
