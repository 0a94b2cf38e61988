/*
 * Answers a post-receive request with the outcome, a reward that may be null, the posts and the
 * post state.
 */
namespace ClientPacket.Office;

[PacketId(ClientPacketId.kZVMPacket_OFFICE_POST_RECV_ACK)]
public sealed partial class ZVMPacket_OFFICE_POST_RECV_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMRewardData? rewardData;
    public List<ZVMOfficePost> postList = [];
    public int postCount;
    public ZVMOfficePostState postState = new();
}
