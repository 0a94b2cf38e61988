/*
 * Sends mail without a request, so it has no error code.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_POST_LIST_NOT)]
public sealed partial class ZVMPacket_POST_LIST_NOT : ISerializable
{
    public List<ZVMPostData> postDataList = [];
    public int postCount;
}
