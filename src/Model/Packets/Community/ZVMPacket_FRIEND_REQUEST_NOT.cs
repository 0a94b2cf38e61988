/*
 * Notifies a user of a new friend request, with the requester's data.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_REQUEST_NOT)]
public sealed partial class ZVMPacket_FRIEND_REQUEST_NOT : ISerializable
{
    public FriendListData friendProfileData = new();
}
