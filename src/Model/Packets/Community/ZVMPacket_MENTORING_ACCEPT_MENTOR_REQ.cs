/*
 * Accepts a mentoring invitation from the mentor with this uid.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_ACCEPT_MENTOR_REQ)]
public sealed partial class ZVMPacket_MENTORING_ACCEPT_MENTOR_REQ : ISerializable
{
    public long mentorUid;
}
