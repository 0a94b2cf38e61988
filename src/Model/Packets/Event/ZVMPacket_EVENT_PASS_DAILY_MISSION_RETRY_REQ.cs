/*
 * Asks to retry the daily pass mission that missionId names.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ)]
public sealed partial class ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ : ISerializable
{
    public int missionId;
}
