/*
 * Answers a user search with friend-list entries; the list starts empty rather than null.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK)]
public sealed partial class ZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<FriendListData> list = [];
}
