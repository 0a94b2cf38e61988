/*
 * Asks to open the office section with the given id.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_OPEN_SECTION_REQ)]
public sealed partial class ZVMPacket_OFFICE_OPEN_SECTION_REQ : ISerializable
{
    public int sectionId;
}
