/*
 * Answers a friend deletion with an error code and the friend code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_DELETE_ACK)]
public sealed partial class ZVMPacket_FRIEND_DELETE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long friendCode;
}
