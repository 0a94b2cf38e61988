/*
 * Asks to delete the friend who has this friend code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_DELETE_REQ)]
public sealed partial class ZVMPacket_FRIEND_DELETE_REQ : ISerializable
{
    public long friendCode;
}
