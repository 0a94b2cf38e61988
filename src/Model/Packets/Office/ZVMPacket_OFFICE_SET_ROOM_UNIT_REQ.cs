/*
 * Asks to assign units to a room; the uid list starts empty.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_SET_ROOM_UNIT_REQ)]
public sealed partial class ZVMPacket_OFFICE_SET_ROOM_UNIT_REQ : ISerializable
{
    public int roomId;
    public List<long> unitUids = [];
}
