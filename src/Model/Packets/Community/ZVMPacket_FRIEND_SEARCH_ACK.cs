/*
 * Returns the users a friend search found; an empty list means no matches.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_SEARCH_ACK)]
public sealed partial class ZVMPacket_FRIEND_SEARCH_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<FriendListData> list = [];
}
