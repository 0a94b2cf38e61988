/*
 * Returns office posts with a result code; postCount is a separate field, not computed from the
 * list.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_LIST_ACK)]
public sealed partial class ZVMPacket_OFFICE_POST_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMOfficePost> postList = [];
    public int postCount;
}
