/*
 * Returns two separate user lists, those who sent invitations and those recommended, with an error
 * code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_RECEIVE_LIST_ACK)]
public sealed partial class ZVMPacket_MENTORING_RECEIVE_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<FriendListData> invitedList = [];
    public List<FriendListData> recommendList = [];
}
