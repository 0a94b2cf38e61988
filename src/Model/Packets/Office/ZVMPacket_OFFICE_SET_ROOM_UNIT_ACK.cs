/*
 * Answers a unit assignment with lists, since several units and rooms can be reported together.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_SET_ROOM_UNIT_ACK)]
public sealed partial class ZVMPacket_OFFICE_SET_ROOM_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMUnitData> units = [];
    public List<ZVMOfficeRoom> rooms = [];
}
