/*
 * Asks to remove the mentee with this uid.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_DELETE_MENTEE_REQ)]
public sealed partial class ZVMPacket_MENTORING_DELETE_MENTEE_REQ : ISerializable
{
    public long menteeUid;
}
