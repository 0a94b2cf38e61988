/*
 * Asks to complete the final mission of the daily or weekly group; unset means Daily.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ)]
public sealed partial class ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ : ISerializable
{
    public EventPassMissionType missionType;
}
