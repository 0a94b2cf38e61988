/*
 * Confirms that a review author's ban was lifted, naming the user by uid.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_ACK)]
public sealed partial class ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long targetUserUid;
}
