/*
 * Asks for the friend list of the given type.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_LIST_REQ)]
public sealed partial class ZVMPacket_FRIEND_LIST_REQ : ISerializable
{
    public ZVM_FRIEND_LIST_TYPE friendListType;
}
