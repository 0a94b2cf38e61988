/*
 * Notifies a user that a friend request was withdrawn, identifying the other user twice.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_CANCEL_REQUEST_NOT)]
public sealed partial class ZVMPacket_FRIEND_CANCEL_REQUEST_NOT : ISerializable
{
    public long userUid;
    public long friendCode;
}
