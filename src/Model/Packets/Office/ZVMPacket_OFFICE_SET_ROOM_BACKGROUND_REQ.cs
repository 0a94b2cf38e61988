/*
 * Asks to set one room's background, giving both by integer id.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_SET_ROOM_BACKGROUND_REQ)]
public sealed partial class ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_REQ : ISerializable
{
    public int roomId;
    public int backgroundId;
}
