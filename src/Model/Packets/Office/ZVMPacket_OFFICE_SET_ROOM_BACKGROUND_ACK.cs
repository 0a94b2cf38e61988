/*
 * Answers a background change with the room and the units updated along with it.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_SET_ROOM_BACKGROUND_ACK)]
public sealed partial class ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMOfficeRoom room = new();
    public List<ZVMUnitData> updatedUnits = [];
}
