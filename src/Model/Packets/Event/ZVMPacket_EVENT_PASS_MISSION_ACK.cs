/*
 * Answers a mission query for one mission type with its final mission flag and next reset time;
 * missionInfoList is null, not empty, until set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_MISSION_ACK)]
public sealed partial class ZVMPacket_EVENT_PASS_MISSION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isFinalMissionCompleted;
    public EventPassMissionType missionType;
    public List<ZVMEventPassMissionInfo>? missionInfoList;
    public DateTime nextResetDate;
}
