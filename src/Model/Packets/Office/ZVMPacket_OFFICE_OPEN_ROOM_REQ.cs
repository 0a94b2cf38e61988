/*
 * Asks to open the office room with the given id.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_OPEN_ROOM_REQ)]
public sealed partial class ZVMPacket_OFFICE_OPEN_ROOM_REQ : ISerializable
{
    public int roomId;
}
