/*
 * Notifies a user of a friend deletion, by uid and friend code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_DELETE_NOT)]
public sealed partial class ZVMPacket_FRIEND_DELETE_NOT : ISerializable
{
    public long userUid;
    public long friendCode;
}
