/*
 * Pushes the profiles of office guests as one list.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_GUEST_LIST_NOT)]
public sealed partial class ZVMPacket_OFFICE_GUEST_LIST_NOT : ISerializable
{
    public List<ZVMUserProfileData> guestList = [];
}
