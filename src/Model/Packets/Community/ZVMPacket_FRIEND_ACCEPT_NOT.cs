/*
 * Notifies a user that a friend request was answered; isAllow false means refusal.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_ACCEPT_NOT)]
public sealed partial class ZVMPacket_FRIEND_ACCEPT_NOT : ISerializable
{
    public bool isAllow;
    public FriendListData friendProfileData = new();
    public DateTime regDate;
}
