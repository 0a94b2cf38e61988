/*
 * Asks to lift the review ban on the user with this uid.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_REQ)]
public sealed partial class ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_REQ : ISerializable
{
    public long targetUserUid;
}
