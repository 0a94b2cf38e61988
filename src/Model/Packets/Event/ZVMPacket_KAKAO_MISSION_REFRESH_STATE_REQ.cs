/*
 * Asks to refresh the Kakao mission state of one event.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ)]
public sealed partial class ZVMPacket_KAKAO_MISSION_REFRESH_STATE_REQ : ISerializable
{
    public int eventId;
}
