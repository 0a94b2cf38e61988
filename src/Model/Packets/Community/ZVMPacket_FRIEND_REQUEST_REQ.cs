/*
 * Sends a friend request to the user with this friend code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_REQUEST_REQ)]
public sealed partial class ZVMPacket_FRIEND_REQUEST_REQ : ISerializable
{
    public long friendCode;
}
