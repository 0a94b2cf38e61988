/*
 * Answers a friend request by friend code; isAllow chooses acceptance or refusal.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_ACCEPT_REQ)]
public sealed partial class ZVMPacket_FRIEND_ACCEPT_REQ : ISerializable
{
    public long friendCode;
    public bool isAllow;
}
