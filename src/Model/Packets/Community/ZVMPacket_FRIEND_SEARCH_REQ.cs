/*
 * Searches for users by one free-text keyword, which may be null.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_SEARCH_REQ)]
public sealed partial class ZVMPacket_FRIEND_SEARCH_REQ : ISerializable
{
    public string? searchKeyword;
}
