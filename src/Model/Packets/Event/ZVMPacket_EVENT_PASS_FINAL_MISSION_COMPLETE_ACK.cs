/*
 * Answers a final mission completion; totalExp is the total, not the gain, and missionType tells
 * daily from weekly.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_ACK)]
public sealed partial class ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int totalExp;
    public EventPassMissionType missionType;
}
