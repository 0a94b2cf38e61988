/*
 * Answers a daily mission retry with one mission's id, slot and retry count, and the items charged
 * for it.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_ACK)]
public sealed partial class ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEventPassMissionInfo missionInfo = new();
    public List<ZVMItemMiscData> costItems = [];
}
