/*
 * Answers a section opening with the items spent, the section id and the rooms that came with it.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_OPEN_SECTION_ACK)]
public sealed partial class ZVMPacket_OFFICE_OPEN_SECTION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> costItems = [];
    public int sectionId;
    public List<ZVMOfficeRoom> newRooms = [];
}
