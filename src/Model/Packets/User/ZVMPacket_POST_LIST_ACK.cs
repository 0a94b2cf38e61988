/*
 * Answers a mail list request with some mail and a separate mail count.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_POST_LIST_ACK)]
public sealed partial class ZVMPacket_POST_LIST_ACK : ISerializable
{
    public List<ZVMPostData> postDataList = [];
    public int postCount;
    public ZVM_ERROR_CODE errorCode;
}
