/*
 * Returns one kind of friend list; friendListType tells the receiver which list it holds.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_LIST_ACK)]
public sealed partial class ZVMPacket_FRIEND_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_FRIEND_LIST_TYPE friendListType;
    public List<FriendListData> list = [];
}
