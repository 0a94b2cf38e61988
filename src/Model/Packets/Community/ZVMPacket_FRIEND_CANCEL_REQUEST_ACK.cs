/*
 * Confirms a withdrawn friend request, echoing the friend code beside the error code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_FRIEND_CANCEL_REQUEST_ACK)]
public sealed partial class ZVMPacket_FRIEND_CANCEL_REQUEST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long friendCode;
}
