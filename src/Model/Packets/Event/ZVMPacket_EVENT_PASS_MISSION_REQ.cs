/*
 * Asks for the daily or weekly pass missions; unset means Daily.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_MISSION_REQ)]
public sealed partial class ZVMPacket_EVENT_PASS_MISSION_REQ : ISerializable
{
    public EventPassMissionType missionType;
}
